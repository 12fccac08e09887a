export default {
  naming_button_next: 'Seuraava',
  edition_success: 'Ryhmä on tallennettu',
  image_selection_title: 'Valitse kuva',
  device_count: 'Laitteita: {{deviceCount}}',
  settings_controls: {
    on: 'Päällä',
    off: 'Pois',
  },
  creation: {
    success: 'Ryhmä on käyttövalmis',
    success_title: 'Valmista tuli!',
    loading_abort_alert_description:
      'Ryhmää tallennetaan vielä laitteisiin. Odota, kunnes se on valmis, ja pidä sovellus auki.',
    unreachable: {
      no_connection: 'Laitteisiin ei saada yhteyttä',
      info: 'Jotkin laitteet eivät vastaa. Tarkista, että niissä on virta, ja mene lähemmäs.',
    },
  },
  deletion: {
    title: 'Poistetaan ryhmää',
    success: 'Ryhmä on poistettu',
    success_title: 'Valmista tuli!',
    loading_abort_alert_description:
      'Ryhmää poistetaan vielä laitteista. Odota, kunnes se on valmis, ja pidä sovellus auki.',
    progress: {
      prepare: 'Valmistellaan',
      remove: {
        devices: 'Poistetaan laitteet ryhmästä',
        group: 'Poistetaan ryhmä',
      },
    },
  },
  problems: {
    processing: 'Muutos ei ehtinyt kaikkiin laitteisiin',
  },
  existing: {
    title: 'Ryhmä on jo olemassa',
    description: 'Sinulla on ryhmä, jossa ovat juuri nämä laitteet. Haluatko käyttää sitä?',
    create: 'Luo uusi ryhmä',
    connect: 'Käytä tätä ryhmää',
  },
};
