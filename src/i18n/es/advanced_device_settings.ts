/**
 * Offers the Spanish texts for the advanced settings of one device: the group that state changes
 * are reported to, and how often such a report is repeated. `none_description` stands in when
 * there is no group. The unit is part of the interval text, so `retransmitInterval` has to be a
 * bare number of milliseconds: 50 reads "50ms", whereas a value that already has a unit would show
 * it twice.
 */
export default {
  header: 'Ajustes avanzados',
  publish: {
    none_description: 'Ningún grupo',
    state: {
      header: 'Comunicar cambios de estado',
      description: 'Al grupo:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Repetición de los avisos de estado',
      count: 'Repeticiones por aviso: {{retransmitCount}}',
      interval: 'Intervalo entre repeticiones: {{retransmitInterval}}ms',
    },
  },
};
