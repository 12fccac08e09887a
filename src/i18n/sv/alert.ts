/**
 * Supplies the Swedish wording for warnings about connection, Bluetooth, location, firmware and
 * unlinking, as one plain object looked up by key path. Keys are the contract and keep their exact
 * spelling, missmatch included; only the values are translated. network.connecting is an
 * unfinished phrase that needs a name after it, and connecting_default fills that place, giving
 * "Ansluter till ditt nätverk".
 */
export default {
  missmatch: 'Den interna databasen stämmer inte',
  dismiss: 'Avfärda',
  cancel: 'Avbryt',
  control_large: {
    group: {
      default: 'Obs: stor grupp',
      description:
        'Stora grupper svarar bättre om du använder separata knappar för att tända och släcka gruppen.',
      remote: 'Obs: stor grupp',
      remote_description: 'Stora grupper svarar bättre med alternativet "Fast växling".',
    },
  },
  outdated_fw: {
    title: 'Firmwareuppdatering tillgänglig',
    button: 'Uppdatera nu',
  },
  network: {
    title: 'Ingen nätverksanslutning!',
    reconnect: 'Återanslut',
    searching: 'Söker...',
    connecting: 'Ansluter till',
    resetting: 'Återställer',
    connecting_default: 'ditt nätverk',
  },
  ble: {
    title: 'Bluetooth av',
    settings: 'Sätt på',
  },
  location: {
    title: 'Platstjänst av',
    settings: 'Sätt på',
  },
  no_ble: {
    title: 'Sätt på Bluetooth!',
    message: 'Bluetooth är avstängt. Sätt på det för att fortsätta.',
  },
  device_module: {
    description: 'Vill du verkligen ta bort den nuvarande kopplingen?',
    remote: {
      title: 'Koppla bort kanalen?',
    },
    wall_switch: {
      title: 'Koppla bort knappen?',
    },
  },
};
