/**
 * Supplies the French texts for the cloud account, from sign-up, login and verification to linking
 * voice services and syncing networks. Slots such as {{client}}, {{application}} and {{name}} are
 * filled in at run time and have to survive any rewording. The paired markup tags around the terms
 * and privacy sentences enclose the whole sentence and have to stay balanced. Where an entry needs
 * both its own text and sub-entries, as in account.delete, its own text sits under default, since
 * one key cannot be both a string and an object.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud relie votre réseau à Internet grâce au Linvo Mesh Gateway : sauvegardez vos réseaux et utilisez des assistants vocaux.',
    login_button: 'Se connecter',
    register_button: "S'inscrire",
  },
  account: {
    email: 'E-mail',
    password: 'Mot de passe',
    logout: 'Se déconnecter',
    delete: {
      default: 'Supprimer le compte',
      info: 'Supprimer votre compte supprime aussi tous les réseaux envoyés.\nVoulez-vous vraiment continuer ?',
    },
  },
  login: {
    or_social: 'ou',
    forgot_password: 'Mot de passe oublié ?',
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
      login_button: 'Se connecter',
    },
    error: {
      title: 'La connexion a échoué.',
      network: 'Le serveur de Linvo Mesh Cloud est injoignable.',
      internal:
        "Une erreur s'est produite lors de la connexion à Linvo Mesh Cloud.\nVeuillez réessayer plus tard.",
      invalid_credentials: "Nom d'utilisateur ou mot de passe incorrect.",
    },
  },
  registration: {
    terms: "<l>J'accepte les conditions générales</l>",
    privacy: "<l>J'accepte la politique de confidentialité</l>",
    title: 'Inscription',
    info: 'Créez un compte Linvo Mesh Cloud pour commander vos appareils avec un Linvo Mesh Gateway',
    register: "S'inscrire",
    or_social: 'ou',
    terms_title: "S'inscrire",
    already_have_account: 'Si vous avez déjà un compte, connectez-vous.',
    login_instead: 'Se connecter',
    error_title: "L'inscription a échoué",
    with: {
      google: "S'inscrire avec Google",
      apple: "S'inscrire avec Apple",
    },
    form_error: {
      already_registered: 'Un compte existe déjà avec cette adresse e-mail',
      not_a_valid_email: "Cette adresse e-mail n'est pas valide",
      password: {
        too_short: 'Le mot de passe est trop court (8 caractères minimum).',
        found_in_breach: "Ce mot de passe figure dans une fuite de données et n'est pas accepté.",
        too_similar: "Le mot de passe ressemble trop à l'adresse e-mail.",
      },
    },
  },
  overview: {
    title: 'Compte Linvo Cloud',
    account_settings: 'Réglages du compte',
    backup_and_sync: 'Réseaux synchronisés',
    connected_services: 'Services connectés',
  },
  oauth: {
    auth: {
      title: 'Authentification du compte',
    },
    consent: {
      title: "Autorisation d'association du compte",
      info: "Bonjour, l'application {{application}} souhaite accéder à Linvo Mesh Cloud en votre nom et vous demande l'autorisation de :",
      allow: 'Autoriser',
      deny: 'Refuser',
      permissions: {
        offline: "Renouveler l'accès après expiration.",
        read: "Lire l'état de vos appareils.",
        write: "Modifier l'état de vos appareils.",
        unknown: 'Autorisation inconnue.',
      },
    },
    link: {
      title: 'Association du compte',
      failed: "L'association a échoué",
      success: 'Compte associé',
      back: 'Retour',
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
      upload: 'Envoyer vers le cloud',
      outdated:
        'Un autre téléphone a modifié ce réseau dans le cloud. Téléchargez ses modifications, ou envoyez de nouveau votre réseau pour les remplacer.',
    },
    delete: {
      title: 'Supprimer {{name}} du cloud ?',
      gateway:
        'La passerelle de ce réseau perdra sa connexion au cloud, et la commande vocale ne fonctionnera plus.',
      text: "Cette version du réseau n'est pas sur ce téléphone. Elle sera supprimée définitivement.",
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
    failed: "Le compte n'a pas pu être vérifié",
    title: 'Vérification du compte',
    code: 'Code',
    verify: 'Vérifier',
    hint: "Nous avons envoyé un code à votre adresse e-mail. Saisissez-le ou ouvrez le lien de l'e-mail.",
  },
  failure: {
    offline: 'Linvo Mesh Cloud est injoignable. Vérifiez votre connexion Internet et réessayez.',
    other: "Cela n'a pas fonctionné. Réessayez plus tard.",
    session_ended: 'Veuillez vous reconnecter.',
  },
};
