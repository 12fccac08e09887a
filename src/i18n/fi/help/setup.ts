export default {
  device_placement: {
    title: 'Sijoita laite oikein',
    description1: {
      text: `# Sijoita laite oikein
Laitteesi keskustelevat radioteitse. Paikka ratkaisee, miten hyvin se toimii.

- Pidä jokainen laite lähellä seuraavaa verkkovirtalaitetta: samassa tai viereisessä huoneessa.
- Vältä metallia, peilejä ja paksua betonia välissä. Älä asenna laitetta suljettuun metallikaappiin.
- Pidä laitteet erillään WiFi-reitittimistä ja mikroaaltouuneista.
- Onko jokin huone kaukana muista? Laita verkkovirtalaite puoliväliin. Se välittää viestejä eteenpäin.

_Vinkki_: Ennen kuin kiinnität laitteen lopullisesti, lisää se verkkoosi ja kokeile sitä lopullisessa paikassaan.

# Jos laite vastaa hitaasti
Siirrä sitä hieman tai lisää verkkovirtalaite sen ja seuraavan laitteen väliin. Lue lisää sivulta **Kantama**.`,
    },
  },
  setup_order: {
    title: 'Käyttöönoton järjestys',
    description1: {
      text: `# Käyttöönoton järjestys
Nopeimmin pääset näin:

1: Luo verkko ja valitse sen huoneet.
2: Lisää kaikki verkkovirtalaitteet, kuten valot ja Zentrio-yksiköt. Ne tekevät verkosta laajemman ja luotettavamman.
3: Avaa yksiköt ja valitse, mitä laitteita niihin on kytketty.
4: Luo ryhmiä valoista, jotka kuuluvat yhteen.
5: Lisää kytkimet, kaukosäätimet ja anturit ja valitse, mitä ne ohjaavat.
6: Luo tilanteita lempitunnelmistasi.
7: Avaa **Yleisnäkymä** ja käy tarkistuslista läpi.
8: Napauta **Viimeistele asennus**, kun haluat jakaa verkon tai käyttää sitä itse.`,
    },
  },
  setup_mode: {
    title: 'Asennustila',
    description1: {
      text: `# Asennustila
Sovelluksessa on kaksi tilaa. Vaihdat niiden välillä asetusten yläosassa.

**Asennustila** on verkon rakentamista varten: lisää laitteita, sijoita ne huoneisiin ja ryhmiin ja valitse, mitä kytkimet ohjaavat. Yleisnäkymä näyttää, mitä on vielä tekemättä.

**Ohjaustila** on arkea varten: suosikkisi ja huoneesi ovat Koti-sivulla, ja ajastukset sytyttävät ja sammuttavat valot itsestään.

Voit vaihtaa tilaa milloin vain. Laitteet ja asetukset pysyvät ennallaan.`,
    },
  },
  network_create: {
    title: 'Luo tai tuo Mesh-verkko',
    description1: {
      text: `# Luo verkko
1: Avaa asetukset ja napauta **Poistu**. Nyt näet kaikki verkkosi.
2: Napauta **Lisää verkko** tai plusmerkkiä ja sitten **Luo verkko**.
3: Anna verkolle nimi.
4: Valitse tarvitsemasi huoneet. Voit lisätä huoneita myöhemmin.
5: Napauta **Luo verkko** tai **Luo**.

# Tuo verkko
1: Avaa asetukset ja napauta **Poistu**. Nyt näet kaikki verkkosi.
2: Napauta **Lisää verkko** tai plusmerkkiä.
3: Onko sinulla tiedosto? Napauta **Tuo verkko** ja valitse .linvo-tiedosto. Onko sinulla QR-koodi? Napauta **Skannaa QR-koodi**.

Voit myös napauttaa .linvo-tiedostoa viesteissäsi ja avata sen tällä sovelluksella.`,
    },
  },
  room: {
    title: 'Luo huone',
    description1: {
      text: `# Luo huone
Huoneet pitävät laitteesi järjestyksessä, ja voit ohjata huoneen kaikkia valoja yhtä aikaa.

1: Avaa asetukset ja vaihda asennustilaan.
2: Napauta **Verkon asetukset** ja sitten **Huoneet**.
3: Napauta **Lisää huone** tai plusmerkkiä.
4: Syötä nimi ja valitse symboli.
5: Napauta **Luo huone** tai **Valmis**.

Voit luoda huoneen myös samalla, kun lisäät laitteen.

# Muuta huonetta tai poista se
Avaa huone. Yläreunan valikosta voit nimetä sen uudelleen, siirtää sen laitteet tai poistaa sen. Jokaisessa verkossa on aina vähintään yksi huone.`,
    },
  },
  led_status: {
    title: 'Laitteen merkkivalo',
    description1: {
      text: `# Laitteen merkkivalo
Monissa laitteissa on pieni merkkivalo, joka näyttää, mitä laite tekee.

- **Merkkivalo vilkkuu tasaisesti:** laite odottaa, että se lisätään verkkoon.
- **Merkkivalo ei vilku:** laite kuuluu ehkä jo verkkoon, tai siinä ei ole virtaa.

Muut signaalit vaihtelevat laitteittain. Niiden merkitys on laitteen käyttöohjeessa.

# Mikä laite se on?
Näetkö luettelossa useita laitteita, kun lisäät laitetta? Napauta rivin alussa olevaa kuvaketta. Laite näyttää silloin, mikä se on, esimerkiksi vilkkumalla. Lopeta se napauttamalla kuvaketta uudelleen.`,
    },
  },
  device_add: {
    title: 'Lisää laite',
    description1: {
      text: `# Lisää laite
1: Kytke laitteeseen virta ja pysy sen lähellä.
2: Vaihda asennustilaan, avaa **Laitteet**-välilehti ja napauta **Lisää laite** tai plusmerkkiä.
3: Odota, kunnes laite näkyy luettelossa, ja napauta sitä.
4: Anna sille nimi ja valitse huone.
5: Napauta **Lisää verkkoon** tai **Lisää** ja odota, kunnes sovellus on valmis. Pidä sovellus auki.

Paristokäyttöiset laitteet: pidä jotakin painiketta painettuna, kun sovellus pyytää herättämään laitteen.

# Eikö laite ole luettelossa?
- Tarkista, että siinä on virta ja että Bluetooth on käytössä.
- Mene lähemmäs ja napauta **Etsi uudelleen**.
- Onko laite ollut käytössä aiemmin? Se kuuluu ehkä vielä toiseen verkkoon. Nollaa se ensin sivun **Nollaa laite** ohjeiden mukaan.

# Eikö laitteen lisääminen onnistunut?
Napauta **Yritä uudelleen**. Jos se ei auta, nollaa laite ja aloita alusta.`,
    },
  },
  device_configure: {
    title: 'Määritä laite',
    description1: {
      text: `# Määritä laite
Useimmat valot toimivat heti, kun olet lisännyt ne. Jotkin laitteet tarvitsevat lisää tietoa. Vaihda asennustilaan ja avaa **Laitteet**-välilehti.

- **Zentrio-yksiköt:** avaa yksikkö ja napauta **Lisää laitteita**. Valitse, mitä kuhunkin porttiin on kytketty.
- **Seinäkytkimet:** avaa kytkin ja napauta **Pikamääritys**. Valitse, mitä se ohjaa.
- **Kaukosäätimet ja anturit:** avaa laite ja napauta **Yhdistä**. Valitse, mitä se ohjaa.
- **Yhdyskäytävä:** seuraa sivun **Yhdyskäytävä ja Amazon Alexa** ohjeita.

**Yleisnäkymä** näyttää tarkistuslistassaan, mitä antureita ei ole vielä yhdistetty.

# Muuta määrityksiä myöhemmin
Avaa laite ja sen valikko yläreunasta. Siellä voit nimetä laitteen uudelleen, siirtää sen toiseen huoneeseen, avata sen asetukset tai, jos kyse on yksiköstä, napauttaa **Määritä uudelleen**.`,
    },
  },
  device_reset: {
    title: 'Nollaa laite',
    description1: {
      text: `# Nollaa laite
Laite voi kuulua vain yhteen verkkoon. Nollaa se, ennen kuin lisäät sen toiseen.

# Laite on omassa verkossasi
1: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
2: Avaa laite ja sen valikko yläreunasta.
3: Napauta **Poista** ja vahvista.

Sovellus poistaa laitteen ja nollaa sen. Jos verkkoosi ei ole yhteyttä, voit vain unohtaa laitteen. Silloin sinun pitää nollata se itse.

# Laite on toisessa verkossa
1: Avaa asetukset ja vaihda asennustilaan.
2: Napauta **Asiantuntija-asetukset** ja sitten **Nollaa laitteita sovelluksella**.
3: Katkaise laitteen virta ja kytke se takaisin.
4: Odota, kunnes laite on ollut luettelossa vähintään kolme sekuntia, ja napauta sitä.

Paristokäyttöiset laitteet: pidä jotakin painiketta painettuna, kunnes laite on nollattu.

# Nollaa käsin
Monissa laitteissa on nollauspainike. Laitteen käyttöohje näyttää, missä se on ja kuinka kauan sitä painetaan.`,
    },
  },
  device_ota: {
    title: 'Päivitä laiteohjelmisto',
    description1: {
      text: `# Päivitä laiteohjelmisto
Päivitykset tuovat uusia toimintoja ja tekevät laitteista luotettavampia. Ne tulevat sovelluksen mukana, joten sinun ei tarvitse ladata mitään.

1: Vaihda asennustilaan, avaa **Yleisnäkymä** ja napauta **Päivitä laiteohjelmisto**.
2: Valitse huone, mene sinne ja napauta **Olen täällä**.
3: Napauta laitetta, jonka haluat päivittää. Pysy sen lähellä ja pidä sovellus auki.

Jos haluat päivittää vain yhden laitteen, avaa se ja sen valikko. Napauta **Asetukset**, **Laiteohjelmiston versio** ja sitten **Päivitä**.

Paristokäyttöiset laitteet: pidä yhtä painikkeista painettuna, kunnes päivitys on valmis.

# Epäonnistuiko päivitys?
Yritä ensin uudelleen. Jos laite ei enää vastaa, aseta se päivitystilaan:

1: Avaa asetukset asennustilassa ja napauta **Asiantuntija-asetukset** ja sitten **Päivitystila sovelluksella**.
2: Katkaise laitteen virta ja kytke se takaisin.
3: Odota, kunnes laite on ollut luettelossa vähintään kolme sekuntia, ja napauta sitä.
4: Luettelo **Päivitystilassa olevat laitteet** avautuu. Päivitä laite napauttamalla sitä siellä.`,
    },
  },
  migration: {
    title: 'Siirto sovelluksesta 1.x versioon 2.x',
    description1: {
      text: `# Siirto sovelluksesta 1.x versioon 2.x
Ensimmäisellä sovelluksella tehdyissä verkoissa pitää päivittää kaikki laitteet. Sovellus tekee sen huone kerrallaan.

1: Jaa verkko vanhasta sovelluksesta ja tuo se tähän.
2: Vaihda asennustilaan, avaa **Yleisnäkymä** ja napauta **Päivitä laiteohjelmisto**.
3: Valitse huone, mene sinne ja napauta **Olen täällä**.
4: Napauta **Päivitä kaikki** tai yhtä laitetta kerrallaan. Sovellus kertoo, kun kytkin pitää herättää.

Sovellus lukee jokaisen laitteen asetukset, nollaa laitteen, päivittää sen ohjelmiston ja palauttaa asetukset niin pitkälle kuin mahdollista. Tämä kestää enintään kaksi minuuttia laitetta kohti.

**Tärkeää:** kun olet aloittanut, älä enää käytä vanhaa sovellusta tässä verkossa. Sulje se kaikissa puhelimissa.

# Jos jokin menee pieleen
- Pysy laitteen lähellä ja yritä uudelleen.
- Jos laite epäonnistuu yhä, nollaa se, lisää se uudelleen ja valitse sen asetukset uudestaan.

# Etkö ole vielä valmis?
Voit edelleen ohjata laitteitasi tällä sovelluksella. Jos haluat muuttaa jotakin verkossasi, vie siirto ensin loppuun.`,
    },
  },
  compatibility: {
    title: 'Yhteensopivuus',
    description1: {
      text: `# Yhteensopivuus
Sovellus toimii Orvantan Linvo Mesh -laitteiden ja valikoitujen muiden valmistajien laitteiden kanssa:

- **Jung:** JUNG HOME -seinäkytkimet, -pistorasiat ja -liikeanturit
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, LSC-valot ja R One
- **Steinel:** valot ja anturit, joissa on Bluetooth Mesh
- **Ledvance:** Bluetooth Mesh -pistorasia
- **Kesseboehmer:** Plindo-luukkuhela
- **EnOcean:** Bluetooth-kytkimet, joissa on yksi tai kaksi keinupainiketta

Sivu **Tuetut käyttöjärjestelmät** kertoo, mitä puhelimia voit käyttää.`,
    },
  },
};
