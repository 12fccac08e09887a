/**
 * Holds the Norwegian texts for a device's publishing settings. The interval text has ms written
 * right behind its placeholder, so retransmitInterval has to be a bare number of milliseconds.
 */
export default {
  header: 'Avanserte innstillinger',
  publish: {
    none_description: 'Ingen gruppe',
    state: {
      header: 'Publiser statusendringer',
      description: 'Til gruppen:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Innstillinger for gjentatt publisering',
      count: 'Antall publiseringer med retransmisjon: {{retransmitCount}}',
      interval: 'Offentliggjør retransmisjonsintervall: {{retransmitInterval}}ms',
    },
  },
};
