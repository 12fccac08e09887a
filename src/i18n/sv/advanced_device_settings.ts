/**
 * Swedish texts for a device's status reports and their repetition. The interval string already
 * contains the unit, so it takes a bare number: 50 gives "50 ms".
 */
export default {
  header: 'Avancerade inställningar',
  publish: {
    none_description: 'Ingen grupp',
    state: {
      header: 'Rapportera statusändringar',
      description: 'Till gruppen:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Upprepade statusmeddelanden',
      count: 'Antal publicerade återsändningar: {{retransmitCount}}',
      interval: 'Intervall för återsändning: {{retransmitInterval}} ms',
    },
  },
};
