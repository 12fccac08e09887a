/**
 * Supplies the Finnish texts of the start page: empty states, setup prompts and the installation
 * checklist. Each checklist topic with a status pairs a finished wording with an open one, and
 * batteries add a third for when there is no warning. For rooms, single and multiple hold the same
 * sentence on purpose of grammar: the number follows a colon, so "Huoneita ilman laitteita: 1" and
 * the same line with 5 are both correct, while none needs no count. The battery and
 * unfinished-device notices speak of one device, so they do not state how many are affected. Some
 * texts contain \n and need a view that renders line breaks.
 */
export default {
  room_title: 'Huoneet',
  empty_hint: 'Ei vielä suosikkeja.\nKokoa ryhmät, tilanteet ja laitteet tähän merkitsemällä ne suosikeiksi',
  finish_installation: 'Viimeistele asennus',
  room_title_all: 'Kaikki huoneet',
  unconfigured_gateway: {
    title: 'Määritä yhdyskäytävä',
    description: 'Verkkoon on lisätty yhdyskäytävä. Verkon omistaja voi nyt määrittää sen',
    button: 'Aloita määritys',
  },
  unlinked: {
    title: 'Linkitä Alexa-skill',
    description: 'Linkitä Linvo Cloud -tilisi Alexaan, niin voit ohjata laitteitasi puheella',
    button: 'Linkitä Alexa-skill',
  },
  checklist: {
    unfinished: {
      title: 'Viimeistele laitteiden käyttöönotto',
    },
    sensors: {
      title: 'Yhdistä anturit',
      connected: 'Kaikki anturit on yhdistetty',
      not_connected: 'Joitakin antureita ei ole yhdistetty',
    },
    batteries: {
      title: 'Tarkista paristot',
      good_condition: 'Kaikki paristot ovat kunnossa',
      bad_condition: 'Joitakin paristoja pitää vaihtaa',
      no_warning: 'Ei paristovaroituksia',
    },
    firmware: {
      title: 'Päivitä laiteohjelmisto',
      updated: 'Kaikki laitteet ovat ajan tasalla',
      update_required: 'Jotkin laitteet pitää päivittää',
    },
    rooms: {
      title: 'Lisää laitteet huoneisiin',
      empty: {
        none: 'Kaikissa huoneissa on laitteita',
        single: 'Huoneita ilman laitteita: {{count}}',
        multiple: 'Huoneita ilman laitteita: {{count}}',
      },
    },
  },
  unfinished_device: {
    title: 'Käyttöönotto on kesken',
    description: 'Yksi laitteistasi ei vielä toimi, koska sen käyttöönotto keskeytyi.',
  },
  battery_infobox: {
    title: 'Vaihda paristo',
    description:
      'Yhden laitteesi paristo on loppumassa.\nVaihda se mahdollisimman pian, jotta kaikki toimii edelleen.',
    goto: 'Näytä laite',
  },
  empty: {
    hint: 'Suosikeiksi merkityt ryhmät, tilanteet ja laitteet näkyvät tässä.',
    button: 'Hallitse suosikkeja',
  },
  migration: {
    title: 'Siirto uuteen versioon on kesken',
    description:
      'Kaikkia laitteita ei ole vielä siirretty. Vie siirto loppuun, niin saat kaikki uudet toiminnot käyttöön.',
    button: 'Jatka',
  },
};
