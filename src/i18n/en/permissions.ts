export default {
  request: 'Please grant this permission to continue.',
  allow_button_short: 'Allow',
  location: {
    title: 'Location access',
    description: 'Android needs this permission so that the app can find Bluetooth devices close to you.',
    button_positive: 'OK',
    info: 'The app needs access to your location to find devices close to you over Bluetooth. Your location is not stored.',
    allow_button: 'Allow location access',
    miss_title: 'Location access missing',
  },
  ble_scan: {
    title: 'Bluetooth access',
    info: 'The app needs Bluetooth to find and control your devices.',
    miss_title: 'Bluetooth access missing',
    settings: 'Settings',
  },
  files: {
    title: 'File access',
    description: 'The app needs access to your files to open and save networks.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Nearby devices',
    info: 'The app needs access to nearby devices to find and control your devices over Bluetooth.',
    allow_button: 'Allow nearby devices',
    miss_title: 'Access to nearby devices missing',
  },
  camera: {
    title: 'Camera access',
    info: 'The app needs your camera to scan a QR code.',
    allow_button: 'Allow camera access',
    busy: {
      title: 'Camera not available',
      info: 'Another app may be using it. Close that app, then try again.',
    },
  },
} as const;
