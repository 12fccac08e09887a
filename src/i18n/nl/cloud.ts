/**
 * Supplies the Dutch texts for the cloud account: login, registration, account linking, connected
 * services and network upload. Keys under `service` name the present state, not the action, so for
 * Amazon Alexa `button.linked` reads "Amazon Alexa deactiveren" and `button.not_linked` reads
 * "Amazon Alexa verbinden". The `<l>` tags in `terms` and `privacy` enclose just the words for the
 * document and must survive translation. `too_short` has the minimum of 8 written in, so it has to
 * follow the limit that is enforced. In `network_state.update`, `info` means the phone's copy is
 * newer, while `outdated` means another phone changed the cloud copy and uploading replaces those
 * changes.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Met de Orvanta Linvo Cloud verbind je je netwerk via de Linvo Mesh Gateway met internet: maak back-ups van je netwerken en gebruik spraakassistenten.',
    login_button: 'Inloggen',
    register_button: 'Registreren',
  },
  account: {
    email: 'E-mail',
    password: 'Wachtwoord',
    logout: 'Uitloggen',
    delete: {
      default: 'Account verwijderen',
      info: 'Met je account verwijder je ook alle geüploade netwerken.\nWeet je zeker dat je wilt doorgaan?',
    },
  },
  login: {
    or_social: 'of',
    forgot_password: 'Wachtwoord vergeten?',
    email: {
      title: 'E-mail',
      placeholder: 'E-mail',
      invalid: 'Geen geldig e-mailadres',
    },
    with: {
      google: 'Inloggen met Google',
      apple: 'Inloggen met Apple',
    },
    password: {
      title: 'Wachtwoord',
      login_button: 'Inloggen',
    },
    error: {
      title: 'Inloggen mislukt.',
      network: 'De Linvo Mesh cloudserver is niet bereikbaar.',
      internal:
        'Er is een fout opgetreden bij het inloggen op de Linvo Mesh cloudserver.\nProbeer het later opnieuw.',
      invalid_credentials: 'Verkeerde gebruikersnaam of verkeerd wachtwoord.',
    },
  },
  registration: {
    terms: 'Ik accepteer de <l>algemene voorwaarden</l>',
    privacy: 'Ik accepteer het <l>privacybeleid</l>',
    title: 'Registratie',
    info: 'Maak een Linvo Mesh Cloud-account aan om je apparaten met een Linvo Mesh Gateway te bedienen',
    register: 'Registreer',
    or_social: 'of',
    terms_title: 'Registreren',
    already_have_account: 'Heb je al een account? Log dan in.',
    login_instead: 'Inloggen',
    error_title: 'Registratie mislukt',
    with: {
      google: 'Registreren met Google',
      apple: 'Registreren met Apple',
    },
    form_error: {
      already_registered: 'Er is al een account met dit e-mailadres',
      not_a_valid_email: 'Dit is geen geldig e-mailadres',
      password: {
        too_short: 'Het wachtwoord is te kort (min. 8 tekens).',
        found_in_breach: 'Dit wachtwoord is gevonden in een datalek en mag niet worden gebruikt.',
        too_similar: 'Het wachtwoord lijkt te veel op het e-mailadres.',
      },
    },
  },
  overview: {
    title: 'Linvo Cloud Account',
    account_settings: 'Accountinstellingen',
    backup_and_sync: 'Gesynchroniseerde netwerken',
    connected_services: 'Verbonden diensten',
  },
  oauth: {
    auth: {
      title: 'Aanmelden bij je account',
    },
    consent: {
      title: 'Toestemming voor accountkoppeling',
      info: 'Hallo, {{application}} wil namens jou toegang tot de Linvo Mesh Cloud en vereist dat je toegang verleent aan:',
      allow: 'Sta toe',
      deny: 'Weigeren',
      permissions: {
        offline: 'Toegang vernieuwen als die verloopt.',
        read: 'De status van je apparaten lezen.',
        write: 'De status van je apparaten wijzigen.',
        unknown: 'Onbekende toestemming.',
      },
    },
    link: {
      title: 'Status van de accountkoppeling',
      failed: 'Koppelen mislukt',
      success: 'Account gekoppeld',
      back: 'Terug',
    },
  },
  backup_settings: {
    title: 'Back-up en synchronisatie',
    none: 'Er zijn nog geen netwerken geüpload naar je account.',
    no_networks: 'Er zijn nog geen netwerken geüpload naar je account.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Verbonden diensten',
      no_linked: 'Er zijn geen diensten aan je account gekoppeld.',
    },
  },
  service: {
    linked: '{{client}} is verbonden',
    linked_alexa: 'Maak routines en bedien je apparaten en scènes met je stem.',
    not: {
      linked: '{{client}} is niet verbonden',
      linked_alexa:
        'Verbind je apparaten met de spraakassistent Amazon Alexa. Maak routines en bedien je apparaten met je stem.\n\nHiervoor heb je een Amazon-account en de Alexa-app nodig.',
    },
    button: {
      linked: '{{client}} deactiveren',
      not_linked: '{{client}} verbinden',
    },
  },
  network_state: {
    uploading: 'Uploaden...',
    downloading: 'Downloaden...',
    deleting: 'Netwerk verwijderen...',
    update: {
      title: 'Wijzigingen opslaan',
      info: 'Het netwerk op deze telefoon is nieuwer dan je cloudnetwerk.',
      upload: 'Uploaden naar de cloud',
      outdated:
        'Een andere telefoon heeft dit netwerk in de cloud gewijzigd. Download de wijzigingen, of upload opnieuw om ze te vervangen.',
    },
    delete: {
      title: '{{name}} uit de cloud verwijderen?',
      gateway:
        'De gateway van dit netwerk verliest de verbinding met de cloud, en bediening met je stem werkt niet meer.',
      text: 'Deze versie van het netwerk staat niet op deze telefoon. Ze wordt voorgoed verwijderd.',
    },
    download: 'Downloaden naar telefoon',
  },
  password_update: {
    title: 'Wachtwoord wijzigen',
    current_password: 'Huidig wachtwoord',
    new_password: 'Nieuw wachtwoord',
    updated: 'Wachtwoord gewijzigd',
    update: 'Wijzigen',
    error: 'Gebruikersnaam of wachtwoord onjuist',
  },
  verification: {
    failed: 'Het account kon niet worden geverifieerd',
    title: 'Account verifiëren',
    code: 'Code',
    verify: 'Verifiëren',
    hint: 'We hebben een code naar je e-mailadres gestuurd. Voer de code in of open de link in de e-mail.',
  },
  failure: {
    offline:
      'De Linvo Mesh Cloud is niet bereikbaar. Controleer je internetverbinding en probeer het opnieuw.',
    other: 'Dat is niet gelukt. Probeer het later opnieuw.',
    session_ended: 'Log opnieuw in.',
  },
};
