export default {
  title: '{{deviceName}} lisätään',
  error_retry_button: 'Yritä uudelleen',
  connection_error: {
    title: 'Yhteysvirhe',
    instructions: `Tarkista nämä:
- Onko puhelin lähellä laitetta? Pidä se paikallaan.
- Onko laitteessa virta?
- Toimiiko se paristolla? Herätä se painamalla jotakin sen painiketta.
- Vilkkuuko sen merkkivalo tasaisesti?`,
  },
  configuration_error: {
    title: 'Määritysvirhe',
    instructions: 'Käyttöönottoa ei saatu valmiiksi. Yritä uudelleen. Jos se ei auta, nollaa laite.',
    unconfigured: 'Laitteen käyttöönotto jäi kesken. Yritä uudelleen tai poista laite.',
  },
  v3: {
    naming: {
      placeholder: 'Laitteen nimi ({{deviceDefaultName}})',
      unique_warning_label: 'Tämänniminen laite on jo olemassa',
    },
    room: {
      title: 'Valitse huone',
      button: 'Lisää verkkoon',
    },
  },
  device: {
    notification_complete: 'Laite lisätty',
  },
  loading: {
    step_1: 'Yhdistetään laitteeseen',
    step_2: 'Haetaan laitteen tietoja',
    step_3: 'Määritetään laitetta',
    abort_alert: {
      title: 'Odota',
      description:
        'Jos keskeytät nyt, laite voi muuttua käyttökelvottomaksi. Odota, kunnes kaikki on valmista, ja pidä sovellus auki.',
    },
  },
  provisioning_error: {
    title: 'Laitetta ei lisätty',
    instructions:
      'Laitetta ei voitu lisätä verkkoosi. Pidä puhelinta sen lähellä ja yritä uudelleen. Jos se ei auta, nollaa laite.',
  },
  returning: {
    title: 'Onko tämä sinun laitteesi?',
    description:
      '{{deviceName}} näyttää palanneen, mutta uudella tunnisteella. Vastaa kyllä vain, jos kukaan muu lähellä ei juuri nyt ota laitetta käyttöön: se saa verkkosi avaimet. Vastauksesi koskee kaikkia laitteita, jotka palaavat nyt.',
    own: 'Kyllä, se on minun',
    foreign: 'Ei',
    waiting: 'Odottaa vastaustasi',
    waiting_hint: 'Laite on ehkä palannut. Kerro, onko se sinun, jotta sovellus voi jatkaa.',
  },
};
