/**
 * Provides Polish texts for a device's state reporting and its repeated transmissions. The state
 * description ends in a colon because a group is expected after it, with none_description as the
 * wording for no group. The unit is fixed in the text, so retransmitInterval must be in
 * milliseconds: 50 reads '50ms'.
 */
export default {
  header: 'Ustawienia zaawansowane',
  publish: {
    none_description: 'Bez grupy',
    state: {
      header: 'Zgłaszaj zmiany stanu',
      description: 'Do grupy:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Ponawianie zgłoszeń',
      count: 'Liczba ponownych transmisji: {{retransmitCount}}',
      interval: 'Interwał ponownego wysyłania publikacji: {{retransmitInterval}}ms',
    },
  },
};
