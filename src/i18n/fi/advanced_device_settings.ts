/**
 * Labels a device's state publishing in Finnish. The interval text already ends in ms, so
 * retransmitInterval must be in milliseconds: 50 reads "50 ms".
 */
export default {
  header: 'Lisäasetukset',
  publish: {
    none_description: 'Ei ryhmää',
    state: {
      header: 'Julkaise tilamuutokset',
      description: 'Ryhmälle:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Tilaviestien toisto',
      count: 'Tilaviestien toistokerrat: {{retransmitCount}}',
      interval: 'Tilaviestien toistoväli: {{retransmitInterval}} ms',
    },
  },
};
