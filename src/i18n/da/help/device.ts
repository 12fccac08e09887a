export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Zentrio
Zentrio-bokse får lamperne i dine møbler med i netværket. Du tilslutter lamper og andre enheder til boksens porte og styrer hver af dem i appen.

- Tilføj boksen som enhver anden enhed.
- Åbn den, og tryk på **Tilføj enheder**.
- Vælg for hver port, hvad der er tilsluttet, og tryk på **Næste**.
- Nogle bokse kender allerede deres lamper og er klar med det samme.
- Boksen findes med 2, 4 eller 6 porte til lamper og andre enheder.
- Alle bokse har en strømindgang og en strømudgang.
- Boksen med 6 porte har også en sensorport.

Det kan boksen også:
- Den sender meddelelser videre til andre enheder.
- En sensor i sensorporten kan styre en vilkårlig gruppe.
- Den kan modtage signalet fra en EnOcean-kontakt.
- Dens status-LED viser, hvad boksen er i gang med.
- Med nulstillingsknappen nulstiller du boksen i hånden.
- Har du tilsluttet noget andet? Skift til opsætningstilstand, og åbn fanen **Enheder**. Åbn boksen og dens menu, og tryk på **Konfigurer igen**.

Hvor boksen skal sidde, kan du læse på siden **Placer enheden rigtigt**.`,
    },
  },
  wallswitch: {
    title: 'Vægkontakt',
    description1: {
      text: `# Vægkontakt
Vægkontakten kører på batteri, så du kan sætte den, hvor du vil. Hver knap kan styre et rum, en gruppe eller et scenarie.

# Forbind alle knapper på én gang
1: Skift til opsætningstilstand, og åbn fanen **Enheder**.
2: Åbn kontakten, og tryk på **Hurtig opsætning**.
3: Vælg en gruppe, et rum eller nogle enheder.
4: Hold en vilkårlig knap på kontakten nede, når appen beder dig om at vække den.

# Forbind hver knap for sig
1: Skift til opsætningstilstand, og åbn fanen **Enheder**.
2: Åbn kontakten, og tryk på **Tilpas**.
3: Tryk på en knap på billedet og derefter på **Forbind**, og vælg, hvad den styrer.
4: Vælg, hvad der sker, når du trykker på knappen, holder den nede eller trykker to gange.
5: Tryk på **Gem**, og væk kontakten.

# Forbind en knap til noget andet
Tryk på bytteikonet i afsnittet **Styring**.

_Tip_: Reagerer kontakten langsomt? Åbn dens menu, og tryk på **Kontroller batteri**.`,
    },
  },
  wallswitch_us: {
    title: 'Vægkontakt US',
    description1: {
      text: `# Vægkontakt US
Det er vægkontakten til USA. Den kører på batteri. Hver knap kan styre et rum, en gruppe eller et scenarie.

1: Skift til opsætningstilstand, og åbn fanen **Enheder**.
2: Åbn kontakten, og tryk på **Hurtig opsætning**.
3: Vælg en gruppe, et rum eller nogle enheder.
4: Hold en vilkårlig knap på kontakten nede, når appen beder dig om at vække den.

Tryk på **Tilpas** i stedet for **Hurtig opsætning**, hvis du vil forbinde hver knap for sig.`,
    },
  },
  remote: {
    title: 'Fjernbetjening',
    description1: {
      text: `# Fjernbetjening
Fjernbetjeningen har seks kanaler. Hver kanal styrer sin egen gruppe eller sit eget rum.

1: **Midterste knap:** Et kort tryk tænder gruppen, et langt tryk slukker den.
2: **Drejehjul:** Gør lamperne lysere eller mørkere og ændrer hvidtone og farve.
3: **Knap A, B og C:** Aktiverer dine scenarier og forudindstillinger.

# Forbind en kanal
1: Skift til opsætningstilstand, og åbn fanen **Enheder**.
2: Åbn fjernbetjeningen, og vælg en kanal fra 1 til 6.
3: Tryk på **Forbind**, og vælg en gruppe, et rum eller nogle enheder.
4: Hold en vilkårlig knap på fjernbetjeningen nede, når appen beder dig om at vække den.

# Vælg scenarier til knapperne
Åbn kanalen, og tryk på **Knap A**, **Knap B** eller **Knap C**. Vælg derefter et scenarie eller en forudindstilling, og tryk på **Gem** eller **Færdig**. Hver kanal har sine egne scenarier.

