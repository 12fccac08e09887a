export default {
  export: {
    title: 'Installatie voltooien',
    share: {
      headline: 'Netwerk delen',
      description: 'Stuur het netwerk naar anderen, zodat zij het ook kunnen gebruiken',
    },
    control: {
      headline: 'Naar de bedieningsmodus',
      description: 'Blijf in dit netwerk om het te testen en zelf te gebruiken',
    },
    leave: {
      headline: 'Netwerk verlaten',
      description: 'Open een ander netwerk of maak een nieuw netwerk',
    },
  },
  empty: {
    title: 'Er zijn nog geen apparaten.\nVoeg je eerste toe!',
    add: 'Apparaat toevoegen',
  },
};
