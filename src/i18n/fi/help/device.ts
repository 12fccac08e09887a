export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Yleistä tietoa
Zentrio-yksiköt tuovat kalusteidesi valot verkkoon. Kytket valot ja muut laitteet yksikön portteihin ja ohjaat niitä jokaista sovelluksessa.

1: Lisää yksikkö kuten mikä tahansa muu laite.
2: Avaa yksikkö ja napauta **Lisää laitteita**.
3: Valitse joka porttiin, mitä siihen on kytketty, ja napauta **Seuraava**.

Jotkin yksiköt tuntevat valonsa valmiiksi ja ovat heti käyttövalmiita.

# 6-porttinen yksikkö
![6-porttinen yksikkö](local://img1)
1: Virran tulo
2: Virran lähtö
3: Portit valoille ja muille laitteille
4: Anturiportti

# 4-porttinen yksikkö
![4-porttinen yksikkö](local://img2)
1: Virran tulo
2: Virran lähtö
3: Portit valoille ja muille laitteille

# 2-porttinen yksikkö
![2-porttinen yksikkö](local://img3)
1: Virran tulo
2: Virran lähtö
3: Portit valoille ja muille laitteille

# Yksikön toiminnot
![Nollauspainike ja tilan merkkivalo](local://img4)
1: Nollauspainike
2: Tilan merkkivalo

- Yksikkö välittää viestejä muille laitteille.
- Anturiportin anturi voi ohjata mitä tahansa ryhmää.
- Voit opettaa sille EnOcean-kytkimen.
- Kytkitkö jotain muuta? Vaihda asennustilaan ja avaa **Laitteet**-välilehti. Avaa yksikkö ja sen valikko ja napauta **Määritä uudelleen**.

Sivu **Sijoita laite oikein** kertoo, mihin yksikkö kannattaa laittaa.`,
    },
  },
  wallswitch: {
    title: 'Seinäkytkin',
    description1: {
      text: `# Seinäkytkin
Seinäkytkin toimii paristolla, joten voit laittaa sen mihin haluat. Sen jokainen painike voi ohjata huonetta, ryhmää tai tilannetta.

# Yhdistä kaikki painikkeet kerralla
1: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
2: Avaa kytkin ja napauta **Pikamääritys**.
3: Valitse ryhmä, huone tai muutama laite.
4: Pidä jotakin kytkimen painiketta painettuna, kun sovellus pyytää herättämään sen.

# Yhdistä jokainen painike erikseen
1: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
2: Avaa kytkin ja napauta **Mukauta**.
3: Napauta kuvassa painiketta ja sitten **Yhdistä**, ja valitse, mitä se ohjaa.
4: Valitse, mitä tapahtuu, kun painat painiketta, pidät sitä painettuna tai painat kahdesti.
5: Napauta **Tallenna** ja herätä kytkin.

# Yhdistä painike johonkin muuhun
Napauta vaihtokuvaketta kohdassa **Ohjaus**.

_Vinkki_: Reagoiko kytkin hitaasti? Avaa sen valikko ja napauta **Tarkista paristo**.`,
    },
  },
  wallswitch_us: {
    title: 'Seinäkytkin US',
    description1: {
      text: `# Seinäkytkin US
Tämä on Yhdysvaltojen seinäkytkin. Se toimii paristolla. Sen jokainen painike voi ohjata huonetta, ryhmää tai tilannetta.

1: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
2: Avaa kytkin ja napauta **Pikamääritys**.
3: Valitse ryhmä, huone tai muutama laite.
4: Pidä jotakin kytkimen painiketta painettuna, kun sovellus pyytää herättämään sen.

Jos haluat yhdistää jokaisen painikkeen erikseen, napauta **Mukauta** etkä **Pikamääritys**.`,
    },
  },
  remote: {
    title: 'Kaukosäädin',
    description1: {
      text: `# Kaukosäädin
Kaukosäätimessä on kuusi kanavaa. Jokainen kanava ohjaa omaa ryhmäänsä tai huonettaan.

![Kaukosäätimen painikkeet](local://img1)

1: **Keskipainike:** lyhyt painallus sytyttää ryhmän, pitkä sammuttaa sen.
2: **Säätöpyörä:** säätää valot kirkkaammiksi tai himmeämmiksi ja vaihtaa valkosävyä ja väriä.
3: **Painikkeet A, B ja C:** ottavat käyttöön tilanteitasi ja esiasetuksia.

# Yhdistä kanava
1: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
2: Avaa kaukosäädin ja valitse kanava 1–6.
3: Napauta **Yhdistä** ja valitse ryhmä, huone tai muutama laite.
4: Pidä jotakin kaukosäätimen painiketta painettuna, kun sovellus pyytää herättämään sen.

# Valitse tilanteet painikkeille
![Kaukosäätimen kanavat ja tilannepainikkeet](local://img2)
1: Kanavat 1–6
2: Tilannepainikkeet A, B ja C

Avaa kanava ja napauta **Painike A**, **Painike B** tai **Painike C**. Valitse sitten tilanne tai esiasetus ja napauta **Tallenna** tai **Valmis**. Jokaisella kanavalla on omat tilanteensa.

# Nollaa kaukosäädin
![Kaukosäätimen nollauspainike](local://img3)

Parasta on poistaa kaukosäädin sovelluksessa, kun olet yhteydessä verkkoosi. Jos se ei ole mahdollista, käytä nollauspainiketta käyttöohjeen mukaan.`,
    },
  },
  remote_eco: {
    title: 'Eco-kaukosäädin',
    description1: {
      text: `# Eco-kaukosäädin
Eco-kaukosäädin ohjaa yhtä ryhmää tai yhtä huonetta.

![Eco-kaukosäädin](local://img1)

- **Säätöpyörä:** säätää valot kirkkaammiksi tai himmeämmiksi ja vaihtaa valkosävyä ja väriä.
- **Painikkeet 1–4:** ottavat käyttöön tilanteitasi ja esiasetuksia.

# Yhdistä kaukosäädin
1: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
2: Avaa kaukosäädin ja napauta **Yhdistä**.
3: Valitse ryhmä, huone tai muutama laite.
4: Pidä jotakin kaukosäätimen painiketta painettuna, kun sovellus pyytää herättämään sen.

# Valitse tilanteet painikkeille
Avaa kaukosäädin ja napauta jotakin painikkeista. Valitse sitten tilanne tai esiasetus ja napauta **Tallenna** tai **Valmis**.`,
    },
  },
  furniture_switch: {
    title: 'Kalustekytkin',
    description1: {
      text: `# Kalustekytkin
Kalustekytkin on pieni kytkin kalusteisiisi. Se toimii paristolla ja ohjaa yhtä ryhmää tai yhtä huonetta.

1: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
2: Avaa kytkin ja napauta **Yhdistä**.
3: Valitse ryhmä, huone tai muutama laite.
4: Pidä jotakin kytkimen painiketta painettuna, kun sovellus pyytää herättämään sen.

Nyt voit sytyttää, sammuttaa ja himmentää valoja ja vaihtaa niiden valkosävyä ja väriä.

Jos haluat yhdistää kytkimen johonkin muuhun, napauta vaihtokuvaketta kohdassa **Ohjaus**.`,
    },
  },
  two_channel_interface: {
    title: '2-kanavainen liitäntä (80–230 V)',
    description1: {
      text: `# 2-kanavainen liitäntä (80–230 V)
Liitäntä tuo tavalliset seinäkytkimet verkkoosi. Siinä on kaksi tuloa kytkimille ja yksi lähtö lampulle. Sovelluksessa sen nimi on **2-kanavakytkin**.

**Varoitus:** tämä laite kytketään sähköverkkoon. Anna sähköasentajan asentaa se.

1: Lisää liitäntä kuten mikä tahansa muu laite. Löydät sen nyt laiteluettelosta kaksi kertaa: lampun kuvalla merkitty kohta on lähdön lamppu, kytkimen kuvalla merkitty kohta tarkoittaa kahta tuloa.
2: Avaa kytkimen kuvalla merkitty kohta.
3: Napauta **Pikamääritys** ja valitse ryhmä tai huone, jota kytkimesi ohjaavat.

Jos haluat antaa kummallekin tulolle oman tehtävän, napauta **Mukauta**.`,
    },
  },
  four_channel_interface: {
    title: '4-kanavainen liitäntä (paristo)',
    description1: {
      text: `# 4-kanavainen liitäntä (paristo)
Liitäntä tuo verkkoosi enintään neljä tavallista painiketta. Se toimii paristolla. Sovelluksessa sen nimi on **4-kanavakytkin**.

1: Kytke painikkeet niin kuin liitännän käyttöohjeessa näytetään.
2: Lisää liitäntä kuten mikä tahansa muu laite. Pidä yhtä painiketta painettuna, jotta se pysyy hereillä.
3: Avaa se. Napauta **Pikamääritys**, jos haluat yhdistää kaikki painikkeet yhteen ryhmään tai huoneeseen, tai **Mukauta**, jos haluat yhdistää jokaisen painikkeen erikseen.`,
    },
  },
  motion_sensor: {
    title: 'Liikeanturi',
    description1: {
      text: `# Liikeanturi
Kalusteanturi sytyttää valot, kun se havaitsee liikettä, ja sammuttaa ne, kun ketään ei ole paikalla. Siitä on paristolla ja verkkovirralla toimiva malli.

1: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
2: Avaa anturi ja napauta **Yhdistä**.
3: Valitse ryhmä, huone tai muutama laite.
4: Paristokäyttöinen anturi: liikuta kättäsi sen edessä, kun sovellus pyytää herättämään sen.

# Säädä, miten se reagoi
Vaihda asennustilaan ja avaa **Laitteet**-välilehti. Avaa anturi ja napauta **Asetukset**:

- **Kirkkausraja:** anturi reagoi vain, kun on tarpeeksi pimeää.
- **Sammutusviive:** kuinka kauan valot palavat viimeisen liikkeen jälkeen.
- **Häivytysaika:** kuinka hitaasti valot sammuvat.
- **Sytytysviive:** kuinka kauan anturi odottaa, ennen kuin se sytyttää valot.

Haluatko yöksi pehmeämmän valon? Napauta **Kun liikettä havaitaan**, valitse esiasetus ja napauta **Yhdistä**.`,
    },
  },
  zentrio_sensors: {
    title: 'Zentrio-anturit',
    description1: {
      text: `# Zentrio-anturit
Joissakin yksiköissä on anturiportti kalusteesi kytkimelle, himmentimelle tai liikeanturille.

1: Kytke anturi yksikön anturiporttiin.
2: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
3: Avaa yksikkö ja sen valikko ja napauta **Määritä uudelleen**.
4: Ota **Anturiportti** käyttöön ja napauta **Seuraava**.
5: Avaa anturi, joka on nyt laiteluettelossasi, ja napauta **Yhdistä**.
6: Valitse, mitä anturi ohjaa. Se voi olla mikä tahansa ryhmä tai huone, ei vain tämän yksikön valot.`,
    },
  },
  modul_q: {
    title: 'Modul Q - kattovalaisin',
    description1: {
      text: `# Modul Q - kattovalaisin
Modul Q on Rozizen kattovalaisin, jossa on säädettävä valkoinen: valitset lämpimän ja kylmän valon väliltä.

- **Kirkkaus:** avaa valaisin ja vedä rengasta.
- **Valkosävy:** avaa valaisin ja napauta **Värilämpötila**.
- **Sähkökatkon jälkeen:** avaa valaisimen valikko, napauta **Asetukset** ja valitse, miten se käynnistyy.

**Varoitus:** tämä valaisin kytketään sähköverkkoon. Anna sähköasentajan asentaa se.`,
    },
  },
  cubic: {
    title: 'Cubic - kattovalaisin',
    description1: {
      text: `# Cubic - kattovalaisin
Cubic on Rozizen kattovalaisin, jossa on säädettävä valkoinen: valitset lämpimän ja kylmän valon väliltä.

- **Kirkkaus:** avaa valaisin ja vedä rengasta.
- **Valkosävy:** avaa valaisin ja napauta **Värilämpötila**.
- **Sähkökatkon jälkeen:** avaa valaisimen valikko, napauta **Asetukset** ja valitse, miten se käynnistyy.

**Varoitus:** tämä valaisin kytketään sähköverkkoon. Anna sähköasentajan asentaa se.`,
    },
  },
  q_four: {
    title: 'Q Four - kattovalaisin',
    description1: {
      text: `# Q Four - kattovalaisin
Q Four on Rozizen kattovalaisin, jossa on säädettävä valkoinen: valitset lämpimän ja kylmän valon väliltä.

- **Kirkkaus:** avaa valaisin ja vedä rengasta.
- **Valkosävy:** avaa valaisin ja napauta **Värilämpötila**.
- **Sähkökatkon jälkeen:** avaa valaisimen valikko, napauta **Asetukset** ja valitse, miten se käynnistyy.

**Varoitus:** tämä valaisin kytketään sähköverkkoon. Anna sähköasentajan asentaa se.`,
    },
  },
  zen: {
    title: 'ZEN - lattiavalaisin',
    description1: {
      text: `# ZEN - lattiavalaisin
ZEN on Rozizen lattialla seisova valaisin. Siinä on säädettävä valkoinen: valitset lämpimän ja kylmän valon väliltä.

- **Kirkkaus:** avaa valaisin ja vedä rengasta.
- **Valkosävy:** avaa valaisin ja napauta **Värilämpötila**.
- **Sähkökatkon jälkeen:** avaa valaisimen valikko, napauta **Asetukset** ja valitse, miten se käynnistyy.

_Vinkki_: Sammuta valaisin sovelluksella tai kytkimellä ja jätä pistoke seinään. Ilman virtaa se ei voi välittää viestejä muille laitteille.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Rozizen Lighting Pad Loungessa on kaksi valoa, joista toinen valaisee alas ja toinen ylös, ja kummallakin on anturi. Löydät ne sovelluksesta, kun avaat Lighting Padin:

- **Alavalo** ja **Ylävalo:** säädä kummankin valon kirkkaus ja valkosävy.
- **Alavalon anturi** ja **Ylävalon anturi:** aluksi anturit ohjaavat Lighting Padin omia valoja.

# Anna anturin ohjata jotain muuta
1: Vaihda asennustilaan ja avaa **Laitteet**-välilehti.
2: Avaa anturi.
3: Napauta vaihtokuvaketta kohdassa **Ohjaus**.
4: Valitse ryhmä, huone tai muutama laite.

Jos et tarvitse antureita, napauta **Poista anturit käytöstä** Lighting Padin sivulla.`,
    },
  },
  gateway: {
    title: 'Yhdyskäytävä ja Amazon Alexa',
    description1: {
      text: `# Yhdyskäytävä ja Amazon Alexa
Linvo Mesh Gateway yhdistää verkkosi internetiin. Sen jälkeen voit ohjata laitteitasi puheella Amazon Alexan kautta.

# Ota yhdyskäytävä käyttöön
1: Lisää yhdyskäytävä kuten mikä tahansa muu laite.
2: Yhdistä se reitittimeesi verkkokaapelilla.
3: Vaihda ohjaustilaan. Napauta Koti-sivulla kohdassa **Määritä yhdyskäytävä** painiketta **Aloita määritys** ja seuraa ohjeita. Tarvitset Linvo Cloud -tilin, jonka voit luoda samalla.

# WiFi kaapelin sijaan
Avaa asetukset asennustilassa ja napauta **Asiantuntija-asetukset**. Kytke päälle **Ota asiantuntija-asetukset käyttöön** ja sitten **Ota WiFi-vaihtoehto käyttöön**. Yhdyskäytävän käyttöönotossa näkyy nyt painike **Käytä WiFi-yhteyttä**.

# Linkitä Alexa
1: Asenna Alexa-sovellus ja kirjaudu Amazon-tililläsi.
2: Vaihda ohjaustilaan. Avaa asetukset ja napauta **Yhdyskäytävä**.
3: Napauta **Linkitä Alexa-skill**.
4: Anna Alexan ohjata laitteitasi.
5: Anna Alexan etsiä uusia laitteita.

Nyt voit ohjata esimerkiksi keittiön valoja puheella.`,
    },
  },
  ledvance_socket: {
    title: 'Ledvance-pistorasia',
    description1: {
      text: `# Ledvance-pistorasia
Tällä pistorasialla kytket minkä tahansa lampun tai laitteen päälle ja pois sovelluksessa.

1: Laita pistorasia paikalleen ja lisää se kuten mikä tahansa muu laite.
2: Avaa pistorasian sivu ja kytke se päälle tai pois napauttamalla painiketta.

Voit lisätä pistorasian huoneisiin ja ryhmiin yhdessä Orvanta-laitteidesi kanssa, mutta et tilanteisiin.`,
    },
  },
  jung_wallswitch: {
    title: 'JUNG HOME -seinäkytkin',
    description1: {
      text: `# JUNG HOME -seinäkytkin
_Huomaa_: JUNG HOME -tuotteet eivät ole ORVANTAN valmistamia. ORVANTA ei voi vaikuttaa niiden laitteistoon eikä ohjelmistoon. Niiden ohjelmisto päivitetään vain Jungin sovelluksessa.

**Varoitus:** tämä tuote kytketään sähköverkkoon. Anna sähköasentajan asentaa se.

## Ota kytkin käyttöön
1: Lisää kytkin kuten mikä tahansa muu laite. Jos se ei ole luettelossa, poista se ensin Jungin sovelluksesta ja nollaa se.
2: Avaa kytkin. Jos kuva ei vastaa kytkintäsi, napauta **Vaihda asettelu** ja valitse painikkeesi tai keinupainikkeesi.
3: Napauta **Pikamääritys**, jos haluat yhdistää kaikki painikkeet kerralla, tai **Mukauta**, jos haluat yhdistää jokaisen painikkeen erikseen.

## Hyvä tietää
Kytkin tuntee kaksi painallusta: lyhyen ja pitkän.`,
    },
  },
  jung_socket: {
    title: 'JUNG HOME SCHUKO -pistorasia',
    description1: {
      text: `# JUNG HOME SCHUKO -pistorasia
_Huomaa_: JUNG HOME -tuotteet eivät ole ORVANTAN valmistamia. ORVANTA ei voi vaikuttaa niiden laitteistoon eikä ohjelmistoon. Niiden ohjelmisto päivitetään vain Jungin sovelluksessa.

**Varoitus:** tämä tuote kytketään sähköverkkoon. Anna sähköasentajan asentaa se.

## Ota pistorasia käyttöön
1: Lisää pistorasia kuten mikä tahansa muu laite. Jos se ei ole luettelossa, poista se ensin Jungin sovelluksesta ja nollaa se.
2: Avaa pistorasian sivu. Jos sovellus sanoo, ettei sitä ole vielä määritetty, napauta **Määritä**.
3: Kytke pistorasia päälle tai pois napauttamalla painiketta.

## Hyvä tietää
Voit lisätä pistorasian huoneisiin ja ryhmiin, mutta et tilanteisiin. Sen ajastusten pitää toistua vähintään yhtenä viikonpäivänä.`,
    },
  },
  steinel_devices: {
    title: 'Steinel-laitteet',
    description1: {
      text: `# Steinel-laitteet
Voit käyttää Steinelin Bluetooth Mesh -valaisimia ja -liikeantureita yhdessä muiden laitteidesi kanssa. Lisää ne kuten mikä tahansa muu laite.

- **Valot:** avaa valo, niin voit sytyttää, sammuttaa ja himmentää sen.
- **Valot, joissa on anturi:** valo ja sen anturi ovat luettelossasi erillisiä laitteita.
- **Anturit:** avaa anturi, napauta **Yhdistä** ja valitse, mitä se ohjaa.

**Varoitus:** nämä laitteet kytketään sähköverkkoon. Anna sähköasentajan asentaa ne.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# EnOcean-kytkin
EnOcean-kytkin ei tarvitse paristoa. Lähellä oleva verkkovirtalaite vastaanottaa sen signaalin ja välittää sen eteenpäin.`,
    },
  },
};
