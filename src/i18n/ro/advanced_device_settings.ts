export default {
  header: 'Setări avansate',
  publish: {
    none_description: 'Niciun grup',
    state: {
      header: 'Raportează schimbările de stare',
      description: 'Către grupul:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Repetarea raportărilor',
      count: 'Numărul de retransmisii pentru publicare: {{retransmitCount}}',
      interval: 'Interval de retransmitere al setărilor: {{retransmitInterval}}ms',
    },
  },
};
