export default {
  device_placement: {
    title: 'Plasser enheten riktig',
    description1: {
      text: `# Plasser enheten riktig
Enhetene dine snakker med hverandre via radio. Hvor godt det virker, avhenger av hvor de står.

- Hold hver enhet nær den neste nettdrevne enheten: i samme rom eller i rommet ved siden av.
- Unngå metall, speil og tykk betong mellom dem. Ikke installer en enhet i et lukket metallskap.
- Hold enhetene unna WiFi-rutere og mikrobølgeovner.
- Ligger et rom langt fra alle andre? Sett en nettdreven enhet halvveis. Den sender meldinger videre.

_Tips_: Før du monterer en enhet fast, bør du legge den til i nettverket og prøve den der den skal stå.

# Hvis en enhet svarer sakte
Flytt den litt, eller legg til en nettdreven enhet mellom den og den neste. Les mer på siden **Rekkevidde**.`,
    },
  },
  setup_order: {
    title: 'Rekkefølge for oppsett',
    description1: {
      text: `# Rekkefølge for oppsett
Slik går det raskest:

1: Opprett et nettverk, og velg rommene.
2: Legg til alle nettdrevne enheter, for eksempel lys og bokser. De gjør nettverket større og mer pålitelig.
3: Åpne boksene, og velg hvilke enheter som er plugget inn.
4: Opprett grupper for lys som hører sammen.
5: Legg til brytere, fjernkontroller og sensorer, og velg hva de styrer.
6: Opprett scener for favorittstemningene dine.
7: Åpne **Oversikt**, og gå gjennom sjekklisten.
8: Trykk på **Fullfør installasjonen** for å dele nettverket eller bruke det selv.`,
    },
  },
  setup_mode: {
    title: 'Oppsettmodus',
    description1: {
      text: `# Oppsettmodus
Appen har to moduser. Du bytter mellom dem øverst i innstillingene.

**Oppsettmodus** er for å bygge et nettverk: Legg til enheter, plasser dem i rom og grupper, og velg hva bryterne styrer. Oversikten viser hva som gjenstår.

**Kontrollmodus** er for hverdagen: Favorittene og rommene dine er på Hjem, og tidsplaner slår lysene på og av av seg selv.

Du kan bytte når som helst. Enhetene og innstillingene blir som de er.`,
    },
  },
  network_create: {
    title: 'Opprett/importer mesh-nettverk',
    description1: {
      text: `# Opprett et nettverk
1: Åpne innstillingene, og trykk på **Forlat**. Nå ser du alle nettverkene dine.
2: Trykk på **Legg til nettverk** eller plusstegnet, og deretter på **Opprett nettverk**.
3: Gi nettverket et navn.
4: Velg rommene du trenger. Du kan legge til flere rom senere.
5: Trykk på **Opprett nettverk** eller **Opprett**.

# Importer et nettverk
1: Åpne innstillingene, og trykk på **Forlat**. Nå ser du alle nettverkene dine.
2: Trykk på **Legg til nettverk** eller plusstegnet.
3: Har du en fil? Trykk på **Importer nettverk**, og velg .linvo-filen. Har du en QR-kode? Trykk på **Skann QR-kode**.

Du kan også trykke på en .linvo-fil i meldingene dine og åpne den med denne appen.`,
    },
  },
  room: {
    title: 'Opprett rom',
    description1: {
      text: `# Opprett rom
Rom holder orden på enhetene dine, og du kan styre alle lysene i et rom samtidig.

1: Åpne innstillingene, og bytt til oppsettmodus.
2: Trykk på **Nettverksinnstillinger** og deretter på **Rom**.
3: Trykk på **Legg til rom** eller plusstegnet.
4: Skriv inn et navn, og velg et symbol.
5: Trykk på **Opprett rom** eller **Ferdig**.

Du kan også opprette et rom mens du legger til en enhet.

# Endre eller slett et rom
Åpne rommet, og bruk menyen øverst til å gi det nytt navn, flytte enhetene eller slette det. Hvert nettverk beholder minst ett rom.`,
    },
  },
  led_status: {
    title: 'Status-LED på enheten',
    description1: {
      text: `# Status-LED på enheten
Mange enheter har en liten LED som viser hva de gjør.

- **LED-en blinker jevnt:** Enheten venter på å bli lagt til i et nettverk.
- **LED-en blinker ikke:** Enheten hører kanskje allerede til et nettverk, eller den har ikke strøm.

Hva andre signaler betyr, er forskjellig fra enhet til enhet. Det står i bruksanvisningen for enheten.

# Hvilken enhet er det?
Ser du flere enheter i listen når du legger til en? Trykk på ikonet i starten av en rad. Da viser enheten hvem den er, for eksempel ved å blinke. Trykk på ikonet igjen for å stoppe det.`,
    },
  },
  device_add: {
    title: 'Legg til enhet',
    description1: {
      text: `# Legg til enhet
1: Slå på strømmen til enheten, og hold deg i nærheten.
2: Bytt til oppsettmodus, åpne fanen **Enheter**, og trykk på **Legg til enhet** eller plusstegnet.
3: Vent til enheten din vises i listen, og trykk på den.
4: Gi den et navn, og velg rommet.
5: Trykk på **Legg til i nettverket** eller **Legg til**, og vent til appen er ferdig. Hold appen åpen.

For batteridrevne enheter: Hold inne en av knappene når appen ber deg om å vekke enheten.

# Er ikke enheten i listen?
- Sjekk at den har strøm, og at Bluetooth er slått på.
- Gå nærmere, og trykk på **Søk igjen**.
- Har enheten vært i bruk før? Da hører den kanskje fortsatt til et annet nettverk. Tilbakestill den først, som beskrevet på siden **Tilbakestill enhet**.

# Kunne ikke enheten legges til?
Trykk på **Prøv igjen**. Hvis det ikke hjelper, tilbakestiller du enheten og begynner på nytt.`,
    },
  },
  device_configure: {
    title: 'Konfigurer enhet',
    description1: {
      text: `# Konfigurer enhet
De fleste lys virker med en gang du har lagt dem til. Noen enheter må vite mer. Bytt til oppsettmodus, og åpne fanen **Enheter**.

- **Bokser:** Åpne boksen, og trykk på **Legg til enheter**. Velg hva som er plugget inn i hver port.
- **Veggbrytere:** Åpne bryteren, og trykk på **Hurtigoppsett**. Velg hva den styrer.
- **Fjernkontroller og sensorer:** Åpne enheten, og trykk på **Koble til**. Velg hva den styrer.
- **Gateway:** Følg trinnene på siden **Gateway og Amazon Alexa**.

Sjekklisten på **Oversikt** viser hvilke sensorer som ikke er koblet til ennå.

# Endre det senere
Åpne enheten, og bruk menyen øverst. Der kan du gi enheten nytt navn, flytte den til et annet rom, åpne innstillingene eller, for bokser, trykke på **Konfigurer på nytt**.`,
    },
  },
  device_reset: {
    title: 'Tilbakestill enhet',
    description1: {
      text: `# Tilbakestill enhet
En enhet kan bare høre til ett nettverk. Tilbakestill den før du legger den til i et annet.

# Enheten er i nettverket ditt
1: Bytt til oppsettmodus, og åpne fanen **Enheter**.
2: Åpne enheten og menyen øverst.
3: Trykk på **Slett**, og bekreft.

Appen fjerner enheten og tilbakestiller den. Uten forbindelse til nettverket kan du bare glemme enheten. Da må du tilbakestille den selv.

# Enheten er i et annet nettverk
1: Åpne innstillingene, og bytt til oppsettmodus.
2: Trykk på **Ekspertinnstillinger** og deretter på **Tilbakestill enheter via appen**.
3: Slå strømmen til enheten av og på.
4: Vent til den har vært i listen i minst tre sekunder, og trykk på den.

For batteridrevne enheter: Hold inne en av knappene til enheten er tilbakestilt.

# Tilbakestill for hånd
Mange enheter har en tilbakestillingsknapp. Bruksanvisningen for enheten viser hvor den er, og hvor lenge du skal holde den inne.`,
    },
  },
  device_ota: {
    title: 'Oppdater firmwaren på enheter',
    description1: {
      text: `# Oppdater firmwaren på enheter
Oppdateringer gir nye funksjoner og gjør enhetene mer pålitelige. Appen har dem med seg, så du trenger ikke laste ned noe.

1: Bytt til oppsettmodus, åpne **Oversikt**, og trykk på **Oppdater firmware**.
2: Velg et rom, gå dit, og trykk på **Jeg er her**.
3: Trykk på en enhet for å oppdatere den. Hold deg i nærheten, og hold appen åpen.

For å oppdatere en enkelt enhet åpner du den og menyen. Trykk på **Innstillinger**, **Firmwareversjon** og deretter **Oppdater**.

For batteridrevne enheter: Hold inne en av knappene til oppdateringen er ferdig.

# Mislyktes oppdateringen?
Prøv igjen først. Hvis enheten ikke svarer lenger, setter du den i oppdateringsmodus:

1: Åpne innstillingene i oppsettmodus, og trykk på **Ekspertinnstillinger** og deretter på **Oppdateringsmodus via appen**.
2: Slå strømmen til enheten av og på.
3: Vent til den har vært i listen i minst tre sekunder, og trykk på den.
4: Listen **Enheter i oppdateringsmodus** åpnes. Trykk på enheten der for å oppdatere den.`,
    },
  },
  migration: {
    title: 'Migrering fra app 1.x til app 2.x',
    description1: {
      text: `# Migrering fra app 1.x til app 2.x
I nettverk fra den første appen må alle enheter oppdateres. Appen gjør dette rom for rom.

1: Del nettverket fra den gamle appen, og importer det i denne.
2: Bytt til oppsettmodus, åpne **Oversikt**, og trykk på **Oppdater firmware**.
3: Velg et rom, gå dit, og trykk på **Jeg er her**.
4: Trykk på **Oppdater alle**, eller ta én enhet om gangen. Appen sier fra når en bryter må vekkes.

For hver enhet leser appen innstillingene, tilbakestiller enheten, oppdaterer firmwaren og gjenoppretter innstillingene så langt det går. Dette tar opptil to minutter per enhet.

**Viktig:** Når du har begynt, må du ikke bruke den gamle appen til dette nettverket mer. Lukk den på alle telefoner.

# Hvis noe går galt
- Hold deg i nærheten av enheten, og prøv igjen.
- Hvis en enhet mislykkes gang på gang, tilbakestiller du den, legger den til igjen og velger innstillingene på nytt.

# Ikke klar ennå?
Du kan fortsatt styre enhetene dine med denne appen. For å endre noe i nettverket må du fullføre migreringen først.`,
    },
  },
  compatibility: {
    title: 'Kompatibilitet',
    description1: {
      text: `# Kompatibilitet
Appen virker med Orvanta-enheter for Linvo Mesh og med utvalgte enheter fra andre produsenter:

- **Jung:** veggbrytere, stikkontakter og bevegelsessensorer fra JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, LSC-lys og R One
- **Steinel:** lys og sensorer med Bluetooth Mesh
- **Ledvance:** stikkontakt med Bluetooth Mesh
- **Kesseboehmer:** klaffbeslaget Plindo
- **EnOcean:** Bluetooth-brytere med én eller to vipper

Siden **Støttede operativsystemer** viser hvilke telefoner du kan bruke.`,
    },
  },
};
