export default {
  request: 'Accordez cette autorisation pour continuer.',
  allow_button_short: 'Autoriser',
  location: {
    title: 'Accès à la position',
    description:
      "Android a besoin de cette autorisation pour que l'appli trouve les appareils Bluetooth près de vous.",
    button_positive: 'OK',
    info: "L'appli a besoin d'accéder à votre position pour trouver les appareils près de vous en Bluetooth. Votre position n'est pas enregistrée.",
    allow_button: "Autoriser l'accès à la position",
    miss_title: 'Accès à la position manquant',
  },
  ble_scan: {
    title: 'Accès au Bluetooth',
    info: "L'appli a besoin du Bluetooth pour trouver et commander vos appareils.",
    miss_title: 'Accès au Bluetooth manquant',
    settings: 'Réglages',
  },
  files: {
    title: 'Accès aux fichiers',
    description: "L'appli a besoin d'accéder à vos fichiers pour ouvrir et enregistrer des réseaux.",
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Appareils à proximité',
    info: "L'appli a besoin d'accéder aux appareils à proximité pour trouver et commander vos appareils en Bluetooth.",
    allow_button: 'Autoriser les appareils à proximité',
    miss_title: 'Accès aux appareils à proximité manquant',
  },
  camera: {
    title: "Accès à l'appareil photo",
    info: "L'appli a besoin de votre appareil photo pour scanner un QR code.",
    allow_button: "Autoriser l'appareil photo",
    busy: {
      title: 'Appareil photo indisponible',
      info: 'Une autre appli l’utilise peut-être. Fermez-la, puis réessayez.',
    },
  },
};
