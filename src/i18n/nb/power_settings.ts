export default {
  header: 'Etter strømbrudd',
  configured: 'Konfigurerte enheter',
  failed: 'Mislykkede enheter',
  not_supported: 'Denne enheten har ingen innstillinger for strømbrudd.',
  not_supported_short: 'Støttes ikke',
  turn: {
    off: {
      title: 'Av',
      description: 'Lysene forblir av',
    },
    on: {
      title: 'På',
      description: 'Lysene slår seg på',
    },
  },
  alert: {
    title: 'Endre også lysene du allerede har?',
    description: 'I et stort nettverk kan dette ta litt tid.',
    later: 'Senere',
    now: 'Nå',
  },
  remember: {
    title: 'Siste tilstand',
    description: 'Lysene går tilbake til siste tilstand',
  },
  default: {
    title: 'Egen tilstand',
    subtitle: 'Lysene starter slik du har stilt dem inn',
    button: 'Angi for alle enheter',
    update: 'Trykk på «Bruk gjeldende innstillinger» for at lyset skal starte slik det er stilt inn nå',
    button_update: 'Bruk gjeldende innstillinger',
    description: {
      title: 'Egen tilstand',
      description:
        'Du kan også bestemme hvordan et lys starter. Gjør det for hvert lys for seg: Åpne siden til lyset og deretter innstillingene.',
    },
  },
  info: {
    title: 'Standard etter strømbrudd',
    description:
      'Innstillingen gjelder for enheter du legger til fra nå av. Trykk på «Angi for alle enheter» for å endre enhetene du allerede har.',
  },
  process: {
    title: 'Oppdaterer innstillingen for strømbrudd',
    done: 'Innstillingen for strømbrudd er oppdatert',
    info: 'Innstillingen gjelder nå for alle enheter i nettverket ditt',
    info_without: 'Innstillingen gjelder nå for alle enheter som støtter den. Ingen endring: {{names}}',
    description: 'Konfigurerer {{deviceName}}',
  },
};
