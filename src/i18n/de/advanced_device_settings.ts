/**
 * German texts for reporting status changes to a group and repeating those reports. The interval
 * text already contains 'ms', so {{retransmitInterval}} must be passed in milliseconds.
 */
export default {
  header: 'Erweiterte Einstellungen',
  publish: {
    none_description: 'Keine Gruppe',
    state: {
      header: 'Statusänderungen melden',
      description: 'An die Gruppe:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Wiederholte Statusmeldungen',
      count: 'Wiederholungen je Meldung: {{retransmitCount}}',
      interval: 'Abstand der Wiederholungen: {{retransmitInterval}} ms',
    },
  },
};
