export default {
  title: 'Geçiş',
  info: {
    title:
      'Uygulamanın bu sürümü için cihazlarınızın güncellenmesi gerekiyor. Sonra tüm yenilikleri kullanabilirsiniz.',
    hint: 'Ağınızın boyutuna göre bu biraz sürebilir.',
    features: {
      look: 'Daha güzel görünüm ve kullanım',
      cloud: 'Linvo Cloud ve Alexa',
      scheduling: 'Programlar ve renk döngüleri',
      scenes: 'Tüm odalarınızdan cihazlar içeren sahneler',
    },
  },
  wallswitch: {
    title: 'Duvar anahtarları değişiyor',
    subtitle:
      'Şimdiye kadar aynı basış grubu hem açıyor hem kapatıyordu. Güncellemeden sonra iki ayrı işlem var: biri grubu açar, diğeri kapatır.\nBöylece ışıklarınız her zaman beklediğinizi yapar.',
  },
  location: {
    title: 'Odaya gidin',
    room: 'Oda: {{roomName}}',
    subtitle: 'Telefonunuzun cihazlarla en iyi bağlantıyı kurması için bu odaya girin.',
    confirm: 'Buradayım',
  },
  room: {
    title: 'Oda seç',
    updated: 'Güncellendi',
    updated_count: 'Güncellendi ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Henüz güncellenmedi',
    progress: 'Güncelleniyor...',
    error: 'Güncelleme başarısız. Tekrar denemek için dokunun.',
    low_battery: 'Pil çok zayıf',
  },
  loading: {
    title: '{{roomName}} güncelleniyor',
    all: 'Tümünü güncelle',
    stop: 'Bu cihazdan sonra dur',
    tasks: {
      prepare: 'Güncelleme hazırlanıyor',
      update: 'Cihaz güncelleniyor',
      migrate: 'Yapılandırma geri yükleniyor',
    },
    abort_alert: {
      title: 'Lütfen bekleyin',
      description:
        'Şimdi durdurursanız ağ kullanılamaz hâle gelebilir. Güncelleme bitene kadar bekleyin ve uygulamayı açık tutun.',
    },
  },
  success: {
    title: 'Tamamlandı!',
    subtitle: 'Odadaki tüm cihazlar güncellendi: {{roomName}}',
    configuration: 'Odadaki tüm cihazların yapılandırması güncellendi: {{roomName}}',
  },
  onboarding: {
    app: {
      title: 'Yeni uygulamaya hoş geldiniz!\nAğınız güncel. Yeniliklere kısaca göz atın.',
      button: 'Yeniliklere bak',
    },
    scenes: {
      title: 'Sahneler',
      description:
        'Sahneler artık bir gruba ait değil. Kendi sekmeleri var ve tüm odalarınızdan cihazlar içerebilirler.',
    },
    home: {
      title: 'Ana sayfa',
      description:
        'Ana sayfa sizi odalarınıza ve cihazlarınıza götürür. Grupları, sahneleri ve cihazları orada bulmak için favori olarak işaretleyin.',
    },
    schedules: {
      title: 'Programlar',
      description: 'Işıklarınız seçtiğiniz saatlerde kendiliğinden açılıp kapansın.',
    },
  },
  configuration: {
    title: 'Bazı yapılandırmalar değişiyor',
    description:
      'Programlar gibi yeni özelliklere yer açmak için bir cihaz artık aynı anda daha az işleve sahip olabilir. Bu yüzden EnOcean şurada kapatılacak:',
    info: 'Daha sonra tekrar EnOcean anahtar eklemek için daha az port kullanın.',
    device_subtitle: 'Yapılandırma sınırına ulaşıldı',
  },
  furniture_sensor: {
    title: 'Mobilya sensörleri değişiyor',
    description: 'Sensör artık sahne etkinleştiremez.\nOnun yerine bir hazır ayar seçin.',
  },
  help: {
    title: 'Yardım',
    description:
      'Güncellediğiniz cihazın yakınında kalın, açık olduğundan emin olun ve Orvanta Linvo Mesh v1 gibi diğer uygulamaların ağ bağlantısını kesin.',
    button_title: 'Daha fazla bilgi',
  },
};
