/**
 * Supplies the German texts for the settings area: menu entries, operating modes, theme,
 * appearance and light presets. The mode.switch.to group is keyed by the mode being entered, so
 * going from control to setup uses the setup texts. Locked mode has a name but no switch dialog
 * there; lock and unlock have their own labels at the top level. Saving a preset writes to the
 * devices, which is why presets.progress carries a warning to keep the app open and a hint for
 * devices that do not answer. The power_settings entry repeats the heading of the power cut texts,
 * so both should be renamed together.
 */
export default {
  lock: 'Sperren',
  share: 'Teilen',
  disconnect: 'Verlassen',
  about_title: 'Über die App',
  unlock: 'Entsperren',
  connect: 'Verbinden',
  section: {
    about: 'Info',
  },
  item: {
    rooms: 'Räume',
    expert: 'Experteneinstellungen',
    about: 'Info',
    demo: 'Demo-Modus',
    debug: 'Debug-Protokolle',
    network: 'Netzwerk',
    terms: 'Nutzungsbedingungen',
    feedback: 'Feedback',
    privacy: 'Datenschutz',
    help: 'Hilfe und Handbuch',
    power_settings: 'Verhalten nach Stromausfall',
    firmware_updates: 'Firmware-Updates',
    add_device: 'Gerät hinzufügen',
    whats_new: 'Versionsverlauf',
    version: 'Version',
    theme: 'Design',
    network_settings: 'Netzwerkeinstellungen',
    appearance: 'Darstellung',
  },
  mode: {
    control: 'Steuermodus',
    setup: 'Einrichtungsmodus',
    locked: 'Gesperrter Modus',
    switch: {
      confirm: 'Wechseln',
      to: {
        setup: {
          title: 'In den Einrichtungsmodus wechseln?',
          description:
            'Der Einrichtungsmodus ist für Profis gemacht. Dort fügen Sie Geräte hinzu und konfigurieren sie.',
        },
        control: {
          title: 'In den Steuermodus wechseln?',
          description: 'Sie können jederzeit in den Einrichtungsmodus zurück.',
        },
      },
    },
  },
  theme: {
    system: 'Wie das Smartphone',
    light: 'Hell',
    dark: 'Dunkel',
  },
  appearance: {
    device_details: {
      title: 'Gerätedetails',
      default: 'Standard',
      extended: 'Erweitert',
    },
  },
  presets: {
    title: 'Lichtstimmungen',
    description: 'Lichtstimmungen dieses Netzwerks bearbeiten',
    light_settings: {
      title: 'Lichteinstellungen',
      brightness: 'Helligkeit',
      temperature: 'Farbtemperatur',
      color: 'Farbe',
      save: 'Auf allen Geräten speichern',
    },
    progress: {
      success: {
        title: 'Geschafft!',
        subtitle: 'Die Lichtstimmung wurde gespeichert',
      },
      abort_alert: {
        title: 'Bitte warten',
        description:
          'Die Lichtstimmung wird noch auf Ihren Geräten gespeichert. Warten Sie, bis das erledigt ist, und lassen Sie die App geöffnet.',
      },
      unreachable: {
        no_connection: 'Geräte nicht erreichbar',
        info: 'Einige Geräte antworten nicht. Prüfen Sie, ob sie Strom haben, und gehen Sie in ihre Nähe. Die App versucht es weiter.',
      },
      updating: {
        title: 'Lichtstimmung wird gespeichert',
      },
    },
  },
};
