/**
 * Texts for configuring a device: ports and sensors, EnOcean pairing, progress steps, removal and
 * waking a sleeping device. The four loading steps describe connecting, configuring, reading
 * device information and finishing, so their numbers must keep matching that sequence. EnOcean
 * offers two routes, a QR code or teaching the switch in, and each button names the other route as
 * the alternative. Waking differs by device: remotes and switches need a button held, but the
 * furniture sensor needs a hand moved in front of it. Names follow a colon in removal and wakeup,
 * so one name or a long list fits without Turkish endings having to change.
 */
export default {
  storage: 'Bellek',
  after_setup_quick_group: {
    title: 'Hemen bağlansın mı?',
    description:
      'Yeni anahtarınızın kontrol edeceği cihazları seçin. Uygulama onları sizin için bir grupta toplar.',
    hint: 'Bunu anahtarın sayfasında istediğiniz zaman değiştirebilirsiniz.',
    skip_button: 'Şimdi değil',
    start_button: 'Cihazları seç',
  },
  heading: {
    ports: 'Portlar',
    sensors: 'Sensörler',
    enocean: 'EnOcean',
    sensors_empty: 'Sensör yok',
  },
  enocean: {
    qr_description: 'Anahtarın arkasındaki QR kodunu tarayın',
    detail: {
      device_id_title: 'Cihaz kimliği',
      unlink_button: 'Anahtarın bağlantısını kes',
      title: 'EnOcean anahtar',
    },
    autocommission: {
      description: 'Resimdeki adımları izleyin. Cihaz sinyalini alır almaz anahtar hazırdır.',
      wait_label: 'Anahtar bekleniyor...',
      button: {
        autocommission_instead: 'Bunun yerine tanıtmayı kullan',
        qr_instead: 'Bunun yerine QR kodu tara',
      },
    },
    pairing: {
      title: 'EnOcean anahtar',
      subtitle: 'Bu cihaza bir EnOcean anahtar eklemenizi sağlar',
    },
    limit: {
      title: 'EnOcean kullanılamıyor',
      description:
        'Portlar, EnOcean anahtar eklenemeyecek kadar çok yer kaplıyor. Yer açmak için daha az port kullanın.',
    },
  },
  loading: {
    title: 'Cihaz yapılandırılıyor',
    step_1: 'Cihaza bağlanılıyor',
    step_2: 'Cihaz yapılandırılıyor',
    step_3: 'Cihaz bilgileri alınıyor',
    step_4: 'Yapılandırma tamamlanıyor',
    optional: 'İsteğe bağlı',
  },
  success: {
    title: 'Tamamlandı!',
    description: 'Cihaz ağınızda kullanıma hazır',
  },
  removal: {
    title: 'Ağınızdan silinsin mi?',
    text: 'Ağınızdan, gruplarından ve sahnelerinden silinecek olanlar: {{names}}',
  },
  wakeup: {
    title: 'Uyandırın: {{deviceName}}',
    remote: 'Bağlanana kadar kumandanın herhangi bir düğmesini basılı tutun.',
    wallswitch: 'Bağlanana kadar anahtarın herhangi bir düğmesini basılı tutun.',
    furnitureSwitch: 'Bağlanana kadar mobilya anahtarının herhangi bir düğmesini basılı tutun.',
    furnitureSensor: 'Bağlanana kadar elinizi mobilya sensörünün önünde hareket ettirin.',
  },
  sensor_port: {
    enable: 'Sensör portu',
    info: 'Takılı bir sensör varsa bunu açın',
  },
};