# Nulstil fjernbetjeningen
Det bedste er at slette fjernbetjeningen i appen, mens du har forbindelse til netværket. Hvis det ikke er muligt, så brug nulstillingsknappen som beskrevet i vejledningen.`,
    },
  },
  remote_eco: {
    title: 'Eco-fjernbetjening',
    description1: {
      text: `# Eco-fjernbetjening
Eco-fjernbetjeningen styrer én gruppe eller ét rum.

- **Drejehjul:** Gør lamperne lysere eller mørkere og ændrer hvidtone og farve.
- **Knap 1 til 4:** Aktiverer dine scenarier og forudindstillinger.

# Forbind fjernbetjeningen
1: Skift til opsætningstilstand, og åbn fanen **Enheder**.
2: Åbn fjernbetjeningen, og tryk på **Forbind**.
3: Vælg en gruppe, et rum eller nogle enheder.
4: Hold en vilkårlig knap på fjernbetjeningen nede, når appen beder dig om at vække den.

# Vælg scenarier til knapperne
Åbn fjernbetjeningen, og tryk på en af knapperne. Vælg derefter et scenarie eller en forudindstilling, og tryk på **Gem** eller **Færdig**.`,
    },
  },
  furniture_switch: {
    title: 'Møbelkontakt',
    description1: {
      text: `# Møbelkontakt
Møbelkontakten er en lille kontakt til dine møbler. Den kører på batteri og styrer én gruppe eller ét rum.

1: Skift til opsætningstilstand, og åbn fanen **Enheder**.
2: Åbn kontakten, og tryk på **Forbind**.
3: Vælg en gruppe, et rum eller nogle enheder.
4: Hold en vilkårlig knap på kontakten nede, når appen beder dig om at vække den.

Nu kan du tænde, slukke og dæmpe dine lamper og ændre deres hvidtone og farve.

Tryk på bytteikonet i afsnittet **Styring**, hvis kontakten skal styre noget andet.`,
    },
  },
  two_channel_interface: {
    title: '2-kanals interface (80-230 V)',
    description1: {
      text: `# 2-kanals interface (80-230 V)
Interfacet får almindelige vægkontakter med i dit netværk. Det har to indgange til kontakter og en udgang til en lampe. I appen hedder det **2-kanalskontakt**.

**Advarsel:** Enheden tilsluttes lysnettet. Få den installeret af en autoriseret elinstallatør.

1: Tilføj interfacet som enhver anden enhed. Du finder det nu to gange på din liste over enheder: Punktet med pæren er lampen på udgangen, punktet med kontakten er de to indgange.
2: Åbn punktet med kontakten.
3: Tryk på **Hurtig opsætning**, og vælg den gruppe eller det rum, som dine kontakter styrer.

Tryk på **Tilpas** i stedet, hvis hver indgang skal have sin egen opgave.`,
    },
  },
  four_channel_interface: {
    title: '4-kanals interface (batteri)',
    description1: {
      text: `# 4-kanals interface (batteri)
Interfacet fra Orvanta får op til fire almindelige trykknapper med i dit netværk. Det kører på batteri. I appen hedder det **4-kanalskontakt**.

1: Tilslut dine trykknapper som vist i interfacets vejledning.
2: Tilføj interfacet som enhver anden enhed. Hold en af trykknapperne nede, så det holder sig vågent.
3: Åbn det, og tryk på **Hurtig opsætning** for at forbinde alle knapper til én gruppe eller ét rum, eller på **Tilpas** for at forbinde hver knap for sig.`,
    },
  },
  motion_sensor: {
    title: 'Bevægelsessensor',
    description1: {
      text: `# Bevægelsessensor
Møbelsensoren tænder dine lamper, når den registrerer bevægelse, og slukker dem igen, når der ikke er nogen. Den findes både med batteri og til netstrøm.

1: Skift til opsætningstilstand, og åbn fanen **Enheder**.
2: Åbn sensoren, og tryk på **Forbind**.
3: Vælg en gruppe, et rum eller nogle enheder.
4: For sensoren med batteri: Bevæg hånden foran den, når appen beder dig om at vække den.

# Indstil, hvordan den reagerer
Skift til opsætningstilstand, og åbn fanen **Enheder**. Åbn sensoren, og tryk på **Indstillinger**:

- **Lysgrænse:** Sensoren reagerer kun, når det er mørkt nok.
- **Slukningsforsinkelse:** Hvor længe lamperne er tændt efter den sidste bevægelse.
- **Nedtoningstid:** Hvor langsomt lamperne går ud.
- **Tændingsforsinkelse:** Hvor længe sensoren venter, før den tænder lamperne.

