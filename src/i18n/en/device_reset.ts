export default {
  title: 'Device reset',
  help: {
    title: 'Help',
    description: 'Help',
    button_title: 'Button title',
  },
} as const;
