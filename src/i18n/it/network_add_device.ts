export default {
  title: 'Aggiungi dispositivo',
  tip: 'Suggerimento',
  tip_description:
    "L'app trova solo i dispositivi che hanno corrente e non fanno ancora parte di una rete. Il tuo era già in uso? Ripristinalo prima.",
  asleep:
    'Manca un interruttore o un sensore? Premi uno dei suoi pulsanti o muovi la mano davanti per risvegliarlo.',
  scanning: {
    environment: 'Ricerca di dispositivi vicino a te...',
    empty: 'Nessun nuovo dispositivo trovato',
    empty_placeholder: {
      description: 'Nessun dispositivo trovato',
      button: 'Cerca di nuovo',
    },
  },
};
