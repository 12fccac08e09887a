/**
 * Holds the Norwegian texts for the cloud account, synchronised networks and linked services. The
 * terms and privacy texts under registration need exactly one l element around the words that form
 * the link; elsewhere tags fail the tests. The consent info ends in 'tillatelse til å:', so the
 * read, write and offline permissions continue it as infinitives. Under service, the texts for an
 * unlinked service sit in the not branch, with the same names as their linked counterparts. The
 * minimum of 8 characters is written into too_short, so a new limit means editing the text.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud kobler nettverket ditt til internett ved hjelp av Linvo Mesh Gateway, så du kan sikkerhetskopiere nettverkene dine og bruke taleassistenter.',
    login_button: 'Logg inn',
    register_button: 'Registrer deg',
  },
  account: {
    email: 'E-post',
    password: 'Passord',
    logout: 'Logg ut',
    delete: {
      default: 'Slett konto',
      info: 'Når du sletter kontoen, slettes alle opplastede nettverk.\nEr du sikker på at du vil fortsette?',
    },
  },
  login: {
    or_social: 'eller',
    forgot_password: 'Glemt passordet?',
    email: {
      title: 'E-post',
      placeholder: 'E-post',
      invalid: 'Ikke en gyldig e-postadresse',
    },
    with: {
      google: 'Logg inn med Google',
      apple: 'Logg inn med Apple',
    },
    password: {
      title: 'Passord',
      login_button: 'Logg inn',
    },
    error: {
      title: 'Innlogging mislyktes.',
      network: 'Får ikke kontakt med skyserveren til Linvo Mesh.',
      internal:
        'Det oppstod en feil ved innlogging på skyserveren til Linvo Mesh.\nVennligst prøv igjen senere.',
      invalid_credentials: 'Feil brukernavn eller passord.',
    },
  },
  registration: {
    terms: '<l>Jeg godtar betingelsene</l>',
    privacy: '<l>Jeg godtar personvernreglene</l>',
    title: 'Registrering',
    info: 'Opprett en Linvo Mesh Cloud-konto for å styre enhetene dine med en Linvo Mesh Gateway',
    register: 'Registrer deg',
    or_social: 'eller',
    terms_title: 'Registrer deg',
    already_have_account: 'Har du allerede en konto? Logg inn i stedet.',
    login_instead: 'Logg inn i stedet',
    error_title: 'Registreringen mislyktes',
    with: {
      google: 'Registrer deg med Google',
      apple: 'Registrer deg med Apple',
    },
    form_error: {
      already_registered: 'Det finnes allerede en konto med denne e-postadressen',
      not_a_valid_email: 'Adressen er ikke en gyldig e-postadresse',
      password: {
        too_short: 'Passordet er for kort (min. 8 tegn).',
        found_in_breach: 'Passordet er funnet i en datalekkasje og er ikke tillatt.',
        too_similar: 'Passordet ligner for mye på e-postadressen.',
      },
    },
  },
  overview: {
    title: 'Linvo Cloud-konto',
    account_settings: 'Kontoinnstillinger',
    backup_and_sync: 'Synkroniserte nettverk',
    connected_services: 'Tilkoblede tjenester',
  },
  oauth: {
    auth: {
      title: 'Kontogodkjenning',
    },
    consent: {
      title: 'Samtykke til kontokobling.',
      info: 'Hei! Appen {{application}} ønsker tilgang til Linvo Mesh Cloud på dine vegne og trenger tillatelse til å:',
      allow: 'Tillat',
      deny: 'Avslå',
      permissions: {
        offline: 'Fornye tilgangen når den utløper.',
        read: 'Lese statusen til enhetene dine.',
        write: 'Endre statusen til enhetene dine.',
        unknown: 'Ukjent tillatelse.',
      },
    },
    link: {
      title: 'Status for kontokobling',
      failed: 'Koblingen mislyktes',
      success: 'Kontoen er koblet',
      back: 'Gå tilbake',
    },
  },
  backup_settings: {
    title: 'Sikkerhetskopier og synkroniser',
    none: 'Ingen nettverk er lastet opp til kontoen din ennå.',
    no_networks: 'Ingen nettverk er lastet opp til kontoen din ennå.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Tilkoblede tjenester',
      no_linked: 'Ingen tjenester er koblet til kontoen din.',
    },
  },
  service: {
    linked: '{{client}} er koblet',
    linked_alexa: 'Lag rutiner, og styr enhetene og scenene dine med stemmen.',
    not: {
      linked: '{{client}} er ikke koblet',
      linked_alexa:
        'Koble enhetene dine til taleassistenten Amazon Alexa. Lag rutiner, og styr enhetene dine med stemmen.\n\nDu trenger en Amazon-konto og Alexa-appen.',
    },
    button: {
      linked: 'Deaktiver {{client}}',
      not_linked: 'Koble til {{client}}',
    },
  },
  network_state: {
    uploading: 'Laster opp...',
    downloading: 'Laster ned...',
    deleting: 'Sletter nettverk...',
    update: {
      title: 'Sikkerhetskopier endringer',
      info: 'Nettverket på denne telefonen er nyere enn det i skyen.',
      upload: 'Last opp til skyen',
      outdated:
        'En annen telefon har endret dette nettverket i skyen. Last ned endringene, eller last opp på nytt for å erstatte dem.',
    },
    delete: {
      title: 'Slette {{name}} fra skyen?',
      gateway: 'Gatewayen i dette nettverket mister forbindelsen til skyen, og talestyring slutter å virke.',
      text: 'Denne versjonen av nettverket finnes ikke på telefonen. Den slettes for godt.',
    },
    download: 'Last ned til telefonen',
  },
  password_update: {
    title: 'Endre passord',
    current_password: 'Nåværende passord',
    new_password: 'Nytt passord',
    updated: 'Passordet er endret',
    update: 'Endre',
    error: 'Feil brukernavn eller passord',
  },
  verification: {
    failed: 'Kontoen kunne ikke bekreftes',
    title: 'Bekreft kontoen',
    code: 'Kode',
    verify: 'Bekreft',
    hint: 'Vi har sendt en kode til e-postadressen din. Skriv inn koden, eller åpne lenken i e-posten.',
  },
  failure: {
    offline: 'Får ikke kontakt med Linvo Mesh Cloud. Sjekk internettforbindelsen, og prøv igjen.',
    other: 'Det fungerte ikke. Vennligst prøv igjen senere.',
    session_ended: 'Logg inn på nytt.',
  },
};
