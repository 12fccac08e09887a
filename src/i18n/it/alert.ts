/**
 * Contains the Italian texts for warnings and connection notices. The large-group warning has two
 * versions with different advice: the default one recommends separate on and off buttons, the
 * remote one the fixed switching option. Under network, the texts ending in a colon need a name
 * after them, and connecting_default is worded to fill that place, giving "Connessione: Rete",
 * while the searching text stands alone. Both disconnect questions under device_module share one
 * description, so its wording must suit a channel as well as a button.
 */
export default {
  missmatch: 'Il database interno non corrisponde',
  dismiss: 'Ignora',
  cancel: 'Annulla',
  control_large: {
    group: {
      default: 'Attenzione: gruppo grande',
      description:
        'I gruppi grandi rispondono meglio se usi pulsanti separati per accendere e spegnere il gruppo.',
      remote: 'Attenzione: gruppo grande',
      remote_description: "I gruppi grandi rispondono meglio se usi l'opzione «Commutazione fissa».",
    },
  },
  outdated_fw: {
    title: 'Aggiornamento firmware disponibile',
    button: 'Aggiorna ora',
  },
  network: {
    title: 'Nessuna connessione alla rete!',
    reconnect: 'Riconnetti',
    searching: 'Ricerca...',
    connecting: 'Connessione:',
    resetting: 'Ripristino:',
    connecting_default: 'Rete',
  },
  ble: {
    title: 'Bluetooth disattivato',
    settings: 'Attiva',
  },
  location: {
    title: 'Localizzazione disattivata',
    settings: 'Attiva',
  },
  no_ble: {
    title: 'Attiva il Bluetooth!',
    message: 'Il Bluetooth è disattivato. Attivalo per continuare.',
  },
  device_module: {
    description: "Sei sicuro di voler rimuovere l'attuale connessione?",
    remote: {
      title: 'Scollegare il canale?',
    },
    wall_switch: {
      title: 'Scollegare il pulsante?',
    },
  },
};
