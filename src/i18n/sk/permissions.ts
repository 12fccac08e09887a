/**
 * Slovak texts that explain why the app asks for location, Bluetooth, files, nearby devices and
 * the camera, with separate titles for some accesses that are missing. `location.info` tells the
 * user that the position is not stored, so it must be reworded if the app ever begins to save it.
 * `camera.busy` is not about a refused permission: it covers a camera that may be in use by
 * another app, and its advice is to close that app and retry.
 */
export default {
  request: 'Ak chcete pokračovať, udeľte, prosím, toto povolenie.',
  allow_button_short: 'Povoliť',
  location: {
    title: 'Prístup k polohe',
    description:
      'Android toto povolenie vyžaduje, aby aplikácia našla zariadenia Bluetooth vo vašej blízkosti.',
    button_positive: 'OK',
    info: 'Aplikácia potrebuje prístup k polohe, aby cez Bluetooth našla zariadenia vo vašej blízkosti. Polohu nikam neukladá.',
    allow_button: 'Povoliť prístup k polohe',
    miss_title: 'Chýba prístup k polohe',
  },
  ble_scan: {
    title: 'Prístup k Bluetooth',
    info: 'Aplikácia potrebuje Bluetooth, aby našla a ovládala vaše zariadenia.',
    miss_title: 'Chýba prístup k Bluetooth',
    settings: 'Nastavenia',
  },
  files: {
    title: 'Prístup k súborom',
    description: 'Aplikácia potrebuje prístup k súborom, aby mohla otvárať a ukladať siete.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Zariadenia v okolí',
    info: 'Aplikácia potrebuje prístup k zariadeniam v okolí, aby ich cez Bluetooth našla a ovládala.',
    allow_button: 'Povoliť zariadenia v okolí',
    miss_title: 'Chýba prístup k zariadeniam v okolí',
  },
  camera: {
    title: 'Prístup k fotoaparátu',
    info: 'Aplikácia potrebuje fotoaparát, aby naskenovala QR kód.',
    allow_button: 'Povoliť prístup k fotoaparátu',
    busy: {
      title: 'Fotoaparát nie je k dispozícii',
      info: 'Možno ho používa iná aplikácia. Zatvorte ju a skúste to znova.',
    },
  },
};
