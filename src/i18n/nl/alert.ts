/**
 * Supplies the Dutch texts for warnings about large groups, firmware, lost connections, Bluetooth,
 * location and unlinking. Some `network` texts are only sentence openings: "Verbinden met" and
 * "Resetten van" need a name after them. `connecting_default` fills that place when there is no
 * name, giving "Verbinden met je netwerk", which is why it starts in lower case. A translation
 * that changes the word order would break this joining.
 */
export default {
  missmatch: 'Interne database komt niet overeen',
  dismiss: 'Verbergen',
  cancel: 'Annuleren',
  control_large: {
    group: {
      default: 'LET OP: Grote groep',
      description:
        'Grote groepen reageren beter als je aparte knoppen gebruikt om de groep in en uit te schakelen.',
      remote: 'LET OP: Grote groep',
      remote_description: 'Grote groepen reageren beter met de optie "Vast schakelen".',
    },
  },
  outdated_fw: {
    title: 'Firmware-update beschikbaar',
    button: 'Nu bijwerken',
  },
  network: {
    title: 'Geen netwerkverbinding!',
    reconnect: 'Opnieuw verbinden',
    searching: 'Zoeken...',
    connecting: 'Verbinden met',
    resetting: 'Resetten van',
    connecting_default: 'je netwerk',
  },
  ble: {
    title: 'Bluetooth uit',
    settings: 'Inschakelen',
  },
  location: {
    title: 'Locatiedienst uit',
    settings: 'Inschakelen',
  },
  no_ble: {
    title: 'Zet Bluetooth aan!',
    message: 'Bluetooth is uitgeschakeld. Schakel het in om door te gaan.',
  },
  device_module: {
    description: 'Weet je zeker dat je de huidige verbinding wilt verwijderen?',
    remote: {
      title: 'Kanaal loskoppelen?',
    },
    wall_switch: {
      title: 'Knop loskoppelen?',
    },
  },
};
