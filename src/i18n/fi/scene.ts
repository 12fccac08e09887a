export default {
  subtitle: 'Laitteita: {{deviceCount}}',
  management: {
    create: 'Luo tilanne',
    name_placeholder: 'Tilanteen nimi',
    settings_name: 'Säädä laitteet',
    loading: {
      step_1: 'Valmistellaan tilannetta',
      step_2: 'Tallennetaan tilannetta laitteisiin',
      step_3: 'Viimeistellään tilannetta',
      step_deleting: 'Poistetaan tilannetta laitteista',
      success: {
        title: 'Valmista tuli!',
      },
      abort_alert: {
        title: 'Odota',
        description:
          'Sovellus päivittää vielä laitteitasi. Odota, kunnes se on valmis, ja pidä sovellus auki.',
      },
      unreachable: {
        no_connection: 'Laitteisiin ei saada yhteyttä',
        info: 'Jotkin laitteet eivät vastaa. Tarkista, että niissä on virta, ja mene lähemmäs. Sovellus yrittää edelleen.',
      },
      creating: {
        title: 'Luodaan tilannetta',
        success_subtitle: 'Tilanne on käyttövalmis',
        unfinished: 'Ei vielä tallennettu kaikkiin laitteisiin',
      },
      updating: {
        title: 'Tallennetaan tilannetta',
        success_subtitle: 'Tilanne on tallennettu',
        unfinished: 'Muutoksia ei ole vielä tallennettu kaikkiin laitteisiin',
      },
      deleting: {
        title: 'Poistetaan tilannetta',
        success_subtitle: 'Tilanne on poistettu',
        unfinished: 'Ei vielä poistettu kaikista laitteista',
      },
    },
    device: {
      limit: 'Tilanteiden raja on täynnä',
    },
    task: {
      adding: 'Tallennetaan: {{deviceName}}',
      deleting: 'Poistetaan laitteesta {{deviceName}}',
    },
  },
};
