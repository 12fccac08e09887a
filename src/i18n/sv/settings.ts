/**
 * Swedish texts for the app's settings menu, its operating modes, its appearance and the network's
 * light presets. Mode names are nouns for the current state, while the short words at the top,
 * such as lock and unlock, are actions, so the two sets are not interchangeable. The switch
 * questions are filed under the mode being entered, not the one being left: going from setup to
 * control uses switch.to.control. Only setup and control have such a question; locked mode has a
 * name but no entry there. Saving a preset writes to the devices, hence the texts for waiting and
 * for devices that do not answer, worded like those for scenes.
 */
export default {
  lock: 'Lås',
  share: 'Dela',
  disconnect: 'Lämna',
  about_title: 'Om appen',
  unlock: 'Lås upp',
  connect: 'Anslut',
  section: {
    about: 'Om',
  },
  item: {
    rooms: 'Rum',
    expert: 'Expertinställningar',
    about: 'Om',
    demo: 'Demoläge',
    debug: 'Felsökningsloggar',
    network: 'Nätverk',
    terms: 'Användarvillkor',
    feedback: 'Feedback',
    privacy: 'Integritet',
    help: 'Hjälp och bruksanvisning',
    power_settings: 'Beteende efter strömavbrott',
    firmware_updates: 'Firmwareuppdateringar',
    add_device: 'Lägg till enhet',
    whats_new: 'Versionshistorik',
    version: 'Version',
    theme: 'Tema',
    network_settings: 'Nätverksinställningar',
    appearance: 'Utseende',
  },
  mode: {
    control: 'Kontrolläge',
    setup: 'Installationsläge',
    locked: 'Låst läge',
    switch: {
      confirm: 'Byt',
      to: {
        setup: {
          title: 'Byta till installationsläge?',
          description: 'Installationsläget är gjort för proffs. Där lägger du till och konfigurerar enheter.',
        },
        control: {
          title: 'Byta till kontrolläge?',
          description: 'Du kan gå tillbaka till installationsläget när som helst.',
        },
      },
    },
  },
  theme: {
    system: 'Samma som telefonen',
    light: 'Ljust',
    dark: 'Mörkt',
  },
  appearance: {
    device_details: {
      title: 'Enhetsdetaljer',
      default: 'Standard',
      extended: 'Utökade',
    },
  },
  presets: {
    title: 'Ljuslägen',
    description: 'Redigera nätverkets ljuslägen',
    light_settings: {
      title: 'Ljusinställningar',
      brightness: 'Ljusstyrka',
      temperature: 'Färgtemperatur',
      color: 'Färg',
      save: 'Spara på alla enheter',
    },
    progress: {
      success: {
        title: 'Uppdrag slutfört!',
        subtitle: 'Ljusläget har sparats',
      },
      abort_alert: {
        title: 'Vänta',
        description:
          'Ljusläget sparas fortfarande på dina enheter. Vänta tills det är klart och håll appen öppen.',
      },
      unreachable: {
        no_connection: 'Enheter går inte att nå',
        info: 'Vissa enheter svarar inte. Kontrollera att de har ström och gå närmare. Appen fortsätter att försöka.',
      },
      updating: {
        title: 'Sparar ljusläget',
      },
    },
  },
};
