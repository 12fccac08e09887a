/**
 * Czech texts for the group to which a device reports its state changes and for how often and at
 * what interval it repeats them; the names in double braces must stay as they are, since values
 * are filled in by name.
 */
export default {
  header: 'Pokročilá nastavení',
  publish: {
    none_description: 'Žádná skupina',
    state: {
      header: 'Hlásit změny stavu',
      description: 'Skupině:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Opakování hlášení',
      count: 'Počet opakování hlášení: {{retransmitCount}}',
      interval: 'Interval opakování hlášení: {{retransmitInterval}}ms',
    },
  },
};
