/**
 * Supplies the Dutch texts for resetting a device: help, a confirmation that warns its settings
 * are lost, then progress. `not_sent` covers a command that never left and sends the user back to
 * tapping the device.
 */
export default {
  title: 'Apparaat resetten',
  help: {
    title: 'Help',
    description:
      'Schakel het apparaat uit en weer in. Tik het aan als het minstens drie seconden in de lijst staat. Werkt het op batterijen? Houd een van de knoppen ingedrukt om het wakker te houden.',
    button_title: 'Meer informatie',
  },
  question: {
    title: '{{deviceName}} resetten?',
    text: 'Het apparaat verlaat zijn netwerk en vergeet al zijn instellingen.',
  },
  sending: 'Opdracht naar {{deviceName}} sturen...',
  not_sent: 'De opdracht is niet verstuurd. Schakel Bluetooth in en tik het apparaat nog een keer aan.',
};
