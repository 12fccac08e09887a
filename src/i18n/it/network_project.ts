export default {
  export: {
    title: "Concludi l'installazione",
    share: {
      headline: 'Condividi rete',
      description: 'Invia la rete ad altre persone, così possono usarla anche loro',
    },
    control: {
      headline: 'Passa alla modalità controllo',
      description: 'Resta in questa rete per provarla e usarla tu',
    },
    leave: {
      headline: 'Esci dalla rete',
      description: "Apri un'altra rete o creane una nuova",
    },
  },
  empty: {
    title: 'Ancora nessun dispositivo.\nAggiungi il primo!',
    add: 'Aggiungi dispositivo',
  },
};
