export default {
  loading: 'Configuring network',
} as const;
