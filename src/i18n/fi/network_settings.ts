export default {
  suggestions: 'Ehdotukset',
  new_title: 'Uusi verkko',
  suggestion_back: '-verkko',
  forget_button: 'Unohda verkko',
  forget: {
    only_one: 'Tämä on puhelimen ainoa verkko. Lisää ensin toinen.',
    title: 'Unohdetaanko verkko?',
    description: 'Verkko poistetaan tästä puhelimesta.',
    success: 'Verkko on poistettu tästä puhelimesta',
    error: {
      title: 'Verkkoa ei poistettu',
      description: 'Verkkoa ei voitu lukea, ja se on yhä tässä puhelimessa. Yritä uudelleen.',
    },
    description_extended:
      'Jos unohdat verkon ”{{name}}”, se katoaa tästä puhelimesta etkä voi enää ohjata sen laitteita. Jos haluat säilyttää sen, jaa se ensin.',
    button: {
      cancel: 'Peruuta',
      confirm: 'Unohda',
    },
  },
  firmware_section: {
    title: 'Laiteohjelmiston versio',
    some: {
      outdated: 'Jotkin laitteet pitää päivittää',
      outdated_description: 'Päivitä ne versioon {{version}}, niin saat kaikki toiminnot käyttöön',
    },
    all_updated: {
      title: 'Kaikki laitteet ovat ajan tasalla',
      description: 'Käytössäsi on Orvanta Linvo Mesh, versio {{version}}',
    },
  },
  assistant: {
    section_title: 'Optimointiavustaja',
    done: {
      title: 'Verkkosi on optimoitu',
      hint: 'Mitään ei ole enää tehtävänä',
    },
    optimize: {
      title: 'Optimoi verkkosi',
      hint: 'Saatavilla on parempia yhteysasetuksia',
      button: 'Optimoi',
    },
  },
  manual: {
    bootloader_update_title: 'Päivitä laitteiden perusohjelmisto',
    resettable_title: 'Etsi laitteita, jotka voi nollata',
    update_title: 'Etsi päivitystilassa olevia laitteita',
  },
  input: {
    name_label: 'Verkon nimi',
    location: {
      label: 'Sijainti',
      placeholder: 'Esimerkiksi Koti',
    },
  },
  transmit: {
    count: 'Verkon lähetyskerrat: {{transmitCount}}',
    interval: 'Verkon lähetysväli: {{interval}}',
    button: 'Aseta verkon lähetys',
  },
  relay: {
    count: 'Välityksen toistokerrat: {{relayCount}}',
    interval: 'Välityksen toistoväli: {{interval}}',
    button: 'Aseta välitys',
  },
  archive: {
    title: 'Arkistoi',
  },
  unarchive: {
    title: 'Palauta arkistosta',
  },
};
