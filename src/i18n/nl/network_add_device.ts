export default {
  title: 'Apparaat toevoegen',
  tip: 'Tip',
  tip_description:
    'De app vindt alleen apparaten die ingeschakeld zijn en nog niet bij een netwerk horen. Is je apparaat al eerder gebruikt? Reset het dan eerst.',
  asleep:
    'Ontbreekt er een schakelaar of sensor? Druk op een van de knoppen of beweeg je hand ervoor om hem wakker te maken.',
  scanning: {
    environment: 'Zoeken naar apparaten in de buurt...',
    empty: 'Geen nieuwe apparaten gevonden',
    empty_placeholder: {
      description: 'Geen apparaten gevonden',
      button: 'Opnieuw zoeken',
    },
  },
};
