/**
 * Covers the Slovak texts of the cloud account: sign-in, registration, account linking, linked
 * services and network backup. Placeholders are matched by name and must survive translation;
 * client set to "Amazon Alexa" turns the link button into "Prepojiť Amazon Alexa". In the
 * registration consents a pair of l tags encloses the phrase, so both tags have to stay. For
 * backups, update.info covers a phone copy newer than the cloud, while update.outdated covers a
 * cloud copy changed by another phone, where uploading again replaces those changes. The too_short
 * text states a minimum of 8 characters, which must agree with the rule that triggers it.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud vám otvára nové možnosti: pripojte svoju sieť k internetu, zálohujte ju a cez bránu Linvo Mesh Gateway ju prepojte s hlasovými asistentmi.',
    login_button: 'Prihlásiť sa',
    register_button: 'Registrovať',
  },
  account: {
    email: 'E-mail',
    password: 'Heslo',
    logout: 'Odhlásiť sa',
    delete: {
      default: 'Vymazať účet',
      info: 'Vymazaním účtu sa vymažú aj všetky nahraté siete.\nNaozaj chcete pokračovať?',
    },
  },
  login: {
    or_social: 'alebo',
    forgot_password: 'Zabudli ste heslo?',
    email: {
      title: 'E-mail',
      placeholder: 'E-mail',
      invalid: 'Toto nie je platná e-mailová adresa',
    },
    with: {
      google: 'Prihláste sa cez Google',
      apple: 'Prihláste sa cez Apple',
    },
    password: {
      title: 'Heslo',
      login_button: 'Prihlásiť sa',
    },
    error: {
      title: 'Prihlásenie zlyhalo.',
      network: 'Cloudový server Linvo Mesh nie je dostupný.',
      internal: 'Pri prihlasovaní na cloudový server Linvo Mesh nastala chyba.\nSkúste to, prosím, neskôr.',
      invalid_credentials: 'Nesprávne používateľské meno alebo heslo.',
    },
  },
  registration: {
    terms: '<l>Súhlasím s podmienkami</l>',
    privacy: '<l>Súhlasím so zásadami ochrany osobných údajov</l>',
    title: 'Registrácia',
    info: 'Vytvorte si účet Linvo Mesh Cloud a ovládajte zariadenia cez bránu Linvo Mesh',
    register: 'Registrovať sa',
    or_social: 'alebo',
    terms_title: 'Registrácia',
    already_have_account: 'Ak už účet máte, prihláste sa.',
    login_instead: 'Prihláste sa',
    error_title: 'Registrácia zlyhala',
    with: {
      google: 'Zaregistrujte sa cez Google',
      apple: 'Zaregistrujte sa cez Apple',
    },
    form_error: {
      already_registered: 'Účet s týmto e-mailom už existuje',
      not_a_valid_email: 'Zadaná adresa nie je platná e-mailová adresa',
      password: {
        too_short: 'Heslo je príliš krátke (min. 8 znakov).',
        found_in_breach: 'Heslo sa našlo v úniku údajov a nemožno ho použiť.',
        too_similar: 'Heslo sa príliš podobá na e-mailovú adresu.',
      },
    },
  },
  overview: {
    title: 'Účet Linvo Cloud',
    account_settings: 'Nastavenia účtu',
    backup_and_sync: 'Synchronizované siete',
    connected_services: 'Prepojené služby',
  },
  oauth: {
    auth: {
      title: 'Overenie účtu',
    },
    consent: {
      title: 'Súhlas s prepojením účtu',
      info: 'Dobrý deň, aplikácia {{application}} chce vo vašom mene získať prístup do cloudu Linvo Mesh a požaduje od vás udelenie prístupu k:',
      allow: 'Povoliť',
      deny: 'Odmietnuť',
      permissions: {
        offline: 'Obnoviť prístup po uplynutí platnosti.',
        read: 'Čítať stav vašich zariadení.',
        write: 'Meniť stav vašich zariadení.',
        unknown: 'Neznáme oprávnenie.',
      },
    },
    link: {
      title: 'Stav prepojenia účtu',
      failed: 'Prepojenie zlyhalo',
      success: 'Účet je prepojený',
      back: 'Späť',
    },
  },
  backup_settings: {
    title: 'Zálohovanie a synchronizácia',
    none: 'Do účtu ste zatiaľ nenahrali žiadnu sieť.',
    no_networks: 'Do účtu ste zatiaľ nenahrali žiadnu sieť.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Prepojené služby',
      no_linked: 'S vaším účtom nie sú prepojené žiadne služby.',
    },
  },
  service: {
    linked: '{{client}} je prepojený',
    linked_alexa: 'Vytvárajte automatizácie a ovládajte zariadenia a scény hlasom.',
    not: {
      linked: '{{client}} nie je prepojený',
      linked_alexa:
        'Prepojte svoje zariadenia s virtuálnou asistentkou Amazon Alexa. Vytvárajte automatizácie a ovládajte zariadenia hlasom.\n\nPotrebujete na to účet Amazon a nainštalovanú aplikáciu Alexa.',
    },
    button: {
      linked: 'Deaktivovať {{client}}',
      not_linked: 'Prepojiť {{client}}',
    },
  },
  network_state: {
    uploading: 'Nahrávam...',
    downloading: 'Sťahujem...',
    deleting: 'Vymazávanie siete...',
    update: {
      title: 'Zálohovať zmeny',
      info: 'Sieť v telefóne je novšia než jej kópia v cloude.',
      upload: 'Nahratie do cloudu',
      outdated:
        'Iný telefón zmenil túto sieť v cloude. Stiahnite si zmeny alebo ich nahraďte opätovným nahratím.',
    },
    delete: {
      title: 'Vymazať sieť {{name}} z cloudu?',
      gateway: 'Brána tejto siete stratí spojenie s cloudom a ovládanie hlasom prestane fungovať.',
      text: 'Táto verzia siete v telefóne nie je. Natrvalo sa vymaže.',
    },
    download: 'Stiahnuť do telefónu',
  },
  password_update: {
    title: 'Zmeniť heslo',
    current_password: 'Súčasné heslo',
    new_password: 'Nové heslo',
    updated: 'Heslo je zmenené',
    update: 'Zmeniť',
    error: 'Nesprávne používateľské meno alebo heslo',
  },
  verification: {
    failed: 'Účet sa nepodarilo overiť',
    title: 'Overenie účtu',
    code: 'Kód',
    verify: 'Overiť',
    hint: 'Na váš e-mail sme poslali kód. Zadajte ho alebo otvorte odkaz v e-maile.',
  },
  failure: {
    offline: 'Linvo Mesh Cloud nie je dostupný. Skontrolujte internetové pripojenie a skúste to znova.',
    other: 'Nepodarilo sa to. Skúste to, prosím, neskôr.',
    session_ended: 'Prihláste sa, prosím, znova.',
  },
};
