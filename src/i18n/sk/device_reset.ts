/**
 * Words the reset of a device in order: restart its power, wait until it has been listed for three
 * seconds, tap it, confirm, then see the sending or not_sent message; deviceName fills the
 * question and the progress text.
 */
export default {
  title: 'Resetovať zariadenie',
  help: {
    title: 'Pomoc',
    description:
      'Vypnite a znova zapnite napájanie zariadenia. Keď bude v zozname aspoň tri sekundy, ťuknite naň. Má batériu? Držte niektoré jeho tlačidlo, aby nezaspalo.',
    button_title: 'Získajte viac informácií',
  },
  question: {
    title: 'Resetovať zariadenie {{deviceName}}?',
    text: 'Zariadenie opustí svoju sieť a zabudne všetky nastavenia.',
  },
  sending: 'Odosielanie príkazu zariadeniu {{deviceName}}...',
  not_sent: 'Príkaz sa neodoslal. Zapnite Bluetooth a ťuknite na zariadenie znova.',
};
