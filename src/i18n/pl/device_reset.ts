/**
 * Leads the user in Polish through resetting a device: wait until it has been listed for at least
 * three seconds, tap it, confirm, then see the command being sent. If sending fails, not_sent asks
 * for Bluetooth and another tap, so the sequence starts again from the list. The device name
 * follows the word for device, which takes the Polish case ending and leaves the name unchanged.
 */
export default {
  title: 'Zresetuj urządzenie',
  help: {
    title: 'Pomoc',
    description:
      'Wyłącz i włącz zasilanie urządzenia. Gdy będzie na liście od co najmniej trzech sekund, dotknij go. Działa na baterię? Przytrzymaj jeden z jego przycisków, aby nie zasnęło.',
    button_title: 'Dowiedz się więcej',
  },
  question: {
    title: 'Zresetować urządzenie {{deviceName}}?',
    text: 'Urządzenie opuści swoją sieć i zapomni wszystkie ustawienia.',
  },
  sending: 'Wysyłanie polecenia do urządzenia {{deviceName}}...',
  not_sent: 'Polecenie nie zostało wysłane. Włącz Bluetooth i dotknij urządzenia jeszcze raz.',
};
