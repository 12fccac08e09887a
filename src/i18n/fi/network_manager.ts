export default {
  activate_button_label: 'Ota käyttöön',
  export_popup_label: 'Jaa verkko',
  active_label: 'Käytössä',
  local: 'Omat verkot',
  archived: 'Arkistoidut verkot',
  reset: {
    button_label: 'Nollaa sovellus',
    alert: {
      title: 'Nollataanko sovellus?',
      description:
        'Kaikki tämän puhelimen verkot poistetaan. Tätä ei voi kumota. Jos haluat säilyttää verkon, jaa se ensin.',
    },
  },
  device: {
    update: {
      device_button: 'Päivitä laitteet',
    },
  },
  empty: {
    placeholder: 'Ei vielä verkkoja',
  },
  options: {
    create: {
      title: 'Luo verkko',
      description: 'Aloita uudella verkolla',
    },
    import: {
      title: 'Tuo verkko',
      description: 'Avaa .linvo-tiedosto',
    },
    scan: {
      title: 'Skannaa QR-koodi',
      description: 'Lataa valmisteltu verkko',
    },
    synchronize: {
      title: 'Synkronoi verkko',
      description: 'Lataa verkko pilvestä',
    },
  },
  rooms: {
    common: 'Tavalliset huoneet',
    others: 'Muut huoneet',
    custom: {
      title: 'Omat huoneesi',
      create: 'Lisää oma huone',
    },
  },
  create: {
    button: 'Luo verkko',
    success_description: 'Verkkosi on valmis. Lisää nyt ensimmäinen laitteesi.',
    error: {
      title: 'Verkkoa ei luotu',
      description: 'Puhelin ei voinut tallentaa verkkoa. Vapauta tilaa ja yritä uudelleen.',
    },
  },
  share_error: {
    title: 'Verkkoa ei jaettu',
    description: 'Tiedostoa ei voitu jakaa. Vapauta puhelimesta tilaa ja yritä uudelleen.',
  },
  open_error: {
    title: 'Verkkoa ei avattu',
    description:
      'Verkkoa ei voitu lukea. Jos joku on jakanut sen sinulle tai sinulla on sen tiedosto, tuo se uudelleen.',
  },
};
