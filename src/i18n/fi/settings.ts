export default {
  lock: 'Lukitse',
  share: 'Jaa',
  disconnect: 'Poistu',
  about_title: 'Tietoja sovelluksesta',
  unlock: 'Avaa lukitus',
  connect: 'Yhdistä',
  section: {
    about: 'Tietoja',
  },
  item: {
    rooms: 'Huoneet',
    expert: 'Asiantuntija-asetukset',
    about: 'Tietoja',
    demo: 'Esittelytila',
    debug: 'Vianetsintälokit',
    network: 'Verkko',
    terms: 'Käyttöehdot',
    feedback: 'Palaute',
    privacy: 'Tietosuoja',
    help: 'Ohje ja käyttöopas',
    power_settings: 'Sähkökatkon jälkeen',
    firmware_updates: 'Laiteohjelmiston päivitykset',
    add_device: 'Lisää laite',
    whats_new: 'Versiohistoria',
    version: 'Versio',
    theme: 'Teema',
    network_settings: 'Verkon asetukset',
    appearance: 'Ulkoasu',
  },
  mode: {
    control: 'Ohjaustila',
    setup: 'Asennustila',
    locked: 'Lukittu tila',
    switch: {
      confirm: 'Vaihda',
      to: {
        setup: {
          title: 'Vaihdetaanko asennustilaan?',
          description: 'Asennustila on tehty ammattilaisille. Siinä lisäät ja määrität laitteita.',
        },
        control: {
          title: 'Vaihdetaanko ohjaustilaan?',
          description: 'Voit palata asennustilaan milloin vain.',
        },
      },
    },
  },
  theme: {
    system: 'Sama kuin puhelimessa',
    light: 'Vaalea',
    dark: 'Tumma',
  },
  appearance: {
    device_details: {
      title: 'Laitteen tiedot',
      default: 'Perustiedot',
      extended: 'Laajat',
    },
  },
  presets: {
    title: 'Esiasetukset',
    description: 'Muokkaa tämän verkon esiasetuksia',
    light_settings: {
      title: 'Valon asetukset',
      brightness: 'Kirkkaus',
      temperature: 'Värilämpötila',
      color: 'Väri',
      save: 'Tallenna kaikkiin laitteisiin',
    },
    progress: {
      success: {
        title: 'Valmista tuli!',
        subtitle: 'Esiasetus on tallennettu',
      },
      abort_alert: {
        title: 'Odota',
        description:
          'Esiasetusta tallennetaan vielä laitteisiisi. Odota, kunnes se on valmis, ja pidä sovellus auki.',
      },
      unreachable: {
        no_connection: 'Laitteisiin ei saada yhteyttä',
        info: 'Jotkin laitteet eivät vastaa. Tarkista, että niissä on virta, ja mene lähemmäs. Sovellus yrittää edelleen.',
      },
      updating: {
        title: 'Tallennetaan esiasetusta',
      },
    },
  },
};
