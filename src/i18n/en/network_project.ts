export default {
  export: {
    title: 'Finish installation',
    share: {
      headline: 'Share network',
      description: 'Send the network to others, so that they can use it too',
    },
    control: {
      headline: 'Switch to control mode',
      description: 'Stay in this network to test it and use it yourself',
    },
    leave: {
      headline: 'Leave network',
      description: 'Open another network or create a new one',
    },
  },
  empty: {
    title: 'There are no devices yet.\nAdd your first one!',
    add: 'Add device',
  },
} as const;
