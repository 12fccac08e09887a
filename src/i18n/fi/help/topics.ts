import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Huoneet',
    description1: {
      text: `# Huoneet
Jokainen laite kuuluu yhteen huoneeseen. Ohjaustilassa Koti-sivu näyttää huoneesi: sytytä tai sammuta huoneen kaikki valot napauttamalla huoneen kuvaketta, tai avaa huone ja himmennä valoja.

# Siirrä laite toiseen huoneeseen
1: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
2: Avaa laite ja sen valikko yläreunasta.
3: Napauta **Siirrä toiseen huoneeseen** ja valitse huone.

Jos haluat siirtää useita laitteita kerralla, avaa asetukset asennustilassa. Napauta **Verkon asetukset** ja sitten **Huoneet**. Avaa huone ja valitse sen valikosta **Siirrä laitteita**.

Sivu **Luo huone** kertoo, miten huone lisätään.

# Suosikit
Suosikkiryhmäsi, -tilanteesi ja -laitteesi ovat Koti-sivulla. Lisää suosikki ohjaustilassa: avaa kohde ja napauta yläreunan tähteä. Poista se napauttamalla tähteä uudelleen.`,
    },
  },
  groups: {
    title: 'Ryhmät',
    description1: {
      text: `# Ryhmät
Ryhmän avulla ohjaat montaa laitetta yhtä aikaa, vaikka ne olisivat eri huoneissa. Laite voi kuulua useisiin ryhmiin.

1: Avaa **Ryhmät**-välilehti ja napauta **Luo ryhmä** tai plusmerkkiä.
2: Valitse laitteet.
3: Anna ryhmälle nimi ja symboli.
4: Napauta **Luo ryhmä** tai **Lisää** ja odota, kunnes ryhmä on tallennettu laitteisiinsa.

# Muuta ryhmää
Avaa ryhmä ja sen valikko. **Nimeä uudelleen** muuttaa nimeä ja symbolia, **Muokkaa** laitteita.

# Eikö laitetta voi valita?
Jokaiseen laitteeseen mahtuu tietty määrä ryhmiä. Poista se ensin toisesta ryhmästä.`,
    },
  },
  scenes: {
    title: 'Tilanteet',
    description1: {
      text: `# Tilanteet
Tilanne muistaa, miten olet säätänyt valosi. Yksi napautus, ja kaikki on kohdallaan.

1: Avaa **Tilanteet**-välilehti ja napauta **Luo tilanne** tai plusmerkkiä.
2: Valitse laitteet.
3: Säädä jokainen laite mieleiseksesi.
4: Anna tilanteelle nimi ja symboli ja napauta **Luo tilanne** tai **Seuraava**.

Voit ottaa tilanteita käyttöön myös kytkinten ja kaukosäätimien painikkeilla, ajastuksella tai puheella.

# Esiasetukset
Jokaisessa verkossa on neljä esiasetusta kaikille valoille: **Kirkas**, **Himmeä**, **Yö** ja **Kodikas**. Jos haluat muuttaa niitä, avaa asetukset ja napauta **Verkon asetukset** ja sitten **Esiasetukset**.`,
    },
  },
  scheduling: {
    title: 'Ajastaminen',
    description1: {
      text: `# Ajastaminen
Ajastuksella laitteet kytkeytyvät päälle ja pois itsestään.

1: Vaihda ohjaustilaan ja avaa **Ajastukset**-välilehti.
2: Napauta **Luo ajastus** tai plusmerkkiä ja syötä nimi.
3: Valitse huone, ryhmä, tilanne tai kaikki laitteet.
4: Valitse, mitä tapahtuu ja milloin. Voit myös asettaa, milloin se loppuu.
5: Valitse päivät, joina ajastus toistuu, ja napauta **Luo** tai **Tallenna**.

Ajastus tallennetaan laitteisiisi. Se toimii, vaikka puhelin olisi sammutettu tai poissa kotoa.

# Hyvä tietää
- Ilman toistopäiviä ajastus toimii vain kerran.
- Jungin laitteet tarvitsevat vähintään yhden toistopäivän.
- Avaa sähkökatkon jälkeen sovellus ja yhdistä verkkoosi, jotta laitteet saavat taas oikean ajan.
- Avaa sovellus kotona vähintään puolen vuoden välein. Laitteet tietävät vain seuraavan siirtymisen kesä- tai talviaikaan.`,
    },
  },
  poweroff_behaviour: {
    title: 'Sähkökatkon jälkeen',
    description1: {
      text: `# Sähkökatkon jälkeen
Valitset itse, mitä valot tekevät, kun sähkö palaa:

- **Pois:** valot pysyvät sammuneina.
- **Viimeisin tila:** valot ovat kuten ennen katkoa.
- **Oma tila:** jokainen valo käynnistyy sille asettamallasi kirkkaudella ja värillä.

# Kaikki valot
Avaa asetukset ja napauta **Verkon asetukset** ja sitten **Sähkökatkon jälkeen**. Valintasi koskee valoja, jotka lisäät tästä lähtien. Jos haluat muuttaa myös nykyiset valot, napauta **Aseta kaikille laitteille**.

# Yksittäinen valo
1: Säädä valo siihen kirkkauteen ja väriin, jolla sen pitää käynnistyä.
2: Avaa sen valikko, napauta **Asetukset** ja sitten **Sähkökatkon jälkeen**.
3: Valitse **Oma tila** ja napauta **Käytä nykyisiä asetuksia**.`,
    },
  },
  lock_mode: {
    title: 'Lukitse sovellus',
    description1: {
      text: `# Lukitse sovellus
Lukitse sovellus, niin verkkosi on suojassa ei-toivotuilta muutoksilta, joita esimerkiksi lapset tai vieraat voivat tehdä. Kaikki voivat edelleen ohjata laitteitasi, mutta kukaan ei voi lisätä, muuttaa tai poistaa mitään.

1: Vaihda ohjaustilaan ja avaa asetukset.
2: Napauta **Lukitse** ja sitten **Ota käyttöön**.
3: Syötä nelinumeroinen PIN ja vahvista se syöttämällä se uudelleen.

# Avaa sovelluksen lukitus
Avaa asetukset, napauta **Avaa lukitus** ja syötä PIN. Samalla PIN poistuu, joten valitset ensi kerralla uuden.

**Tärkeää:** muista PIN. Sovellus ei voi näyttää sitä sinulle.

**Unohditko PIN-koodin?** Poista sovellus ja asenna se uudelleen. Samalla verkkosi poistuvat tästä puhelimesta, joten varmista ensin, että ne ovat toisessa puhelimessa tai pilvessä.`,
    },
  },
  network_management: {
    title: 'Hallitse verkkoja',
    description1: {
      text: `# Hallitse verkkoja
Sinulla voi olla useita verkkoja, esimerkiksi kotia ja toimistoa varten. Sovellus ohjaa yhtä niistä kerrallaan.

Näet kaikki verkkosi, kun avaat asetukset ja napautat **Poistu**. Napauta sitten verkkoa:

- **Yhdistä** avaa sen. Valitse sitä ennen asennustila tai ohjaustila.
- **Jaa** lähettää sen jollekulle toiselle.
- **Arkistoi** siirtää sen arkistoituihin verkkoihin. Kun haluat taas käyttää sitä, napauta **Palauta arkistosta**.
- **Unohda** poistaa sen tästä puhelimesta. Laitteet toimivat edelleen, mutta tämä puhelin ei voi enää ohjata niitä.

**Tärkeää:** ilman tiedostoaan unohdettu verkko on lopullisesti poissa, ja sinun pitää nollata ja lisätä kaikki laitteet uudelleen. Jaa se ensin ja säilytä tiedosto turvallisessa paikassa.

# Verkot pilvessä
Verkko, jossa on yhdyskäytävä, tallennetaan myös Linvo Cloud -tilillesi. Kun haluat ladata sen toiseen puhelimeen, avaa siellä asetukset ja napauta yläreunan tilisymbolia. Kirjaudu, napauta **Synkronoidut verkot** ja sitten verkon vieressä olevaa lataussymbolia.

Jos siinä puhelimessa ei ole vielä yhtään verkkoa, luo siihen ensin uusi. Voit poistaa sen myöhemmin painikkeella **Unohda**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Kehittäjät voivat käyttää Linvo Cloud -tilinsä verkkoja web-rajapinnan kautta. Sen osoite on ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
Sisältö lisätään pian.`,
    },
  },
  app20: {
    title: 'Uutta sovelluksessa 2.0',
    description1: {
      text: `# Uutta sovelluksessa 2.0
Versio 2 on alusta asti uusi sovellus:

- **Asennustila ja ohjaustila:** toinen verkon rakentamiseen, toinen arkeen.
- **Koti:** suosikkisi ja huoneesi yhdellä silmäyksellä.
- **Tilanteet** voivat sisältää laitteita kaikista huoneista.
- **Ajastukset** kytkevät laitteet päälle ja pois itsestään.
- **Linvo Cloud:** ohjaa laitteitasi puheella Amazon Alexan kautta.
- **Tumma ja vaalea:** valitse mieleisesi teema tai anna sen seurata puhelinta.

Onko sinulla ensimmäisen sovelluksen verkko? Sivu **Siirto sovelluksesta 1.x versioon 2.x** kertoo, miten saat sen mukaasi.`,
    },
  },
  mesh_network: {
    title: 'Mikä on ”Mesh-verkko”?',
    description1: {
      text: `# Mikä on Mesh-verkko?
Mesh-verkossa jokainen laite voi välittää viestejä muille. Puhelimen tarvitsee tavoittaa vain yksi laite, ja viesti löytää tiensä kotisi läpi.

- **Ei tarvitse internetiä:** laitteesi keskustelevat Bluetoothin kautta.
- **Pitkä kantama:** jokainen verkkovirtalaite laajentaa verkkoa.
- **Luotettava:** jos yksi laite pettää, viestit kulkevat toista reittiä.
- **Turvallinen:** kaikki viestit on salattu. Vain puhelimet, joissa on verkkosi, voivat ohjata laitteitasi.`,
    },
  },
  network_range: {
    title: 'Kantama',
    description1: {
      text: `# Kantama
Laitteen kantama riippuu kodistasi. Seinät, katot ja metalli heikentävät signaalia, avoin tila ei.

Verkkovirtalaitteet välittävät viestejä. Jokainen uusi laajentaa verkkoasi.

# Jos laitteeseen ei saada yhteyttä
- Tarkista, että kaikissa verkkovirtalaitteissa on virta. Älä sammuta valoja katkaisemalla niiden virtaa. Käytä sovellusta tai verkkosi kytkintä.
- Lisää verkkovirtalaite sen ja seuraavan laitteen väliin.
- Mene puhelimen kanssa lähemmäs laitteita.

Lisää vinkkejä on sivulla **Sijoita laite oikein**.`,
    },
  },
  supported_langauges: {
    title: 'Tuetut kielet',
    description1: {
      text: `# Tuetut kielet
Sovellus puhuu näitä kieliä:

- Čeština
- Dansk
- Deutsch
- English
- Español
- Français
- Italiano
- Nederlands
- Norsk
- Polski
- Português
- Română
- Slovenčina
- Suomi
- Svenska
- Türkçe
- Русский
- 日本語
- 한국어
- 简体中文
- 繁體中文

Se seuraa puhelimesi kieltä. Jos se ei vielä osaa sitä kieltä, se käyttää puhelimen kieliluettelon seuraavaa kieltä ja muuten englantia.

Jos haluat vaihtaa kielen, vaihda se puhelimen asetuksissa ja käynnistä sovellus uudelleen.`,
    },
  },
  supported_os: {
    title: 'Tuetut käyttöjärjestelmät',
    description1: {
      text: `# Tuetut käyttöjärjestelmät
- **Android:** versio 7 tai uudempi
- **iPhone ja iPad:** iOS tai iPadOS 16.4 tai uudempi

Puhelimessa tai tabletissa pitää olla Bluetooth. Pidä järjestelmä ajan tasalla, niin yhteys on paras mahdollinen.

# Miksi Android kysyy sijaintiani?
Android 11:een asti sovellukset tarvitsevat sijainnin käyttöluvan löytääkseen Bluetooth-laitteita. Tämä sovellus ei käytä sijaintiasi mihinkään muuhun.`,
    },
  },
  mainspowered_devices: {
    title: 'Verkkovirtalaitteet',
    description1: {
      text: `# Verkkovirtalaitteet
Valoissa, Zentrio-yksiköissä, pistorasioissa ja yhdyskäytävässä on aina virta. Niillä on kaksi tehtävää: omansa ja viestien välittäminen muille laitteille. Mitä enemmän niitä on, sitä paremmin verkkosi toimii.

Älä sammuta valoja katkaisemalla niiden virtaa. Käytä sovellusta, kytkintä tai anturia. Laite, jossa ei ole virtaa, ei voi

- totella ohjausta,
- välittää viestejä,
- käynnistää ajastusta.

**Varoitus:** anna sähköasentajan asentaa laitteet, jotka kytketään sähköverkkoon.`,
    },
  },
  batteypowered_devices: {
    title: 'Paristokäyttöiset laitteet',
    description1: {
      text: `# Paristokäyttöiset laitteet
Seinäkytkimet, kaukosäätimet ja jotkin anturit toimivat paristolla. Säästääkseen virtaa ne nukkuvat suurimman osan ajasta ja heräävät vain, kun käytät niitä. Ne eivät välitä viestejä.

# Herätä laite
Kun muutat laitteen asetuksia, sovellus pyytää sinua herättämään sen:

- **Kytkimet ja kaukosäätimet:** pidä jotakin painiketta painettuna, kunnes yhteys on muodostettu.
- **Anturit:** liikuta kättäsi anturin edessä.

# Tarkista paristo
Vaihda asennustilaan ja avaa **Laitteet**-välilehti. Avaa laite ja sen valikko ja napauta **Tarkista paristo**. Sovellus varoittaa myös Koti-sivulla, kun paristo on vähissä.`,
    },
  },
  group_management: {
    title: 'Hallitse ryhmiä',
    description1: {
      text: `Avaa **Ryhmät**-välilehti, kun haluat luoda ryhmän tai muuttaa sen laitteita.`,
    },
  },
  reset_update: {
    title: 'Nollaa ja päivitä',
    subtitle: 'Nollaa tai päivitä laitteesi',
    description1: {
      title: 'Nollaa tai päivitä laite',
      text: `Nollaa laite poistamalla se sovelluksessa. Kun haluat päivittää laitteesi, avaa **Yleisnäkymä** ja napauta **Päivitä laiteohjelmisto**.`,
    },
  },
  time_based_functionality: {
    title: 'Ajastukset',
    subtitle: 'Anna laitteiden kytkeytyä päälle ja pois itsestään',
    description1: {
      title: 'Luo ajastus',
      text: `Avaa ohjaustilassa **Ajastukset**-välilehti, kun haluat kytkeä laitteita päälle ja pois tiettyinä aikoina.`,
    },
  },
  supported: {
    langauges: {
      title: 'Kielet',
      subtitle: 'Sovelluksen kielet',
      description1: {
        title: 'Vaihda kieli',
        text: `Sovellus puhuu puhelimesi kieltä tai englantia, jos se ei osaa sitä kieltä.`,
      },
    },
    devices: {
      title: 'Laitteet',
      subtitle: 'Laitteet, jotka toimivat sovelluksen kanssa',
      description1: {
        title: 'Tuetut laitteet',
        text: `Sovellus toimii Orvantan Linvo Mesh -laitteiden ja valikoitujen muiden valmistajien laitteiden kanssa.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Mesh-verkko',
      subtitle: 'Näin laitteesi keskustelevat',
      description1: {
        title: 'Mikä on Mesh-verkko?',
        text: `Mesh-verkossa laitteet välittävät viestejä toisilleen. Puhelimen tarvitsee tavoittaa niistä vain yksi.`,
      },
    },
    provisioning: {
      title: 'Laitteiden lisääminen',
      subtitle: 'Näin laite liittyy verkkoosi',
      description1: {
        title: 'Mitä tapahtuu, kun lisäät laitteen?',
        text: `Kun lisäät laitteen, se saa verkkosi avaimet. Siitä lähtien se kuuntelee vain sinun verkkoasi.`,
      },
    },
  },
};
