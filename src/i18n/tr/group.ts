export default {
  naming_button_next: 'İleri',
  edition_success: 'Grup kaydedildi',
  image_selection_title: 'Resim seç',
  device_count: 'Cihaz sayısı: {{deviceCount}}',
  settings_controls: {
    on: 'Açık',
    off: 'Kapalı',
  },
  creation: {
    success: 'Grup kullanıma hazır',
    success_title: 'Tamamlandı!',
    loading_abort_alert_description:
      'Grup hâlâ cihazlarına kaydediliyor. Lütfen bitene kadar bekleyin ve uygulamayı açık tutun.',
    unreachable: {
      no_connection: 'Cihazlara ulaşılamıyor',
      info: 'Bazı cihazlar yanıt vermiyor. Elektrikleri olduğundan ve yakınlarında olduğunuzdan emin olun.',
    },
  },
  deletion: {
    title: 'Grup siliniyor',
    success: 'Grup silindi',
    success_title: 'Tamamlandı!',
    loading_abort_alert_description:
      'Grup hâlâ cihazlarından kaldırılıyor. Lütfen bitene kadar bekleyin ve uygulamayı açık tutun.',
    progress: {
      prepare: 'Hazırlanıyor',
      remove: {
        devices: 'Cihazlar gruptan çıkarılıyor',
        group: 'Grup siliniyor',
      },
    },
  },
  problems: {
    processing: 'Bir değişiklik bazı cihazlara ulaşmadı',
  },
  existing: {
    title: 'Bu grup zaten var',
    description: 'Tam olarak bu cihazları içeren bir grubunuz var. Onu kullanmak ister misiniz?',
    create: 'Yeni grup oluştur',
    connect: 'Bu grubu kullan',
  },
};
