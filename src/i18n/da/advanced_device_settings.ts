/**
 * Danish wording for how a device reports status changes to a group and how often it repeats them;
 * "ms" is written into the interval text, so {{retransmitInterval}} must be a plain number of
 * milliseconds.
 */
export default {
  header: 'Avancerede indstillinger',
  publish: {
    none_description: 'Ingen gruppe',
    state: {
      header: 'Send statusændringer',
      description: 'Til gruppen:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Gentagne statusmeddelelser',
      count: 'Antal gentagelser af statusmeddelelser: {{retransmitCount}}',
      interval: 'Interval for statusmeddelelser: {{retransmitInterval}} ms',
    },
  },
};
