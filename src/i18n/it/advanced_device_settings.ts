/**
 * Labels the advanced settings of a single device in Italian. The unit ms is fixed directly behind
 * retransmitInterval, so the value must be a bare number in milliseconds: 50 reads "50ms".
 */
export default {
  header: 'Impostazioni avanzate',
  publish: {
    none_description: 'Nessun gruppo',
    state: {
      header: 'Comunica i cambi di stato',
      description: 'Al gruppo:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Ripetizione dei messaggi di stato',
      count: 'Ripetizioni per messaggio: {{retransmitCount}}',
      interval: 'Intervallo tra le ripetizioni: {{retransmitInterval}}ms',
    },
  },
};
