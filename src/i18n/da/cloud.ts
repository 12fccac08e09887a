/**
 * Supplies the Danish wording for the cloud account: sign-up, login, consent for linked services,
 * and network backup. The <l> tags in the terms and privacy texts mark a span for the caller, so
 * translations must keep them paired. The minimum of 8 characters is plain text and has to follow
 * the rule that is enforced. For backups, update.info covers a phone newer than the cloud, while
 * outdated covers a cloud copy changed by another phone, where uploading again replaces those
 * changes. Before deletion, one warning concerns the gateway losing its connection and the other a
 * version that the phone does not hold.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud forbinder dit netværk til internettet ved hjælp af Linvo Mesh Gateway, så du kan sikkerhedskopiere dine netværk og bruge stemmeassistenter.',
    login_button: 'Log ind',
    register_button: 'Opret konto',
  },
  account: {
    email: 'E-mail',
    password: 'Adgangskode',
    logout: 'Log ud',
    delete: {
      default: 'Slet konto',
      info: 'Når du sletter din konto, slettes alle uploadede netværk.\nEr du sikker på, at du vil fortsætte?',
    },
  },
  login: {
    or_social: 'eller',
    forgot_password: 'Glemt adgangskode?',
    email: {
      title: 'E-mail',
      placeholder: 'E-mail',
      invalid: 'Ikke en gyldig e-mailadresse',
    },
    with: {
      google: 'Log ind med Google',
      apple: 'Log ind med Apple',
    },
    password: {
      title: 'Adgangskode',
      login_button: 'Log ind',
    },
    error: {
      title: 'Login mislykkedes.',
      network: 'Kunne ikke få forbindelse til linvo-mesh cloud-serveren.',
      internal: 'Der opstod en fejl ved login på linvo-mesh cloud-serveren.\nPrøv igen senere.',
      invalid_credentials: 'Forkert brugernavn eller adgangskode.',
    },
  },
  registration: {
    terms: '<l>Jeg accepterer betingelserne</l>',
    privacy: '<l>Jeg accepterer privatlivspolitikken</l>',
    title: 'Registrering',
    info: 'Opret en Linvo Mesh Cloud-konto for at styre dine enheder med en Linvo Mesh Gateway',
    register: 'Opret konto',
    or_social: 'eller',
    terms_title: 'Opret konto',
    already_have_account: 'Har du allerede en konto? Log ind i stedet.',
    login_instead: 'Log ind i stedet',
    error_title: 'Registrering mislykkedes',
    with: {
      google: 'Tilmeld dig med Google',
      apple: 'Tilmeld dig med Apple',
    },
    form_error: {
      already_registered: 'Der findes allerede en konto med denne e-mailadresse',
      not_a_valid_email: 'Adressen er ikke en gyldig e-mailadresse',
      password: {
        too_short: 'Din adgangskode er for kort (min. 8 tegn).',
        found_in_breach: 'Din adgangskode er fundet i et datalæk og er ikke tilladt.',
        too_similar: 'Adgangskoden ligner e-mailadressen for meget.',
      },
    },
  },
  overview: {
    title: 'Linvo Cloud-konto',
    account_settings: 'Kontoindstillinger',
    backup_and_sync: 'Synkroniserede netværk',
    connected_services: 'Forbundne tjenester',
  },
  oauth: {
    auth: {
      title: 'Kontogodkendelse',
    },
    consent: {
      title: 'Samtykke til kontotilknytning',
      info: 'Hej, appen {{application}} vil have adgang til Linvo Mesh Cloud på dine vegne og beder om, at du giver adgang til:',
      allow: 'Tillad',
      deny: 'Afvis',
      permissions: {
        offline: 'Forny adgangen, når den udløber.',
        read: 'Læse dine enheders status.',
        write: 'Ændre dine enheders status.',
        unknown: 'Ukendt tilladelse.',
      },
    },
    link: {
      title: 'Status for kontotilknytning',
      failed: 'Tilknytning mislykkedes',
      success: 'Kontoen er tilknyttet',
      back: 'Gå tilbage',
    },
  },
  backup_settings: {
    title: 'Sikkerhedskopi og synkronisering',
    none: 'Der er endnu ingen netværk på din konto.',
    no_networks: 'Der er endnu ingen netværk på din konto.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Forbundne tjenester',
      no_linked: 'Der er ingen tjenester knyttet til din konto.',
    },
  },
  service: {
    linked: '{{client}} er tilknyttet',
    linked_alexa: 'Opret rutiner, og styr dine enheder og scenarier med stemmen.',
    not: {
      linked: '{{client}} er ikke tilknyttet',
      linked_alexa:
        'Forbind dine enheder med stemmeassistenten Amazon Alexa. Opret rutiner, og styr dine enheder med stemmen.\n\nDu skal bruge en Amazon-konto og Alexa-appen.',
    },
    button: {
      linked: 'Deaktiver {{client}}',
      not_linked: 'Link {{client}}',
    },
  },
  network_state: {
    uploading: 'Uploader...',
    downloading: 'Downloader...',
    deleting: 'Sletter netværk...',
    update: {
      title: 'Sikkerhedskopier ændringer',
      info: 'Netværket på denne telefon er nyere end det i skyen.',
      upload: 'Upload til skyen',
      outdated:
        'En anden telefon har ændret dette netværk i skyen. Download ændringerne, eller upload igen for at erstatte dem.',
    },
    delete: {
      title: 'Slet {{name}} fra skyen?',
      gateway: 'Netværkets gateway mister forbindelsen til skyen, og stemmestyring virker ikke længere.',
      text: 'Denne version af netværket findes ikke på telefonen. Den slettes for altid.',
    },
    download: 'Download til telefonen',
  },
  password_update: {
    title: 'Skift kodeord',
    current_password: 'Nuværende kodeord',
    new_password: 'Nyt kodeord',
    updated: 'Kodeordet er ændret',
    update: 'Skift',
    error: 'Forkert brugernavn eller kodeord',
  },
  verification: {
    failed: 'Kontoen kunne ikke bekræftes',
    title: 'Kontobekræftelse',
    code: 'Kode',
    verify: 'Bekræft',
    hint: 'Vi har sendt en kode til din e-mailadresse. Indtast koden, eller åbn linket i mailen.',
  },
  failure: {
    offline: 'Linvo Mesh Cloud kan ikke nås. Kontroller din internetforbindelse, og prøv igen.',
    other: 'Det virkede ikke. Prøv igen senere.',
    session_ended: 'Log ind igen.',
  },
};
