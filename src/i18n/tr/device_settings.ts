/**
 * Covers the device page: controls, update obstacles, sensor and remote behaviour, and
 * product-specific settings. Delete and forget must stay distinct: deleting takes the device out
 * of the network and resets it, while forgetting drops it from the app but keeps its
 * configuration, so a manual reset is needed before adding it again. Brightness ranges meet at
 * their limits, 1–20, 20–75, 75–90 and above 90, and the percent sign precedes the number as
 * Turkish requires. Changing one limit means changing its neighbour. Key lookup is case-sensitive,
 * so unreachable_popup.Button needs its capital B and keys such as fadeOff and testMode their
 * inner capitals.
 */
export default {
  title: 'Cihaz',
  brightness: 'Parlaklık',
  temperature: 'Renk sıcaklığı',
  color: 'Renk',
  forget: 'Cihazı unut',
  firmware: 'Yazılım',
  bootloader: 'Temel yazılım',
  default_device_name: 'Yeni cihaz',
  edit_config: 'Yeniden yapılandır',
  closet_activate: 'Motoru başlat',
  color_run: 'Renk döngüsü',
  upgrade: {
    title: 'Cihazı güncelle',
    not_reachable: {
      title: 'Cihaza ulaşılamıyor',
      hint: 'Cihazın elektriği olduğundan ve yakınında olduğunuzdan emin olun.',
    },
    indirect: {
      title: 'Doğrudan bağlantı yok',
      hint: 'Cihaz yalnızca diğer cihazlar üzerinden yanıt veriyor. Yaklaşıp tekrar deneyin. İşe yaramazsa cihaza başka bir telefon bağlı olabilir: oradaki uygulamayı kapatın.',
    },
    low_battery: {
      title: 'Pil çok zayıf',
      hint: 'Pili değiştirin veya şarj edin, sonra tekrar deneyin.',
    },
    not_possible: {
      title: 'Güncellenemiyor',
      hint: 'Uygulama bu cihazı güncelleyemiyor. Cihazı olduğu gibi kullanmaya devam edebilirsiniz.',
    },
  },
  header_device: {
    name: 'Cihazın adı',
  },
  controls: {
    on: 'Açık',
    off: 'Kapalı',
    unreachable: 'Ulaşılamıyor',
    unreachable_hint:
      'Cihazın elektriği olduğundan emin olun. Sıfırlandıysa yeniden ekleyin. Başka bir telefonda değiştirildiyse ağı o telefondan yeniden paylaşın.',
  },
  check: {
    battery: {
      default: 'Pili kontrol et',
      status: {
        title: 'Pil durumu',
        description: {
          full: 'Pil iyi durumda',
          empty: 'Pil zayıf. Lütfen yakında değiştirin.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: '{{type}} silinsin mi?',
      text: 'Cihaz ağınızdan çıkarılır ve sıfırlanır. Sonra onu yeniden ekleyebilirsiniz.\n\nCihaz pilli mi? Uyandırmak için herhangi bir düğmesini basılı tutun.',
    },
    unreachable_popup: {
      Button: 'Yine de sil',
      title: 'Cihaza ulaşılamıyor',
      text: 'Cihazın elektriği olduğundan ve yakınında olduğunuzdan emin olun. Cihaz pilli mi? Herhangi bir düğmesini basılı tutun.\nCihazı silmek yerine unutursanız onu elle sıfırlayın.',
    },
  },
  not_controllable:
    'Uygulama bu cihazı kontrol edemez. Adını ve ayarlarını üstteki menüden değiştirebilirsiniz.',
  curtain_position: 'Konum',
  forget_popup: {
    title: '{{type}} unutulsun mu?',
    text: 'Cihaz uygulamadan kaldırılır ama yapılandırmasını korur. Yeniden eklemeden önce elle sıfırlayın: kılavuzu nasıl yapılacağını anlatır.',
    confirm: 'Unut',
  },
  lift: {
    up: "TV'yi kaldır",
    down: "TV'yi indir",
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Portlar',
    channel: 'Kanal',
    save_config_button: 'Yapılandırmayı kaydet',
    which_devices: 'Hangi cihazlar takılı?',
    firmware_to_low: 'Bu cihazı yapılandırmak için yazılımı güncelleyin',
    update_device_version: 'Cihazı güncelle',
    sensor: {
      title: 'Sensör',
      button: 'Sensörü bağla',
      button_no_sensor: 'Sensör yok',
      port: 'Sensör portu',
      port_no_sensor: 'Sensör portu kullanılmıyor',
    },
    empty: {
      hint: 'Burada henüz yapılandırılmış cihaz yok.\nHadi ekleyelim!',
      slot: 'Boş',
      add_button: 'Cihaz ekle',
      enocean_slot: 'EnOcean anahtar yok',
      config: {
        title: 'Henüz yapılandırılmadı',
        description: 'Portlara takılı cihazları ekleyin.',
      },
    },
    no_config: {
      title: 'Henüz yapılandırılmadı',
      description: 'Yapılandır',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Henüz tanıtılmadı',
    },
  },
  device_no_config: {
    title: 'Henüz yapılandırılmadı',
    description: 'Bu cihazı kullanmadan önce yapılandırın.',
  },
  alert_not_provisioned: {
    title: 'Bu cihaz henüz ağınızda değil',
    button: 'Cihaz ekle',
  },
  battery_powered: {
    error: 'Pil bitmiş. Lütfen değiştirin.',
    warning: 'Pil zayıf. Yakında değiştirin.',
    selection: {
      default: 'Neyi kontrol etsin?',
      none: 'Hiçbir şey',
      none_description: 'Anahtar hiçbir cihazı kontrol etmiyor',
      group: {
        title: 'Grup',
        description: 'Anahtar bir grubu kontrol ediyor',
        on: 'Aç',
        off: 'Kapat',
        on_description: 'Grubu açar',
        off_description: 'Grubu kapatır',
      },
    },
    select: {
      group: {
        default: 'Grup seç',
        title: 'Grup',
        description: 'Anahtarın kontrol ettiği cihazlar',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Hiçbir şey',
    group: 'Grup',
    self: 'Bu Lighting Pad',
    none_description: 'Sensör hiçbir ışığı kontrol etmiyor',
    group_description: 'Sensör bir grubu kontrol ediyor',
    self_description: 'Sensör kendi ışıklarını kontrol ediyor',
    disable_sensor: 'Sensörleri kapat',
    enable_sensor: 'Sensörleri aç',
    control_replacement:
      'Başka bir şeyi kontrol etmesini mi istiyorsunuz?\n"Kontrol" bölümündeki değiştirme simgesini kullanın.',
  },
  remote: {
    behaviour: {
      scene_title: 'Kumandanın davranışı',
      section_title: 'Orta düğme',
      toggle: {
        title: 'Tersine çevirme',
        hint: 'Açık ışıklar kapanır, kapalı ışıklar açılır',
      },
      alternate: {
        title: 'Sabit geçiş',
        hint: 'İlk basış grubu açar, sonraki basış kapatır',
      },
      v2: {
        section_title: 'Orta düğme',
        alternate_hint: 'Kısa basış grubu açar, uzun basış kapatır',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Ayarlar',
    action: 'İşlem',
    after_run_time: 'Kapanma gecikmesinden sonra',
    motion_detected: 'Hareket algılandığında',
    selection: {
      group_description: 'Sensör bir grubu kontrol ediyor',
    },
    brightness: {
      title: 'Parlaklık eşiği',
      subtitle_active: 'Yalnızca yeterince karanlıkken açar',
      subtitle_inactive: 'Her parlaklıkta açar',
      range_night: 'Gece, %1–20',
      range_dusk: 'Alacakaranlık, %20–75',
      range_roomlight: 'Oda ışığı, %75–90',
      range_daylight: 'Gün ışığı, %90 üstü',
    },
    runtime: {
      title: 'Kapanma gecikmesi',
      description: 'Son hareketten sonra cihazların ne kadar açık kalacağı',
    },
    fadeOff: {
      title: 'Sönme süresi',
      description: 'Işıkların kapanırken ne kadar sürede söneceği',
    },
    onDelay: {
      title: 'Açılma gecikmesi',
      description: 'Sensörün cihazları açmadan önce ne kadar bekleyeceği',
    },
  },
  color_effects: {
    title: 'Renk efektleri',
    start_button: 'Renk döngüsünü başlat',
    stop_button: 'Renk döngüsünü durdur',
    speed: {
      slow: 'Yavaş',
      fast: 'Hızlı',
      time_label: 'Bir renk turu: {{seconds}} saniye',
      default: 'Normal',
      description: 'Hız',
    },
  },
  gateway: {
    setup:
      'Ağ geçidi bu ağın bir parçası.\n\nAğı teslim ettiğinizde sahibi kontrol moduna geçer ve orada bir Amazon hesabı bağlayarak kurulumu tamamlar.',
    limitation: {
      title: 'Ağ başına bir ağ geçidi',
      description: 'Bu ağda zaten bir ağ geçidi var. Başka bir tane eklemeden önce onu silin.',
    },
  },
  shutter: {
    up: 'Yukarı',
    down: 'Aşağı',
  },
  socket: {
    power: 'Aç veya kapat',
  },
  information: {
    title: 'Cihaz bilgileri',
    up_to_date: 'Cihazınız güncel',
    update_available: 'Cihazınız için bir güncelleme var',
    version_unknown: 'Yazılım sürümü henüz bilinmiyor',
    firmware: 'Yazılım sürümü {{version}}',
    bootloader: 'Temel yazılım sürümü {{version}}',
  },
  settings: {
    title: 'Ayarlar',
    settings_section: 'Ayarlar',
    information_section: 'Bilgiler',
    ble: {
      title: 'Bluetooth bağlantısı',
      connected: 'Bağlı',
      not_connected: 'Bağlı değil',
      connect: 'Bağlan',
      disconnect: 'Bağlantıyı kes',
    },
    limits: {
      title: 'Sınırlar',
      help: 'Her cihazda belirli sayıda grup, sahne ve program için yer vardır. Sınıra ulaşıldığında, cihazı bir başkasına eklemeden önce bunlardan birinden çıkarın.',
    },
  },
  enocean: {
    add: 'EnOcean anahtar ekle',
  },
  move: {
    title: 'Başka odaya taşı',
  },
  flap_fitting: {
    unconfigured: 'Bu kapak henüz kurulmadı.\nHadi başlayalım!',
    door_type: {
      title: 'Kapak türü',
      wood: 'Ahşap',
      glass: 'Cam',
    },
    settings: {
      title: 'Cihaz ayarları',
      blocking_time: {
        title: 'Engelleme süresi',
        description: 'Mekanizmanın ne kadar engelli kalacağı',
      },
      hold_open_time: {
        title: 'Açık tutma süresi',
        description: 'Mekanizmanın kapağı ne kadar açık tutacağı',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Düzeni değiştir',
      title: 'Düzen',
      configure: 'Yapılandır',
      reconnect: 'Başka bir düzende düğmeleri yeniden bağlamanız gerekir.',
      singleGangButtons: '2 düğme',
      singleGangRocker: 'Tuş',
      doubleGangButtonsButtons: '2 düğme + 2 düğme',
      doubleGangRockerButtons: 'Tuş + 2 düğme',
      doubleGangButtonsRocker: '2 düğme + tuş',
      doubleGangRockerRocker: 'Tuş + tuş',
    },
  },
  jung_sensor: {
    run_time_active: 'Son hareketten sonra ışığı tekrar kapatır',
    run_time_inactive: 'Işığı yalnızca açar',
    advanced_section: 'Gelişmiş ayarlar',
    sensitivity: {
      title: 'Hassasiyet',
      description: 'Sensörün harekete ne kadar kolay tepki vereceği',
    },
    advanced: {
      testMode: {
        description: 'Sensörün sizi nerede gördüğünü deneyin. Test modu 5 dakika sonra kendiliğinden biter.',
        activate: 'Test modunu başlat',
        stop: 'Test modunu durdur',
      },
      alarmMode: {
        description: 'Sensör hareket algıladığı sürece ışıkları tekrar tekrar açar.',
        activate: 'Alarm modunu başlat',
        stop: 'Alarm modunu durdur',
      },
    },
  },
  debug_device: {
    title: 'Cihazda hata ayıkla',
  },
  debug_node: {
    title: 'Düğümde hata ayıkla',
  },
  debug_model: {
    title: 'Modelde hata ayıkla',
  },
  permanent_power: {
    state: 'Her zaman açık',
    label: 'Güç',
  },
};
