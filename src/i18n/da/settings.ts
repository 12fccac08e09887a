/**
 * Danish texts for the settings menu, the app modes, the theme choice and the light presets. Three
 * modes have names, but the switch dialog has prompts for two targets, setup and control; locking
 * has its own short labels at the top level. Preset texts follow a save that runs across the
 * devices: a title while it runs, a notice when some do not answer, an alert asking the user to
 * keep the app open, and a success message. The unreachable notice says that the app keeps trying,
 * so its wording depends on that retry behaviour and has to change along with it.
 */
export default {
  lock: 'Lås',
  share: 'Del',
  disconnect: 'Forlad',
  about_title: 'Om appen',
  unlock: 'Lås op',
  connect: 'Forbind',
  section: {
    about: 'Om',
  },
  item: {
    rooms: 'Rum',
    expert: 'Ekspertindstillinger',
    about: 'Om',
    demo: 'Demotilstand',
    debug: 'Fejllog',
    network: 'Netværk',
    terms: 'Betingelser',
    feedback: 'Feedback',
    privacy: 'Privatliv',
    help: 'Hjælp og brugervejledning',
    power_settings: 'Efter strømafbrydelse',
    firmware_updates: 'Firmwareopdateringer',
    add_device: 'Tilføj enhed',
    whats_new: 'Nyheder',
    version: 'Version',
    theme: 'Tema',
    network_settings: 'Netværksindstillinger',
    appearance: 'Udseende',
  },
  mode: {
    control: 'Styringstilstand',
    setup: 'Opsætningstilstand',
    locked: 'Låst tilstand',
    switch: {
      confirm: 'Skift',
      to: {
        setup: {
          title: 'Skift til opsætningstilstand?',
          description: 'Opsætningstilstand er lavet til fagfolk. Her tilføjer og konfigurerer du enheder.',
        },
        control: {
          title: 'Skift til styringstilstand?',
          description: 'Du kan altid gå tilbage til opsætningstilstand.',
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
      title: 'Enhedsdetaljer',
      default: 'Standard',
      extended: 'Udvidet',
    },
  },
  presets: {
    title: 'Forudindstillinger',
    description: 'Rediger netværkets forudindstillinger',
    light_settings: {
      title: 'Lysindstillinger',
      brightness: 'Lysstyrke',
      temperature: 'Farvetemperatur',
      color: 'Farve',
      save: 'Gem på alle enheder',
    },
    progress: {
      success: {
        title: 'Udført!',
        subtitle: 'Forudindstillingen er gemt',
      },
      abort_alert: {
        title: 'Vent',
        description:
          'Forudindstillingen er stadig ved at blive gemt på dine enheder. Vent, indtil det er færdigt, og hold appen åben.',
      },
      unreachable: {
        no_connection: 'Enheder kan ikke nås',
        info: 'Nogle enheder svarer ikke. Kontroller, at de har strøm, og gå tættere på. Appen bliver ved med at prøve.',
      },
      updating: {
        title: 'Gemmer forudindstilling',
      },
    },
  },
};
