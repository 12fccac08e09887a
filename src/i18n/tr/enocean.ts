/**
 * Walks the user through adding an EnOcean switch: choosing a single or double one, placing it,
 * picking the device that receives its signal, then linking it by QR code or button presses and
 * setting which side is up. Scan and teach_in each offer the other as a fallback, so their wording
 * should stay in step. The single and double instructions differ in the button to hold, top versus
 * top left, because a double switch has two rockers side by side. A duration of one second has its
 * own fixed text without a placeholder. The parent count shows used and available places: 1 and 2
 * give '1/2'.
 */
export default {
  add_title: 'EnOcean anahtar ekle',
  add_button: 'EnOcean anahtar ekle',
  selection: {
    title: 'EnOcean',
    description: 'EnOcean anahtarlar kablosuz ve pilsiz çalışır. Çift anahtarda yan yana iki tuş vardır.',
    single: 'EnOcean anahtar',
    double: 'EnOcean çift anahtar',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Anahtarın adı',
  },
  position: {
    title: 'Konum',
    instructions: 'Anahtarı kullanmak istediğiniz yere koyun.\nSinyalini alan cihazın yakınında olmalıdır.',
  },
  parent: {
    title: 'Alıcı cihaz',
    description: 'Anahtarın sinyalini hangi cihaz alsın? Yakınındaki bir cihazı seçin.',
    config_error: 'Bu cihaz EnOcean anahtar kabul etmiyor',
    almost: 'Neredeyse tamam',
    ready: 'Cihaz artık bir anahtarın sinyalini alabilir. Şimdi ona hangi anahtarın sizin olduğunu gösterin.',
    count: 'EnOcean anahtarlar: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'QR kodu tara',
    instructions: 'Anahtarın arkasındaki QR kodunu tarayın',
    teach_in_instead: 'QR kodu yok mu? Düğmeleri kullanın',
    teaching: 'Anahtar ekleniyor...',
    wrong_code: 'Bu kod başka bir şeye ait. Anahtarın arkasındaki kodu tarayın.',
    no_answer: 'Alıcı cihaz yanıt vermedi. Kodu tekrar tarayın.',
  },
  teach_in: {
    title: 'Tanıtma',
    instructions_single:
      'Üst düğmeyi burada gösterilen süre kadar iki kez basılı tutun. Uygulama ilerlemezse tekrarlayın.',
    instructions_double:
      'Sol üst düğmeyi burada gösterilen süre kadar iki kez basılı tutun. Uygulama ilerlemezse tekrarlayın.',
    seconds: '{{seconds}} saniye',
    second: '1 saniye',
    scan_instead: 'Bunun yerine QR kodu tara',
  },
  orientation: {
    title: 'Yön',
    missing: 'Anahtarın çalışması için bir basış daha gerekiyor',
    instructions: 'Anahtarın hangi tarafının yukarıda olduğunu bilmesi için işaretli düğmeye basın',
  },
  room: {
    title: 'Oda',
  },
};
