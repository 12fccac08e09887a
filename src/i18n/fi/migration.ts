export default {
  title: 'Siirto',
  info: {
    title: 'Laitteesi pitää päivittää tätä sovellusversiota varten. Sen jälkeen kaikki uusi on käytössäsi.',
    hint: 'Tämä voi kestää hetken verkon koon mukaan.',
    features: {
      look: 'Parempi ulkoasu ja käyttötuntuma',
      cloud: 'Linvo Cloud ja Alexa',
      scheduling: 'Ajastukset ja värikierrot',
      scenes: 'Tilanteet, joissa on laitteita kaikista huoneista',
    },
  },
  wallswitch: {
    title: 'Seinäkytkimet muuttuvat',
    subtitle:
      'Tähän asti sama painallus on sytyttänyt ja sammuttanut ryhmän. Päivityksen jälkeen toimintoja on kaksi: toinen sytyttää ryhmän, toinen sammuttaa sen.\nNäin valot tekevät aina sen, mitä odotat.',
  },
  location: {
    title: 'Mene huoneeseen',
    room: 'Huone: {{roomName}}',
    subtitle: 'Mene tähän huoneeseen, jotta puhelimella on paras yhteys sen laitteisiin.',
    confirm: 'Olen täällä',
  },
  room: {
    title: 'Valitse huone',
    updated: 'Päivitetty',
    updated_count: 'Päivitetty ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Ei vielä päivitetty',
    progress: 'Päivitetään...',
    error: 'Päivitys epäonnistui. Yritä uudelleen napauttamalla.',
    low_battery: 'Paristo liian vähissä',
  },
  loading: {
    title: 'Päivitetään: {{roomName}}',
    all: 'Päivitä kaikki',
    stop: 'Lopeta tämän laitteen jälkeen',
    tasks: {
      prepare: 'Valmistellaan päivitystä',
      update: 'Päivitetään laitetta',
      migrate: 'Palautetaan määrityksiä',
    },
    abort_alert: {
      title: 'Odota',
      description:
        'Jos keskeytät nyt, verkko voi muuttua käyttökelvottomaksi. Odota, kunnes päivitys on valmis, ja pidä sovellus auki.',
    },
  },
  success: {
    title: 'Valmista tuli!',
    subtitle: 'Huoneen kaikki laitteet on päivitetty: {{roomName}}',
    configuration: 'Huoneen kaikkien laitteiden määritykset on päivitetty: {{roomName}}',
  },
  onboarding: {
    app: {
      title: 'Tervetuloa uuteen sovellukseen!\nVerkkosi on ajan tasalla. Vilkaise, mitä uutta on.',
      button: 'Katso, mitä uutta on',
    },
    scenes: {
      title: 'Tilanteet',
      description:
        'Tilanteet eivät enää kuulu ryhmään. Niillä on nyt oma välilehti, ja niissä voi olla laitteita kaikista huoneista.',
    },
    home: {
      title: 'Koti',
      description:
        'Koti-sivulta pääset huoneisiisi ja laitteisiisi. Merkitse ryhmiä, tilanteita ja laitteita suosikeiksi, niin löydät ne sieltä.',
    },
    schedules: {
      title: 'Ajastukset',
      description: 'Anna valojen syttyä ja sammua itsestään valitsemiisi aikoihin.',
    },
  },
  configuration: {
    title: 'Jotkin määritykset muuttuvat',
    description:
      'Jotta ajastusten kaltaiset uudet toiminnot mahtuvat laitteeseen, siinä voi nyt olla vähemmän toimintoja yhtä aikaa. EnOcean poistetaan siksi käytöstä täällä:',
    info: 'Jos haluat myöhemmin taas lisätä EnOcean-kytkimen, käytä vähemmän portteja.',
    device_subtitle: 'Määritysten raja on täynnä',
  },
  furniture_sensor: {
    title: 'Kalusteanturit muuttuvat',
    description: 'Anturi ei voi enää ottaa tilannetta käyttöön.\nValitse sille sen sijaan esiasetus.',
  },
  help: {
    title: 'Ohje',
    description:
      'Pysy päivitettävän laitteen lähellä, varmista, että se on päällä, ja katkaise muiden sovellusten, kuten Orvanta Linvo Mesh v1:n, yhteys verkkoon.',
    button_title: 'Lue lisää',
  },
};
