/**
 * Supplies the Turkish wording for managing one network: forgetting it, checking firmware, tuning
 * its message repeats and archiving it. It is a plain nested object, so a text is reached by its
 * key path and a renamed key breaks whoever reads that path. Names in double braces are filled
 * from outside and must stay spelled as they are; interval occurs under both transmit and relay,
 * each needing its own value. The leading space in suggestion_back matters because the text
 * follows a name, so "Ev" becomes "Ev ağı". The texts under forget.error state that the network is
 * still on the phone, so they suit only a failure that removed nothing.
 */
export default {
  suggestions: 'Öneriler',
  new_title: 'Yeni ağ',
  suggestion_back: ' ağı',
  forget_button: 'Ağı unut',
  forget: {
    only_one: 'Bu telefondaki tek ağ bu. Önce başka bir ağ ekleyin.',
    title: 'Ağ unutulsun mu?',
    description: 'Ağ bu telefondan kaldırılır.',
    success: 'Ağ bu telefondan kaldırıldı',
    error: {
      title: 'Ağ kaldırılmadı',
      description: 'Ağ okunamadı ve hâlâ bu telefonda. Lütfen tekrar deneyin.',
    },
    description_extended:
      '"{{name}}" ağını unutursanız bu telefondan kaybolur ve cihazlarını artık kontrol edemezsiniz. Saklamak istiyorsanız önce paylaşın.',
    button: {
      cancel: 'İptal',
      confirm: 'Unut',
    },
  },
  firmware_section: {
    title: 'Yazılım sürümü',
    some: {
      outdated: 'Bazı cihazların güncellenmesi gerekiyor',
      outdated_description: 'Tüm özellikleri kullanmak için onları güncelleyin. Yeni sürüm: {{version}}',
    },
    all_updated: {
      title: 'Tüm cihazlar güncel',
      description: 'Orvanta Linvo Mesh {{version}} sürümünün keyfini çıkarın',
    },
  },
  assistant: {
    section_title: 'Optimizasyon asistanı',
    done: {
      title: 'Ağınız optimize edildi',
      hint: 'Yapılacak bir şey kalmadı',
    },
    optimize: {
      title: 'Ağınızı optimize edin',
      hint: 'Daha iyi bağlantı ayarları var',
      button: 'Optimize et',
    },
  },
  manual: {
    bootloader_update_title: 'Cihazlarınızın temel yazılımını güncelleyin',
    resettable_title: 'Sıfırlanabilir cihazları ara',
    update_title: 'Güncelleme modundaki cihazları ara',
  },
  input: {
    name_label: 'Ağ adı',
    location: {
      label: 'Konum',
      placeholder: 'Örneğin Ev',
    },
  },
  transmit: {
    count: 'Ağ gönderimleri: {{transmitCount}}',
    interval: 'Ağ gönderim aralığı: {{interval}}',
    button: 'Ağ gönderimini ayarla',
  },
  relay: {
    count: 'Aktarma yinelemeleri: {{relayCount}}',
    interval: 'Aktarma yineleme aralığı: {{interval}}',
    button: 'Aktarmayı ayarla',
  },
  archive: {
    title: 'Arşivle',
  },
  unarchive: {
    title: 'Arşivden çıkar',
  },
};
