export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud, Linvo Mesh Gateway aracılığıyla ağınızı internete bağlar. Böylece ağlarınızı yedekleyebilir ve sesli asistanları kullanabilirsiniz.',
    login_button: 'Giriş Yap',
    register_button: 'Kayıt Ol',
  },
  account: {
    email: 'Email',
    password: 'Password',
    logout: 'Logout',
    delete: {
      default: 'Hesabı sil',
      info: 'Deleting your account will delete all uploaded networks.\n Are you sure you want to continue.',
    },
  },
  login: {
    or_social: 'veya',
    forgot_password: 'Forgot password?',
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
      title: 'Failed to login.',
      network: 'Could not reach the linvo-mesh cloud server.',
      internal: 'There was an error logging into the  linvo-mesh cloud server.\nPlease try again later.',
      invalid_credentials: 'Wrong username or password.',
    },
  },
  registration: {
    terms: '<l>I accept the terms of condition</l>',
    privacy: '<l>I accept the privacy policy</l>',
    title: 'Registration',
    info: 'Create a Linvo Mesh Cloud account in order to control your devices with a Linvo Mesh Gateway',
    register: 'Register',
    or_social: 'veya',
    terms_title: 'Kayıt Ol',
    already_have_account: 'If you already have an account, log in instead.',
    login_instead: 'Login instead',
    error_title: 'Registration failed',
    with: {
      google: 'Google ile kayıt ol',
      apple: 'Apple ile kayıt ol',
    },
    form_error: {
      already_registered: 'An account with this Email is already registered',
      not_a_valid_email: 'The provided address is not a valid email address',
      password: {
        too_short: 'The password is too short (min. 8 characters).',
        found_in_breach: 'The password has been found in a data breach and is not allowed.',
        too_similar: 'Parola, e-posta adresine çok benzer.',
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
      title: 'Account Authentication',
    },
    consent: {
      title: 'Account Linking Consent',
      info: 'Hi, application {{application}} wants to access the Linvo Mesh Cloud on your behalf and requires you to grant access to:',
      allow: 'Allow',
      deny: 'Deny',
      permissions: {
        offline: 'Renew access after expiry.',
        read: 'Read the state of your devices.',
        write: 'Change the state of your devices.',
        unknown: 'Unknown permission.',
      },
    },
    link: {
      title: 'Account Linking Status',
      failed: 'Linking failed',
      success: 'Account successfully linked',
      back: 'Go back',
    },
  },
  backup_settings: {
    title: 'Yedekle ve senkronize et',
    none: 'No networks uploaded to your account yet.',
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
    linked: '{{client}} bağlandı',
    linked_alexa: 'Rutinler oluşturun, cihazlarınızı ve sahnelerinizi sesinizle kontrol edin.',
    not: {
      linked: '{{client}} bağlanmadı',
      linked_alexa:
        'Cihazlarınızı sesli asistan Amazon Alexa ile bağlayın. Rutinler oluşturun ve cihazlarınızı sesinizle kontrol edin.\n\nBunun için bir Amazon hesabı ve Alexa uygulaması gerekir.',
    },
    button: {
      linked: "{{client}}'yi Devre Dışı Bırak",
      not_linked: "{{client}}'yi Bağla",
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
    title: 'Hesap doğrulama',
    code: 'Kod',
    verify: 'Doğrula',
    hint: 'E-posta adresinize bir kod gönderdik. Kodu girin veya e-postadaki bağlantıyı açın.',
  },
  failure: {
    offline: "Linvo Mesh Cloud'a ulaşılamıyor. İnternet bağlantınızı kontrol edip tekrar deneyin.",
    other: 'Olmadı. Lütfen daha sonra tekrar deneyin.',
    session_ended: 'Lütfen tekrar giriş yapın.',
    duplicate: 'Bu ağ zaten telefonunuzda.',
  },
};
