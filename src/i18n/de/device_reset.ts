/**
 * Holds the German texts for resetting a device: help for finding it in the list, the confirmation
 * question, the sending notice and the message for a command that was not sent. `{{deviceName}}`
 * occurs in both the question and the sending notice, so the caller has to supply it for each. The
 * confirmation spells out that the device leaves its network and loses its settings, a consequence
 * that must stay visible before the user agrees.
 */
export default {
  title: 'Gerät zurücksetzen',
  help: {
    title: 'Hilfe',
    description:
      'Nehmen Sie das Gerät kurz vom Strom. Wenn es seit mindestens drei Sekunden in der Liste steht, tippen Sie es an. Batteriebetrieben? Halten Sie eine seiner Tasten gedrückt, damit es wach bleibt.',
    button_title: 'Mehr erfahren',
  },
  question: {
    title: '{{deviceName}} zurücksetzen?',
    text: 'Das Gerät verlässt sein Netzwerk und vergisst alle Einstellungen.',
  },
  sending: 'Befehl wird an {{deviceName}} gesendet...',
  not_sent:
    'Der Befehl wurde nicht gesendet. Schalten Sie Bluetooth ein und tippen Sie das Gerät noch einmal an.',
};
