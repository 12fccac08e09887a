export default {
  export: {
    title: 'Viimeistele asennus',
    share: {
      headline: 'Jaa verkko',
      description: 'Lähetä verkko muille, jotta hekin voivat käyttää sitä',
    },
    control: {
      headline: 'Vaihda ohjaustilaan',
      description: 'Pysy tässä verkossa, testaa sitä ja käytä sitä itse',
    },
    leave: {
      headline: 'Poistu verkosta',
      description: 'Avaa toinen verkko tai luo uusi',
    },
  },
  empty: {
    title: 'Laitteita ei vielä ole.\nLisää ensimmäinen!',
    add: 'Lisää laite',
  },
};
