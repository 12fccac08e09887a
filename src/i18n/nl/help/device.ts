export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Algemene informatie
Zentrio-boxen brengen de lampen in je meubels in het netwerk. Je sluit lampen en andere apparaten aan op de poorten van de box en bedient ze stuk voor stuk in de app.

1: Voeg de box toe zoals elk ander apparaat.
2: Open de box en tik op **Apparaten toevoegen**.
3: Kies voor elke poort wat is aangesloten en tik op **Volgende**.

Sommige boxen kennen hun lampen al en zijn meteen klaar voor gebruik.

# Box met 6 poorten
![Box met 6 poorten](local://img1)
1: Stroomingang
2: Stroomuitgang
3: Poorten voor lampen en andere apparaten
4: Sensorpoort

# Box met 4 poorten
![Box met 4 poorten](local://img2)
1: Stroomingang
2: Stroomuitgang
3: Poorten voor lampen en andere apparaten

# Box met 2 poorten
![Box met 2 poorten](local://img3)
1: Stroomingang
2: Stroomuitgang
3: Poorten voor lampen en andere apparaten

# Functies van de box
![Resetknop en status-led](local://img4)
1: Resetknop
2: Status-led

- De box stuurt berichten door naar andere apparaten.
- Een sensor in de sensorpoort kan elke groep bedienen.
- Je kunt een EnOcean-schakelaar aanleren.
- Heb je iets anders aangesloten? Ga naar de installatiemodus en open het tabblad **Apparaten**. Open de box en zijn menu en tik op **Opnieuw configureren**.

Waar je de box het beste plaatst, staat op de pagina **Het apparaat goed plaatsen**.`,
    },
  },
  wallswitch: {
    title: 'Wandschakelaar',
    description1: {
      text: `# Wandschakelaar
De wandschakelaar werkt op een batterij, dus je kunt hem plaatsen waar je wilt. Elke knop kan een kamer, een groep of een scène bedienen.

# Alle knoppen tegelijk verbinden
1: Ga naar de installatiemodus en open het tabblad **Apparaten**.
2: Open de schakelaar en tik op **Snel instellen**.
3: Kies een groep, een kamer of een paar apparaten.
4: Houd een willekeurige knop van de schakelaar ingedrukt als de app vraagt om hem wakker te maken.

# Elke knop apart verbinden
1: Ga naar de installatiemodus en open het tabblad **Apparaten**.
2: Open de schakelaar en tik op **Aanpassen**.
3: Tik op een knop op de afbeelding, dan op **Verbinden**, en kies wat hij bedient.
4: Kies wat er gebeurt als je op de knop drukt, hem vasthoudt of er dubbel op drukt.
5: Tik op **Opslaan** en maak de schakelaar wakker.

# Een knop met iets anders verbinden
Tik op het wisselsymbool in het gedeelte **Bediening**.

_Tip_: Reageert de schakelaar traag? Open zijn menu en tik op **Batterij controleren**.`,
    },
  },
  wallswitch_us: {
    title: 'Wandschakelaar US',
    description1: {
      text: `# Wandschakelaar US
Dit is de wandschakelaar voor de Verenigde Staten. Hij werkt op een batterij. Elke knop kan een kamer, een groep of een scène bedienen.

1: Ga naar de installatiemodus en open het tabblad **Apparaten**.
2: Open de schakelaar en tik op **Snel instellen**.
3: Kies een groep, een kamer of een paar apparaten.
4: Houd een willekeurige knop van de schakelaar ingedrukt als de app vraagt om hem wakker te maken.

Wil je elke knop apart verbinden? Tik dan op **Aanpassen** in plaats van **Snel instellen**.`,
    },
  },
  remote: {
    title: 'Afstandsbediening',
    description1: {
      text: `# Afstandsbediening
De afstandsbediening heeft zes kanalen. Elk kanaal bedient een eigen groep of kamer.

![De bediening van de afstandsbediening](local://img1)

1: **Middelste knop:** kort drukken schakelt de groep in, lang drukken schakelt hem uit.
2: **Bedieningswiel:** maakt je lampen helderder of donkerder en verandert de wittint en de kleur.
3: **Knoppen A, B en C:** activeren je scènes en sferen.

# Een kanaal verbinden
1: Ga naar de installatiemodus en open het tabblad **Apparaten**.
2: Open de afstandsbediening en kies een kanaal van 1 tot 6.
3: Tik op **Verbinden** en kies een groep, een kamer of een paar apparaten.
4: Houd een willekeurige knop van de afstandsbediening ingedrukt als de app vraagt om hem wakker te maken.

# Scènes voor de knoppen kiezen
![De kanalen en scèneknoppen van de afstandsbediening](local://img2)
1: Kanalen 1 tot 6
2: Scèneknoppen A, B en C

Open het kanaal en tik op **Knop A**, **Knop B** of **Knop C**. Kies daarna een scène of een sfeer en tik op **Opslaan** of **Gereed**. Elk kanaal heeft eigen scènes.

# De afstandsbediening resetten
![De resetknop van de afstandsbediening](local://img3)

Verwijder de afstandsbediening het liefst in de app terwijl je met je netwerk verbonden bent. Kan dat niet? Gebruik dan de resetknop zoals in de handleiding staat.`,
    },
  },
  remote_eco: {
    title: 'Eco-afstandsbediening',
    description1: {
      text: `# Eco-afstandsbediening
De eco-afstandsbediening bedient één groep of één kamer.

![De eco-afstandsbediening](local://img1)

- **Bedieningswiel:** maakt je lampen helderder of donkerder en verandert de wittint en de kleur.
- **Knoppen 1 tot 4:** activeren je scènes en sferen.

# De afstandsbediening verbinden
1: Ga naar de installatiemodus en open het tabblad **Apparaten**.
2: Open de afstandsbediening en tik op **Verbinden**.
3: Kies een groep, een kamer of een paar apparaten.
4: Houd een willekeurige knop van de afstandsbediening ingedrukt als de app vraagt om hem wakker te maken.

# Scènes voor de knoppen kiezen
Open de afstandsbediening en tik op een van de knoppen. Kies daarna een scène of een sfeer en tik op **Opslaan** of **Gereed**.`,
    },
  },
  furniture_switch: {
    title: 'Meubelschakelaar',
    description1: {
      text: `# Meubelschakelaar
De meubelschakelaar is een kleine schakelaar voor je meubels. Hij werkt op een batterij en bedient één groep of één kamer.

1: Ga naar de installatiemodus en open het tabblad **Apparaten**.
2: Open de schakelaar en tik op **Verbinden**.
3: Kies een groep, een kamer of een paar apparaten.
4: Houd een willekeurige knop van de schakelaar ingedrukt als de app vraagt om hem wakker te maken.

Je kunt je lampen nu in- en uitschakelen, dimmen en hun wittint en kleur veranderen.

Wil je de schakelaar met iets anders verbinden? Tik op het wisselsymbool in het gedeelte **Bediening**.`,
    },
  },
  two_channel_interface: {
    title: '2-kanaalsinterface (80-230V)',
    description1: {
      text: `# 2-kanaalsinterface (80-230V)
Met de interface neem je gewone wandschakelaars op in je netwerk. Hij heeft twee ingangen voor schakelaars en één uitgang voor een lamp. In de app heet hij **2-kanaalsschak.**

**Waarschuwing:** dit apparaat wordt op netspanning aangesloten. Laat het installeren door een erkende elektricien.

1: Voeg de interface toe zoals elk ander apparaat. Hij staat nu twee keer in je apparatenlijst: de regel met het lampje is de lamp aan de uitgang, de regel met de schakelaar staat voor de twee ingangen.
2: Open de regel met de schakelaar.
3: Tik op **Snel instellen** en kies de groep of kamer die je schakelaars bedienen.

Wil je elke ingang een eigen taak geven? Tik dan op **Aanpassen**.`,
    },
  },
  four_channel_interface: {
    title: '4-kanaalsinterface (batterij)',
    description1: {
      text: `# 4-kanaalsinterface (batterij)
Met de interface neem je tot vier gewone drukknoppen op in je netwerk. Hij werkt op een batterij. In de app heet hij **4-kanaalsschak.**

1: Sluit je drukknoppen aan zoals in de handleiding van de interface staat.
2: Voeg de interface toe zoals elk ander apparaat. Houd een van de drukknoppen ingedrukt om hem wakker te houden.
3: Open hem en tik op **Snel instellen** om alle knoppen met één groep of kamer te verbinden, of op **Aanpassen** om elke knop apart te verbinden.`,
    },
  },
  motion_sensor: {
    title: 'Bewegingssensor',
    description1: {
      text: `# Bewegingssensor
De meubelsensor schakelt je lampen in als hij beweging ziet, en weer uit als er niemand meer is. Hij bestaat met batterij en voor netstroom.

1: Ga naar de installatiemodus en open het tabblad **Apparaten**.
2: Open de sensor en tik op **Verbinden**.
3: Kies een groep, een kamer of een paar apparaten.
4: Bij de sensor met batterij: beweeg je hand ervoor als de app vraagt om hem wakker te maken.

# Instellen hoe hij reageert
Ga naar de installatiemodus en open het tabblad **Apparaten**. Open de sensor en tik op **Instellingen**:

- **Helderheidsdrempel:** de sensor reageert alleen als het donker genoeg is.
- **Uitschakelvertraging:** hoe lang de lampen na de laatste beweging aan blijven.
- **Dimtijd:** hoe langzaam de lampen uitgaan.
- **Inschakelvertraging:** hoe lang de sensor wacht voordat hij de lampen inschakelt.

Wil je 's nachts zachter licht? Tik op **Bij beweging**, kies een sfeer en tik op **Verbinden**.`,
    },
  },
  zentrio_sensors: {
    title: 'Zentrio-sensoren',
    description1: {
      text: `# Zentrio-sensoren
Sommige boxen hebben een sensorpoort voor een schakelaar, een dimmer of een bewegingssensor in je meubels.

1: Sluit de sensor aan op de sensorpoort van de box.
2: Ga naar de installatiemodus en open het tabblad **Apparaten**.
3: Open de box en zijn menu en tik op **Opnieuw configureren**.
4: Schakel **Sensorpoort** in en tik op **Volgende**.
5: Open de sensor, die nu in je apparatenlijst staat, en tik op **Verbinden**.
6: Kies wat de sensor bedient. Dat kan elke groep of kamer zijn, niet alleen de lampen van deze box.`,
    },
  },
  modul_q: {
    title: 'Modul Q - Plafondlamp',
    description1: {
      text: `# Modul Q - Plafondlamp
Modul Q is een plafondlamp van Rozize met regelbaar wit: je kiest tussen warm en koel licht.

- **Helderheid:** open de lamp en sleep de ring.
- **Wittint:** open de lamp en tik op **Kleurtemperatuur**.
- **Na stroomuitval:** open het menu van de lamp, tik op **Instellingen** en kies hoe hij start.

**Waarschuwing:** deze lamp wordt op netspanning aangesloten. Laat hem installeren door een erkende elektricien.`,
    },
  },
  cubic: {
    title: 'Cubic - Plafondlamp',
    description1: {
      text: `# Cubic - Plafondlamp
Cubic is een plafondlamp van Rozize met regelbaar wit: je kiest tussen warm en koel licht.

- **Helderheid:** open de lamp en sleep de ring.
- **Wittint:** open de lamp en tik op **Kleurtemperatuur**.
- **Na stroomuitval:** open het menu van de lamp, tik op **Instellingen** en kies hoe hij start.

**Waarschuwing:** deze lamp wordt op netspanning aangesloten. Laat hem installeren door een erkende elektricien.`,
    },
  },
  q_four: {
    title: 'Q Four - Plafondlamp',
    description1: {
      text: `# Q Four - Plafondlamp
Q Four is een plafondlamp van Rozize met regelbaar wit: je kiest tussen warm en koel licht.

- **Helderheid:** open de lamp en sleep de ring.
- **Wittint:** open de lamp en tik op **Kleurtemperatuur**.
- **Na stroomuitval:** open het menu van de lamp, tik op **Instellingen** en kies hoe hij start.

**Waarschuwing:** deze lamp wordt op netspanning aangesloten. Laat hem installeren door een erkende elektricien.`,
    },
  },
  zen: {
    title: 'ZEN - Vloerlamp',
    description1: {
      text: `# ZEN - Vloerlamp
ZEN is een lamp van Rozize die op de vloer staat. Hij heeft regelbaar wit: je kiest tussen warm en koel licht.

- **Helderheid:** open de lamp en sleep de ring.
- **Wittint:** open de lamp en tik op **Kleurtemperatuur**.
- **Na stroomuitval:** open het menu van de lamp, tik op **Instellingen** en kies hoe hij start.

_Tip_: Schakel de lamp uit in de app of met een schakelaar en laat de stekker zitten. Zonder stroom kan hij geen berichten naar andere apparaten doorsturen.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
De Lighting Pad Lounge van Rozize heeft twee lampen, een die naar beneden schijnt en een die naar boven schijnt, en voor elk een sensor. In de app vind je ze als je de Lighting Pad opent:

- **Licht omlaag** en **Licht omhoog:** stel de helderheid en de wittint van elke lamp in.
- **Sensor omlaag** en **Sensor omhoog:** eerst bedienen de sensoren de lampen van de Lighting Pad zelf.

# Een sensor iets anders laten bedienen
1: Ga naar de installatiemodus en open het tabblad **Apparaten**.
2: Open de sensor.
3: Tik op het wisselsymbool in het gedeelte **Bediening**.
4: Kies een groep, een kamer of een paar apparaten.

Heb je de sensoren niet nodig? Tik dan op **Sensoren uitschakelen** op de pagina van de Lighting Pad.`,
    },
  },
  gateway: {
    title: 'Gateway en Amazon Alexa',
    description1: {
      text: `# Gateway en Amazon Alexa
De Linvo Mesh Gateway verbindt je netwerk met internet. Daarna kun je je apparaten met je stem bedienen via Amazon Alexa.

# De gateway instellen
1: Voeg de gateway toe zoals elk ander apparaat.
2: Verbind hem met een netwerkkabel met je router.
3: Ga naar de bedieningsmodus. Tik op de startpagina onder **Gateway configureren** op **Configuratie starten** en volg de stappen. Je hebt een Linvo Cloud-account nodig, dat je onderweg kunt maken.

# WiFi in plaats van een kabel
Open de instellingen in de installatiemodus en tik op **Expertinstellingen**. Schakel **Activeer expertinstellingen** in en daarna **Schakel de WiFi-optie in**. Bij het instellen van de gateway zie je nu de knop **Toch WiFi gebruiken**.

# Alexa koppelen
1: Installeer de Alexa-app en log in met je Amazon-account.
2: Ga naar de bedieningsmodus. Open de instellingen en tik op **Gateway**.
3: Tik op **Alexa-skill koppelen**.
4: Sta Alexa toe om je apparaten te bedienen.
5: Laat Alexa naar nieuwe apparaten zoeken.

Je kunt nu bijvoorbeeld zeggen: "Alexa, doe de keuken aan".`,
    },
  },
  ledvance_socket: {
    title: 'Ledvance-stopcontact',
    description1: {
      text: `# Ledvance-stopcontact
Met dit stopcontact schakel je elke lamp en elk apparaat in en uit in de app.

1: Steek het in een gewoon stopcontact en voeg het toe zoals elk ander apparaat.
2: Open de pagina van het stopcontact en tik op de knop om het in of uit te schakelen.

Het stopcontact kan samen met je Orvanta-apparaten in kamers en groepen staan, maar niet in scènes.`,
    },
  },
  jung_wallswitch: {
    title: 'JUNG HOME-wandschakelaar',
    description1: {
      text: `# JUNG HOME-wandschakelaar
_Let op_: Producten van JUNG HOME worden niet door ORVANTA gemaakt. ORVANTA heeft geen invloed op hun hardware en firmware. Hun firmware wordt alleen in de app van Jung bijgewerkt.

**Waarschuwing:** dit product wordt op netspanning aangesloten. Laat het installeren door een erkende elektricien.

## De schakelaar instellen
1: Voeg de schakelaar toe zoals elk ander apparaat. Staat hij niet in de lijst? Verwijder hem dan eerst uit de app van Jung en reset hem.
2: Open de schakelaar. Klopt de afbeelding niet met je schakelaar? Tik dan op **Indeling wijzigen** en kies je knoppen of wippen.
3: Tik op **Snel instellen** om alle knoppen tegelijk te verbinden, of op **Aanpassen** om elke knop apart te verbinden.

## Goed om te weten
De schakelaar kent twee gebaren: drukken en vasthouden.`,
    },
  },
  jung_socket: {
    title: 'JUNG HOME SCHUKO-stopcontact',
    description1: {
      text: `# JUNG HOME SCHUKO-stopcontact
_Let op_: Producten van JUNG HOME worden niet door ORVANTA gemaakt. ORVANTA heeft geen invloed op hun hardware en firmware. Hun firmware wordt alleen in de app van Jung bijgewerkt.

**Waarschuwing:** dit product wordt op netspanning aangesloten. Laat het installeren door een erkende elektricien.

## Het stopcontact instellen
1: Voeg het stopcontact toe zoals elk ander apparaat. Staat het niet in de lijst? Verwijder het dan eerst uit de app van Jung en reset het.
2: Open de pagina van het stopcontact. Zegt de app dat het nog niet geconfigureerd is? Tik dan op **Configureren**.
3: Tik op de knop om het stopcontact in of uit te schakelen.

## Goed om te weten
Het stopcontact kan in kamers en groepen staan, maar niet in scènes. Schema's ervoor moeten zich op minstens één dag van de week herhalen.`,
    },
  },
  steinel_devices: {
    title: 'Steinel-apparaten',
    description1: {
      text: `# Steinel-apparaten
Je kunt lampen en bewegingssensoren van Steinel met Bluetooth Mesh samen met je andere apparaten gebruiken. Voeg ze toe zoals elk ander apparaat.

- **Lampen:** open de lamp om hem in of uit te schakelen en te dimmen.
- **Lampen met een sensor:** de lamp en zijn sensor zijn aparte apparaten in je lijst.
- **Sensoren:** open de sensor, tik op **Verbinden** en kies wat hij bedient.

**Waarschuwing:** deze apparaten worden op netspanning aangesloten. Laat ze installeren door een erkende elektricien.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# EnOcean-schakelaar
Een EnOcean-schakelaar heeft geen batterij nodig. Een apparaat op netstroom in de buurt ontvangt zijn signaal en stuurt het door.`,
    },
  },
};
