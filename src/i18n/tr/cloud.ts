/**
 * Turkish wording for the cloud account: sign-in, registration, verification, password change,
 * OAuth consent, network backup and linked services. Callers reach a text by its nested key path,
 * so renaming or moving a key breaks that lookup. The names in double braces are filled in at
 * display time and must match what the caller passes. They stand without a Turkish case ending,
 * since the ending would vary with the value: '{{client}} hizmetini bağla' puts it on 'hizmet', so
 * 'Alexa' gives 'Alexa hizmetini bağla'. Keep the <l> pair in terms and privacy around the words
 * it marks, and \n as a line break.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud, Linvo Mesh Gateway aracılığıyla ağınızı internete bağlar. Böylece ağlarınızı yedekleyebilir ve sesli asistanları kullanabilirsiniz.',
    login_button: 'Giriş Yap',
    register_button: 'Kayıt Ol',
  },
  account: {
    email: 'E-posta',
    password: 'Şifre',
    logout: 'Çıkış Yap',
    delete: {
      default: 'Hesabı sil',
      info: 'Hesabınızı silerseniz yüklediğiniz tüm ağlar da silinir.\nDevam etmek istediğinizden emin misiniz?',
    },
  },
  login: {
    or_social: 'veya',
    forgot_password: 'Şifrenizi mi unuttunuz?',
    email: {
      title: 'E-posta',
      placeholder: 'E-posta',
      invalid: 'Geçerli bir e-posta adresi değil',
    },
    with: {
      google: 'Google ile giriş yap',
      apple: 'Apple ile giriş yap',
    },
    password: {
      title: 'Şifre',
      login_button: 'Giriş Yap',
    },
    error: {
      title: 'Giriş yapılamadı.',
      network: 'Linvo Mesh Cloud sunucusuna ulaşılamadı.',
      internal: "Linvo Mesh Cloud'a giriş yapılırken bir hata oluştu.\nLütfen daha sonra tekrar deneyin.",
      invalid_credentials: 'Kullanıcı adı veya şifre yanlış.',
    },
  },
  registration: {
    terms: '<l>Kullanım koşullarını kabul ediyorum</l>',
    privacy: '<l>Gizlilik politikasını kabul ediyorum</l>',
    title: 'Kayıt',
    info: 'Cihazlarınızı Linvo Mesh Gateway ile kontrol etmek için bir Linvo Mesh Cloud hesabı oluşturun',
    register: 'Kayıt Ol',
    or_social: 'veya',
    terms_title: 'Kayıt Ol',
    already_have_account: 'Zaten bir hesabınız varsa giriş yapın.',
    login_instead: 'Giriş Yap',
    error_title: 'Kayıt yapılamadı',
    with: {
      google: 'Google ile kayıt ol',
      apple: 'Apple ile kayıt ol',
    },
    form_error: {
      already_registered: 'Bu e-posta adresiyle kayıtlı bir hesap zaten var',
      not_a_valid_email: 'Girilen adres geçerli bir e-posta adresi değil',
      password: {
        too_short: 'Şifre çok kısa (en az 8 karakter).',
        found_in_breach: 'Bu şifre bir veri sızıntısında yer aldığı için kullanılamaz.',
        too_similar: 'Şifre, e-posta adresine çok benziyor.',
      },
    },
  },
  overview: {
    title: 'Linvo Cloud Hesabı',
    account_settings: 'Hesap ayarları',
    backup_and_sync: 'Senkronize ağlar',
    connected_services: 'Bağlı hizmetler',
  },
  oauth: {
    auth: {
      title: 'Hesap doğrulama',
    },
    consent: {
      title: 'Hesap bağlama izni',
      info: "Merhaba, {{application}} uygulaması sizin adınıza Linvo Mesh Cloud'a erişmek istiyor ve şunlar için izninizi istiyor:",
      allow: 'İzin ver',
      deny: 'Reddet',
      permissions: {
        offline: 'Süresi dolduğunda erişimi yenilemek.',
        read: 'Cihazlarınızın durumunu okumak.',
        write: 'Cihazlarınızın durumunu değiştirmek.',
        unknown: 'Bilinmeyen izin.',
      },
    },
    link: {
      title: 'Hesap bağlama durumu',
      failed: 'Hesap bağlanamadı',
      success: 'Hesap bağlandı',
      back: 'Geri dön',
    },
  },
  backup_settings: {
    title: 'Yedekle ve senkronize et',
    none: 'Hesabınıza henüz ağ yüklenmedi.',
    no_networks: 'Hesabınıza henüz ağ yüklenmedi.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Bağlı hizmetler',
      no_linked: 'Hesabınıza bağlı hizmet yok.',
    },
  },
  service: {
    linked: '{{client}} bağlı',
    linked_alexa: 'Rutinler oluşturun, cihazlarınızı ve sahnelerinizi sesinizle kontrol edin.',
    not: {
      linked: '{{client}} bağlı değil',
      linked_alexa:
        'Cihazlarınızı sesli asistan Amazon Alexa ile bağlayın. Rutinler oluşturun ve cihazlarınızı sesinizle kontrol edin.\n\nBunun için bir Amazon hesabı ve Alexa uygulaması gerekir.',
    },
    button: {
      linked: '{{client}} hizmetini kapat',
      not_linked: '{{client}} hizmetini bağla',
    },
  },
  network_state: {
    uploading: 'Yükleniyor...',
    downloading: 'İndiriliyor...',
    deleting: 'Ağ siliniyor...',
    update: {
      title: 'Değişiklikleri yedekle',
      info: 'Ağınızın bu telefondaki sürümü buluttakinden daha yeni.',
      upload: 'Buluta yükle',
      outdated:
        'Başka bir telefon bu ağı bulutta değiştirdi. Değişiklikleri indirin veya üzerlerine yazmak için ağınızı yeniden yükleyin.',
    },
    delete: {
      title: '{{name}} buluttan silinsin mi?',
      gateway: 'Bu ağın ağ geçidi bulut bağlantısını kaybeder ve sesli kontrol çalışmaz.',
      text: 'Ağın bu sürümü bu telefonda yok. Kalıcı olarak silinir.',
    },
    download: 'Telefona indir',
  },
  password_update: {
    title: 'Şifreyi değiştir',
    current_password: 'Mevcut şifre',
    new_password: 'Yeni şifre',
    updated: 'Şifre değiştirildi',
    update: 'Değiştir',
    error: 'Kullanıcı adı veya şifre yanlış',
  },
  verification: {
    failed: 'Hesap doğrulanamadı',
    title: 'Hesap doğrulama',
    code: 'Kod',
    verify: 'Doğrula',
    hint: 'E-posta adresinize bir kod gönderdik. Kodu girin veya e-postadaki bağlantıyı açın.',
  },
  failure: {
    offline: "Linvo Mesh Cloud'a ulaşılamıyor. İnternet bağlantınızı kontrol edip tekrar deneyin.",
    other: 'Olmadı. Lütfen daha sonra tekrar deneyin.',
    session_ended: 'Lütfen tekrar giriş yapın.',
  },
};
