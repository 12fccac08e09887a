export default {
  zentrio: {
    title: 'Konfigurer Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Vælg, hvad der er tilsluttet',
      text: `# Hvad er tilsluttet?
1. Åbn boksen, og tryk på **Tilføj enheder**.
2. Vælg, hvad der er tilsluttet hver port.
3. Tryk på **Næste**.`,
    },
  },
  wallswitch: {
    title: 'Konfigurer vægkontakt',
    subtitle: 'Vægkontakt',
    description1: {
      title: 'Vælg, hvad den styrer',
      text: `# Hvad skal kontakten styre?
1. Åbn kontakten, og tryk på **Hurtig opsætning**.
2. Vælg en gruppe eller et rum.
3. Hold en vilkårlig knap nede for at vække kontakten.`,
    },
  },
  two_channel_interface: {
    title: 'Konfigurer 2-kanals interface',
    subtitle: '2-kanals interface',
    description1: {
      title: 'Vælg, hvad det styrer',
      text: `# Hvad skal dine kontakter styre?
1. Åbn punktet for de to indgange.
2. Tryk på **Hurtig opsætning**, og vælg en gruppe eller et rum.`,
    },
  },
  four_channel_interface: {
    title: 'Konfigurer 4-kanals interface',
    subtitle: '4-kanals interface',
    description1: {
      title: 'Vælg, hvad det styrer',
      text: `# Hvad skal dine trykknapper styre?
1. Åbn interfacet, og tryk på **Hurtig opsætning**.
2. Vælg en gruppe eller et rum.
3. Hold en trykknap nede for at vække interfacet.`,
    },
  },
  remote: {
    title: 'Konfigurer fjernbetjening',
    subtitle: 'Fjernbetjening',
    description1: {
      title: 'Vælg, hvad den styrer',
      text: `# Hvad skal fjernbetjeningen styre?
1. Åbn fjernbetjeningen, og vælg en kanal.
2. Tryk på **Forbind**, og vælg en gruppe eller et rum.
3. Hold en vilkårlig knap nede for at vække fjernbetjeningen.`,
    },
  },
  sensors: {
    title: 'Konfigurer sensorer',
    subtitle: 'Sensorer',
    description1: {
      title: 'Vælg, hvad de styrer',
      text: `# Hvad skal sensoren styre?
1. Åbn sensoren, og tryk på **Forbind**.
2. Vælg en gruppe, et rum eller nogle enheder.`,
    },
  },
  furniture_switch: {
    title: 'Konfigurer møbelkontakt',
    subtitle: 'Møbelkontakt',
    description1: {
      title: 'Vælg, hvad den styrer',
      text: `# Hvad skal møbelkontakten styre?
1. Åbn møbelkontakten, og tryk på **Forbind**.
2. Vælg en gruppe eller et rum.
3. Hold en vilkårlig knap nede for at vække møbelkontakten.`,
    },
  },
  motion_sensor: {
    title: 'Konfigurer bevægelsessensor',
    subtitle: 'Bevægelsessensor',
    description1: {
      title: 'Vælg, hvad den styrer',
      text: `# Hvad skal bevægelsessensoren styre?
1. Åbn sensoren, og tryk på **Forbind**.
2. Vælg en gruppe eller et rum.
3. Bevæg hånden foran sensoren for at vække den.`,
    },
  },
  enocean_switch: {
    title: 'EnOcean-kontakt',
    subtitle: 'Tilføj en EnOcean-kontakt',
    description1: {
      title: 'Tilføj kontakten',
      text: `EnOcean-kontakter fra Orvanta og andre producenter har ikke brug for batteri: Et tryk på en knap giver energi nok til at sende et signal. De kan ikke selv være med i Mesh-netværket. En netdrevet enhed i nærheden, for eksempel en boks, modtager deres signal og sender det videre.

For at tilføje en kontakt skal du åbne fanen **Enheder** i opsætningstilstand. Tryk på **Tilføj enhed** eller plustegnet og derefter på **Tilføj EnOcean-kontakt**. Du ser knappen, så snart dit netværk har en enhed, der kan modtage signalet. Vælg din kontakt, dens navn og rum og derefter den enhed, der skal modtage signalet. Læg kontakten tæt på denne enhed.

Scan nu QR-koden bag på kontakten. Hvis du ikke kan scanne den, så tryk på **Ingen QR-kode? Brug knapperne**, og tryk på knappen som vist der. Tryk til sidst på den markerede knap, så kontakten ved, hvad der er op.

Kontakten er nu på din liste over enheder. Åbn den, og vælg, hvad dens knapper styrer, ligesom med en vægkontakt.`,
    },
  },
  quendra: {
    title: 'Konfigurer Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Vælg, hvad der er tilsluttet',
      text: `# Hvad er tilsluttet?
1. Åbn boksen, og tryk på **Tilføj enheder**.
2. Vælg, hvad der er tilsluttet hver port.
3. Tryk på **Næste**.`,
    },
  },
};
