export default {
  title: 'Ripristina dispositivo',
  help: {
    title: 'Aiuto',
    description:
      "Togli e ridai corrente al dispositivo. Quando è nell'elenco da almeno tre secondi, toccalo. È a batteria? Tieni premuto uno dei suoi pulsanti perché resti sveglio.",
    button_title: 'Scopri di più',
  },
  question: {
    title: 'Ripristinare {{deviceName}}?',
    text: 'Il dispositivo lascerà la sua rete e dimenticherà tutte le impostazioni.',
  },
  sending: 'Invio del comando a {{deviceName}}...',
  not_sent: 'Il comando non è stato inviato. Attiva il Bluetooth, poi tocca di nuovo il dispositivo.',
};
