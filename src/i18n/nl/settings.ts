export default {
  lock: 'Vergrendelen',
  share: 'Delen',
  disconnect: 'Verlaten',
  about_title: 'Over de app',
  unlock: 'Ontgrendelen',
  connect: 'Verbinden',
  section: {
    about: 'Over',
  },
  item: {
    rooms: 'Kamers',
    expert: 'Expertinstellingen',
    about: 'Over',
    demo: 'Demomodus',
    debug: 'Debuglogboeken',
    network: 'Netwerk',
    terms: 'Gebruiksvoorwaarden',
    feedback: 'Feedback',
    privacy: 'Privacy',
    help: 'Help en handleiding',
    power_settings: 'Gedrag na stroomuitval',
    firmware_updates: 'Firmware-updates',
    add_device: 'Apparaat toevoegen',
    whats_new: 'Versiegeschiedenis',
    version: 'Versie',
    theme: 'Thema',
    network_settings: 'Netwerkinstellingen',
    appearance: 'Weergave',
  },
  mode: {
    control: 'Bedieningsmodus',
    setup: 'Installatiemodus',
    locked: 'Vergrendelde modus',
    switch: {
      confirm: 'Wisselen',
      to: {
        setup: {
          title: 'Naar de installatiemodus?',
          description:
            'De installatiemodus is bedoeld voor professionals. Daar voeg je apparaten toe en configureer je ze.',
        },
        control: {
          title: 'Naar de bedieningsmodus?',
          description: 'Je kunt altijd terug naar de installatiemodus.',
        },
      },
    },
  },
  theme: {
    system: 'Zoals de telefoon',
    light: 'Licht',
    dark: 'Donker',
  },
  appearance: {
    device_details: {
      title: 'Apparaatdetails',
      default: 'Standaard',
      extended: 'Uitgebreid',
    },
  },
  presets: {
    title: 'Sferen',
    description: 'De sferen van dit netwerk wijzigen',
    light_settings: {
      title: 'Lichtinstellingen',
      brightness: 'Helderheid',
      temperature: 'Kleurtemperatuur',
      color: 'Kleur',
      save: 'Op alle apparaten opslaan',
    },
    progress: {
      success: {
        title: 'Missie geslaagd!',
        subtitle: 'De sfeer is opgeslagen',
      },
      abort_alert: {
        title: 'Even geduld',
        description:
          'De sfeer wordt nog op je apparaten opgeslagen. Wacht tot dit klaar is en houd de app open.',
      },
      unreachable: {
        no_connection: 'Apparaten niet bereikbaar',
        info: 'Sommige apparaten antwoorden niet. Controleer of ze stroom hebben en ga dichterbij. De app blijft het proberen.',
      },
      updating: {
        title: 'Sfeer opslaan',
      },
    },
  },
};
