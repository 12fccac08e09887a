/**
 * Supplies the Romanian wording for warnings and prompts, such as a missing network connection,
 * Bluetooth or location switched off, and the question before a channel or button is disconnected.
 * It is a constant nested object, so callers depend on the key paths and a translator may change
 * the values alone. The large-group warning has two bodies under the same title: one advises
 * separate on and off commands, the remote one advises static switching. The network text
 * "connecting" ends in a preposition and needs a name after it; with connecting_default it reads
 * "Conectare la rețeaua ta".
 */
export default {
  missmatch: 'Nepotrivire în baza de date internă',
  dismiss: 'Închide',
  cancel: 'Anulează',
  control_large: {
    group: {
      default: 'Atenție: grup mare',
      description:
        'Grupurile mari se controlează mai sigur cu comenzi separate. Folosește una pentru aprinderea și una pentru stingerea grupului.',
      remote: 'Atenție: grup mare',
      remote_description: 'Grupurile mari se controlează mai sigur cu opțiunea de comutare statică.',
    },
  },
  outdated_fw: {
    title: 'Actualizare firmware disponibilă',
    button: 'Actualizează',
  },
  network: {
    title: 'Nicio conexiune la rețea!',
    reconnect: 'Reconectează',
    searching: 'Căutare...',
    connecting: 'Conectare la',
    resetting: 'Resetare',
    connecting_default: 'rețeaua ta',
  },
  ble: {
    title: 'Bluetooth oprit',
    settings: 'Pornește',
  },
  location: {
    title: 'Localizare oprită',
    settings: 'Pornește',
  },
  no_ble: {
    title: 'Pornește Bluetooth!',
    message: 'Bluetooth este oprit. Pornește-l ca să continui.',
  },
  device_module: {
    description: 'Sigur vrei să ștergi conexiunea actuală?',
    remote: {
      title: 'Deconectezi canalul?',
    },
    wall_switch: {
      title: 'Deconectezi butonul?',
    },
  },
};
