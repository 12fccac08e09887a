/**
 * Holds the Turkish texts that explain why the app needs a permission, label the button that
 * grants it and name the missing access. The groups differ in shape: ble_scan has a settings label
 * but no allow_button, and files has neither info nor miss_title, so code cannot assume one common
 * set of keys. Under camera, busy covers a camera that another app may be holding, which is solved
 * by closing that app and retrying, not by granting access.
 */
export default {
  request: 'Devam etmek için lütfen bu izni verin.',
  allow_button_short: 'İzin ver',
  location: {
    title: 'Konum erişimi',
    description: 'Uygulamanın yakınınızdaki Bluetooth cihazlarını bulabilmesi için Android bu izni ister.',
    button_positive: 'Tamam',
    info: 'Uygulama, yakınınızdaki cihazları Bluetooth ile bulmak için konumunuza erişmelidir. Konumunuz kaydedilmez.',
    allow_button: 'Konum erişimine izin ver',
    miss_title: 'Konum erişimi yok',
  },
  ble_scan: {
    title: 'Bluetooth erişimi',
    info: "Uygulama, cihazlarınızı bulup kontrol etmek için Bluetooth'a ihtiyaç duyar.",
    miss_title: 'Bluetooth erişimi yok',
    settings: 'Ayarlar',
  },
  files: {
    title: 'Dosya erişimi',
    description: 'Uygulama, ağları açmak ve kaydetmek için dosyalarınıza erişmelidir.',
    button_positive: 'Tamam',
  },
  nearby_devices: {
    title: 'Yakındaki cihazlar',
    info: 'Uygulama, cihazlarınızı Bluetooth ile bulup kontrol etmek için yakındaki cihazlara erişmelidir.',
    allow_button: 'Yakındaki cihazlara izin ver',
    miss_title: 'Yakındaki cihazlara erişim yok',
  },
  camera: {
    title: 'Kamera erişimi',
    info: 'Uygulama, QR kodu taramak için kameranıza ihtiyaç duyar.',
    allow_button: 'Kamera erişimine izin ver',
    busy: {
      title: 'Kamera kullanılamıyor',
      info: 'Başka bir uygulama kullanıyor olabilir. O uygulamayı kapatıp tekrar deneyin.',
    },
  },
};
