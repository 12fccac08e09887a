/**
 * Supplies the Czech wording that explains why the app asks for location, Bluetooth, files, nearby
 * devices and the camera. Apart from files, each permission has an info text giving the reason and
 * a miss_title for when access is lacking. Bluetooth offers a settings label where location,
 * nearby devices and camera have an allow_button. The location text promises that the position is
 * not stored, so it has to change if the app's behaviour does. The camera also has a busy state,
 * which is about another app holding it and not about a refused permission.
 */
export default {
  request: 'Chcete-li pokračovat, udělte prosím toto oprávnění.',
  allow_button_short: 'Povolit',
  location: {
    title: 'Přístup k poloze',
    description: 'Android toto oprávnění vyžaduje, aby aplikace našla zařízení Bluetooth ve vaší blízkosti.',
    button_positive: 'OK',
    info: 'Aplikace potřebuje přístup k poloze, aby přes Bluetooth našla zařízení ve vaší blízkosti. Polohu nikam neukládá.',
    allow_button: 'Povolit přístup k poloze',
    miss_title: 'Chybí přístup k poloze',
  },
  ble_scan: {
    title: 'Přístup k Bluetooth',
    info: 'Aplikace potřebuje Bluetooth, aby našla a ovládala vaše zařízení.',
    miss_title: 'Chybí přístup k Bluetooth',
    settings: 'Nastavení',
  },
  files: {
    title: 'Přístup k souborům',
    description: 'Aplikace potřebuje přístup k souborům, aby mohla otevírat a ukládat sítě.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Zařízení v okolí',
    info: 'Aplikace potřebuje přístup k zařízením v okolí, aby je přes Bluetooth našla a ovládala.',
    allow_button: 'Povolit zařízení v okolí',
    miss_title: 'Chybí přístup k zařízením v okolí',
  },
  camera: {
    title: 'Přístup k fotoaparátu',
    info: 'Aplikace potřebuje fotoaparát, aby naskenovala QR kód.',
    allow_button: 'Povolit přístup k fotoaparátu',
    busy: {
      title: 'Fotoaparát není k dispozici',
      info: 'Možná ho používá jiná aplikace. Zavřete ji a zkuste to znovu.',
    },
  },
};
