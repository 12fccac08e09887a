/**
 * Holds the Turkish texts for scenes, mainly the progress of writing them to devices. Creating,
 * updating and deleting each have a title, a success_subtitle and an unfinished text, while
 * success.title, abort_alert and unreachable are shared by the three. For a deletion,
 * step_deleting describes removal from the devices, where step_2 describes saving to them. The
 * subtitle puts the number after a label, so it reads correctly for any count: 1 gives "Cihaz
 * sayısı: 1" and 5 gives "Cihaz sayısı: 5".
 */
export default {
  subtitle: 'Cihaz sayısı: {{deviceCount}}',
  management: {
    create: 'Sahne oluştur',
    name_placeholder: 'Sahnenin adı',
    settings_name: 'Cihazları ayarla',
    loading: {
      step_1: 'Sahne hazırlanıyor',
      step_2: 'Sahne cihazlarına kaydediliyor',
      step_3: 'Sahne tamamlanıyor',
      step_deleting: 'Sahne cihazlarından kaldırılıyor',
      success: {
        title: 'Tamamlandı!',
      },
      abort_alert: {
        title: 'Lütfen bekleyin',
        description:
          'Uygulama hâlâ cihazlarınızı güncelliyor. Bitene kadar bekleyin ve uygulamayı açık tutun.',
      },
      unreachable: {
        no_connection: 'Cihazlara ulaşılamıyor',
        info: 'Bazı cihazlar yanıt vermiyor. Elektrikleri olduğundan ve yakınlarında olduğunuzdan emin olun. Uygulama denemeye devam ediyor.',
      },
      creating: {
        title: 'Sahne oluşturuluyor',
        success_subtitle: 'Sahne kullanıma hazır',
        unfinished: 'Henüz tüm cihazlara kaydedilmedi',
      },
      updating: {
        title: 'Sahne kaydediliyor',
        success_subtitle: 'Sahne kaydedildi',
        unfinished: 'Değişiklikler henüz tüm cihazlara kaydedilmedi',
      },
      deleting: {
        title: 'Sahne siliniyor',
        success_subtitle: 'Sahne silindi',
        unfinished: 'Henüz tüm cihazlardan kaldırılmadı',
      },
    },
    device: {
      limit: 'Sahne sınırına ulaşıldı',
    },
    task: {
      adding: 'Kaydediliyor: {{deviceName}}',
      deleting: 'Kaldırılıyor: {{deviceName}}',
    },
  },
};
