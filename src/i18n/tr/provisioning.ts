/**
 * Carries the Turkish texts for adding a device, from connecting through setup to naming it and
 * picking a room. The steps under loading run in the order connect, read device information,
 * configure. The connection checklist is a template literal, so its line breaks are part of the
 * text and its lines start at column zero; indenting them would put the spaces into the message.
 * The returning question must keep its warning: a yes hands the network's keys to the device, and
 * the answer covers all devices coming back at that moment.
 */
export default {
  title: '{{deviceName}} ekleniyor',
  error_retry_button: 'Tekrar dene',
  connection_error: {
    title: 'Bağlantı hatası',
    instructions: `Lütfen kontrol edin:
- Telefonunuz cihazın yakınında mı? Sabit tutun.
- Cihazın elektriği var mı?
- Pille mi çalışıyor? Uyandırmak için herhangi bir düğmesine basın.
- LED'i düzenli yanıp sönüyor mu?`,
  },
  configuration_error: {
    title: 'Yapılandırma hatası',
    instructions: 'Kurulum tamamlanamadı. Lütfen tekrar deneyin. Bu işe yaramazsa cihazı sıfırlayın.',
    unconfigured: 'Bu cihazın kurulumu tamamlanmadı. Tekrar deneyin veya cihazı silin.',
  },
  v3: {
    naming: {
      placeholder: '{{deviceDefaultName}} adı',
      unique_warning_label: 'Bu adda bir cihaz zaten var',
    },
    room: {
      title: 'Oda seç',
      button: 'Ağa ekle',
    },
  },
  device: {
    notification_complete: 'Cihaz eklendi',
  },
  loading: {
    step_1: 'Cihaza bağlanılıyor',
    step_2: 'Cihaz bilgileri alınıyor',
    step_3: 'Cihaz yapılandırılıyor',
    abort_alert: {
      title: 'Lütfen bekleyin',
      description:
        'Şimdi durdurursanız cihaz kullanılamaz hâle gelebilir. Bitene kadar bekleyin ve uygulamayı açık tutun.',
    },
  },
  provisioning_error: {
    title: 'Cihaz eklenmedi',
    instructions:
      'Cihaz ağınıza eklenemedi. Telefonunuzu ona yakın tutup tekrar deneyin. Bu işe yaramazsa cihazı sıfırlayın.',
  },
  returning: {
    title: 'Bu cihaz sizin mi?',
    description:
      '{{deviceName}} geri dönmüş görünüyor, ancak yeni bir kimlikle. Yalnızca şu anda yakınınızda başka kimse cihaz kurmuyorsa evet deyin: Cihaz, ağınızın anahtarlarını alır. Yanıtınız şimdi geri dönen tüm cihazlar için geçerlidir.',
    own: 'Evet, benim',
    foreign: 'Hayır',
    waiting: 'Yanıtınızı bekliyor',
    waiting_hint:
      'Cihaz geri dönmüş olabilir. Uygulamanın devam edebilmesi için sizin olup olmadığını söyleyin.',
  },
};
