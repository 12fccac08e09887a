export default {
  fully_configured: 'Ağ geçidiniz buluta bağlı',
  network_configuration: {
    title: 'İnternete bağlayın',
    info: 'Ağ geçidini bir ağ kablosuyla yönlendiricinize bağlayın',
    use_wifi: 'Bunun yerine WiFi kullan',
  },
  cloud: {
    settings_button: 'Bulut ayarları',
    connect: {
      info: 'Ağınızı güvenle yedeklemek ve Alexa ile sesli kontrol etmek için ağ geçidinizi buluta bağlayın',
      button: 'Buluta bağla',
    },
  },
  link: {
    alexa: "Alexa Skill'i bağla",
    alexa_info:
      'Cihazlarınızı sesinizle ve Alexa rutinlerinde kontrol edin. Bir Amazon hesabı ve Alexa uygulaması gerekir.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Başka ağ',
    },
    password: {
      title: 'WiFi şifresi',
      placeholder: 'Şifre',
      button_connect: 'Bağlan',
    },
    custom: {
      title: 'Başka ağ',
      ssid_placeholder: 'Ağ adı',
    },
    connection: {
      title: 'WiFi ağına bağlanılıyor',
      info: 'Ağ geçidiniz WiFi ağına bağlanıyor',
    },
    timeout: {
      title: 'WiFi ağına bağlanılamadı',
      subtitle: 'Ağın şifresini kontrol edip tekrar deneyin.',
      retry: 'Tekrar dene',
    },
  },
  not_logged_in: {
    title: 'Buluta bağlayın',
    info: "Neredeyse bitti!\nGüvenli yedekler ve sesli kontrol için ağ geçidinizi Linvo Cloud'a bağlayın.",
    button: 'Buluta bağla',
  },
  elsewhere:
    'Bu ağ geçidi başka bir hesaba bağlıysa, kendi hesabınıza bağladığınızda diğer hesap onu kaybeder.',
  configuring: {
    title: 'Buluta bağlanılıyor',
    info: 'Ağ geçidiniz buluta bağlanıyor',
  },
  configuration_success: {
    title: 'Tamamlandı!',
    info: 'Ağ geçidiniz kuruldu ve kullanıma hazır',
  },
  mqtt: {
    saved: { title: 'Kaydedildi', description: 'MQTT ayarları kaydedildi' },
    menu: 'MQTT yapılandır',
    title: 'MQTT ayarları',
    delete_settings: 'Ayarları sil',
    delete: {
      title: 'MQTT ayarları silinsin mi?',
      text: 'Uygulama bu ayarları ve sertifikaları unutur. Ağ geçidi, siz yenilerini kaydedene kadar onları kullanmaya devam eder.',
    },
    incomplete_login: 'Kullanıcı adını ve şifresini girin',
    too_long: 'Bu metin ağ geçidi için çok uzun',
    url: 'MQTT URL',
    root_topic: 'Kök konu',
    client_id: 'İstemci kimliği',
    auth: 'Kimlik doğrulama',
    username: 'Kullanıcı adı',
    password: 'Şifre',
    server_certificate: 'Sunucu sertifikası',
    upload_server_certificate: 'Sunucu sertifikası yükle',
    client_certificate: 'İstemci sertifikası',
    upload_client_certificate: 'İstemci sertifikası yükle',
    client_key: 'İstemci anahtarı',
    upload_client_key: 'İstemci anahtarı yükle',
    upload: {
      progress: 'Dosya yükleniyor',
      success: {
        title: 'Dosya yüklendi',
        description: 'Ağ geçidi dosyayı aldı',
      },
      error: {
        title: 'Yükleme başarısız',
        description: 'Ağ geçidi dosyayı almadı. Lütfen tekrar deneyin.',
        unfit: 'Ağ geçidi bu dosyayı kullanamıyor. PEM biçiminde, şifresiz bir sertifika veya anahtar seçin.',
        retry_button: 'Tekrar dene',
      },
    },
  },
};
