/**
 * Words the Finnish warnings about connection, Bluetooth, location, firmware and large groups. The
 * connecting and resetting labels end in a colon because a name is meant to follow;
 * connecting_default is a generic word that fits there. Disconnecting a remote channel or a wall
 * switch button uses separate titles over one shared description, so that description has to suit
 * both cases.
 */
export default {
  missmatch: 'Sisäinen tietokanta ei täsmää',
  dismiss: 'Ohita',
  cancel: 'Peruuta',
  control_large: {
    group: {
      default: 'Huomio: suuri ryhmä',
      description: 'Suuri ryhmä toimii paremmin, kun sytytät ja sammutat sen eri painikkeilla.',
      remote: 'Huomio: suuri ryhmä',
      remote_description: 'Suuri ryhmä toimii paremmin, kun käytät kiinteää kytkentää.',
    },
  },
  outdated_fw: {
    title: 'Laiteohjelmiston päivitys saatavilla',
    button: 'Päivitä nyt',
  },
  network: {
    title: 'Ei verkkoyhteyttä!',
    reconnect: 'Yhdistä uudelleen',
    searching: 'Etsitään...',
    connecting: 'Yhdistetään:',
    resetting: 'Nollataan:',
    connecting_default: 'Verkko',
  },
  ble: {
    title: 'Bluetooth on pois päältä',
    settings: 'Ota käyttöön',
  },
  location: {
    title: 'Sijaintipalvelu on pois päältä',
    settings: 'Ota käyttöön',
  },
  no_ble: {
    title: 'Ota Bluetooth käyttöön!',
    message: 'Bluetooth on pois päältä. Ota se käyttöön, niin voit jatkaa.',
  },
  device_module: {
    description: 'Haluatko varmasti poistaa nykyisen yhteyden?',
    remote: {
      title: 'Katkaistaanko kanavan yhteys?',
    },
    wall_switch: {
      title: 'Katkaistaanko painikkeen yhteys?',
    },
  },
};
