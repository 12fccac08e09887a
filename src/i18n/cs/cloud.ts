/**
 * Provides the Czech wording for the cloud account: signing in and registering, verification,
 * consent for linked applications, voice services, and uploading, downloading or deleting
 * networks. Text in double braces is a slot filled at run time, so with client set to Amazon Alexa
 * the linked message reads "Služba Amazon Alexa je propojená"; slot names must stay untranslated
 * and match the caller. The l tags around the terms and privacy sentences mark a span for the
 * renderer and must stay paired. Escaped \n sequences are real line breaks inside a message. The
 * eight-character password minimum is plain text here, so changing that rule means editing this
 * sentence too.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'S Orvanta Linvo Cloud připojíte svou síť k internetu: můžete ji zálohovat a přes Linvo Mesh gateway propojit s hlasovými asistenty.',
    login_button: 'Přihlásit se',
    register_button: 'Registrovat se',
  },
  account: {
    email: 'E-mail',
    password: 'Heslo',
    logout: 'Odhlásit se',
    delete: {
      default: 'Smazat účet',
      info: 'Smazáním účtu smažete i všechny nahrané sítě.\nOpravdu chcete pokračovat?',
    },
  },
  login: {
    or_social: 'nebo',
    forgot_password: 'Zapomněli jste heslo?',
    email: {
      title: 'E-mail',
      placeholder: 'E-mail',
      invalid: 'Toto není platná e-mailová adresa',
    },
    with: {
      google: 'Přihlásit se přes Google',
      apple: 'Přihlásit se přes Apple',
    },
    password: {
      title: 'Heslo',
      login_button: 'Přihlásit se',
    },
    error: {
      title: 'Přihlášení se nezdařilo.',
      network: 'Cloudový server linvo-mesh není dostupný.',
      internal: 'Při přihlašování ke cloudovému serveru linvo-mesh došlo k chybě.\nZkuste to prosím později.',
      invalid_credentials: 'Nesprávné uživatelské jméno nebo heslo.',
    },
  },
  registration: {
    terms: '<l>Souhlasím s podmínkami</l>',
    privacy: '<l>Přijímám zásady ochrany osobních údajů</l>',
    title: 'Registrace',
    info: 'Vytvořte si účet Linvo Mesh Cloud a ovládejte svá zařízení přes Linvo Mesh gateway',
    register: 'Registrovat se',
    or_social: 'nebo',
    terms_title: 'Registrace',
    already_have_account: 'Pokud už účet máte, přihlaste se.',
    login_instead: 'Přihlásit se',
    error_title: 'Registrace se nezdařila',
    with: {
      google: 'Registrovat se přes Google',
      apple: 'Registrovat se přes Apple',
    },
    form_error: {
      already_registered: 'Účet s tímto e-mailem už existuje',
      not_a_valid_email: 'Zadaná adresa není platná e-mailová adresa',
      password: {
        too_short: 'Heslo je příliš krátké (min. 8 znaků).',
        found_in_breach: 'Heslo se objevilo v úniku dat a nelze ho použít.',
        too_similar: 'Heslo se příliš podobá e-mailové adrese.',
      },
    },
  },
  overview: {
    title: 'Účet Linvo Cloud',
    account_settings: 'Nastavení účtu',
    backup_and_sync: 'Synchronizované sítě',
    connected_services: 'Propojené služby',
  },
  oauth: {
    auth: {
      title: 'Ověření účtu',
    },
    consent: {
      title: 'Souhlas s propojením účtu',
      info: 'Dobrý den, aplikace {{application}} chce vaším jménem přistupovat k Linvo Mesh Cloud a žádá o tato oprávnění:',
      allow: 'Povolit',
      deny: 'Odmítnout',
      permissions: {
        offline: 'Obnovit přístup po vypršení platnosti.',
        read: 'Číst stav vašich zařízení.',
        write: 'Měnit stav vašich zařízení.',
        unknown: 'Neznámé oprávnění.',
      },
    },
    link: {
      title: 'Stav propojení účtu',
      failed: 'Propojení se nezdařilo',
      success: 'Účet je propojený',
      back: 'Zpět',
    },
  },
  backup_settings: {
    title: 'Záloha a synchronizace',
    none: 'Do svého účtu jste zatím nenahráli žádnou síť.',
    no_networks: 'Do svého účtu jste zatím nenahráli žádnou síť.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Propojené služby',
      no_linked: 'S vaším účtem nejsou propojené žádné služby.',
    },
  },
  service: {
    linked: 'Služba {{client}} je propojená',
    linked_alexa: 'Vytvářejte automatizace a ovládejte zařízení a scény hlasem.',
    not: {
      linked: 'Služba {{client}} není propojená',
      linked_alexa:
        'Propojte svá zařízení s virtuální asistentkou Amazon Alexa. Vytvářejte automatizace a ovládejte zařízení hlasem.\n\nPotřebujete k tomu účet Amazon a nainstalovanou aplikaci Alexa.',
    },
    button: {
      linked: 'Deaktivovat {{client}}',
      not_linked: 'Propojit {{client}}',
    },
  },
  network_state: {
    uploading: 'Nahrávání...',
    downloading: 'Stahování...',
    deleting: 'Mazání sítě...',
    update: {
      title: 'Zálohovat změny',
      info: 'Síť v telefonu je novější než její kopie v cloudu.',
      upload: 'Nahrát do cloudu',
      outdated:
        'Jiný telefon změnil tuto síť v cloudu. Stáhněte si změny, nebo je nahraďte opakovaným nahráním.',
    },
    delete: {
      title: 'Smazat síť {{name}} z cloudu?',
      gateway: 'Její brána ztratí spojení s cloudem a ovládání hlasem přestane fungovat.',
      text: 'Tato verze sítě v telefonu není. Nadobro se smaže.',
    },
    download: 'Stáhnout do telefonu',
  },
  password_update: {
    title: 'Změnit heslo',
    current_password: 'Současné heslo',
    new_password: 'Nové heslo',
    updated: 'Heslo bylo změněno',
    update: 'Změnit',
    error: 'Nesprávné uživatelské jméno nebo heslo',
  },
  verification: {
    failed: 'Účet se nepodařilo ověřit',
    title: 'Ověření účtu',
    code: 'Kód',
    verify: 'Ověřit',
    hint: 'Na váš e-mail jsme poslali kód. Zadejte ho, nebo otevřete odkaz v e-mailu.',
  },
  failure: {
    offline: 'Linvo Mesh Cloud není dostupný. Zkontrolujte připojení k internetu a zkuste to znovu.',
    other: 'To se nepovedlo. Zkuste to prosím později.',
    session_ended: 'Přihlaste se prosím znovu.',
  },
};