Vil du have blødere lys om natten? Tryk på **Ved bevægelse**, vælg en forudindstilling, og tryk på **Forbind**.`,
    },
  },
  zentrio_sensors: {
    title: 'Zentrio-sensorer',
    description1: {
      text: `# Zentrio-sensorer
Nogle bokse har en sensorport til en kontakt, en lysdæmper eller en bevægelsessensor i dine møbler.

1: Sæt sensoren i boksens sensorport.
2: Skift til opsætningstilstand, og åbn fanen **Enheder**.
3: Åbn boksen og dens menu, og tryk på **Konfigurer igen**.
4: Slå **Sensorport** til, og tryk på **Næste**.
5: Åbn sensoren, som nu er på din liste over enheder, og tryk på **Forbind**.
6: Vælg, hvad sensoren styrer. Det kan være en vilkårlig gruppe eller et vilkårligt rum, ikke kun lamperne på denne boks.`,
    },
  },
  modul_q: {
    title: 'Modul Q - loftlampe',
    description1: {
      text: `# Modul Q - loftlampe
Modul Q er en loftlampe fra Rozize med justerbar hvid: Du vælger mellem varmt og koldt lys.

- **Lysstyrke:** Åbn lampen, og træk i ringen.
- **Hvidtone:** Åbn lampen, og tryk på **Farvetemperatur**.
- **Efter en strømafbrydelse:** Åbn lampens menu, tryk på **Indstillinger**, og vælg, hvordan den starter.

**Advarsel:** Lampen tilsluttes lysnettet. Få den installeret af en autoriseret elinstallatør.`,
    },
  },
  cubic: {
    title: 'Cubic - loftlampe',
    description1: {
      text: `# Cubic - loftlampe
Cubic er en loftlampe fra Rozize med justerbar hvid: Du vælger mellem varmt og koldt lys.

- **Lysstyrke:** Åbn lampen, og træk i ringen.
- **Hvidtone:** Åbn lampen, og tryk på **Farvetemperatur**.
- **Efter en strømafbrydelse:** Åbn lampens menu, tryk på **Indstillinger**, og vælg, hvordan den starter.

**Advarsel:** Lampen tilsluttes lysnettet. Få den installeret af en autoriseret elinstallatør.`,
    },
  },
  q_four: {
    title: 'Q Four - loftlampe',
    description1: {
      text: `# Q Four - loftlampe
Q Four er en loftlampe fra Rozize med justerbar hvid: Du vælger mellem varmt og koldt lys.

- **Lysstyrke:** Åbn lampen, og træk i ringen.
- **Hvidtone:** Åbn lampen, og tryk på **Farvetemperatur**.
- **Efter en strømafbrydelse:** Åbn lampens menu, tryk på **Indstillinger**, og vælg, hvordan den starter.

**Advarsel:** Lampen tilsluttes lysnettet. Få den installeret af en autoriseret elinstallatør.`,
    },
  },
  zen: {
    title: 'ZEN - gulvlampe',
    description1: {
      text: `# ZEN - gulvlampe
ZEN er en lampe fra Rozize, der står på gulvet. Den har justerbar hvid: Du vælger mellem varmt og koldt lys.

- **Lysstyrke:** Åbn lampen, og træk i ringen.
- **Hvidtone:** Åbn lampen, og tryk på **Farvetemperatur**.
- **Efter en strømafbrydelse:** Åbn lampens menu, tryk på **Indstillinger**, og vælg, hvordan den starter.

_Tip_: Sluk lampen i appen eller med en kontakt, og lad stikket sidde i. Uden strøm kan den ikke sende meddelelser videre til andre enheder.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Lighting Pad Lounge fra Rozize har to lamper, en der lyser nedad, og en der lyser opad, og en sensor til hver af dem. I appen finder du dem, når du åbner din Lighting Pad:

- **Downlight** og **Uplight:** Indstil lysstyrke og hvidtone for hver lampe.
- **Downlight-sensor** og **Uplight-sensor:** Fra starten styrer sensorerne lamperne i selve Lighting Pad.

# Lad en sensor styre noget andet
1: Skift til opsætningstilstand, og åbn fanen **Enheder**.
2: Åbn sensoren.
3: Tryk på bytteikonet i afsnittet **Styring**.
4: Vælg en gruppe, et rum eller nogle enheder.

Hvis du ikke har brug for sensorerne, så tryk på **Slå sensorer fra** på siden for din Lighting Pad.`,
    },
  },
  gateway: {
    title: 'Gateway & Amazon Alexa',
    description1: {
      text: `# Gateway & Amazon Alexa
Linvo Mesh Gateway forbinder dit netværk til internettet. Derefter kan du styre dine enheder med stemmen via Amazon Alexa.

