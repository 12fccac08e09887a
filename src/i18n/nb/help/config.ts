export default {
  zentrio: {
    title: 'Konfigurer Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Velg hva som er plugget inn',
      text: `# Hva er plugget inn?
1. Åpne boksen, og trykk på **Legg til enheter**.
2. Velg hva som er plugget inn i hver port.
3. Trykk på **Neste**.`,
    },
  },
  wallswitch: {
    title: 'Konfigurer veggbryter',
    subtitle: 'Veggbryter',
    description1: {
      title: 'Velg hva den styrer',
      text: `# Hva skal bryteren styre?
1. Åpne bryteren, og trykk på **Hurtigoppsett**.
2. Velg en gruppe eller et rom.
3. Hold inne en av knappene for å vekke bryteren.`,
    },
  },
  two_channel_interface: {
    title: 'Konfigurer 2-kanalsgrensesnitt',
    subtitle: '2-kanalsgrensesnitt',
    description1: {
      title: 'Velg hva det styrer',
      text: `# Hva skal bryterne dine styre?
1. Åpne oppføringen for de to inngangene.
2. Trykk på **Hurtigoppsett**, og velg en gruppe eller et rom.`,
    },
  },
  four_channel_interface: {
    title: 'Konfigurer 4-kanalsgrensesnitt',
    subtitle: '4-kanalsgrensesnitt',
    description1: {
      title: 'Velg hva det styrer',
      text: `# Hva skal trykknappene dine styre?
1. Åpne grensesnittet, og trykk på **Hurtigoppsett**.
2. Velg en gruppe eller et rom.
3. Hold inne en trykknapp for å vekke grensesnittet.`,
    },
  },
  remote: {
    title: 'Konfigurer fjernkontroll',
    subtitle: 'Fjernkontroll',
    description1: {
      title: 'Velg hva den styrer',
      text: `# Hva skal fjernkontrollen styre?
1. Åpne fjernkontrollen, og velg en kanal.
2. Trykk på **Koble til**, og velg en gruppe eller et rom.
3. Hold inne en av knappene for å vekke fjernkontrollen.`,
    },
  },
  sensors: {
    title: 'Konfigurer sensorer',
    subtitle: 'Sensorer',
    description1: {
      title: 'Velg hva de styrer',
      text: `# Hva skal sensoren styre?
1. Åpne sensoren, og trykk på **Koble til**.
2. Velg en gruppe, et rom eller noen enheter.`,
    },
  },
  furniture_switch: {
    title: 'Konfigurer møbelbryter',
    subtitle: 'Møbelbryter',
    description1: {
      title: 'Velg hva den styrer',
      text: `# Hva skal møbelbryteren styre?
1. Åpne møbelbryteren, og trykk på **Koble til**.
2. Velg en gruppe eller et rom.
3. Hold inne en av knappene for å vekke møbelbryteren.`,
    },
  },
  motion_sensor: {
    title: 'Konfigurer bevegelsessensor',
    subtitle: 'Bevegelsessensor',
    description1: {
      title: 'Velg hva den styrer',
      text: `# Hva skal bevegelsessensoren styre?
1. Åpne sensoren, og trykk på **Koble til**.
2. Velg en gruppe eller et rom.
3. Beveg hånden foran sensoren for å vekke den.`,
    },
  },
  enocean_switch: {
    title: 'EnOcean-bryter',
    subtitle: 'Legg til en EnOcean-bryter',
    description1: {
      title: 'Lær inn bryteren',
      text: `EnOcean-brytere trenger ikke batteri: Et trykk på en knapp gir nok energi til å sende et signal. De kan ikke selv være med i mesh-nettverket. En nettdreven enhet i nærheten, for eksempel en boks, mottar signalet og sender det videre.

For å legge til en bryter åpner du fanen **Enheter** i oppsettmodus. Trykk på **Legg til enhet** eller plusstegnet, og deretter på **Legg til EnOcean-bryter**. Du ser denne knappen så snart nettverket har en enhet som kan motta signalet. Velg bryteren, navnet og rommet, og deretter enheten som skal motta signalet. Legg bryteren nær denne enheten.

Skann QR-koden på baksiden av bryteren. Hvis du ikke kan skanne den, trykker du på **Ingen QR-kode? Bruk knappene** og trykker på knappen som vist der. Trykk til slutt på den markerte knappen, så bryteren vet hva som er opp.

Bryteren er nå i enhetslisten din. Åpne den, og velg hva knappene styrer, akkurat som med en veggbryter.`,
    },
  },
  quendra: {
    title: 'Konfigurer Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Velg hva som er plugget inn',
      text: `# Hva er plugget inn?
1. Åpne boksen, og trykk på **Legg til enheter**.
2. Velg hva som er plugget inn i hver port.
3. Trykk på **Neste**.`,
    },
  },
};
