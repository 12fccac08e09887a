import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Rom',
    description1: {
      text: `# Rom
Hver enhet hører til ett rom. I kontrollmodus viser Hjem rommene dine: Trykk på ikonet til et rom for å slå alle lysene på eller av, eller åpne rommet for å dimme dem.

# Flytt en enhet til et annet rom
1: Bytt til oppsettmodus, og åpne fanen **Enheter**.
2: Åpne enheten og menyen øverst.
3: Trykk på **Flytt til et annet rom**, og velg rommet.

For å flytte flere enheter samtidig åpner du innstillingene i oppsettmodus. Trykk på **Nettverksinnstillinger** og deretter på **Rom**. Åpne rommet, og velg **Flytt enheter** i menyen.

Hvordan du legger til et rom, kan du lese på siden **Opprett rom**.

# Favoritter
Favorittgruppene, favorittscenene og favorittenhetene dine er på Hjem. For å legge til en bytter du til kontrollmodus, åpner den og trykker på stjernen øverst. Trykk på stjernen igjen for å fjerne den.`,
    },
  },
  groups: {
    title: 'Grupper',
    description1: {
      text: `# Grupper
Med en gruppe styrer du flere enheter samtidig, også i forskjellige rom. En enhet kan høre til flere grupper.

1: Åpne fanen **Grupper**, og trykk på **Opprett gruppe** eller plusstegnet.
2: Velg enhetene.
3: Gi gruppen et navn og et symbol.
4: Trykk på **Opprett gruppe** eller **Legg til**, og vent til gruppen er lagret på enhetene.

# Endre en gruppe
Åpne gruppen og menyen. **Gi nytt navn** endrer navnet og symbolet, **Rediger** enhetene.

# Kan ikke en enhet velges?
Hver enhet har plass til et bestemt antall grupper. Fjern den først fra en annen gruppe.`,
    },
  },
  scenes: {
    title: 'Scener',
    description1: {
      text: `# Scener
En scene husker hvordan du har stilt inn lysene. Ett trykk, og alt er på plass.

1: Åpne fanen **Scener**, og trykk på **Opprett scene** eller plusstegnet.
2: Velg enhetene.
3: Still inn hver enhet slik du vil ha den.
4: Gi scenen et navn og et symbol, og trykk på **Opprett scene** eller **Neste**.

Du kan også aktivere scener med knappene på brytere og fjernkontroller, med en tidsplan eller med stemmen.

# Forhåndsvalg
Hvert nettverk har fire forhåndsvalg for alle lysene: **Lyst**, **Dempet**, **Natt** og **Koselig**. For å endre dem åpner du innstillingene og trykker på **Nettverksinnstillinger** og deretter på **Forhåndsvalg**.`,
    },
  },
  scheduling: {
    title: 'Tidsstyring',
    description1: {
      text: `# Tidsstyring
Med en tidsplan slår enhetene seg på og av av seg selv.

1: Bytt til kontrollmodus, og åpne fanen **Tidsplaner**.
2: Trykk på **Opprett tidsplan** eller plusstegnet, og skriv inn et navn.
3: Velg et rom, en gruppe, en scene eller alle enheter.
4: Velg hva som skal skje, og når. Du kan også angi når det slutter.
5: Velg dagene tidsplanen gjentas på, og trykk på **Opprett** eller **Lagre**.

Tidsplanen lagres i enhetene dine. Den virker også når telefonen er av eller ikke er hjemme.

# Greit å vite
- Uten gjentakelse kjøres en tidsplan bare én gang.
- Jung-enheter trenger minst én dag som gjentas.
- Etter et strømbrudd må du åpne appen og koble til nettverket, så enhetene får riktig tid igjen.
- Åpne appen hjemme minst hvert halvår. Enhetene kjenner bare den neste overgangen til eller fra sommertid.`,
    },
  },
  poweroff_behaviour: {
    title: 'Etter strømbrudd',
    description1: {
      text: `# Etter strømbrudd
Du velger hva lysene gjør når strømmen kommer tilbake:

- **Av:** Lysene forblir av.
- **Siste tilstand:** Lysene er som de var før.
- **Egen tilstand:** Hvert lys starter med lysstyrken og fargen du har angitt for det.

# For alle lys
Åpne innstillingene, og trykk på **Nettverksinnstillinger** og deretter på **Etter strømbrudd**. Valget gjelder for lys du legger til fra nå av. Trykk på **Angi for alle enheter** for også å endre lysene du allerede har.

# For ett lys
1: Still lyset inn på lysstyrken og fargen det skal starte med.
2: Åpne menyen, trykk på **Innstillinger** og deretter på **Etter strømbrudd**.
3: Velg **Egen tilstand**, og trykk på **Bruk gjeldende innstillinger**.`,
    },
  },
  lock_mode: {
    title: 'Lås appen',
    description1: {
      text: `# Lås appen
Lås appen for å beskytte nettverket mot uønskede endringer, for eksempel fra barn eller gjester. Alle kan fortsatt styre enhetene dine, men ingen kan legge til, endre eller slette noe.

1: Bytt til kontrollmodus, og åpne innstillingene.
2: Trykk på **Lås** og deretter på **Aktiver**.
3: Skriv inn en PIN-kode med fire sifre, og skriv den inn på nytt for å bekrefte den.

# Lås opp appen
Åpne innstillingene, trykk på **Lås opp**, og skriv inn PIN-koden. Dette fjerner også PIN-koden, så du velger en ny neste gang.

**Viktig:** Husk PIN-koden. Appen kan ikke vise den til deg.

**Har du glemt PIN-koden?** Slett appen og installer den på nytt. Da slettes også nettverkene dine fra denne telefonen, så sørg først for at en annen telefon eller skyen har dem.`,
    },
  },
  network_management: {
    title: 'Administrer nettverk',
    description1: {
      text: `# Administrer nettverk
Du kan ha flere nettverk, for eksempel for hjemmet og kontoret. Appen styrer ett av dem om gangen.

For å se alle nettverkene dine åpner du innstillingene og trykker på **Forlat**. Trykk deretter på et nettverk:

- **Koble til** åpner det. Velg først oppsettmodus eller kontrollmodus.
- **Del** sender det til noen andre.
- **Arkiver** legger det i de arkiverte nettverkene. Trykk på **Hent fra arkivet** for å bruke det igjen.
- **Glem** fjerner det fra denne telefonen. Enhetene virker fortsatt, men denne telefonen kan ikke styre dem lenger.

**Viktig:** Uten filen er et glemt nettverk borte for godt, og du må tilbakestille og legge til alle enhetene på nytt. Del det først, og oppbevar filen på et trygt sted.

# Nettverk i skyen
Et nettverk med en gateway lagres også i Linvo Cloud-kontoen din. For å hente det på en annen telefon åpner du innstillingene der og trykker på kontosymbolet øverst. Logg inn, trykk på **Synkroniserte nettverk** og deretter på nedlastingssymbolet ved siden av nettverket.

Hvis den telefonen ikke har noe nettverk ennå, oppretter du først et nytt på den. Du kan fjerne det senere med **Glem**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Utviklere kan nå nettverkene i Linvo Cloud-kontoen sin via et web-API. Adressen er ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
Innholdet kommer snart.`,
    },
  },
  app20: {
    title: 'Nytt i app 2.0',
    description1: {
      text: `# Nytt i app 2.0
Versjon 2 er en helt ny app:

- **Oppsettmodus og kontrollmodus:** en for å bygge nettverket, en for hverdagen.
- **Hjem:** favorittene og rommene dine på ett sted.
- **Scener** kan ha enheter fra alle rommene dine.
- **Tidsplaner** slår enhetene på og av av seg selv.
- **Linvo Cloud:** Styr enhetene med stemmen via Amazon Alexa.
- **Mørkt og lyst:** Velg temaet du liker, eller la det følge telefonen.

Har du et nettverk fra den første appen? Siden **Migrering fra app 1.x til app 2.x** viser hvordan du tar det med deg.`,
    },
  },
  mesh_network: {
    title: 'Hva er et «mesh-nettverk»?',
    description1: {
      text: `# Hva er et mesh-nettverk?
I et mesh-nettverk kan hver enhet sende meldinger videre til de andre. Telefonen trenger bare å nå én enhet, så finner meldingen veien gjennom hjemmet.

- **Trenger ikke internett:** Enhetene snakker med hverandre via Bluetooth.
- **Lang rekkevidde:** Hver nettdreven enhet gjør nettverket større.
- **Pålitelig:** Hvis én enhet svikter, tar meldingene en annen vei.
- **Sikkert:** Alle meldinger er kryptert. Bare telefoner med nettverket ditt kan styre enhetene.`,
    },
  },
  network_range: {
    title: 'Rekkevidde',
    description1: {
      text: `# Rekkevidde
Hvor langt en enhet når, avhenger av hjemmet ditt. Vegger, tak og metall svekker signalet, det gjør ikke åpen plass.

Nettdrevne enheter sender meldinger videre. Hver ekstra enhet gjør nettverket større.

# Hvis en enhet er utilgjengelig
- Sjekk at alle nettdrevne enheter har strøm. Ikke slå av lysene ved å kutte strømmen. Bruk appen eller en bryter fra nettverket.
- Legg til en nettdreven enhet mellom den og den neste.
- Gå nærmere enhetene med telefonen.

Du finner flere tips på siden **Plasser enheten riktig**.`,
    },
  },
  supported_langauges: {
    title: 'Støttede språk',
    description1: {
      text: `# Støttede språk
Appen snakker:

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

Den følger språket på telefonen. Hvis den ikke snakker det språket ennå, tar den det neste i språklisten på telefonen, og ellers engelsk.

For å bytte språk endrer du det i innstillingene på telefonen og starter appen på nytt.`,
    },
  },
  supported_os: {
    title: 'Støttede operativsystemer',
    description1: {
      text: `# Støttede operativsystemer
- **Android:** versjon 7 eller nyere
- **iPhone og iPad:** iOS eller iPadOS 16.4 eller nyere

Telefonen eller nettbrettet må ha Bluetooth. Hold systemet oppdatert for best mulig forbindelse.

# Hvorfor spør Android om posisjonen min?
Til og med Android 11 trenger apper tilgang til posisjonen for å finne Bluetooth-enheter. Denne appen bruker ikke posisjonen din til noe annet.`,
    },
  },
  mainspowered_devices: {
    title: 'Nettdrevne enheter',
    description1: {
      text: `# Nettdrevne enheter
Lys, bokser, stikkontakter og gatewayen har alltid strøm. De har to oppgaver: sin egen, og å sende meldinger videre til andre enheter. Jo flere du har, desto bedre virker nettverket.

Ikke kutt strømmen for å slå av lys. Bruk appen, en bryter eller en sensor i stedet. En enhet uten strøm kan ikke

- styres,
- sende meldinger videre,
- starte en tidsplan.

**Advarsel:** La en autorisert elektriker installere enheter som kobles til strømnettet.`,
    },
  },
  batteypowered_devices: {
    title: 'Batteridrevne enheter',
    description1: {
      text: `# Batteridrevne enheter
Veggbrytere, fjernkontroller og noen sensorer går på batteri. For å spare strøm sover de mesteparten av tiden og våkner bare når du bruker dem. De sender ikke meldinger videre.

# Vekk en enhet
Når du endrer innstillingene til en enhet, ber appen deg om å vekke den:

- **Brytere og fjernkontroller:** Hold inne en av knappene til enheten er koblet til.
- **Sensorer:** Beveg hånden foran sensoren.

# Sjekk batteriet
Bytt til oppsettmodus, og åpne fanen **Enheter**. Åpne enheten og menyen, og trykk på **Sjekk batteriet**. Appen sier også fra på Hjem når et batteri er i ferd med å bli tomt.`,
    },
  },
  group_management: {
    title: 'Administrer grupper',
    description1: {
      text: `Åpne fanen **Grupper** for å opprette en gruppe og endre enhetene i den.`,
    },
  },
  reset_update: {
    title: 'Tilbakestill og oppdater',
    subtitle: 'Tilbakestill eller oppdater enhetene dine',
    description1: {
      title: 'Tilbakestill eller oppdater en enhet',
      text: `Slett en enhet i appen for å tilbakestille den. Åpne **Oversikt**, og trykk på **Oppdater firmware** for å oppdatere enhetene dine.`,
    },
  },
  time_based_functionality: {
    title: 'Tidsplaner',
    subtitle: 'La enhetene slå seg på og av av seg selv',
    description1: {
      title: 'Opprett en tidsplan',
      text: `Åpne fanen **Tidsplaner** i kontrollmodus for å slå enheter på og av til bestemte tider.`,
    },
  },
  supported: {
    langauges: {
      title: 'Språk',
      subtitle: 'Språkene i appen',
      description1: {
        title: 'Bytt språk',
        text: `Appen snakker språket på telefonen, eller engelsk hvis den ikke kan det språket.`,
      },
    },
    devices: {
      title: 'Enheter',
      subtitle: 'Enheter som virker med appen',
      description1: {
        title: 'Støttede enheter',
        text: `Appen virker med Orvanta-enheter for Linvo Mesh og med utvalgte enheter fra andre produsenter.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Mesh-nettverk',
      subtitle: 'Slik snakker enhetene med hverandre',
      description1: {
        title: 'Hva er et mesh-nettverk?',
        text: `I et mesh-nettverk sender enhetene meldinger videre til hverandre. Telefonen trenger bare å nå én av dem.`,
      },
    },
    provisioning: {
      title: 'Legge til enheter',
      subtitle: 'Slik blir en enhet med i nettverket ditt',
      description1: {
        title: 'Hva skjer når du legger til en enhet?',
        text: `Når du legger til en enhet, mottar den nøklene til nettverket ditt. Fra da av lytter den bare til nettverket ditt.`,
      },
    },
  },
};
