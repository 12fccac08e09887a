/**
 * Czech texts for warnings and questions: no network, Bluetooth or location switched off, new
 * firmware, large groups and disconnecting a channel or button. `connecting` and `resetting` end
 * in a colon and need a name after them; `connecting_default` is the plain word for a network. The
 * two texts on large groups give different advice, separate on and off commands for one and fixed
 * switching for the `remote` one, so they can't be merged.
 */
export default {
  missmatch: 'Neshoda v interní databázi',
  dismiss: 'Zavřít',
  cancel: 'Zrušit',
  control_large: {
    group: {
      default: 'Pozor: velká skupina',
      description:
        'Velké skupiny se ovládají spolehlivěji, když použijete samostatné příkazy pro zapnutí a vypnutí skupiny.',
      remote: 'Pozor: velká skupina',
      remote_description: 'Velké skupiny se ovládají spolehlivěji, když použijete pevné spínání.',
    },
  },
  outdated_fw: {
    title: 'K dispozici je aktualizace firmwaru',
    button: 'Aktualizovat',
  },
  network: {
    title: 'Žádné připojení k síti!',
    reconnect: 'Znovu připojit',
    searching: 'Hledání...',
    connecting: 'Připojování:',
    resetting: 'Resetování:',
    connecting_default: 'Síť',
  },
  ble: {
    title: 'Bluetooth je vypnuté',
    settings: 'Zapnout',
  },
  location: {
    title: 'Určování polohy je vypnuté',
    settings: 'Zapnout',
  },
  no_ble: {
    title: 'Zapněte Bluetooth!',
    message: 'Bluetooth je vypnuté. Zapněte ho a pokračujte.',
  },
  device_module: {
    description: 'Opravdu chcete zrušit současné připojení?',
    remote: {
      title: 'Odpojit kanál?',
    },
    wall_switch: {
      title: 'Odpojit tlačítko?',
    },
  },
};
