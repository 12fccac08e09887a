/**
 * Covers the Finnish texts of the cloud account, from login and registration to linked services
 * and the backup state of a network. The consent lines wrap their text in l tags, which the
 * rendering code must map to an element, or the tags may show up as text. The eight-character
 * password minimum is written into the message and must be changed along with the actual rule.
 * Under update, info describes a phone copy newer than the cloud, and outdated the reverse, where
 * uploading overwrites the other phone's changes. The disable button puts client after a colon, so
 * the service name needs no Finnish case ending.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud yhdistää verkkosi internetiin Linvo Mesh Gatewayn avulla. Voit varmuuskopioida verkkosi ja käyttää puheavustajia.',
    login_button: 'Kirjaudu',
    register_button: 'Rekisteröidy',
  },
  account: {
    email: 'Sähköposti',
    password: 'Salasana',
    logout: 'Kirjaudu ulos',
    delete: {
      default: 'Poista tili',
      info: 'Kun poistat tilisi, kaikki siihen ladatut verkot poistetaan.\nHaluatko varmasti jatkaa?',
    },
  },
  login: {
    or_social: 'tai',
    forgot_password: 'Unohditko salasanan?',
    email: {
      title: 'Sähköposti',
      placeholder: 'Sähköposti',
      invalid: 'Sähköpostiosoite ei kelpaa',
    },
    with: {
      google: 'Kirjaudu Googlella',
      apple: 'Kirjaudu Applella',
    },
    password: {
      title: 'Salasana',
      login_button: 'Kirjaudu',
    },
    error: {
      title: 'Kirjautuminen epäonnistui.',
      network: 'Linvo Mesh -pilvipalvelimeen ei saatu yhteyttä.',
      internal: 'Linvo Mesh -pilvipalvelimelle kirjautumisessa tapahtui virhe.\nYritä myöhemmin uudelleen.',
      invalid_credentials: 'Väärä käyttäjätunnus tai salasana.',
    },
  },
  registration: {
    terms: '<l>Hyväksyn käyttöehdot</l>',
    privacy: '<l>Hyväksyn tietosuojakäytännöt</l>',
    title: 'Rekisteröityminen',
    info: 'Luo Linvo Mesh Cloud -tili, niin voit ohjata laitteitasi Linvo Mesh Gatewayn kautta',
    register: 'Rekisteröidy',
    or_social: 'tai',
    terms_title: 'Rekisteröidy',
    already_have_account: 'Onko sinulla jo tili? Kirjaudu sisään.',
    login_instead: 'Kirjaudu sisään',
    error_title: 'Rekisteröityminen epäonnistui',
    with: {
      google: 'Rekisteröidy Googlella',
      apple: 'Rekisteröidy Applella',
    },
    form_error: {
      already_registered: 'Tällä sähköpostiosoitteella on jo tili',
      not_a_valid_email: 'Annettu osoite ei ole kelvollinen sähköpostiosoite',
      password: {
        too_short: 'Salasana on liian lyhyt (väh. 8 merkkiä).',
        found_in_breach: 'Salasana on löytynyt tietovuodosta, eikä sitä voi käyttää.',
        too_similar: 'Salasana muistuttaa liikaa sähköpostiosoitetta.',
      },
    },
  },
  overview: {
    title: 'Linvo Cloud -tili',
    account_settings: 'Tilin asetukset',
    backup_and_sync: 'Synkronoidut verkot',
    connected_services: 'Yhdistetyt palvelut',
  },
  oauth: {
    auth: {
      title: 'Tilin todennus',
    },
    consent: {
      title: 'Lupa tilin linkitykseen',
      info: 'Hei! Sovellus {{application}} haluaa käyttää Linvo Mesh Cloudia puolestasi ja pyytää näitä oikeuksia:',
      allow: 'Salli',
      deny: 'Kiellä',
      permissions: {
        offline: 'Uusia käyttöoikeus sen vanhennuttua.',
        read: 'Lukea laitteidesi tila.',
        write: 'Muuttaa laitteidesi tilaa.',
        unknown: 'Tuntematon oikeus.',
      },
    },
    link: {
      title: 'Tilin linkityksen tila',
      failed: 'Linkitys epäonnistui',
      success: 'Tili on linkitetty',
      back: 'Takaisin',
    },
  },
  backup_settings: {
    title: 'Varmuuskopiointi ja synkronointi',
    none: 'Tilillesi ei ole vielä ladattu verkkoja.',
    no_networks: 'Tilillesi ei ole vielä ladattu verkkoja.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Yhdistetyt palvelut',
      no_linked: 'Tiliisi ei ole linkitetty palveluja.',
    },
  },
  service: {
    linked: '{{client}} on linkitetty',
    linked_alexa: 'Luo rutiineja ja ohjaa laitteitasi ja tilanteitasi puheella.',
    not: {
      linked: '{{client}} ei ole linkitetty',
      linked_alexa:
        'Yhdistä laitteesi Amazon Alexa -puheavustajaan. Luo rutiineja ja ohjaa laitteitasi puheella.\n\nTarvitset Amazon-tilin ja Alexa-sovelluksen.',
    },
    button: {
      linked: 'Poista käytöstä: {{client}}',
      not_linked: 'Linkitä {{client}}',
    },
  },
  network_state: {
    uploading: 'Lähetetään...',
    downloading: 'Ladataan...',
    deleting: 'Poistetaan verkkoa...',
    update: {
      title: 'Varmuuskopioi muutokset',
      info: 'Tämän puhelimen verkko on uudempi kuin pilvessä oleva.',
      upload: 'Lähetä pilveen',
      outdated:
        'Toinen puhelin on muuttanut tätä verkkoa pilvessä. Lataa muutokset puhelimeen tai korvaa ne lähettämällä verkkosi uudelleen.',
    },
    delete: {
      title: 'Poistetaanko {{name}} pilvestä?',
      gateway: 'Tämän verkon yhdyskäytävä menettää yhteyden pilveen, eikä puheohjaus enää toimi.',
      text: 'Tätä verkon versiota ei ole tässä puhelimessa. Se poistetaan pysyvästi.',
    },
    download: 'Lataa puhelimeen',
  },
  password_update: {
    title: 'Vaihda salasana',
    current_password: 'Nykyinen salasana',
    new_password: 'Uusi salasana',
    updated: 'Salasana on vaihdettu',
    update: 'Vaihda',
    error: 'Väärä käyttäjätunnus tai salasana',
  },
  verification: {
    failed: 'Tiliä ei voitu vahvistaa',
    title: 'Tilin vahvistus',
    code: 'Koodi',
    verify: 'Vahvista',
    hint: 'Lähetimme koodin sähköpostiisi. Syötä koodi tai avaa viestissä oleva linkki.',
  },
  failure: {
    offline: 'Linvo Mesh Cloudiin ei saada yhteyttä. Tarkista internetyhteys ja yritä uudelleen.',
    other: 'Se ei onnistunut. Yritä myöhemmin uudelleen.',
    session_ended: 'Kirjaudu uudelleen.',
  },
};
