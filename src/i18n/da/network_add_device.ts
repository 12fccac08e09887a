export default {
  title: 'Tilføj enhed',
  tip: 'Tip',
  tip_description:
    'Appen finder kun enheder, der er tændt og ikke er med i et netværk endnu. Har din været brugt før? Så nulstil den først.',
  asleep:
    'Mangler der en kontakt eller sensor? Tryk på en af dens knapper, eller bevæg hånden foran den for at vække den.',
  scanning: {
    environment: 'Søger efter enheder i nærheden...',
    empty: 'Ingen nye enheder fundet',
    empty_placeholder: {
      description: 'Ingen enheder fundet',
      button: 'Søg igen',
    },
  },
};
