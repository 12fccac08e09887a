export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud relie votre réseau à Internet grâce au Linvo Mesh Gateway : sauvegardez vos réseaux et utilisez des assistants vocaux.',
    login_button: 'Se connecter',
    register_button: "S'inscrire",
  },
  account: {
    email: 'Email',
    password: 'Password',
    logout: 'Logout',
    delete: {
      default: 'Supprimer le compte',
      info: 'Deleting your account will delete all uploaded networks.\n Are you sure you want to continue.',
    },
  },
  login: {
    or_social: 'ou',
    forgot_password: 'Forgot password?',
    email: {
      title: 'E-mail',
      placeholder: 'E-mail',
      invalid: 'Adresse e-mail non valide',
    },
    with: {
      google: 'Se connecter avec Google',
      apple: 'Se connecter avec Apple',
    },
    password: {
      title: 'Mot de passe',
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
    terms: "<l>J'accepte les conditions générales</l>",
    privacy: "<l>J'accepte la politique de confidentialité</l>",
    title: 'Registration',
    info: 'Create a Linvo Mesh Cloud account in order to control your devices with a Linvo Mesh Gateway',
    register: 'Register',
    or_social: 'ou',
    terms_title: "S'inscrire",
    already_have_account: 'If you already have an account, log in instead.',
    login_instead: 'Login instead',
    error_title: 'Registration failed',
    with: {
      google: "S'inscrire avec Google",
      apple: "S'inscrire avec Apple",
    },
    form_error: {
      already_registered: 'An account with this Email is already registered',
      not_a_valid_email: 'The provided address is not a valid email address',
      password: {
        too_short: 'The password is too short (min. 8 characters).',
        found_in_breach: 'The password has been found in a data breach and is not allowed.',
        too_similar: "Le mot de passe ressemble trop à l'adresse e-mail.",
      },
    },
  },
  overview: {
    title: 'Connecter un compte cloud',
    account_settings: 'Réglages du compte',
    backup_and_sync: 'Réseaux synchronisés',
    connected_services: 'Services connectés',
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
    title: 'Sauvegarde et synchronisation',
    none: "Aucun réseau envoyé vers votre compte pour l'instant.",
    no_networks: "Aucun réseau envoyé vers votre compte pour l'instant.",
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Services connectés',
      no_linked: "Aucun service n'est associé à votre compte.",
    },
  },
  service: {
    linked: '{{client}} est associé',
    linked_alexa: 'Créez des routines et commandez vos appareils et vos scènes à la voix.',
    not: {
      linked: "{{client}} n'est pas associé",
      linked_alexa:
        "Associez vos appareils à l'assistant vocal Amazon Alexa. Créez des routines et commandez vos appareils à la voix.\n\nIl vous faut un compte Amazon et l'appli Alexa.",
    },
    button: {
      linked: 'Désactiver {{client}}',
      not_linked: 'Associer {{client}}',
    },
  },
  network_state: {
    uploading: 'Envoi...',
    downloading: 'Téléchargement...',
    deleting: 'Suppression du réseau...',
    update: {
      title: 'Sauvegarder les modifications',
      info: 'Le réseau de ce téléphone est plus récent que celui du cloud.',
      upload: 'Upload au cloud',
    },
    download: 'Télécharger sur le téléphone',
  },
  password_update: {
    title: 'Changer le mot de passe',
    current_password: 'Mot de passe actuel',
    new_password: 'Nouveau mot de passe',
    updated: 'Mot de passe changé',
    update: 'Changer',
    error: "Nom d'utilisateur ou mot de passe incorrect",
  },
  verification: {
    title: 'Vérification du compte',
    code: 'Code',
    verify: 'Vérifier',
    hint: "Nous avons envoyé un code à votre adresse e-mail. Saisissez-le ou ouvrez le lien de l'e-mail.",
  },
  failure: {
    offline: 'Linvo Mesh Cloud est injoignable. Vérifiez votre connexion Internet et réessayez.',
    other: "Cela n'a pas fonctionné. Réessayez plus tard.",
    session_ended: 'Veuillez vous reconnecter.',
    duplicate: 'Ce réseau est déjà sur votre téléphone.',
  },
};
