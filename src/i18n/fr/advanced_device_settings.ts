export default {
  header: 'Réglages avancés',
  publish: {
    none_description: 'Aucun groupe',
    state: {
      header: "Signaler les changements d'état",
      description: 'Au groupe :',
    },
  },
  remote: {
    publish_retransmissions: {
      title: "Répétition des messages d'état",
      count: 'Répétitions par message : {{retransmitCount}}',
      interval: 'Intervalle entre les répétitions : {{retransmitInterval}}ms',
    },
  },
};
