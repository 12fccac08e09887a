export default {
  title: 'Legger til {{deviceName}}',
  error_retry_button: 'Prøv igjen',
  connection_error: {
    title: 'Tilkoblingsfeil',
    instructions: `Sjekk dette:
- Er telefonen nær enheten? Hold den i ro.
- Har enheten strøm?
- Går den på batteri? Trykk på en av knappene for å vekke den.
- Blinker LED-en jevnt?`,
  },
  configuration_error: {
    title: 'Konfigurasjonsfeil',
    instructions:
      'Oppsettet kunne ikke fullføres. Prøv igjen. Hvis det ikke hjelper, tilbakestiller du enheten.',
    unconfigured: 'Oppsettet av enheten ble ikke fullført. Prøv igjen, eller slett enheten.',
  },
  v3: {
    naming: {
      placeholder: 'Navn på {{deviceDefaultName}}',
      unique_warning_label: 'Det finnes allerede en enhet med dette navnet',
    },
    room: {
      title: 'Velg et rom',
      button: 'Legg til i nettverket',
    },
  },
  device: {
    notification_complete: 'Enheten er lagt til',
  },
  loading: {
    step_1: 'Kobler til enheten',
    step_2: 'Henter informasjon om enheten',
    step_3: 'Konfigurerer enheten',
    abort_alert: {
      title: 'Vennligst vent',
      description:
        'Hvis du stopper nå, kan enheten bli ubrukelig. Vent til det er ferdig, og hold appen åpen.',
    },
  },
  provisioning_error: {
    title: 'Enheten ble ikke lagt til',
    instructions:
      'Enheten kunne ikke legges til i nettverket ditt. Hold telefonen nær den, og prøv igjen. Hvis det ikke hjelper, tilbakestiller du enheten.',
  },
  returning: {
    title: 'Er dette enheten din?',
    description:
      '{{deviceName}} ser ut til å være tilbake, men med en ny identitet. Svar ja bare hvis ingen andre i nærheten setter opp en enhet akkurat nå: Den får nøklene til nettverket ditt. Svaret gjelder for alle enheter som kommer tilbake nå.',
    own: 'Ja, den er min',
    foreign: 'Nei',
    waiting: 'Venter på svaret ditt',
    waiting_hint: 'Enheten er kanskje tilbake. Si om den er din, så appen kan fortsette.',
  },
};
