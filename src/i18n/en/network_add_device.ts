export default {
  title: 'Add device',
  tip: 'Tip',
  tip_description:
    'The app finds only devices that are switched on and not part of a network yet. Was yours in use before? Reset it first.',
  asleep:
    'Is a switch or sensor missing? Press any of its buttons, or move your hand in front of it, to wake it up.',
  scanning: {
    environment: 'Looking for devices close to you...',
    empty: 'No new devices found',
    empty_placeholder: {
      description: 'No devices found',
      button: 'Search again',
    },
  },
} as const;
