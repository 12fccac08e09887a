/**
 * Words the reset of a device in Swedish, from help and confirmation to sending and failure;
 * question.title and sending both need deviceName, while not_sent tells the user to tap the device
 * again.
 */
export default {
  title: 'Återställ enhet',
  help: {
    title: 'Hjälp',
    description:
      'Stäng av enheten och slå på den igen. Tryck på den när den har funnits i listan i minst tre sekunder. Batteridriven? Håll en av dess knappar intryckt så att den håller sig vaken.',
    button_title: 'Läs mer',
  },
  question: {
    title: 'Återställa {{deviceName}}?',
    text: 'Enheten lämnar sitt nätverk och glömmer alla sina inställningar.',
  },
  sending: 'Skickar kommandot till {{deviceName}}...',
  not_sent: 'Kommandot skickades inte. Sätt på Bluetooth och tryck på enheten igen.',
};
