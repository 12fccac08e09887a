/**
 * Supplies the Danish wording for alerts about connection, Bluetooth, location services, outdated
 * firmware, large groups and disconnecting a channel or button. The connecting text is an
 * unfinished sentence that needs a name after it; connecting_default fills that place when there
 * is none, giving "Forbinder til dit netværk". For large groups there are two tips, one for
 * separate on and off buttons and one for remotes, which quotes the setting "Fast skift" and so
 * has to match that setting's label. The key missmatch must keep its spelling for lookups to work.
 */
export default {
  missmatch: 'Den interne database stemmer ikke',
  dismiss: 'Luk',
  cancel: 'Annuller',
  control_large: {
    group: {
      default: 'Bemærk: stor gruppe',
      description:
        'Store grupper reagerer bedre, hvis du bruger hver sin knap til at tænde og slukke gruppen.',
      remote: 'Bemærk: stor gruppe',
      remote_description: 'Store grupper reagerer bedre med indstillingen "Fast skift".',
    },
  },
  outdated_fw: {
    title: 'Firmwareopdatering tilgængelig',
    button: 'Opdater nu',
  },
  network: {
    title: 'Ingen netværksforbindelse!',
    reconnect: 'Forbind igen',
    searching: 'Søger...',
    connecting: 'Forbinder til',
    resetting: 'Nulstiller',
    connecting_default: 'dit netværk',
  },
  ble: {
    title: 'Bluetooth er slået fra',
    settings: 'Slå til',
  },
  location: {
    title: 'Lokalitetstjenester er slået fra',
    settings: 'Slå til',
  },
  no_ble: {
    title: 'Slå Bluetooth til!',
    message: 'Bluetooth er slået fra. Slå det til for at fortsætte.',
  },
  device_module: {
    description: 'Er du sikker på, at du vil fjerne den nuværende forbindelse?',
    remote: {
      title: 'Frakobl kanalen?',
    },
    wall_switch: {
      title: 'Frakobl knappen?',
    },
  },
};
