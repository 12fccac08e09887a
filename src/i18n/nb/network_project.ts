export default {
  export: {
    title: 'Fullfør installasjonen',
    share: {
      headline: 'Del nettverket',
      description: 'Send nettverket til andre, så de også kan bruke det',
    },
    control: {
      headline: 'Bytt til kontrollmodus',
      description: 'Bli i nettverket for å teste det og bruke det selv',
    },
    leave: {
      headline: 'Forlat nettverket',
      description: 'Åpne et annet nettverk, eller opprett et nytt',
    },
  },
  empty: {
    title: 'Det er ingen enheter ennå.\nLegg til den første!',
    add: 'Legg til enhet',
  },
};
