export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      "Orvanta Linvo Cloud collega la tua rete a Internet con l'aiuto del Linvo Mesh Gateway: salva le tue reti e usa gli assistenti vocali.",
    login_button: 'Login',
    register_button: 'Registrati',
  },
  account: {
    email: 'Email',
    password: 'Password',
    logout: 'Logout',
    delete: {
      default: 'Elimina account',
      info: 'Deleting your account will delete all uploaded networks.\n Are you sure you want to continue.',
    },
  },
  login: {
    or_social: 'oppure',
    forgot_password: 'Forgot password?',
    email: {
      title: 'E-Mail',
      placeholder: 'E-Mail',
      invalid: 'Indirizzo e-mail non valido',
    },
    with: {
      google: 'Accedi con Google',
      apple: 'Accedi con Apple',
    },
    password: {
      title: 'Password',
      login_button: 'Login',
    },
    error: {
      title: 'Failed to login.',
      network: 'Could not reach the linvo-mesh cloud server.',
      internal: 'There was an error logging into the  linvo-mesh cloud server.\nPlease try again later.',
      invalid_credentials: 'Wrong username or password.',
    },
  },
  registration: {
    terms: 'Accetto i <l>Terms of Conditions</l>',
    privacy: 'Accetto la <l>Privacy Policy</l>',
    title: 'Registration',
    info: 'Create a Linvo Mesh Cloud account in order to control your devices with a Linvo Mesh Gateway',
    register: 'Register',
    or_social: 'oppure',
    terms_title: 'Registrati',
    already_have_account: 'If you already have an account, log in instead.',
    login_instead: 'Login instead',
    error_title: 'Registration failed',
    with: {
      google: 'Registrati con Google',
      apple: 'Registrati con Apple',
    },
    form_error: {
      already_registered: 'An account with this Email is already registered',
      not_a_valid_email: 'The provided address is not a valid email address',
      password: {
        too_short: 'The password is too short (min. 8 characters).',
        found_in_breach: 'The password has been found in a data breach and is not allowed.',
        too_similar: "La password è troppo simile all'indirizzo e-mail.",
      },
    },
  },
  overview: {
    title: 'Account Cloud Linvo',
    account_settings: 'Impostazioni account',
    backup_and_sync: 'Reti sincronizzate',
    connected_services: 'Servizi collegati',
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
    title: 'Backup e sincronizzazione',
    none: 'Nessuna rete ancora caricata sul tuo account.',
    no_networks: 'Nessuna rete ancora caricata sul tuo account.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Servizi collegati',
      no_linked: 'Nessun servizio è collegato al tuo account.',
    },
  },
  service: {
    linked: '{{client}} è collegato',
    linked_alexa: 'Crea routine e controlla i tuoi dispositivi e le tue scene con la voce.',
    not: {
      linked: '{{client}} non è collegato',
      linked_alexa:
        "Collega i tuoi dispositivi all'assistente vocale Amazon Alexa. Crea routine e controlla i dispositivi con la voce.\n\nTi servono un account Amazon e l'app Alexa.",
    },
    button: {
      linked: 'Disattiva {{client}}',
      not_linked: 'Collega {{client}}',
    },
  },
  network_state: {
    uploading: 'Caricamento...',
    downloading: 'Download...',
    deleting: 'Eliminazione della rete...',
    update: {
      title: 'Salva le modifiche',
      info: 'La rete su questo telefono è più recente di quella nel cloud.',
      upload: 'Carica nel cloud',
    },
    download: 'Scarica sul telefono',
  },
  password_update: {
    title: 'Cambia password',
    current_password: 'Password attuale',
    new_password: 'Nuova password',
    updated: 'Password cambiata',
    update: 'Cambia',
    error: 'Nome utente o password errati',
  },
  verification: {
    title: "Verifica dell'account",
    code: 'Codice',
    verify: 'Verifica',
    hint: "Abbiamo inviato un codice al tuo indirizzo e-mail. Inseriscilo o apri il link nell'e-mail.",
  },
  failure: {
    offline: 'Linvo Mesh Cloud non è raggiungibile. Controlla la connessione a Internet e riprova.',
    other: 'Non ha funzionato. Riprova più tardi.',
    session_ended: 'Accedi di nuovo.',
    duplicate: 'Questa rete è già sul tuo telefono.',
  },
};
