export default {
  request: 'Request',
  allow_button_short: 'Allow button short',
  location: {
    title: 'Location',
    description: 'Location',
    button_positive: 'Button positive',
    info: 'Location',
    allow_button: 'Allow button',
    miss_title: 'Miss title',
  },
  ble_scan: {
    title: 'Ble scan',
    settings: 'Settings',
  },
  files: {
    title: 'Files',
    description: 'Files',
    button_positive: 'Button positive',
  },
  nearby_devices: {
    title: 'Nearby devices',
    info: 'Nearby devices',
    allow_button: 'Allow button',
    miss_title: 'Miss title',
  },
  camera: {
    title: 'Camera',
    info: 'Camera',
    allow_button: 'Allow button',
  },
} as const;
