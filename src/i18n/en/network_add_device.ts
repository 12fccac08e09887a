export default {
  title: 'Network add device',
  tip: 'Tip',
  tip_description: 'Tip description',
  scanning: {
    environment: 'Environment',
    empty: 'Empty',
    empty_placeholder: {
      description: 'Empty placeholder',
      button: 'Empty placeholder',
    },
  },
} as const;
