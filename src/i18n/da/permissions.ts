export default {
  request: 'Giv denne tilladelse for at fortsætte.',
  allow_button_short: 'Tillad',
  location: {
    title: 'Adgang til placering',
    description: 'Android kræver denne tilladelse, for at appen kan finde Bluetooth-enheder i nærheden.',
    button_positive: 'OK',
    info: 'Appen skal have adgang til din placering for at finde enheder i nærheden via Bluetooth. Din placering gemmes ikke.',
    allow_button: 'Tillad adgang til placering',
    miss_title: 'Adgang til placering mangler',
  },
  ble_scan: {
    title: 'Adgang til Bluetooth',
    info: 'Appen skal bruge Bluetooth for at finde og styre dine enheder.',
    miss_title: 'Adgang til Bluetooth mangler',
    settings: 'Indstillinger',
  },
  files: {
    title: 'Adgang til filer',
    description: 'Appen skal have adgang til dine filer for at åbne og gemme netværk.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Enheder i nærheden',
    info: 'Appen skal have adgang til enheder i nærheden for at finde og styre dine enheder via Bluetooth.',
    allow_button: 'Tillad enheder i nærheden',
    miss_title: 'Adgang til enheder i nærheden mangler',
  },
  camera: {
    title: 'Adgang til kamera',
    info: 'Appen skal bruge kameraet til at scanne en QR-kode.',
    allow_button: 'Tillad adgang til kamera',
    busy: {
      title: 'Kameraet er ikke tilgængeligt',
      info: 'Måske bruger en anden app det. Luk den, og prøv igen.',
    },
  },
};
