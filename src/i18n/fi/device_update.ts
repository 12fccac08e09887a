export default {
  title: 'Päivitä laite',
  search: 'Etsitään laitetta',
  successful: 'Päivitys onnistui',
  failure: 'Päivitys epäonnistui',
  location: 'Mene laitteen luo',
  time: 'Odota päivitystä',
  procedure_overview: 'Näin se käy',
  search_hint: 'Odota, kunnes yhteys on muodostettu',
  successful_hint: 'Laitteesi on nyt ajan tasalla!',
  failure_hint: 'Laitetta ei päivitetty. Yritä uudelleen.',
  toast_progress: 'Päivitetään...',
  location_hint: 'Laitteesi on täällä: ',
  time_hint:
    'Tämä kestää noin kaksi minuuttia. Sinä aikana laite voi sammua ja syttyä, eikä se reagoi. Pidä sovellus auki.',
  news: {
    title: 'Uutta',
    hint: 'Versio {{to}} korvaa version {{from}} ja tekee laitteesta luotettavamman. Asetukset säilyvät.',
  },
  prepare: {
    title: 'Valmistele laite',
    hint: 'Laite siirtyy päivitystilaan automaattisesti',
  },
  found: {
    title: 'Laite löytyi',
    hint: 'Pysy laitteen lähellä',
    unknown_name: 'Tuntematon laite',
  },
  execute: {
    title: 'Päivitä laiteohjelmisto',
    bootloader: 'Päivitä perusohjelmisto',
    hint: 'Odota, kunnes laiteohjelmisto on päivitetty',
    bootloader_hint: 'Odota, kunnes perusohjelmisto on päivitetty',
  },
  placeholder: {
    title: 'Laitteita ei löytynyt',
    description: 'Lähelläsi ei ole laitteita.',
  },
  complete_multiple: {
    room: 'Valmista!',
    button: 'Valmis',
    room_hint: '{{room}} on ajan tasalla',
    battery: {
      devices: 'Paristokäyttöiset laitteet',
      devices_hint: 'Päivitetty {{done}}/{{total}}',
    },
    power: {
      devices: 'Verkkovirtalaitteet',
    },
  },
  fast: {
    successful: 'Jo ajan tasalla',
    successful_hint: 'Laitteessa on uusin laiteohjelmisto',
  },
  restore: {
    config: 'Palauta määritykset',
    config_hint: 'Laite saa aiemmat määrityksensä takaisin',
  },
  migrate: {
    config: 'Päivitä määritykset',
    config_hint: 'Määritykset sovitetaan uuteen laiteohjelmistoon',
  },
  total: {
    title: 'Nykyinen vaihe',
    progress: 'Edistyminen yhteensä: {{percent}}',
    label: 'Päivitetyt laitteet: {{done}}/{{total}}',
    update: {
      prepare_step: 'Valmistele laite',
      bootloader_step: 'Päivitä perusohjelmisto',
      firmware_step: 'Päivitä laiteohjelmisto',
    },
  },
  battery_label: {
    title: 'Paristokäyttöiset laitteet',
    description: 'Pidä laite hereillä: pidä yhtä sen painikkeista painettuna, kunnes päivitys on valmis.',
  },
  button: {
    start: 'Aloita päivitys',
  },
  provisioning: {
    title: 'Päivitys tarvitaan',
    subtitle: 'Päivitä laite nyt, jotta se toimii verkossasi hyvin ja luotettavasti.',
    button: 'Päivitä laite',
  },
  settings: {
    title: 'Päivitystilassa olevat laitteet',
  },
  loading: {
    title: 'Päivitetään laitetta',
    step1: 'Yhdistetään laitteeseen',
    step2: 'Päivitetään laitetta',
    step3: 'Tarkistetaan päivitystä',
  },
  success: {
    title: 'Päivitys on valmis!',
    description: 'Laite on päivitetty',
  },
};
