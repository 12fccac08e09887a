export default {
  request: 'Anna tämä lupa, niin voit jatkaa.',
  allow_button_short: 'Salli',
  location: {
    title: 'Sijainnin käyttö',
    description: 'Android vaatii tämän luvan, jotta sovellus voi löytää lähellä olevat Bluetooth-laitteet.',
    button_positive: 'OK',
    info: 'Sovellus tarvitsee sijaintiasi löytääkseen lähellä olevat laitteet Bluetoothin kautta. Sijaintiasi ei tallenneta.',
    allow_button: 'Salli sijainnin käyttö',
    miss_title: 'Sijainnin käyttöä ei ole sallittu',
  },
  ble_scan: {
    title: 'Bluetoothin käyttö',
    info: 'Sovellus tarvitsee Bluetoothin, jotta se löytää laitteesi ja voi ohjata niitä.',
    miss_title: 'Bluetoothin käyttöä ei ole sallittu',
    settings: 'Asetukset',
  },
  files: {
    title: 'Tiedostojen käyttö',
    description: 'Sovellus tarvitsee tiedostojasi verkkojen avaamiseen ja tallentamiseen.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Lähellä olevat laitteet',
    info: 'Sovellus tarvitsee pääsyn lähellä oleviin laitteisiin, jotta se löytää laitteesi ja voi ohjata niitä Bluetoothin kautta.',
    allow_button: 'Salli lähellä olevat laitteet',
    miss_title: 'Lähellä olevia laitteita ei ole sallittu',
  },
  camera: {
    title: 'Kameran käyttö',
    info: 'Sovellus tarvitsee kameraa QR-koodin skannaamiseen.',
    allow_button: 'Salli kameran käyttö',
    busy: {
      title: 'Kamera ei ole käytettävissä',
      info: 'Toinen sovellus saattaa käyttää sitä. Sulje se ja yritä uudelleen.',
    },
  },
};
