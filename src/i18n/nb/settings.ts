export default {
  lock: 'Lås',
  share: 'Del',
  disconnect: 'Forlat',
  about_title: 'Om appen',
  unlock: 'Lås opp',
  connect: 'Koble til',
  section: {
    about: 'Om',
  },
  item: {
    rooms: 'Rom',
    expert: 'Ekspertinnstillinger',
    about: 'Om',
    demo: 'Demomodus',
    debug: 'Feilsøkingslogger',
    network: 'Nettverk',
    terms: 'Bruksvilkår',
    feedback: 'Tilbakemelding',
    privacy: 'Personvern',
    help: 'Hjelp og bruksanvisning',
    power_settings: 'Etter strømbrudd',
    firmware_updates: 'Firmwareoppdateringer',
    add_device: 'Legg til enhet',
    whats_new: 'Hva er nytt?',
    version: 'Versjon',
    theme: 'Tema',
    network_settings: 'Nettverksinnstillinger',
    appearance: 'Utseende',
  },
  mode: {
    control: 'Kontrollmodus',
    setup: 'Oppsettmodus',
    locked: 'Låst modus',
    switch: {
      confirm: 'Bytt',
      to: {
        setup: {
          title: 'Bytte til oppsettmodus?',
          description: 'Oppsettmodus er laget for fagfolk. Der legger du til og konfigurerer enheter.',
        },
        control: {
          title: 'Bytte til kontrollmodus?',
          description: 'Du kan gå tilbake til oppsettmodus når som helst.',
        },
      },
    },
  },
  theme: {
    system: 'Som telefonen',
    light: 'Lyst',
    dark: 'Mørkt',
  },
  appearance: {
    device_details: {
      title: 'Enhetsdetaljer',
      default: 'Standard',
      extended: 'Utvidet',
    },
  },
  presets: {
    title: 'Forhåndsvalg',
    description: 'Rediger forhåndsvalgene i nettverket',
    light_settings: {
      title: 'Lysinnstillinger',
      brightness: 'Lysstyrke',
      temperature: 'Fargetemperatur',
      color: 'Farge',
      save: 'Lagre på alle enheter',
    },
    progress: {
      success: {
        title: 'Fullført!',
        subtitle: 'Forhåndsvalget er lagret',
      },
      abort_alert: {
        title: 'Vennligst vent',
        description:
          'Forhåndsvalget lagres fortsatt på enhetene dine. Vent til det er ferdig, og hold appen åpen.',
      },
      unreachable: {
        no_connection: 'Utilgjengelige enheter',
        info: 'Noen enheter svarer ikke. Sjekk at de har strøm, og gå nærmere. Appen fortsetter å prøve.',
      },
      updating: {
        title: 'Lagrer forhåndsvalget',
      },
    },
  },
};
