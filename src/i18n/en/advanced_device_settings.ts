/**
 * Supplies the English texts for a device's publish settings. The state description ends in a
 * colon and space, leaving room for a group name; none_description covers having none.
 */
export default {
  header: 'Advanced settings',
  publish: {
    none_description: 'No group',
    state: {
      header: 'Publish state changes',
      description: 'To the group: ',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Publish retransmission settings',
      count: 'Publish retransmission count: {{retransmitCount}}',
      interval: 'Publish retransmission interval: {{retransmitInterval}}ms',
    },
  },
} as const;
