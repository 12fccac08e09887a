/**
 * Provides the Turkish texts for choosing what lights do when power returns: stay off, come on,
 * restore their last state or use a custom one. Two sentences quote button labels word for word:
 * info.description repeats default.button, and default.update repeats default.button_update, so
 * each pair has to change together. For the result, process.info claims that every device took the
 * setting, while info_without lists the unchanged ones through {{names}} and fits a run in which
 * some devices lack support.
 */
export default {
  header: 'Elektrik kesintisinden sonra',
  configured: 'Yapılandırılan cihazlar',
  failed: 'Başarısız cihazlar',
  not_supported: 'Bu cihazda elektrik kesintisi ayarı yok.',
  not_supported_short: 'Desteklenmiyor',
  turn: {
    off: {
      title: 'Kapalı',
      description: 'Işıklar kapalı kalır',
    },
    on: {
      title: 'Açık',
      description: 'Işıklar açılır',
    },
  },
  alert: {
    title: 'Mevcut ışıklarınız da değişsin mi?',
    description: 'Büyük bir ağda bu biraz sürebilir.',
    later: 'Sonra',
    now: 'Şimdi',
  },
  remember: {
    title: 'Son durum',
    description: 'Işıklar son durumlarına döner',
  },
  default: {
    title: 'Özel durum',
    subtitle: 'Işıklar ayarladığınız gibi açılır',
    button: 'Tüm cihazlar için ayarla',
    update: 'Işığın şu anki ayarıyla açılması için "Mevcut ayarları kullan" düğmesine dokunun',
    button_update: 'Mevcut ayarları kullan',
    description: {
      title: 'Özel durum',
      description:
        'Bir ışığın nasıl açılacağını da belirleyebilirsiniz. Bunu her ışık için ayrı yapın: ışığın sayfasını, sonra ayarlarını açın.',
    },
  },
  info: {
    title: 'Elektrik kesintisi için varsayılan',
    description:
      'Bu ayar, bundan sonra ekleyeceğiniz cihazlar için geçerlidir. Mevcut cihazlarınızı değiştirmek için "Tüm cihazlar için ayarla" düğmesine dokunun.',
  },
  process: {
    title: 'Kesinti ayarı güncelleniyor',
    done: 'Kesinti ayarı güncellendi',
    info: 'Ayar, ağınızdaki tüm cihazlara uygulandı',
    info_without: 'Ayar, onu destekleyen tüm cihazlara uygulandı. Değişiklik yok: {{names}}',
    description: '{{deviceName}} yapılandırılıyor',
  },
};
