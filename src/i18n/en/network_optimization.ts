export default {
  title: 'Faster connection available',
  hint: 'Update the connection settings of your devices, so that they react faster and more reliably.',
  button: 'Optimize network',
} as const;
