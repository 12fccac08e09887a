export default {
  zentrio: {
    title: 'Määritä Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Valitse, mitä on kytketty',
      text: `# Mitä on kytketty?
1. Avaa yksikkö ja napauta **Lisää laitteita**.
2. Valitse, mitä kuhunkin porttiin on kytketty.
3. Napauta **Seuraava**.`,
    },
  },
  wallswitch: {
    title: 'Määritä seinäkytkin',
    subtitle: 'Seinäkytkin',
    description1: {
      title: 'Valitse, mitä se ohjaa',
      text: `# Mitä kytkin ohjaa?
1. Avaa kytkin ja napauta **Pikamääritys**.
2. Valitse ryhmä tai huone.
3. Herätä kytkin pitämällä jotakin painiketta painettuna.`,
    },
  },
  two_channel_interface: {
    title: 'Määritä 2-kanavainen liitäntä',
    subtitle: '2-kanavainen liitäntä',
    description1: {
      title: 'Valitse, mitä se ohjaa',
      text: `# Mitä kytkimesi ohjaavat?
1. Avaa kahden tulon kohta.
2. Napauta **Pikamääritys** ja valitse ryhmä tai huone.`,
    },
  },
  four_channel_interface: {
    title: 'Määritä 4-kanavainen liitäntä',
    subtitle: '4-kanavainen liitäntä',
    description1: {
      title: 'Valitse, mitä se ohjaa',
      text: `# Mitä painikkeesi ohjaavat?
1. Avaa liitäntä ja napauta **Pikamääritys**.
2. Valitse ryhmä tai huone.
3. Herätä liitäntä pitämällä painiketta painettuna.`,
    },
  },
  remote: {
    title: 'Määritä kaukosäädin',
    subtitle: 'Kaukosäädin',
    description1: {
      title: 'Valitse, mitä se ohjaa',
      text: `# Mitä kaukosäädin ohjaa?
1. Avaa kaukosäädin ja valitse kanava.
2. Napauta **Yhdistä** ja valitse ryhmä tai huone.
3. Herätä kaukosäädin pitämällä jotakin painiketta painettuna.`,
    },
  },
  sensors: {
    title: 'Määritä anturit',
    subtitle: 'Anturit',
    description1: {
      title: 'Valitse, mitä ne ohjaavat',
      text: `# Mitä anturi ohjaa?
1. Avaa anturi ja napauta **Yhdistä**.
2. Valitse ryhmä, huone tai muutama laite.`,
    },
  },
  furniture_switch: {
    title: 'Määritä kalustekytkin',
    subtitle: 'Kalustekytkin',
    description1: {
      title: 'Valitse, mitä se ohjaa',
      text: `# Mitä kalustekytkin ohjaa?
1. Avaa kalustekytkin ja napauta **Yhdistä**.
2. Valitse ryhmä tai huone.
3. Herätä kalustekytkin pitämällä jotakin painiketta painettuna.`,
    },
  },
  motion_sensor: {
    title: 'Määritä liikeanturi',
    subtitle: 'Liikeanturi',
    description1: {
      title: 'Valitse, mitä se ohjaa',
      text: `# Mitä liikeanturi ohjaa?
1. Avaa anturi ja napauta **Yhdistä**.
2. Valitse ryhmä tai huone.
3. Herätä anturi liikuttamalla kättäsi sen edessä.`,
    },
  },
  enocean_switch: {
    title: 'EnOcean-kytkin',
    subtitle: 'Lisää EnOcean-kytkin',
    description1: {
      title: 'Opeta kytkin',
      text: `EnOcean-kytkimet eivät tarvitse paristoa: painikkeen painallus tuottaa signaaliin tarvittavan energian. Ne eivät voi itse liittyä Mesh-verkkoon. Lähellä oleva verkkovirtalaite, esimerkiksi Zentrio-yksikkö, vastaanottaa niiden signaalin ja välittää sen eteenpäin.

Lisää kytkin asennustilassa: avaa **Laitteet**-välilehti, napauta **Lisää laite** tai plusmerkkiä ja sitten **Lisää EnOcean-kytkin**. Näet tämän painikkeen, kun verkossasi on laite, joka voi vastaanottaa signaalin. Valitse kytkin, sen nimi ja huone ja sitten laite, joka vastaanottaa sen signaalin. Laita kytkin lähelle tätä laitetta.

Skannaa nyt QR-koodi kytkimen takaa. Jos et voi skannata sitä, napauta **Ei QR-koodia? Käytä painikkeita** ja paina painiketta niin kuin siinä näytetään. Paina lopuksi korostettua painiketta, jotta kytkin tietää, kumpi puoli on ylöspäin.

Kytkin on nyt laiteluettelossasi. Avaa se ja valitse, mitä sen painikkeet ohjaavat, aivan kuten seinäkytkimessä.`,
    },
  },
  quendra: {
    title: 'Määritä Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Valitse, mitä on kytketty',
      text: `# Mitä on kytketty?
1. Avaa yksikkö ja napauta **Lisää laitteita**.
2. Valitse, mitä kuhunkin porttiin on kytketty.
3. Napauta **Seuraava**.`,
    },
  },
};
