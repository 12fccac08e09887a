/**
 * Supplies the Romanian texts for the cloud account: sign-in, registration, account linking,
 * connected services and network sync. Names in double braces are filled in at run time and must
 * keep their spelling; with client "Amazon Alexa", the linked status reads "Amazon Alexa este
 * legat". The sync texts separate two cases: the phone holds the newer copy, or another phone
 * changed the cloud copy and the user must download it or overwrite it. The minimum of 8
 * characters is written into the password message, so a changed limit needs an edit here. In
 * backup_settings, none and no_networks carry the same sentence and should change together.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud îți oferă posibilități noi: conectează-ți rețeaua la internet, păstrează-i o copie și leag-o de asistenți vocali cu ajutorul Linvo Mesh Gateway.',
    login_button: 'Autentificare',
    register_button: 'Înregistrare',
  },
  account: {
    email: 'Email',
    password: 'Parolă',
    logout: 'Ieșire',
    delete: {
      default: 'Șterge contul',
      info: 'Odată cu contul se șterg și toate rețelele încărcate.\nSigur vrei să continui?',
    },
  },
  login: {
    or_social: 'sau',
    forgot_password: 'Ai uitat parola?',
    email: {
      title: 'Email',
      placeholder: 'Email',
      invalid: 'Adresa de email nu este validă',
    },
    with: {
      google: 'Autentificare cu Google',
      apple: 'Autentificare cu Apple',
    },
    password: {
      title: 'Parolă',
      login_button: 'Autentificare',
    },
    error: {
      title: 'Autentificarea nu a reușit.',
      network: 'Nu am putut contacta serverul Cloud Linvo Mesh.',
      internal:
        'Am întâmpinat o eroare la autentificarea pe serverul Cloud Linvo Mesh.\nTe rugăm să încerci mai târziu.',
      invalid_credentials: 'Nume de utilizator sau parolă greșite.',
    },
  },
  registration: {
    terms: '<l>Accept termenii și condițiile</l>',
    privacy: '<l>Accept politica de confidențialitate</l>',
    title: 'Înregistrare',
    info: 'Creează un cont Linvo Mesh Cloud ca să îți controlezi dispozitivele printr-un Linvo Mesh Gateway',
    register: 'Înregistrează-te',
    or_social: 'sau',
    terms_title: 'Înregistrare',
    already_have_account: 'Dacă ai deja un cont, intră în cont.',
    login_instead: 'Intră în cont',
    error_title: 'Înregistrarea nu a reușit',
    with: {
      google: 'Înregistrare cu Google',
      apple: 'Înregistrare cu Apple',
    },
    form_error: {
      already_registered: 'Există deja un cont cu acest email',
      not_a_valid_email: 'Adresa introdusă nu este o adresă de email validă',
      password: {
        too_short: 'Parola este prea scurtă (min. 8 caractere).',
        found_in_breach: 'Parola a apărut într-o scurgere de date și nu poate fi folosită.',
        too_similar: 'Parola seamănă prea mult cu adresa de e-mail.',
      },
    },
  },
  overview: {
    title: 'Cont Linvo Cloud',
    account_settings: 'Setările contului',
    backup_and_sync: 'Rețele sincronizate',
    connected_services: 'Servicii conectate',
  },
  oauth: {
    auth: {
      title: 'Autentificarea contului',
    },
    consent: {
      title: 'Acord pentru legarea contului',
      info: 'Salut, aplicația {{application}} vrea să acceseze Linvo Mesh Cloud în numele tău și îți cere permisiunea pentru:',
      allow: 'Permite',
      deny: 'Refuză',
      permissions: {
        offline: 'Reînnoirea accesului după expirare.',
        read: 'Citirea stării dispozitivelor tale.',
        write: 'Schimbarea stării dispozitivelor tale.',
        unknown: 'Permisiune necunoscută.',
      },
    },
    link: {
      title: 'Starea legării contului',
      failed: 'Legarea nu a reușit',
      success: 'Contul a fost legat',
      back: 'Înapoi',
    },
  },
  backup_settings: {
    title: 'Salvare & sincronizare',
    none: 'Nu ai încă nicio rețea încărcată în cont.',
    no_networks: 'Nu ai încă nicio rețea încărcată în cont.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Servicii conectate',
      no_linked: 'Niciun serviciu nu este legat de contul tău.',
    },
  },
  service: {
    linked: '{{client}} este legat',
    linked_alexa: 'Creează automatizări și controlează-ți dispozitivele și scenele prin comenzi vocale.',
    not: {
      linked: '{{client}} nu este legat',
      linked_alexa:
        'Leagă-ți dispozitivele de asistentul virtual Amazon Alexa. Creează automatizări și controlează-ți dispozitivele prin comenzi vocale.\n\nAi nevoie de un cont Amazon și de aplicația Alexa instalată.',
    },
    button: {
      linked: 'Dezactivează {{client}}',
      not_linked: 'Leagă {{client}}',
    },
  },
  network_state: {
    uploading: 'Se încarcă...',
    downloading: 'Se descarcă...',
    deleting: 'Se șterge rețeaua...',
    update: {
      title: 'Salvează modificările',
      info: 'Rețeaua din telefon este mai nouă decât copia ei din cloud.',
      upload: 'Încarcă în cloud',
      outdated:
        'Alt telefon a modificat această rețea în cloud. Descarcă modificările sau încarcă din nou rețeaua ta ca să le înlocuiești.',
    },
    delete: {
      title: 'Ștergi rețeaua {{name}} din cloud?',
      gateway:
        'Gateway-ul acestei rețele va pierde conexiunea la cloud, iar controlul vocal nu va mai funcționa.',
      text: 'Această versiune a rețelei nu este pe acest telefon. Va fi ștearsă definitiv.',
    },
    download: 'Descarcă pe telefon',
  },
  password_update: {
    title: 'Schimbă parola',
    current_password: 'Parola actuală',
    new_password: 'Parola nouă',
    updated: 'Parola a fost schimbată',
    update: 'Schimbă',
    error: 'Nume de utilizator sau parolă greșite',
  },
  verification: {
    failed: 'Contul nu a putut fi verificat',
    title: 'Verificarea contului',
    code: 'Cod',
    verify: 'Verifică',
    hint: 'Ți-am trimis un cod pe email. Introdu codul sau deschide linkul din mesaj.',
  },
  failure: {
    offline: 'Linvo Mesh Cloud nu poate fi contactat. Verifică conexiunea la internet și încearcă din nou.',
    other: 'Nu a mers. Te rugăm să încerci mai târziu.',
    session_ended: 'Te rugăm să intri din nou în cont.',
  },
};
