export default {
  export: {
    title: 'Afslut installationen',
    share: {
      headline: 'Del netværk',
      description: 'Send netværket til andre, så de også kan bruge det',
    },
    control: {
      headline: 'Skift til styringstilstand',
      description: 'Bliv i netværket for at teste det og bruge det selv',
    },
    leave: {
      headline: 'Forlad netværk',
      description: 'Åbn et andet netværk, eller opret et nyt',
    },
  },
  empty: {
    title: 'Der er ingen enheder endnu. Tilføj din første!',
    add: 'Tilføj enhed',
  },
};
