/**
 * German texts for the cloud account, from registration and login to backup, linked services and
 * account linking. The <l> pair in the two consent lines marks the words shown as a link and must
 * survive translation. The backup texts separate two conflicts: info means the local copy is newer
 * and can be uploaded, while outdated means another phone changed the cloud copy, so the user
 * either downloads it or replaces it by uploading again. The delete text applies when the phone
 * has no copy, which makes the loss final. The password message states a minimum of 8 characters
 * and has to agree with the rule that triggers it.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Die Orvanta Linvo Cloud verbindet Ihr Netzwerk über das Linvo Mesh Gateway mit dem Internet: Sichern Sie Ihre Netzwerke und nutzen Sie Sprachassistenten.',
    login_button: 'Anmelden',
    register_button: 'Registrieren',
  },
  account: {
    email: 'E-Mail',
    password: 'Passwort',
    logout: 'Abmelden',
    delete: {
      default: 'Konto löschen',
      info: 'Mit Ihrem Konto werden auch alle hochgeladenen Netzwerke gelöscht.\nMöchten Sie wirklich fortfahren?',
    },
  },
  login: {
    or_social: 'oder',
    forgot_password: 'Passwort vergessen?',
    email: {
      title: 'E-Mail',
      placeholder: 'E-Mail',
      invalid: 'Keine gültige E-Mail-Adresse',
    },
    with: {
      google: 'Mit Google anmelden',
      apple: 'Mit Apple anmelden',
    },
    password: {
      title: 'Passwort',
      login_button: 'Anmelden',
    },
    error: {
      title: 'Anmeldung fehlgeschlagen.',
      network: 'Der Cloud-Server von Linvo Mesh ist nicht erreichbar.',
      internal:
        'Bei der Anmeldung am Cloud-Server von Linvo Mesh ist ein Fehler aufgetreten.\nBitte versuchen Sie es später noch einmal.',
      invalid_credentials: 'Falsche E-Mail-Adresse oder falsches Passwort.',
    },
  },
  registration: {
    terms: 'Ich akzeptiere die <l>Nutzungsbedingungen</l>',
    privacy: 'Ich akzeptiere die <l>Datenschutzerklärung</l>',
    title: 'Registrierung',
    info: 'Erstellen Sie ein Konto für die Linvo Mesh Cloud, um Ihre Geräte mit einem Linvo Mesh Gateway zu steuern',
    register: 'Registrieren',
    or_social: 'oder',
    terms_title: 'Registrieren',
    already_have_account: 'Schon registriert?',
    login_instead: 'Stattdessen anmelden',
    error_title: 'Registrierung fehlgeschlagen',
    with: {
      google: 'Mit Google registrieren',
      apple: 'Mit Apple registrieren',
    },
    form_error: {
      already_registered: 'Für diese E-Mail-Adresse gibt es schon ein Konto',
      not_a_valid_email: 'Das ist keine gültige E-Mail-Adresse',
      password: {
        too_short: 'Das Passwort ist zu kurz (mindestens 8 Zeichen).',
        found_in_breach: 'Dieses Passwort ist bei einem Datenleck bekannt geworden und darum nicht erlaubt.',
        too_similar: 'Das Passwort ist der E-Mail-Adresse zu ähnlich.',
      },
    },
  },
  overview: {
    title: 'Linvo-Cloud-Konto',
    account_settings: 'Kontoeinstellungen',
    backup_and_sync: 'Synchronisierte Netzwerke',
    connected_services: 'Verbundene Dienste',
  },
  oauth: {
    auth: {
      title: 'Anmeldung am Konto',
    },
    consent: {
      title: 'Kontoverknüpfung erlauben',
      info: 'Hallo! {{application}} möchte in Ihrem Namen auf die Linvo Mesh Cloud zugreifen und braucht dafür Ihre Erlaubnis:',
      allow: 'Erlauben',
      deny: 'Ablehnen',
      permissions: {
        offline: 'Zugriff nach Ablauf erneuern.',
        read: 'Den Status der Geräte lesen.',
        write: 'Den Status der Geräte ändern.',
        unknown: 'Unbekannte Berechtigung.',
      },
    },
    link: {
      title: 'Status der Kontoverknüpfung',
      failed: 'Verknüpfung fehlgeschlagen',
      success: 'Konto verknüpft',
      back: 'Zurück',
    },
  },
  backup_settings: {
    title: 'Sichern und synchronisieren',
    none: 'Noch keine Netzwerke in Ihr Konto hochgeladen.',
    no_networks: 'Noch keine Netzwerke in Ihr Konto hochgeladen.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Verbundene Dienste',
      no_linked: 'Mit Ihrem Konto sind keine Dienste verknüpft.',
    },
  },
  service: {
    linked: '{{client}} ist verknüpft',
    linked_alexa: 'Erstellen Sie Routinen und steuern Sie Ihre Geräte und Szenen mit der Stimme.',
    not: {
      linked: '{{client}} ist nicht verknüpft',
      linked_alexa:
        'Verbinden Sie Ihre Geräte mit der Sprachassistentin Amazon Alexa. Erstellen Sie Routinen und steuern Sie Ihre Geräte mit der Stimme.\n\nDafür brauchen Sie ein Amazon-Konto und die Alexa-App.',
    },
    button: {
      linked: '{{client}} trennen',
      not_linked: '{{client}} verknüpfen',
    },
  },
  network_state: {
    uploading: 'Wird hochgeladen...',
    downloading: 'Wird heruntergeladen...',
    deleting: 'Netzwerk wird gelöscht...',
    update: {
      title: 'Änderungen sichern',
      info: 'Das Netzwerk auf diesem Gerät ist neuer als das in der Cloud.',
      upload: 'In die Cloud hochladen',
      outdated:
        'Ein anderes Smartphone hat dieses Netzwerk in der Cloud geändert. Laden Sie die Änderungen herunter, oder laden Sie Ihr Netzwerk noch einmal hoch, um sie zu ersetzen.',
    },
    delete: {
      title: '{{name}} aus der Cloud löschen?',
      gateway:
        'Das Gateway dieses Netzwerks verliert die Verbindung zur Cloud, und die Sprachsteuerung funktioniert nicht mehr.',
      text: 'Diese Version des Netzwerks ist nicht auf diesem Smartphone. Sie wird endgültig gelöscht.',
    },
    download: 'Aufs Smartphone laden',
  },
  password_update: {
    title: 'Passwort ändern',
    current_password: 'Aktuelles Passwort',
    new_password: 'Neues Passwort',
    updated: 'Passwort geändert',
    update: 'Ändern',
    error: 'Das aktuelle Passwort ist falsch',
  },
  verification: {
    failed: 'Das Konto konnte nicht bestätigt werden',
    title: 'Konto bestätigen',
    code: 'Code',
    verify: 'Bestätigen',
    hint: 'Wir haben einen Code an Ihre E-Mail-Adresse geschickt. Geben Sie ihn ein oder öffnen Sie den Link in der E-Mail.',
  },
  failure: {
    offline:
      'Die Linvo Mesh Cloud ist nicht erreichbar. Prüfen Sie Ihre Internetverbindung und versuchen Sie es noch einmal.',
    other: 'Das hat nicht geklappt. Bitte versuchen Sie es später noch einmal.',
    session_ended: 'Bitte melden Sie sich noch einmal an.',
  },
};
