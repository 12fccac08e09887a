/**
 * Turkish texts for expert settings: Bluetooth Mesh parameters, resetting devices, the provisioner
 * address and update mode. Keep two groups of parameters apart: network concerns messages a device
 * sends itself, relay those it passes on for others, each with a count and a delay in
 * milliseconds. The time query's TTL text describes reach as the number of devices a query is
 * relayed through. When parameters are applied, info_without limits its success to devices that
 * are always awake and lists the unchanged ones in {{names}}. The update help depends on its
 * order: cycle the power, wait at least three seconds after the device appears, then tap.
 */
export default {
  update_devices_header: 'Cihazları güncelle',
  advanced_section_header: 'Gelişmiş uygulama ayarları',
  device_list_info: {
    header: 'Cihaz bilgilerini göster',
    description: 'İlgili Zentrio adını göster',
  },
  group_publish: {
    header: 'Gruptaki cihazları senkronize et',
    description: 'Tüm cihazlar durum değişikliklerini yayınlar',
  },
  enable: {
    header: 'Parametre ayarlarını etkinleştir',
    description: 'Teknik parametreleri değiştir',
    info: {
      header: 'Önemli',
      description:
        'Sorun yaşamamak için bu ayarları yalnızca Bluetooth Mesh parametrelerini biliyorsanız kullanın!',
    },
  },
  global: {
    parameter_header: 'Global parametre ayarları',
    network_paramerters: {
      header: 'Düğüm iletim ayarları',
      description: 'Ağ parametrelerini değiştir',
    },
    process: {
      title: 'Ağ parametreleri güncelleniyor',
      done: 'Ağ parametreleri güncellendi',
      info: 'Parametreler ağdaki tüm cihazlara uygulandı',
      info_without: 'Her zaman uyanık olan cihazlar yeni parametreleri aldı. Değişiklik yok: {{names}}',
      description: '{{deviceName}} yapılandırılıyor',
    },
  },
  parameter: {
    time: { header: 'Saat sorgusu', description: 'Cihazlar saati birbirine sorar' },
    time_reach: {
      header: 'Saat sorgusunun menzili (TTL)',
      description: 'Bir sorgunun kaç cihaz üzerinden iletildiği',
    },
    presets_header: 'Hazır ağ parametreleri',
    set_all: 'Tüm cihazlar için ayarla',
    preset: {
      description: 'Ağ boyutu',
      default: 'Varsayılan',
      small: 'Küçük',
    },
    network: {
      retransmissions_count: {
        header: 'Giden mesaj sayısı',
        description: 'Her mesajın kaç kez gönderildiği',
      },
      transmissions_interval: {
        header: 'Giden mesaj aralığı',
        description: 'Giden mesajlar arasındaki gecikme (ms)',
      },
    },
    relay: {
      count: {
        header: 'İletilen mesaj sayısı',
        description: 'Her mesajın kaç kez iletildiği',
      },
      interval: {
        header: 'İletilen mesaj aralığı',
        description: 'İletilen mesajlar arasındaki gecikme (ms)',
      },
    },
  },
  generic: {
    progress: 'İlerleme',
    configured: 'Yapılandırılan cihazlar',
    failed: 'Başarısız cihazlar',
    retry: 'Tekrarlamak',
    minutes_remaining: 'Min. geriye kalan',
    seconds_remaining: 'Sec. geriye kalan',
  },
  reset: {
    header: 'Cihazları sıfırla',
    title: 'Cihazları uygulamayla sıfırla',
    description: 'Sıfırlanabilir cihazları ara',
  },
  expert: {
    activate: 'Uzman ayarlarını etkinleştir',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Geçerli provisioner adresi',
    alert: {
      title: 'Provisioner adresi değiştirilsin mi?',
      description: "Geçerli provisioner'ın (telefon veya tablet) unicast adresi değişecek",
      change: 'Değiştir',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'WiFi seçeneğini etkinleştir',
      subtitle: 'Deneysel WiFi desteği',
    },
  },
  ota: {
    title: 'Güncelleme Modu',
    item: {
      title: 'Uygulamayla güncelleme modu',
      description: 'Cihazları güncelleme moduna al',
    },
    help: {
      title: 'Yardım',
      description:
        'Güncelleme moduna almak istediğiniz cihazın elektriğini kapatıp açın. Cihaz listede göründükten sonra en az üç saniye bekleyin ve cihaza dokunun. Pilli cihazların uyanık kalması için bir düğmesini basılı tutun.',
      button_title: 'Daha fazla bilgi',
    },
  },
};
