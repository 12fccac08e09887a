export default {
  title: 'Network optimization',
  hint: 'Network optimization',
  button: 'Network optimization',
} as const;
