/**
 * Supplies the German texts that ask for access to location, Bluetooth, files, nearby devices and
 * the camera. The top-level request and short button label are generic, while each nested group
 * explains why its own permission is needed. The miss_title entries word the state after access
 * was not granted, and ble_scan then points to the settings instead of offering an allow button.
 * camera.busy covers a different case, a camera that another app may be holding. The location text
 * promises that the position is not stored, so it must change if that behaviour does.
 */
export default {
  request: 'Bitte erteilen Sie diese Berechtigung, um fortzufahren.',
  allow_button_short: 'Erlauben',
  location: {
    title: 'Zugriff auf den Standort',
    description: 'Android braucht diese Berechtigung, damit die App Bluetooth-Geräte in Ihrer Nähe findet.',
    button_positive: 'OK',
    info: 'Die App braucht Zugriff auf Ihren Standort, um über Bluetooth Geräte in Ihrer Nähe zu finden. Ihr Standort wird nicht gespeichert.',
    allow_button: 'Standortzugriff erlauben',
    miss_title: 'Zugriff auf den Standort fehlt',
  },
  ble_scan: {
    title: 'Zugriff auf Bluetooth',
    info: 'Die App braucht Bluetooth, um Ihre Geräte zu finden und zu steuern.',
    miss_title: 'Zugriff auf Bluetooth fehlt',
    settings: 'Einstellungen',
  },
  files: {
    title: 'Zugriff auf Dateien',
    description: 'Die App braucht Zugriff auf Ihre Dateien, um Netzwerke zu öffnen und zu speichern.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Geräte in der Nähe',
    info: 'Die App braucht Zugriff auf Geräte in der Nähe, um Ihre Geräte über Bluetooth zu finden und zu steuern.',
    allow_button: 'Geräte in der Nähe erlauben',
    miss_title: 'Zugriff auf Geräte in der Nähe fehlt',
  },
  camera: {
    title: 'Zugriff auf die Kamera',
    info: 'Die App braucht Ihre Kamera, um einen QR-Code zu scannen.',
    allow_button: 'Kamerazugriff erlauben',
    busy: {
      title: 'Kamera nicht verfügbar',
      info: 'Vielleicht verwendet gerade eine andere App die Kamera. Schließen Sie diese App und versuchen Sie es erneut.',
    },
  },
};
