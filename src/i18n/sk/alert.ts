/**
 * Provides the Slovak wording for warnings and connection notices. The network.connecting and
 * network.resetting texts end in a colon because a name is meant to follow; with
 * connecting_default the line reads "Pripájanie: Sieť". The two large-group hints give different
 * advice: the group one recommends separate on and off commands, the remote one recommends fixed
 * switching, so they can't be swapped. Both device_module titles share a single description about
 * dropping the current connection.
 */
export default {
  missmatch: 'Nezhoda v internej databáze',
  dismiss: 'Zavrieť',
  cancel: 'Zrušiť',
  control_large: {
    group: {
      default: 'Pozor: veľká skupina',
      description:
        'Veľké skupiny sa ovládajú spoľahlivejšie, keď použijete samostatné príkazy na zapnutie a vypnutie skupiny.',
      remote: 'Pozor: veľká skupina',
      remote_description: 'Veľké skupiny sa ovládajú spoľahlivejšie, keď použijete pevné spínanie.',
    },
  },
  outdated_fw: {
    title: 'K dispozícii je aktualizácia firmvéru',
    button: 'Aktualizovať',
  },
  network: {
    title: 'Žiadne sieťové pripojenie!',
    reconnect: 'Znovu pripojiť',
    searching: 'Vyhľadávanie...',
    connecting: 'Pripájanie:',
    resetting: 'Resetovanie:',
    connecting_default: 'Sieť',
  },
  ble: {
    title: 'Bluetooth je vypnuté',
    settings: 'Zapnúť',
  },
  location: {
    title: 'Určovanie polohy je vypnuté',
    settings: 'Zapnúť',
  },
  no_ble: {
    title: 'Zapnite Bluetooth!',
    message: 'Bluetooth je vypnuté. Ak chcete pokračovať, zapnite ho.',
  },
  device_module: {
    description: 'Naozaj chcete zrušiť súčasné pripojenie?',
    remote: {
      title: 'Odpojiť kanál?',
    },
    wall_switch: {
      title: 'Odpojiť tlačidlo?',
    },
  },
};
