export default {
  loading: 'Configuration du réseau',
};
