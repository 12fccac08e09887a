/**
 * Supplies the Romanian texts that ask for location, Bluetooth, file, nearby-device and camera
 * access, grouped by permission. The location wording explains that Android ties finding Bluetooth
 * devices to this permission and says the position is not stored; that promise has to stay true of
 * the app. The miss_title entries name an access that is lacking, while camera.busy covers a
 * different case: the camera cannot be used at the moment, and closing another app may help.
 */
export default {
  request: 'Te rugăm să acorzi această permisiune ca să continui.',
  allow_button_short: 'Permite',
  location: {
    title: 'Acces la locație',
    description:
      'Android cere această permisiune pentru ca aplicația să găsească dispozitive Bluetooth în apropiere.',
    button_positive: 'OK',
    info: 'Aplicația are nevoie de acces la locație ca să găsească prin Bluetooth dispozitivele din apropiere. Locația ta nu este salvată.',
    allow_button: 'Permite accesul la locație',
    miss_title: 'Lipsește accesul la locație',
  },
  ble_scan: {
    title: 'Acces la Bluetooth',
    info: 'Aplicația are nevoie de Bluetooth ca să găsească și să controleze dispozitivele.',
    miss_title: 'Lipsește accesul la Bluetooth',
    settings: 'Setări',
  },
  files: {
    title: 'Acces la fișiere',
    description: 'Aplicația are nevoie de acces la fișiere ca să deschidă și să salveze rețele.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Dispozitive din apropiere',
    info: 'Aplicația are nevoie de acces la dispozitivele din apropiere ca să le găsească și să le controleze prin Bluetooth.',
    allow_button: 'Permite accesul',
    miss_title: 'Lipsește accesul la dispozitivele din apropiere',
  },
  camera: {
    title: 'Acces la camera foto',
    info: 'Aplicația are nevoie de camera foto ca să scaneze un cod QR.',
    allow_button: 'Permite camera foto',
    busy: {
      title: 'Camera foto nu este disponibilă',
      info: 'Poate că o folosește altă aplicație. Închide-o și încearcă din nou.',
    },
  },
};
