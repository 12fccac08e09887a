export default {
  title: 'Huone',
  management: {
    title: 'Omat huoneet',
    create: 'Luo huone',
    add: 'Lisää huone',
    name_placeholder: 'Huoneen nimi',
    empty_placeholder: 'Tämä huone on tyhjä',
  },
  create: {
    button_title: 'Luo huone',
  },
  delete: {
    title: 'Poista {{roomName}}',
    question: 'Poistetaanko {{roomName}}?',
    description: 'Huone poistetaan pysyvästi. Jos siinä on laitteita, valitset niille ensin toisen huoneen.',
    abort_alert: {
      title: 'Odota',
      description: 'Sovellus päivittää vielä laitteitasi. Odota, kunnes se on valmis, ja pidä sovellus auki.',
    },
    progress: {
      prepare: 'Valmistellaan',
      remove: {
        group: 'Poistetaan huone',
      },
    },
    success: {
      description: 'Huone on poistettu',
    },
  },
  move: {
    title: 'Siirrä laitteita',
    select_all: 'Valitse kaikki',
    deselect_all: 'Poista valinnat',
    move_to: 'Siirrä huoneeseen',
    progress: {
      title: 'Siirretään laitteita',
      step1: 'Valmistellaan siirtoa',
      step2: 'Poistutaan: {{ name }}',
      step3: 'Liitytään: {{ name }}',
    },
    success: {
      title: 'Valmista tuli!',
      subtitle: 'Laitteet ovat uudessa huoneessaan',
    },
    error: {
      title: 'Laitteita ei siirretty',
      subtitle: 'Laitteita ei voitu siirtää. Yritä uudelleen.',
      device_subtitle: 'Siirto tähän huoneeseen on kesken',
    },
    problems: {
      deleting: 'Jotkin laitteet eivät ole vielä poistuneet tästä huoneesta',
    },
  },
};
