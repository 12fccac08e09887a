export default {
  request: 'Geef deze toestemming om door te gaan.',
  allow_button_short: 'Toestaan',
  location: {
    title: 'Toegang tot locatie',
    description:
      'Android heeft deze toestemming nodig, zodat de app Bluetooth-apparaten in de buurt kan vinden.',
    button_positive: 'OK',
    info: 'De app heeft toegang tot je locatie nodig om via Bluetooth apparaten in de buurt te vinden. Je locatie wordt niet opgeslagen.',
    allow_button: 'Toegang tot locatie toestaan',
    miss_title: 'Toegang tot locatie ontbreekt',
  },
  ble_scan: {
    title: 'Toegang tot Bluetooth',
    info: 'De app heeft Bluetooth nodig om je apparaten te vinden en te bedienen.',
    miss_title: 'Toegang tot Bluetooth ontbreekt',
    settings: 'Instellingen',
  },
  files: {
    title: 'Toegang tot bestanden',
    description: 'De app heeft toegang tot je bestanden nodig om netwerken te openen en op te slaan.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Apparaten in de buurt',
    info: 'De app heeft toegang tot apparaten in de buurt nodig om je apparaten via Bluetooth te vinden en te bedienen.',
    allow_button: 'Apparaten in de buurt toestaan',
    miss_title: 'Toegang tot apparaten in de buurt ontbreekt',
  },
  camera: {
    title: 'Toegang tot de camera',
    info: 'De app heeft je camera nodig om een QR-code te scannen.',
    allow_button: 'Toegang tot camera toestaan',
    busy: {
      title: 'Camera niet beschikbaar',
      info: 'Misschien gebruikt een andere app de camera. Sluit die app en probeer het opnieuw.',
    },
  },
};
