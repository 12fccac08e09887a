/**
 * Guides the user through a firmware update, from finding the device to the result, for one device
 * or several. Most steps pair a title with a hint, either as title and hint in one object or as
 * sibling keys such as search and search_hint, so edit both halves together. Progress texts take
 * done and total: 2 and 5 give '2 / 5 güncellendi'. The percent placeholder has no sign beside it,
 * so the value must bring its own, written before the number in Turkish, as in %40. The trailing
 * space in location_hint separates the colon from a place name appended after it. Firmware and
 * bootloader have separate wording, 'yazılım' and 'temel yazılım'.
 */
export default {
  title: 'Cihazı güncelle',
  search: 'Cihaz aranıyor',
  successful: 'Güncelleme başarılı',
  failure: 'Güncelleme başarısız',
  location: 'Cihazın yanına gidin',
  time: 'Güncellemeyi bekleyin',
  procedure_overview: 'Nasıl çalışır?',
  search_hint: 'Bağlanana kadar bekleyin',
  successful_hint: 'Güncellenen cihazınızı keyifle kullanın!',
  failure_hint: 'Cihaz güncellenmedi. Lütfen tekrar deneyin.',
  toast_progress: 'Güncelleniyor...',
  location_hint: 'Cihazınız burada: ',
  time_hint:
    'Bu işlem yaklaşık iki dakika sürer. Bu sırada cihaz kapanıp açılabilir ve tepki vermez. Uygulamayı açık tutun.',
  news: {
    title: 'Yenilikler',
    hint: '{{from}} sürümünün yerini {{to}} alır ve cihaz daha güvenilir olur. Ayarları aynı kalır.',
  },
  prepare: {
    title: 'Cihazı hazırlayın',
    hint: 'Cihaz kendiliğinden güncelleme moduna geçer',
  },
  found: {
    title: 'Cihaz bulundu',
    hint: 'Lütfen cihazın yakınında kalın',
    unknown_name: 'Bilinmeyen cihaz',
  },
  execute: {
    title: 'Yazılımı güncelleme',
    bootloader: 'Temel yazılımı güncelleme',
    hint: 'Yazılım güncellenene kadar bekleyin',
    bootloader_hint: 'Temel yazılım güncellenene kadar bekleyin',
  },
  placeholder: {
    title: 'Cihaz bulunamadı',
    description: 'Yakınınızda cihaz yok.',
  },
  complete_multiple: {
    room: 'Bitti!',
    button: 'Bitti',
    room_hint: '{{room}} güncel',
    battery: {
      devices: 'Pilli cihazlar',
      devices_hint: '{{done}} / {{total}} güncellendi',
    },
    power: {
      devices: 'Elektriğe bağlı cihazlar',
    },
  },
  fast: {
    successful: 'Zaten güncel',
    successful_hint: 'Cihazda en yeni yazılım var',
  },
  restore: {
    config: 'Yapılandırmayı geri yükleme',
    config_hint: 'Cihaz önceki yapılandırmasını geri alır',
  },
  migrate: {
    config: 'Yapılandırmayı güncelleme',
    config_hint: 'Yapılandırma yeni yazılıma uyarlanır',
  },
  total: {
    title: 'Geçerli adım',
    progress: 'Toplam ilerleme: {{percent}}',
    label: 'Güncellenen cihazlar: {{done}} / {{total}}',
    update: {
      prepare_step: 'Cihazı hazırlama',
      bootloader_step: 'Temel yazılımı güncelleme',
      firmware_step: 'Yazılımı güncelleme',
    },
  },
  battery_label: {
    title: 'Pilli cihazlar',
    description: 'Cihazı uyanık tutun: güncelleme bitene kadar düğmelerinden birini basılı tutun.',
  },
  button: {
    start: 'Güncellemeyi başlat',
  },
  provisioning: {
    title: 'Güncelleme gerekli',
    subtitle: 'Ağınızda iyi ve güvenilir çalışması için cihazı şimdi güncelleyin.',
    button: 'Cihazı güncelle',
  },
  settings: {
    title: 'Güncelleme modundaki cihazlar',
  },
  loading: {
    title: 'Cihaz güncelleniyor',
    step1: 'Cihaza bağlanılıyor',
    step2: 'Cihaz güncelleniyor',
    step3: 'Güncelleme kontrol ediliyor',
  },
  success: {
    title: 'Güncelleme tamamlandı!',
    description: 'Cihaz başarıyla güncellendi',
  },
};
