import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Rum',
    description1: {
      text: `# Rum
Hver enhed hører til ét rum. I styringstilstand viser Hjem dine rum: Tryk på et rums ikon for at tænde eller slukke alle dets lamper, eller åbn rummet for at dæmpe dem.

# Flyt en enhed til et andet rum
1: Skift til opsætningstilstand, og åbn fanen **Enheder**.
2: Åbn enheden og dens menu øverst.
3: Tryk på **Flyt til et andet rum**, og vælg rummet.

Åbn indstillingerne i opsætningstilstand for at flytte flere enheder på én gang. Tryk på **Netværksindstillinger** og derefter på **Rum**. Åbn rummet, og vælg **Flyt enheder** i dets menu.

Hvordan du tilføjer et rum, kan du læse på siden **Opret rum**.

# Favoritter
Dine favoritgrupper, -scenarier og -enheder er på Hjem. Skift til styringstilstand for at tilføje en, åbn den, og tryk på stjernen øverst. Tryk på stjernen igen for at fjerne den.`,
    },
  },
  groups: {
    title: 'Grupper',
    description1: {
      text: `# Grupper
Med en gruppe styrer du flere enheder på én gang, også i forskellige rum. En enhed kan høre til flere grupper.

1: Åbn fanen **Grupper**, og tryk på **Opret gruppe** eller plustegnet.
2: Vælg enhederne.
3: Giv gruppen et navn og et symbol.
4: Tryk på **Opret gruppe** eller **Tilføj**, og vent, indtil gruppen er gemt på sine enheder.

# Rediger en gruppe
Åbn gruppen og dens menu. **Omdøb** ændrer navnet og symbolet, **Rediger** enhederne.

# Kan en enhed ikke vælges?
Hver enhed har plads til et bestemt antal grupper. Fjern den først fra en anden gruppe.`,
    },
  },
  scenes: {
    title: 'Scenarier',
    description1: {
      text: `# Scenarier
Et scenarie husker, hvordan du har indstillet dine lamper. Ét tryk, og alt er på plads.

1: Åbn fanen **Scenarier**, og tryk på **Opret scenarie** eller plustegnet.
2: Vælg enhederne.
3: Indstil hver enhed, som du vil have den.
4: Giv scenariet et navn og et symbol, og tryk på **Opret scenarie** eller **Næste**.

Du kan også aktivere scenarier med knapperne på dine kontakter og fjernbetjeninger, med en tidsplan eller med stemmen.

# Forudindstillinger
Hvert netværk har fire forudindstillinger for alle sine lamper: **Lyst**, **Dæmpet**, **Nat** og **Hyggeligt**. Åbn indstillingerne, og tryk på **Netværksindstillinger** og derefter på **Forudindstillinger** for at ændre dem.`,
    },
  },
  scheduling: {
    title: 'Tidsstyring',
    description1: {
      text: `# Tidsstyring
Med en tidsplan tænder og slukker dine enheder af sig selv.

1: Skift til styringstilstand, og åbn fanen **Tidsplaner**.
2: Tryk på **Opret tidsplan** eller plustegnet, og indtast et navn.
3: Vælg et rum, en gruppe, et scenarie eller alle enheder.
4: Vælg, hvad der skal ske og hvornår. Du kan også angive, hvornår det slutter.
5: Vælg de dage, hvor tidsplanen gentages, og tryk på **Opret** eller **Gem**.

Tidsplanen gemmes i dine Orvanta-enheder. Den virker, også når din telefon er slukket eller ikke er hjemme.

# Godt at vide
- Uden gentagelse kører en tidsplan kun én gang.
- Jung-enheder kræver mindst én dag med gentagelse.
- Efter en strømafbrydelse skal du åbne appen og forbinde til dit netværk, så dine enheder får den rigtige tid igen.
- Åbn appen derhjemme mindst hvert halve år. Dine enheder kender kun det næste skift til eller fra sommertid.`,
    },
  },
  poweroff_behaviour: {
    title: 'Efter en strømafbrydelse',
    description1: {
      text: `# Efter en strømafbrydelse
Du vælger, hvad dine lamper gør, når strømmen kommer tilbage:

- **Slukket:** Lamperne forbliver slukket.
- **Seneste tilstand:** Lamperne er, som de var før.
- **Egen tilstand:** Hver lampe starter med den lysstyrke og farve, du har indstillet for den.

# For alle lamper
Åbn indstillingerne, og tryk på **Netværksindstillinger** og derefter på **Efter strømafbrydelse**. Dit valg gælder for lamper, du tilføjer fra nu af. Tryk på **Indstil for alle enheder** for også at ændre dine eksisterende lamper.

# For en enkelt lampe
1: Indstil lampen til den lysstyrke og farve, den skal starte med.
2: Åbn dens menu, tryk på **Indstillinger** og derefter på **Efter strømafbrydelse**.
3: Vælg **Egen tilstand**, og tryk på **Brug nuværende indstillinger**.`,
    },
  },
  lock_mode: {
    title: 'Lås appen',
    description1: {
      text: `# Lås appen
Lås appen for at beskytte dit netværk mod uønskede ændringer, for eksempel fra børn eller gæster. Alle kan stadig styre dine enheder, men ingen kan tilføje, ændre eller slette noget.

1: Skift til styringstilstand, og åbn indstillingerne.
2: Tryk på **Lås** og derefter på **Aktiver**.
3: Indtast en PIN-kode på fire cifre, og indtast den igen for at bekræfte den.

# Lås appen op
Åbn indstillingerne, tryk på **Lås op**, og indtast din PIN-kode. Det fjerner også PIN-koden, så du vælger en ny næste gang.

**Vigtigt:** Husk din PIN-kode. Appen kan ikke vise dig den.

**Har du glemt din PIN-kode?** Slet appen, og installer den igen. Det sletter også dine netværk fra denne telefon, så sørg først for, at en anden telefon eller skyen har dem.`,
    },
  },
  network_management: {
    title: 'Administrer netværk',
    description1: {
      text: `# Administrer netværk
Du kan have flere netværk, for eksempel et til hjemmet og et til kontoret. Appen styrer ét af dem ad gangen.

Åbn indstillingerne, og tryk på **Forlad** for at se alle dine netværk. Tryk derefter på et netværk:

- **Forbind** åbner det. Vælg først opsætningstilstand eller styringstilstand.
- **Del** sender det til en anden.
- **Arkiver** lægger det i de arkiverede netværk. Tryk på **Hent fra arkivet** for at bruge det igen.
- **Glem** fjerner det fra denne telefon. Enhederne virker stadig, men denne telefon kan ikke længere styre dem.

**Vigtigt:** Uden sin fil er et glemt netværk væk for altid, og du skal nulstille og tilføje alle enheder igen. Del det først, og gem filen et sikkert sted.

# Netværk i skyen
Et netværk med en Gateway gemmes også på din Linvo Cloud-konto. For at hente det på en anden telefon skal du åbne indstillingerne der og trykke på kontosymbolet øverst. Log ind, tryk på **Synkroniserede netværk** og derefter på downloadsymbolet ved siden af netværket.

Hvis den telefon ikke har noget netværk endnu, skal du først oprette et nyt på den. Du kan fjerne det senere med **Glem**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `Udviklere kan få adgang til netværkene på deres Linvo Cloud-konto via et web-API (${cloudUrl}/api/core).`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
Indholdet kommer snart.`,
    },
  },
  app20: {
    title: 'Nyt i app 2.0',
    description1: {
      text: `# Nyt i app 2.0
Version 2 af Orvantas app er ny fra bunden:

- **Opsætningstilstand og styringstilstand:** en til at bygge dit netværk, en til hverdagen.
- **Hjem:** dine favoritter og rum på ét sted.
- **Scenarier** kan omfatte enheder fra alle dine rum.
- **Tidsplaner** tænder og slukker dine enheder af sig selv.
- **Linvo Cloud:** Styr dine enheder med stemmen via Amazon Alexa.
- **Mørkt og lyst:** Vælg det tema, du kan lide, eller lad det følge telefonen.

Har du et netværk fra den første app? Siden **Migrering fra app 1.x til app 2.x** viser, hvordan du får det med.`,
    },
  },
  mesh_network: {
    title: 'Hvad er et Mesh-netværk?',
    description1: {
      text: `# Hvad er et Mesh-netværk?
I et Mesh-netværk kan hver enhed sende meddelelser videre til de andre. Din telefon skal kun kunne nå én enhed, så finder meddelelsen selv vej gennem dit hjem.

- **Intet internet nødvendigt:** Dine enheder taler med hinanden via Bluetooth.
- **Lang rækkevidde:** Hver netdrevet enhed gør netværket større.
- **Pålideligt:** Hvis en enhed svigter, tager meddelelserne en anden vej.
- **Sikkert:** Alle meddelelser er krypterede. Kun telefoner med dit netværk kan styre dine enheder.`,
    },
  },
  network_range: {
    title: 'Rækkevidde',
    description1: {
      text: `# Rækkevidde
Hvor langt en enhed når, afhænger af dit hjem. Vægge, lofter og metal svækker signalet, det gør åben plads ikke.

Netdrevne enheder sender meddelelser videre. Hver ekstra enhed gør dit netværk større.

# Hvis en enhed ikke kan nås
- Kontroller, at alle netdrevne enheder har strøm. Sluk ikke dine lamper ved at afbryde strømmen. Brug appen eller en kontakt fra dit netværk.
- Tilføj en netdrevet enhed mellem den og den næste.
- Gå tættere på dine enheder med telefonen.

Du finder flere tip på siden **Placer enheden rigtigt**.`,
    },
  },
  supported_langauges: {
    title: 'Understøttede sprog',
    description1: {
      text: `# Understøttede sprog
Appen taler:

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

Den følger telefonens sprog. Hvis den ikke taler det sprog endnu, tager den det næste på telefonens sprogliste og ellers engelsk.

Skift sproget i telefonens indstillinger, og start appen igen, hvis du vil have et andet.`,
    },
  },
  supported_os: {
    title: 'Understøttede styresystemer',
    description1: {
      text: `# Understøttede styresystemer
- **Android:** version 7 eller nyere
- **iPhone og iPad:** iOS eller iPadOS 16.4 eller nyere

Din telefon eller tablet skal have Bluetooth. Hold systemet opdateret for at få den bedste forbindelse.

# Hvorfor beder Android om min placering?
Op til Android 11 skal apps have adgang til placeringen for at finde Bluetooth-enheder. Denne app bruger ikke din placering til andet.`,
    },
  },
  mainspowered_devices: {
    title: 'Netdrevne enheder',
    description1: {
      text: `# Netdrevne enheder
Lamper, bokse, stikkontakter og din Gateway har altid strøm. De har to opgaver: deres egen og at sende meddelelser videre til andre enheder. Jo flere du har, jo bedre virker dit netværk.

Afbryd ikke strømmen for at slukke lamper. Brug appen, en kontakt eller en sensor i stedet. En enhed uden strøm kan ikke

- styres,
- sende meddelelser videre,
- starte en tidsplan.

**Advarsel:** Få enheder, der tilsluttes lysnettet, installeret af en autoriseret elinstallatør.`,
    },
  },
  batteypowered_devices: {
    title: 'Batteridrevne enheder',
    description1: {
      text: `# Batteridrevne enheder
Vægkontakter, fjernbetjeninger og nogle sensorer kører på batteri. For at spare energi sover de det meste af tiden og vågner kun, når du bruger dem. De sender ikke meddelelser videre.

# Væk en enhed
Når du ændrer en enheds indstillinger, beder appen dig om at vække den:

- **Kontakter og fjernbetjeninger:** Hold en vilkårlig knap nede, indtil enheden er forbundet.
- **Sensorer:** Bevæg hånden foran sensoren.

# Kontroller batteriet
Skift til opsætningstilstand, og åbn fanen **Enheder**. Åbn enheden og dens menu, og tryk på **Kontroller batteri**. Appen advarer dig også på Hjem, når et batteri er ved at være tomt.`,
    },
  },
  group_management: {
    title: 'Administrer grupper',
    description1: {
      text: `Åbn fanen **Grupper** for at oprette en gruppe og ændre dens enheder.`,
    },
  },
  reset_update: {
    title: 'Nulstil og opdater',
    subtitle: 'Nulstil eller opdater dine enheder',
    description1: {
      title: 'Nulstil eller opdater en enhed',
      text: `Slet en enhed i appen for at nulstille den. Åbn **Dashboard**, og tryk på **Opdater firmware** for at opdatere dine enheder.`,
    },
  },
  time_based_functionality: {
    title: 'Tidsplaner',
    subtitle: 'Lad dine enheder tænde og slukke af sig selv',
    description1: {
      title: 'Opret en tidsplan',
      text: `Åbn fanen **Tidsplaner** i styringstilstand for at tænde og slukke enheder på bestemte tidspunkter.`,
    },
  },
  supported: {
    langauges: {
      title: 'Sprog',
      subtitle: 'Appens sprog',
      description1: {
        title: 'Skift sprog',
        text: `Appen taler telefonens sprog eller engelsk, hvis den ikke kender det sprog.`,
      },
    },
    devices: {
      title: 'Enheder',
      subtitle: 'Enheder, der virker med appen',
      description1: {
        title: 'Understøttede enheder',
        text: `Appen virker med Orvanta-enheder til Linvo Mesh og med udvalgte enheder fra andre producenter.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Mesh-netværk',
      subtitle: 'Sådan taler dine enheder med hinanden',
      description1: {
        title: 'Hvad er et Mesh-netværk?',
        text: `I et Mesh-netværk sender enheder meddelelser videre til hinanden. Din telefon skal kun kunne nå en af dem.`,
      },
    },
    provisioning: {
      title: 'Tilføjelse af enheder',
      subtitle: 'Sådan kommer en enhed med i dit netværk',
      description1: {
        title: 'Hvad sker der, når du tilføjer en enhed?',
        text: `Når du tilføjer en enhed, modtager den nøglerne til dit netværk. Fra da af lytter den kun til dit netværk.`,
      },
    },
  },
};
