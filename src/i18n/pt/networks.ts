export default {
  loading: 'Configurando a rede',
};
