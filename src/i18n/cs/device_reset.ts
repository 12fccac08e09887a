/**
 * Words the Czech dialogue for resetting a device: power-cycle it, wait until it has been listed
 * for at least three seconds, tap it, confirm, then see the command being sent or a notice that it
 * was not. The question and the sending message both take deviceName, so that slot must be filled
 * in each place. The confirmation warns that the device leaves its network and forgets its
 * settings, a consequence any rewording has to keep.
 */
export default {
  title: 'Resetovat zařízení',
  help: {
    title: 'Nápověda',
    description:
      'Vypněte a znovu zapněte napájení zařízení. Až bude v seznamu alespoň tři sekundy, klepněte na něj. Je na baterie? Držte některé jeho tlačítko, aby neusnulo.',
    button_title: 'Další informace',
  },
  question: {
    title: 'Resetovat zařízení {{deviceName}}?',
    text: 'Zařízení opustí svou síť a zapomene všechna nastavení.',
  },
  sending: 'Odesílání příkazu zařízení {{deviceName}}...',
  not_sent: 'Příkaz nebyl odeslán. Zapněte Bluetooth a klepněte na zařízení znovu.',
};
