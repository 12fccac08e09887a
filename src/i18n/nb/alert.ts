/**
 * Holds the Norwegian texts for alerts about connection, Bluetooth, location, firmware, large
 * groups and unlinking. Under network, connecting stops before its object and connecting_default
 * is a lower-case phrase, so that joined they read 'Kobler til nettverket ditt'; changing the case
 * or grammar of one breaks the pair. The advice for remotes quotes the option «Fast veksling» by
 * name and has to follow if that label changes.
 */
export default {
  missmatch: 'Den interne databasen stemmer ikke',
  dismiss: 'Lukk',
  cancel: 'Avbryt',
  control_large: {
    group: {
      default: 'Obs: Stor gruppe',
      description:
        'Store grupper svarer bedre hvis du bruker én knapp til å slå på gruppen og en annen til å slå den av.',
      remote: 'Obs: Stor gruppe',
      remote_description: 'Store grupper svarer bedre med alternativet «Fast veksling».',
    },
  },
  outdated_fw: {
    title: 'Firmwareoppdatering tilgjengelig',
    button: 'Oppdater nå',
  },
  network: {
    title: 'Ingen nettverkstilkobling!',
    reconnect: 'Koble til igjen',
    searching: 'Søker...',
    connecting: 'Kobler til',
    resetting: 'Tilbakestiller',
    connecting_default: 'nettverket ditt',
  },
  ble: {
    title: 'Bluetooth er av',
    settings: 'Slå på',
  },
  location: {
    title: 'Posisjonstjenester er av',
    settings: 'Slå på',
  },
  no_ble: {
    title: 'Slå på Bluetooth!',
    message: 'Bluetooth er slått av. Slå det på for å fortsette.',
  },
  device_module: {
    description: 'Er du sikker på at du vil fjerne den nåværende koblingen?',
    remote: {
      title: 'Koble fra kanalen?',
    },
    wall_switch: {
      title: 'Koble fra knappen?',
    },
  },
};
