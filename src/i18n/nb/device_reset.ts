export default {
  title: 'Tilbakestill enhet',
  help: {
    title: 'Hjelp',
    description:
      'Slå strømmen til enheten av og på. Trykk på den når den har vært i listen i minst tre sekunder. Batteridrevet? Hold inne en av knappene, så den holder seg våken.',
    button_title: 'Les mer',
  },
  question: {
    title: 'Tilbakestille {{deviceName}}?',
    text: 'Enheten forlater nettverket sitt og glemmer alle innstillingene.',
  },
  sending: 'Sender kommandoen til {{deviceName}}...',
  not_sent: 'Kommandoen ble ikke sendt. Slå på Bluetooth, og trykk på enheten igjen.',
};
