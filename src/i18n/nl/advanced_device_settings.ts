/**
 * Supplies the Dutch texts for a device's status reporting to a group and its repeats. The unit
 * follows {{retransmitInterval}} directly, so 50 shows as "50ms" and the value must be in
 * milliseconds.
 */
export default {
  header: 'Geavanceerde instellingen',
  publish: {
    none_description: 'Geen groep',
    state: {
      header: 'Statuswijzigingen melden',
      description: 'Aan de groep:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Herhaling van statusmeldingen',
      count: 'Aantal keer opnieuw publiceren: {{retransmitCount}}',
      interval: 'Interval voor de vernieuwde overdrachten {{retransmitInterval}}ms',
    },
  },
};
