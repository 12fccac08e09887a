/**
 * Gives the Swedish text for the cloud account, from login and registration to consent, linked
 * services and network sync. The double-brace names sit in ordinary strings, so JavaScript leaves
 * them alone and the caller must supply application, client or name. The terms and privacy labels
 * wrap their whole sentence in an l tag pair that has to survive translation. Under service,
 * button.linked offers to disable, since it names the current state, not the action. The consent
 * permissions continue the sentence in info, so they begin with a verb. The eight-character
 * minimum in too_short is typed text and does not follow the actual rule.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud ansluter ditt nätverk till internet med hjälp av Linvo Mesh Gateway: säkerhetskopiera dina nätverk och använd röstassistenter.',
    login_button: 'Logga in',
    register_button: 'Registrera dig',
  },
  account: {
    email: 'E-post',
    password: 'Lösenord',
    logout: 'Logga ut',
    delete: {
      default: 'Ta bort konto',
      info: 'Om du tar bort ditt konto tas även alla uppladdade nätverk bort.\nVill du verkligen fortsätta?',
    },
  },
  login: {
    or_social: 'eller',
    forgot_password: 'Glömt lösenordet?',
    email: {
      title: 'E-postadress',
      placeholder: 'E-postadress',
      invalid: 'Ingen giltig e-postadress',
    },
    with: {
      google: 'Logga in med Google',
      apple: 'Logga in med Apple',
    },
    password: {
      title: 'Lösenord',
      login_button: 'Logga in',
    },
    error: {
      title: 'Inloggningen misslyckades.',
      network: 'Det går inte att nå molnservern för Linvo Mesh.',
      internal: 'Ett fel uppstod vid inloggningen på molnservern för Linvo Mesh.\nFörsök igen senare.',
      invalid_credentials: 'Fel användarnamn eller lösenord.',
    },
  },
  registration: {
    terms: '<l>Jag accepterar villkoren</l>',
    privacy: '<l>Jag accepterar sekretesspolicyn</l>',
    title: 'Registrering',
    info: 'Skapa ett Linvo Mesh Cloud-konto för att styra dina enheter med en Linvo Mesh Gateway',
    register: 'Registrera dig',
    or_social: 'eller',
    terms_title: 'Registrera dig',
    already_have_account: 'Har du redan ett konto? Logga in i stället.',
    login_instead: 'Logga in i stället',
    error_title: 'Registreringen misslyckades',
    with: {
      google: 'Registrera dig med Google',
      apple: 'Registrera dig med Apple',
    },
    form_error: {
      already_registered: 'Det finns redan ett konto med den här e-postadressen',
      not_a_valid_email: 'Adressen är ingen giltig e-postadress',
      password: {
        too_short: 'Lösenordet är för kort (min. 8 tecken).',
        found_in_breach: 'Lösenordet har hittats i en dataläcka och är inte tillåtet.',
        too_similar: 'Lösenordet är för likt e-postadressen.',
      },
    },
  },
  overview: {
    title: 'Linvo Cloud-konto',
    account_settings: 'Kontoinställningar',
    backup_and_sync: 'Synkroniserade nätverk',
    connected_services: 'Anslutna tjänster',
  },
  oauth: {
    auth: {
      title: 'Kontoautentisering',
    },
    consent: {
      title: 'Samtycke till kontolänkning',
      info: 'Hej! Appen {{application}} vill få åtkomst till Linvo Mesh Cloud för din räkning och behöver din tillåtelse att:',
      allow: 'Tillåt',
      deny: 'Neka',
      permissions: {
        offline: 'Förnya åtkomsten när den går ut.',
        read: 'Läsa av dina enheters status.',
        write: 'Ändra dina enheters status.',
        unknown: 'Okänd behörighet.',
      },
    },
    link: {
      title: 'Status för kontolänkning',
      failed: 'Länkningen misslyckades',
      success: 'Kontot är länkat',
      back: 'Gå tillbaka',
    },
  },
  backup_settings: {
    title: 'Säkerhetskopiera och synkronisera',
    none: 'Inga nätverk har laddats upp till ditt konto än.',
    no_networks: 'Inga nätverk har laddats upp till ditt konto än.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Anslutna tjänster',
      no_linked: 'Inga tjänster är länkade till ditt konto.',
    },
  },
  service: {
    linked: '{{client}} är kopplad',
    linked_alexa: 'Skapa rutiner och styr dina enheter och scener med rösten.',
    not: {
      linked: '{{client}} är inte kopplad',
      linked_alexa:
        'Koppla dina enheter till röstassistenten Amazon Alexa. Skapa rutiner och styr dina enheter med rösten.\n\nDu behöver ett Amazon-konto och Alexa-appen.',
    },
    button: {
      linked: 'Inaktivera {{client}}',
      not_linked: 'Länka {{client}}',
    },
  },
  network_state: {
    uploading: 'Laddar upp...',
    downloading: 'Laddar ner...',
    deleting: 'Tar bort nätverk...',
    update: {
      title: 'Säkerhetskopiera ändringar',
      info: 'Nätverket på den här telefonen är nyare än ditt molnnätverk.',
      upload: 'Ladda upp till molnet',
      outdated:
        'En annan telefon har ändrat det här nätverket i molnet. Ladda ner ändringarna, eller ladda upp igen för att ersätta dem.',
    },
    delete: {
      title: 'Ta bort {{name}} från molnet?',
      gateway: 'Nätverkets gateway förlorar anslutningen till molnet, och röststyrningen slutar fungera.',
      text: 'Den här versionen av nätverket finns inte på telefonen. Den tas bort för gott.',
    },
    download: 'Ladda ner till telefonen',
  },
  password_update: {
    title: 'Ändra lösenord',
    current_password: 'Nuvarande lösenord',
    new_password: 'Nytt lösenord',
    updated: 'Lösenordet har ändrats',
    update: 'Ändra',
    error: 'Fel användarnamn eller lösenord',
  },
  verification: {
    failed: 'Kontot kunde inte verifieras',
    title: 'Verifiera kontot',
    code: 'Kod',
    verify: 'Verifiera',
    hint: 'Vi har skickat en kod till din e-postadress. Ange koden eller öppna länken i mejlet.',
  },
  failure: {
    offline: 'Det går inte att nå Linvo Mesh Cloud. Kontrollera din internetanslutning och försök igen.',
    other: 'Det fungerade inte. Försök igen senare.',
    session_ended: 'Logga in igen.',
  },
};