# Sæt din Gateway op
1: Tilføj den som enhver anden enhed.
2: Forbind den til din router med et netværkskabel.
3: Skift til styringstilstand. Tryk på **Start konfigurationen** under **Konfigurer gateway** på Hjem, og følg trinnene. Du skal bruge en Linvo Cloud-konto, som du kan oprette undervejs.

# WiFi i stedet for kabel
Åbn indstillingerne i opsætningstilstand, og tryk på **Ekspertindstillinger**. Slå **Aktiver ekspertindstillinger** til og derefter **Aktiver WiFi-mulighed**. Når du sætter din Gateway op, ser du nu knappen **Brug WiFi i stedet**.

# Link Alexa
1: Installer Alexa-appen, og log ind med din Amazon-konto.
2: Skift til styringstilstand. Åbn indstillingerne, og tryk på **Gateway**.
3: Tryk på **Link Alexa Skill**.
4: Giv Alexa lov til at styre dine enheder.
5: Lad Alexa søge efter nye enheder.

Nu kan du for eksempel sige: "Alexa, tænd i køkkenet".`,
    },
  },
  ledvance_socket: {
    title: 'Ledvance-stikkontakt',
    description1: {
      text: `# Ledvance-stikkontakt
Med denne stikkontakt kan du tænde og slukke enhver lampe eller ethvert apparat i appen.

1: Sæt stikkontakten i, og tilføj den som enhver anden enhed.
2: Åbn stikkontaktens side, og tryk på knappen for at tænde eller slukke den.

Stikkontakten kan være med i rum og grupper sammen med dine Orvanta-enheder, men ikke i scenarier.`,
    },
  },
  jung_wallswitch: {
    title: 'JUNG HOME Vægkontakt',
    description1: {
      text: `# JUNG HOME Vægkontakt
_Bemærk_: JUNG HOME-produkter er ikke fremstillet af ORVANTA. ORVANTA har ingen indflydelse på deres hardware og firmware. Deres firmware opdateres kun i appen fra Jung.

**Advarsel:** Produktet tilsluttes lysnettet. Få det installeret af en autoriseret elinstallatør.

## Sæt kontakten op
1: Tilføj kontakten som enhver anden enhed. Hvis den ikke er på listen, så fjern den først fra appen fra Jung, og nulstil den.
2: Åbn kontakten. Hvis billedet ikke passer til din kontakt, så tryk på **Skift layout**, og vælg dine knapper eller vipper.
3: Tryk på **Hurtig opsætning** for at forbinde alle knapper på én gang, eller på **Tilpas** for at forbinde hver knap for sig.

## Godt at vide
Kontakten kender to trykmåder: tryk og hold.`,
    },
  },
  jung_socket: {
    title: 'JUNG HOME SCHUKO Stikkontakt',
    description1: {
      text: `# JUNG HOME SCHUKO Stikkontakt
_Bemærk_: JUNG HOME-produkter er ikke fremstillet af ORVANTA. ORVANTA har ingen indflydelse på deres hardware og firmware. Deres firmware opdateres kun i appen fra Jung.

**Advarsel:** Produktet tilsluttes lysnettet. Få det installeret af en autoriseret elinstallatør.

## Sæt stikkontakten op
1: Tilføj stikkontakten som enhver anden enhed. Hvis den ikke er på listen, så fjern den først fra appen fra Jung, og nulstil den.
2: Åbn stikkontaktens side. Hvis appen siger, at den ikke er konfigureret endnu, så tryk på **Konfigurer**.
3: Tryk på knappen for at tænde eller slukke stikkontakten.

## Godt at vide
Stikkontakten kan være med i rum og grupper, men ikke i scenarier. Dens tidsplaner skal gentages mindst én dag om ugen.`,
    },
  },
  steinel_devices: {
    title: 'Steinel-enheder',
    description1: {
      text: `# Steinel-enheder
Du kan bruge lamper og bevægelsessensorer fra Steinel med Bluetooth Mesh sammen med dine andre enheder. Tilføj dem som enhver anden enhed.

- **Lamper:** Åbn lampens side for at tænde, slukke eller dæmpe den.
- **Lamper med sensor:** Lampen og dens sensor er hver sin enhed på din liste.
- **Sensorer:** Åbn sensorens side, tryk på **Forbind**, og vælg, hvad den styrer.

**Advarsel:** Enhederne tilsluttes lysnettet. Få dem installeret af en autoriseret elinstallatør.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# EnOcean-kontakt
En EnOcean-kontakt har ikke brug for batteri. En netdrevet enhed i nærheden modtager dens signal og sender det videre.`,
    },
  },
};
