/**
 * Slovak texts for finishing an installation, with three ways on: share the network, stay in it in
 * control mode, or leave it for another. The empty state has its own title and button for adding a
 * first device.
 */
export default {
  export: {
    title: 'Dokončiť inštaláciu',
    share: {
      headline: 'Zdieľať sieť',
      description: 'Pošlite sieť ostatným, aby ju mohli používať aj oni',
    },
    control: {
      headline: 'Prepnúť do režimu ovládania',
      description: 'Zostaňte v tejto sieti, vyskúšajte ju a sami ju používajte',
    },
    leave: {
      headline: 'Opustiť sieť',
      description: 'Otvorte inú sieť alebo vytvorte novú',
    },
  },
  empty: {
    title: 'Zatiaľ tu nie sú žiadne zariadenia.\nPridajte prvé!',
    add: 'Pridať zariadenie',
  },
};
