/**
 * Supplies the Slovak labels for reporting state changes to a group and for repeated publishing;
 * the ms unit is part of the text, so retransmitInterval has to be a bare number of milliseconds.
 */
export default {
  header: 'Pokročilé nastavenia',
  publish: {
    none_description: 'Žiadna skupina',
    state: {
      header: 'Hlásiť zmeny stavu',
      description: 'Skupine:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Opakovanie hlásení',
      count: 'Počet opakovania publikovaní: {{retransmitCount}}',
      interval: 'Zverejniť interval opakovaného prenosu: {{retransmitInterval}}ms',
    },
  },
};
