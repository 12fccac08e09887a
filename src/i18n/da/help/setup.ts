export default {
  device_placement: {
    title: 'Placer enheden rigtigt',
    description1: {
      text: `# Placer enheden rigtigt
Dine enheder taler med hinanden via radio. Hvor godt det virker, afhænger af, hvor de sidder.

- Hold hver enhed tæt på den næste netdrevne enhed: i samme rum eller i rummet ved siden af.
- Undgå metal, spejle og tyk beton imellem. Installer ikke en enhed i et lukket metalskab.
- Hold dine enheder væk fra WiFi-routere og mikrobølgeovne.
- Ligger et rum langt fra alle andre? Sæt en netdrevet enhed halvvejs. Den sender meddelelser videre.

_Tip_: Føj enheden til dit netværk, og afprøv den på dens plads, før du monterer den fast.

# Hvis en enhed svarer langsomt
Flyt den lidt, eller tilføj en netdrevet enhed mellem den og den næste. Læs mere på siden **Rækkevidde**.`,
    },
  },
  setup_order: {
    title: 'Rækkefølge for opsætning',
    description1: {
      text: `# Rækkefølge for opsætning
Sådan går det hurtigst:

1: Opret et netværk, og vælg dets rum.
2: Tilføj alle netdrevne enheder, for eksempel lamper og Zentrio-bokse. De gør dit netværk større og mere pålideligt.
3: Åbn dine bokse, og vælg, hvilke enheder der er tilsluttet.
4: Opret grupper for lamper, der hører sammen.
5: Tilføj kontakter, fjernbetjeninger og sensorer, og vælg, hvad de styrer.
6: Opret scenarier for dine yndlingsstemninger.
7: Åbn **Dashboard**, og gå tjeklisten igennem.
8: Tryk på **Afslut installationen** for at dele netværket eller bruge det selv.`,
    },
  },
  setup_mode: {
    title: 'Opsætningstilstand',
    description1: {
      text: `# Opsætningstilstand
Appen har to tilstande. Skift mellem dem øverst i indstillingerne.

**Opsætningstilstand** er til at bygge et netværk op: Tilføj enheder, fordel dem på rum og grupper, og vælg, hvad dine kontakter styrer. Dashboardet viser, hvad der mangler.

**Styringstilstand** er til hverdagen: Dine favoritter og rum er på Hjem, og tidsplaner tænder og slukker dine lamper af sig selv.

Du kan skifte når som helst. Dine enheder og indstillinger bliver, som de er.`,
    },
  },
  network_create: {
    title: 'Opret/importer Mesh-netværk',
    description1: {
      text: `# Opret et netværk
1: Åbn indstillingerne, og tryk på **Forlad**. Nu ser du alle dine netværk.
2: Tryk på **Tilføj netværk** eller plustegnet og derefter på **Opret netværk**.
3: Giv netværket et navn.
4: Vælg de rum, du har brug for. Du kan tilføje flere rum senere.
5: Tryk på **Opret netværk** eller **Opret**.

# Importer et netværk
1: Åbn indstillingerne, og tryk på **Forlad**. Nu ser du alle dine netværk.
2: Tryk på **Tilføj netværk** eller plustegnet.
3: Har du en fil? Tryk på **Importer netværk**, og vælg .linvo-filen. Har du en QR-kode? Tryk på **Scan QR-kode**.

Du kan også trykke på en .linvo-fil i dine beskeder og åbne den med denne app.`,
    },
  },
  room: {
    title: 'Opret rum',
    description1: {
      text: `# Opret rum
Rum holder styr på dine enheder, og du kan styre alle lamper i et rum på én gang.

1: Åbn indstillingerne, og skift til opsætningstilstand.
2: Tryk på **Netværksindstillinger** og derefter på **Rum**.
3: Tryk på **Tilføj rum** eller plustegnet.
4: Indtast et navn, og vælg et symbol.
5: Tryk på **Opret rum** eller **Færdig**.

Du kan også oprette et rum, mens du tilføjer en enhed.

# Rediger eller slet et rum
Åbn rummet, og brug menuen øverst til at omdøbe det, flytte dets enheder eller slette det. Hvert netværk beholder mindst ét rum.`,
    },
  },
  led_status: {
    title: 'Enhedens status-LED',
    description1: {
      text: `# Enhedens status-LED
Mange enheder har en lille LED, der viser, hvad de er i gang med.

- **LED'en blinker regelmæssigt:** Enheden venter på at blive føjet til et netværk.
- **LED'en blinker ikke:** Enheden hører måske allerede til et netværk, eller den har ingen strøm.

Hvad andre signaler betyder, er forskelligt fra enhed til enhed. Det står i enhedens vejledning.

# Hvilken enhed er det?
Ser du flere enheder på listen, når du tilføjer en? Tryk på ikonet i starten af en række. Så viser enheden dig, hvem den er, for eksempel ved at blinke. Tryk på ikonet igen for at stoppe det.`,
    },
  },
  device_add: {
    title: 'Tilføj enhed',
    description1: {
      text: `# Tilføj enhed
1: Tænd for strømmen til enheden, og bliv i nærheden af den.
2: Skift til opsætningstilstand, åbn fanen **Enheder**, og tryk på **Tilføj enhed** eller plustegnet.
3: Vent, indtil din enhed vises på listen, og tryk på den.
4: Giv den et navn, og vælg dens rum.
5: Tryk på **Føj til netværk** eller **Tilføj**, og vent, indtil appen er færdig. Hold appen åben.

For batteridrevne enheder: Hold en vilkårlig knap nede, når appen beder dig om at vække enheden.

# Er din enhed ikke på listen?
- Kontroller, at den har strøm, og at Bluetooth er slået til.
- Gå tættere på, og tryk på **Søg igen**.
- Har enheden været brugt før? Så hører den måske stadig til et andet netværk. Nulstil den først som beskrevet på siden **Nulstil enhed**.

# Kunne enheden ikke tilføjes?
Tryk på **Prøv igen**. Hvis det ikke hjælper, så nulstil enheden, og start forfra.`,
    },
  },
  device_configure: {
    title: 'Konfigurer enhed',
    description1: {
      text: `# Konfigurer enhed
De fleste lamper virker, så snart du har tilføjet dem. Nogle enheder skal vide mere. Skift til opsætningstilstand, og åbn fanen **Enheder**.

- **Bokse:** Åbn boksen, og tryk på **Tilføj enheder**. Vælg, hvad der er tilsluttet hver port.
- **Vægkontakter:** Åbn kontakten, og tryk på **Hurtig opsætning**. Vælg, hvad den styrer.
- **Fjernbetjeninger og sensorer:** Åbn enheden, og tryk på **Forbind**. Vælg, hvad den styrer.
- **Gateway:** Følg trinnene på siden **Gateway & Amazon Alexa**.

Tjeklisten på **Dashboard** viser dig, hvilke sensorer der ikke er forbundet endnu.

# Ret det senere
Åbn enheden, og brug menuen øverst. Der kan du omdøbe enheden, flytte den til et andet rum, åbne dens indstillinger eller, for bokse, trykke på **Konfigurer igen**.`,
    },
  },
  device_reset: {
    title: 'Nulstil enhed',
    description1: {
      text: `# Nulstil enhed
En enhed kan kun høre til ét netværk. Nulstil den, før du føjer den til et andet.

# Enheden er i dit netværk
1: Skift til opsætningstilstand, og åbn fanen **Enheder**.
2: Åbn enheden og dens menu øverst.
3: Tryk på **Slet**, og bekræft.

Appen fjerner enheden og nulstiller den. Uden forbindelse til dit netværk kan du kun glemme enheden. Så skal du selv nulstille den.

# Enheden er i et andet netværk
1: Åbn indstillingerne, og skift til opsætningstilstand.
2: Tryk på **Ekspertindstillinger** og derefter på **Nulstil enheder via appen**.
3: Sluk for strømmen til enheden, og tænd igen.
4: Vent, indtil den har været på listen i mindst tre sekunder, og tryk på den.

For batteridrevne enheder: Hold en vilkårlig knap nede, indtil enheden er nulstillet.

# Nulstil i hånden
Mange enheder har en nulstillingsknap. Enhedens vejledning viser dig, hvor den er, og hvor længe du skal holde den nede.`,
    },
  },
  device_ota: {
    title: 'Opdater enhedernes firmware',
    description1: {
      text: `# Opdater enhedernes firmware
Opdateringer giver nye funktioner og gør dine enheder mere pålidelige. Appen har dem med, så du skal ikke downloade noget.

1: Skift til opsætningstilstand, åbn **Dashboard**, og tryk på **Opdater firmware**.
2: Vælg et rum, gå derhen, og tryk på **Jeg er her**.
3: Tryk på en enhed for at opdatere den. Bliv i nærheden af den, og hold appen åben.

Åbn en enhed og dens menu for kun at opdatere den. Tryk på **Indstillinger**, **Firmwareversion** og derefter **Opdater**.

For batteridrevne enheder: Hold en af knapperne nede, indtil opdateringen er færdig.

# Mislykkedes opdateringen?
Prøv først igen. Hvis enheden ikke svarer længere, så sæt den i opdateringstilstand:

1: Åbn indstillingerne i opsætningstilstand, og tryk på **Ekspertindstillinger** og derefter på **Opdateringstilstand via appen**.
2: Sluk for strømmen til enheden, og tænd igen.
3: Vent, indtil den har været på listen i mindst tre sekunder, og tryk på den.
4: Listen **Enheder i opdateringstilstand** åbnes. Tryk på enheden der for at opdatere den.`,
    },
  },
  migration: {
    title: 'Migrering fra app 1.x til app 2.x',
    description1: {
      text: `# Migrering fra app 1.x til app 2.x
Netværk fra den første Orvanta-app kræver en opdatering af alle deres enheder. Appen gør det rum for rum.

1: Del netværket fra den gamle app, og importer det i denne.
2: Skift til opsætningstilstand, åbn **Dashboard**, og tryk på **Opdater firmware**.
3: Vælg et rum, gå derhen, og tryk på **Jeg er her**.
4: Tryk på **Opdater alle**, eller tag én enhed ad gangen. Appen siger til, når en kontakt skal vækkes.

For hver enhed læser appen dens indstillinger, nulstiller den, opdaterer dens firmware og gendanner indstillingerne, så vidt det er muligt. Det tager op til to minutter pr. enhed.

**Vigtigt:** Når du er gået i gang, må du ikke længere bruge den gamle app til dette netværk. Luk den på alle telefoner.

# Hvis noget går galt
- Bliv i nærheden af enheden, og prøv igen.
- Hvis en enhed bliver ved med at fejle, så nulstil den, tilføj den igen, og vælg dens indstillinger på ny.

# Ikke klar endnu?
Du kan stadig styre dine enheder med denne app. Afslut migreringen først, hvis du vil ændre noget i dit netværk.`,
    },
  },
  compatibility: {
    title: 'Kompatibilitet',
    description1: {
      text: `# Kompatibilitet
Appen virker med Orvanta-enheder til Linvo Mesh og med udvalgte enheder fra andre producenter:

- **Jung:** vægkontakter, stikkontakter og bevægelsessensorer fra JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, LSC-lamper og R One
- **Steinel:** lamper og sensorer med Bluetooth Mesh
- **Ledvance:** stikkontakt med Bluetooth Mesh
- **Kesseboehmer:** klapbeslaget Plindo
- **EnOcean:** Bluetooth-kontakter med en eller to vipper

Siden **Understøttede styresystemer** viser, hvilke telefoner du kan bruge.`,
    },
  },
};
