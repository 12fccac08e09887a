/**
 * Supplies the Turkish labels of the settings area, including mode switching, themes and the
 * saving of light presets. Under mode, control, setup and locked are names of modes, but switch.to
 * has questions for setup and control alone, so a change to locked finds no text there; both
 * questions share one confirm label. The presets.progress texts tell the user to keep the app open
 * because the preset is still being written to devices, and unreachable says that the app keeps
 * trying. Some wording is repeated elsewhere and should stay in step: item.power_settings equals
 * the header in power_settings.ts, and the unreachable texts equal those in scene.ts.
 */
export default {
  lock: 'Kilitle',
  share: 'Paylaş',
  disconnect: 'Çık',
  about_title: 'Uygulama hakkında',
  unlock: 'Kilidi aç',
  connect: 'Bağlan',
  section: {
    about: 'Hakkında',
  },
  item: {
    rooms: 'Odalar',
    expert: 'Uzman ayarları',
    about: 'Hakkında',
    demo: 'Demo modu',
    debug: 'Hata ayıklama günlükleri',
    network: 'Ağ',
    terms: 'Kullanım koşulları',
    feedback: 'Geri bildirim',
    privacy: 'Gizlilik',
    help: 'Yardım ve kullanım kılavuzu',
    power_settings: 'Elektrik kesintisinden sonra',
    firmware_updates: 'Yazılım güncellemeleri',
    add_device: 'Cihaz ekle',
    whats_new: 'Yeni ne var?',
    version: 'Sürüm',
    theme: 'Tema',
    network_settings: 'Ağ ayarları',
    appearance: 'Görünüm',
  },
  mode: {
    control: 'Kontrol modu',
    setup: 'Kurulum modu',
    locked: 'Kilitli mod',
    switch: {
      confirm: 'Geç',
      to: {
        setup: {
          title: 'Kurulum moduna geçilsin mi?',
          description: 'Kurulum modu profesyoneller içindir. Cihazları orada ekler ve yapılandırırsınız.',
        },
        control: {
          title: 'Kontrol moduna geçilsin mi?',
          description: 'İstediğiniz zaman kurulum moduna dönebilirsiniz.',
        },
      },
    },
  },
  theme: {
    system: 'Telefonla aynı',
    light: 'Açık',
    dark: 'Koyu',
  },
  appearance: {
    device_details: {
      title: 'Cihaz ayrıntıları',
      default: 'Standart',
      extended: 'Genişletilmiş',
    },
  },
  presets: {
    title: 'Hazır ayarlar',
    description: 'Bu ağın hazır ayarlarını düzenleyin',
    light_settings: {
      title: 'Işık ayarları',
      brightness: 'Parlaklık',
      temperature: 'Renk sıcaklığı',
      color: 'Renk',
      save: 'Tüm cihazlara kaydet',
    },
    progress: {
      success: {
        title: 'Tamamlandı!',
        subtitle: 'Hazır ayar kaydedildi',
      },
      abort_alert: {
        title: 'Lütfen bekleyin',
        description:
          'Hazır ayar hâlâ cihazlarınıza kaydediliyor. Bitene kadar bekleyin ve uygulamayı açık tutun.',
      },
      unreachable: {
        no_connection: 'Cihazlara ulaşılamıyor',
        info: 'Bazı cihazlar yanıt vermiyor. Elektrikleri olduğundan ve yakınlarında olduğunuzdan emin olun. Uygulama denemeye devam ediyor.',
      },
      updating: {
        title: 'Hazır ayar kaydediliyor',
      },
    },
  },
};
