export default {
  title: 'Adicionar dispositivo',
  tip: 'Dica',
  tip_description:
    'O aplicativo encontra somente dispositivos que têm energia e ainda não fazem parte de uma rede. O seu já foi usado? Resete-o primeiro.',
  asleep:
    'Falta um interruptor ou sensor? Pressione um dos botões ou mova a mão na frente dele para acordá-lo.',
  scanning: {
    environment: 'Procurando dispositivos perto de você...',
    empty: 'Nenhum dispositivo novo encontrado',
    empty_placeholder: {
      description: 'Nenhum dispositivo encontrado',
      button: 'Procurar novamente',
    },
  },
};
