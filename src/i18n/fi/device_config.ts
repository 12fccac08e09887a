/**
 * Holds the Finnish texts for configuring a device, from waking and connecting it to pairing a
 * switch or removing it. The loading steps are numbered in the order they describe: connect,
 * configure, read the details, finish. The wakeup instructions depend on the kind of device,
 * because most ask for a held button while the furniture sensor reacts to a moving hand; all ask
 * the user to continue until the connection is made. EnOcean pairing offers teach-in and a QR
 * code, and each button names the method to switch to. Its limit text explains that ports and the
 * switch compete for the same memory.
 */
export default {
  storage: 'Muisti',
  after_setup_quick_group: {
    title: 'Yhdistetäänkö se heti?',
    description: 'Valitse laitteet, joita uusi kytkin ohjaa. Sovellus kokoaa ne puolestasi ryhmäksi.',
    hint: 'Voit muuttaa tätä milloin vain kytkimen sivulla.',
    skip_button: 'Ei nyt',
    start_button: 'Valitse laitteet',
  },
  heading: {
    ports: 'Portit',
    sensors: 'Anturit',
    enocean: 'EnOcean',
    sensors_empty: 'Ei antureita',
  },
  enocean: {
    qr_description: 'Skannaa QR-koodi kytkimen takaa',
    detail: {
      device_id_title: 'Laitetunnus',
      unlink_button: 'Katkaise kytkimen yhteys',
      title: 'EnOcean-kytkin',
    },
    autocommission: {
      description: 'Seuraa kuvan vaiheita. Kytkin on valmis heti, kun laite on saanut sen signaalin.',
      wait_label: 'Odotetaan kytkintä...',
      button: {
        autocommission_instead: 'Käytä opetusta',
        qr_instead: 'Skannaa QR-koodi',
      },
    },
    pairing: {
      title: 'EnOcean-kytkin',
      subtitle: 'Voit lisätä tähän laitteeseen EnOcean-kytkimen',
    },
    limit: {
      title: 'EnOcean ei ole käytettävissä',
      description:
        'Portit vievät niin paljon muistia, ettei EnOcean-kytkin mahdu. Tee tilaa käyttämällä vähemmän portteja.',
    },
  },
  loading: {
    title: 'Määritetään laitetta',
    step_1: 'Yhdistetään laitteeseen',
    step_2: 'Määritetään laitetta',
    step_3: 'Haetaan laitteen tietoja',
    step_4: 'Viimeistellään määritystä',
    optional: 'Valinnainen',
  },
  success: {
    title: 'Valmista tuli!',
    description: 'Laite on valmis käytettäväksi verkossasi',
  },
  removal: {
    title: 'Poistetaanko verkosta?',
    text: 'Verkostasi, sen ryhmistä ja tilanteista poistetaan: {{names}}',
  },
  wakeup: {
    title: 'Herätä {{deviceName}}',
    remote: 'Pidä jotakin kaukosäätimen painiketta painettuna, kunnes yhteys on muodostettu.',
    wallswitch: 'Pidä jotakin kytkimen painiketta painettuna, kunnes yhteys on muodostettu.',
    furnitureSwitch: 'Pidä jotakin kalustekytkimen painiketta painettuna, kunnes yhteys on muodostettu.',
    furnitureSensor: 'Liikuta kättäsi kalusteanturin edessä, kunnes yhteys on muodostettu.',
  },
  sensor_port: {
    enable: 'Anturiportti',
    info: 'Ota käyttöön, jos porttiin on kytketty anturi',
  },
};
