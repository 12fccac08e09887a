export default {
  loading: 'Configurazione della rete',
};
