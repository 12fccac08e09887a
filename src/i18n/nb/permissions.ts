export default {
  request: 'Gi denne tillatelsen for å fortsette.',
  allow_button_short: 'Tillat',
  location: {
    title: 'Tilgang til posisjon',
    description: 'Android krever denne tillatelsen for at appen skal finne Bluetooth-enheter i nærheten.',
    button_positive: 'OK',
    info: 'Appen trenger tilgang til posisjonen din for å finne enheter i nærheten via Bluetooth. Posisjonen lagres ikke.',
    allow_button: 'Tillat tilgang til posisjon',
    miss_title: 'Mangler tilgang til posisjon',
  },
  ble_scan: {
    title: 'Tilgang til Bluetooth',
    info: 'Appen trenger Bluetooth for å finne og styre enhetene dine.',
    miss_title: 'Mangler tilgang til Bluetooth',
    settings: 'Innstillinger',
  },
  files: {
    title: 'Tilgang til filer',
    description: 'Appen trenger tilgang til filene dine for å åpne og lagre nettverk.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Enheter i nærheten',
    info: 'Appen trenger tilgang til enheter i nærheten for å finne og styre enhetene dine via Bluetooth.',
    allow_button: 'Tillat enheter i nærheten',
    miss_title: 'Mangler tilgang til enheter i nærheten',
  },
  camera: {
    title: 'Tilgang til kameraet',
    info: 'Appen trenger kameraet for å skanne en QR-kode.',
    allow_button: 'Tillat tilgang til kameraet',
    busy: {
      title: 'Kameraet er ikke tilgjengelig',
      info: 'Kanskje en annen app bruker det. Lukk den, og prøv igjen.',
    },
  },
};
