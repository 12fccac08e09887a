export default {
  loading: 'Configurando la red',
};
