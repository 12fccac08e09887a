export default {
  title: 'Lägg till enhet',
  tip: 'Tips',
  tip_description:
    'Appen hittar bara enheter som är påslagna och inte är med i något nätverk än. Har din enhet använts förut? Återställ den först.',
  asleep:
    'Saknas en brytare eller sensor? Tryck på en av dess knappar eller rör handen framför den för att väcka den.',
  scanning: {
    environment: 'Söker efter enheter i närheten...',
    empty: 'Inga nya enheter hittades',
    empty_placeholder: {
      description: 'Inga enheter hittades',
      button: 'Sök igen',
    },
  },
};
