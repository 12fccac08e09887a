export default {
  title: 'Legg til enhet',
  tip: 'Tips',
  tip_description:
    'Appen finner bare enheter som er slått på og ikke er med i et nettverk ennå. Har din vært i bruk før? Tilbakestill den først.',
  asleep:
    'Mangler det en bryter eller sensor? Trykk på en av knappene, eller beveg hånden foran den for å vekke den.',
  scanning: {
    environment: 'Ser etter enheter i nærheten...',
    empty: 'Ingen nye enheter funnet',
    empty_placeholder: {
      description: 'Ingen enheter funnet',
      button: 'Søk igjen',
    },
  },
};
