/**
 * Wording for the home screen: favourites, rooms, a setup checklist and notices about gateways,
 * batteries, unfinished devices and migration. Each checklist entry pairs a title with texts for
 * its possible outcomes, and the caller picks one by state; batteries, for example, tell good, bad
 * and no warning apart. For rooms without devices, single and multiple read the same because a
 * Turkish noun stays singular after a number: a count of 1 gives '1 odada cihaz yok' and 3 gives
 * '3 odada cihaz yok'. Both keys must stay, as a caller may ask for either, while none covers zero
 * and takes no number.
 */
export default {
  room_title: 'Odalar',
  empty_hint:
    'Henüz favori yok.\nGrupları, sahneleri ve cihazları burada toplamak için favori olarak işaretleyin',
  finish_installation: 'Kurulumu tamamla',
  room_title_all: 'Tüm odalar',
  unconfigured_gateway: {
    title: 'Ağ geçidini yapılandır',
    description: 'Ağa bir ağ geçidi eklendi. Ağın sahibi onu şimdi yapılandırabilir',
    button: 'Yapılandırmayı başlat',
  },
  unlinked: {
    title: "Alexa Skill'i bağla",
    description: "Linvo Cloud hesabınızı Alexa'ya bağlayarak cihazlarınızı sesinizle kontrol edebilirsiniz",
    button: "Alexa Skill'i bağla",
  },
  checklist: {
    unfinished: {
      title: 'Cihazların kurulumunu tamamla',
    },
    sensors: {
      title: 'Sensörleri bağla',
      connected: 'Tüm sensörler bağlı',
      not_connected: 'Bazı sensörler bağlı değil',
    },
    batteries: {
      title: 'Pilleri kontrol et',
      good_condition: 'Tüm piller iyi durumda',
      bad_condition: 'Bazı pillerin değişmesi gerekiyor',
      no_warning: 'Pil uyarısı yok',
    },
    firmware: {
      title: 'Yazılımı güncelle',
      updated: 'Tüm cihazlar güncel',
      update_required: 'Bazı cihazların güncellenmesi gerekiyor',
    },
    rooms: {
      title: 'Odalara cihaz ekle',
      empty: {
        none: 'Tüm odalarda cihaz var',
        single: '{{count}} odada cihaz yok',
        multiple: '{{count}} odada cihaz yok',
      },
    },
  },
  unfinished_device: {
    title: 'Kurulum tamamlanmadı',
    description: 'Kurulumu yarıda kaldığı için cihazlarınızdan biri henüz çalışmıyor.',
  },
  battery_infobox: {
    title: 'Pili değiştir',
    description:
      'Cihazlarınızdan birinin pili bitmek üzere.\nHer şeyin çalışmaya devam etmesi için pili en kısa sürede değiştirin.',
    goto: 'Cihaza git',
  },
  empty: {
    hint: 'Favori gruplarınız, sahneleriniz ve cihazlarınız burada görünür.',
    button: 'Favorileri yönet',
  },
  migration: {
    title: 'Geçiş henüz tamamlanmadı',
    description: 'Bazı cihazlar henüz geçirilmedi. Tüm yeni özellikleri kullanmak için geçişi tamamlayın.',
    button: 'Devam',
  },
};
