export default {
  title: 'Nollaa laite',
  help: {
    title: 'Ohje',
    description:
      'Katkaise laitteen virta ja kytke se takaisin. Kun laite on ollut luettelossa vähintään kolme sekuntia, napauta sitä. Paristokäyttöinen laite? Pidä jotakin sen painiketta painettuna, jotta se pysyy hereillä.',
    button_title: 'Lue lisää',
  },
  question: {
    title: 'Nollataanko {{deviceName}}?',
    text: 'Laite poistuu verkostaan ja unohtaa kaikki asetuksensa.',
  },
  sending: 'Lähetetään komentoa: {{deviceName}}...',
  not_sent: 'Komentoa ei lähetetty. Ota Bluetooth käyttöön ja napauta laitetta uudelleen.',
};
