/**
 * Swedish texts that explain why the app asks for a permission and what to say when it is absent.
 * Location and nearby devices are both justified by the search for Bluetooth devices, which is not
 * obvious to users, so the reason is spelled out each time. The location text also promises that
 * the position is not stored, a statement that has to remain true of the app. A busy camera has
 * its own pair of texts because granting access does not help there: another app has to be closed
 * first.
 */
export default {
  request: 'Ge den här behörigheten för att fortsätta.',
  allow_button_short: 'Tillåt',
  location: {
    title: 'Åtkomst till plats',
    description: 'Android behöver behörigheten för att appen ska hitta Bluetooth-enheter i närheten.',
    button_positive: 'OK',
    info: 'Appen behöver åtkomst till din plats för att hitta enheter i närheten via Bluetooth. Din plats sparas inte.',
    allow_button: 'Tillåt åtkomst till plats',
    miss_title: 'Åtkomst till plats saknas',
  },
  ble_scan: {
    title: 'Åtkomst till Bluetooth',
    info: 'Appen behöver Bluetooth för att hitta och styra dina enheter.',
    miss_title: 'Åtkomst till Bluetooth saknas',
    settings: 'Inställningar',
  },
  files: {
    title: 'Åtkomst till filer',
    description: 'Appen behöver åtkomst till dina filer för att öppna och spara nätverk.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Enheter i närheten',
    info: 'Appen behöver åtkomst till enheter i närheten för att hitta och styra dina enheter via Bluetooth.',
    allow_button: 'Tillåt enheter i närheten',
    miss_title: 'Åtkomst till enheter i närheten saknas',
  },
  camera: {
    title: 'Åtkomst till kameran',
    info: 'Appen behöver kameran för att skanna en QR-kod.',
    allow_button: 'Tillåt åtkomst till kameran',
    busy: {
      title: 'Kameran är inte tillgänglig',
      info: 'En annan app kanske använder den. Stäng den och försök igen.',
    },
  },
};
