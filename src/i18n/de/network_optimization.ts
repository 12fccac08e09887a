export default {
  title: 'Schnellere Verbindung möglich',
  hint: 'Aktualisieren Sie die Verbindungseinstellungen Ihrer Geräte, damit sie schneller und zuverlässiger reagieren.',
  button: 'Netzwerk optimieren',
};
