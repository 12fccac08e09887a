export default {
  title: 'Conexão mais rápida disponível',
  hint: 'Atualize as configurações de conexão dos dispositivos para que eles reajam mais rápido e de forma mais confiável.',
  button: 'Otimizar rede',
};
