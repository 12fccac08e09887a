/**
 * German warning texts for large groups, old firmware, lost connections and disabled phone
 * services. In the network group, connecting and resetting are sentence openings that need a name
 * after them. connecting_default fills that place when there is no name, giving 'Verbindung mit
 * Ihrem Netzwerk'. It is in the dative to fit after 'mit' and 'von', so changing one part means
 * checking the others.
 */
export default {
  missmatch: 'Interne Datenbank stimmt nicht überein',
  dismiss: 'Ausblenden',
  cancel: 'Abbrechen',
  control_large: {
    group: {
      default: 'Achtung: große Gruppe',
      description:
        'Große Gruppen steuern Sie zuverlässiger mit getrennten Tasten für „Gruppe einschalten“ und „Gruppe ausschalten“.',
      remote: 'Achtung: große Gruppe',
      remote_description: 'Große Gruppen steuern Sie zuverlässiger mit der Option „Gemeinsam schalten“.',
    },
  },
  outdated_fw: {
    title: 'Firmware-Update verfügbar',
    button: 'Jetzt aktualisieren',
  },
  network: {
    title: 'Keine Verbindung zum Netzwerk!',
    reconnect: 'Neu verbinden',
    searching: 'Suche läuft...',
    connecting: 'Verbindung mit',
    resetting: 'Zurücksetzen von',
    connecting_default: 'Ihrem Netzwerk',
  },
  ble: {
    title: 'Bluetooth aus',
    settings: 'Einschalten',
  },
  location: {
    title: 'Ortungsdienste aus',
    settings: 'Einschalten',
  },
  no_ble: {
    title: 'Bluetooth einschalten!',
    message: 'Bluetooth ist ausgeschaltet. Schalten Sie es ein, um fortzufahren.',
  },
  device_module: {
    description: 'Möchten Sie die aktuelle Verbindung wirklich trennen?',
    remote: {
      title: 'Kanal trennen?',
    },
    wall_switch: {
      title: 'Taste trennen?',
    },
  },
};
