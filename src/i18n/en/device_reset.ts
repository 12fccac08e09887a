/**
 * Words the reset of a device in English, from finding it in the list through the confirmation
 * question to sending the command; `{{deviceName}}` has to be supplied for both the question and
 * the sending message.
 */
export default {
  title: 'Reset device',
  help: {
    title: 'Help',
    description:
      'Switch the device off and on again. When it has been in the list for at least three seconds, tap it. Battery-powered device? Press and hold any of its buttons to keep it awake.',
    button_title: 'Get more information',
  },
  question: {
    title: 'Reset {{deviceName}}?',
    text: 'The device will leave its network and forget all its settings.',
  },
  sending: 'Sending the command to {{deviceName}}...',
  not_sent: "The command wasn't sent. Turn on Bluetooth, then tap the device again.",
} as const;
