export default {
  skip: 'Pular',
  title: {
    screen0: 'Boas-vindas ao Linvo Mesh',
    screen1: 'Controle suas luzes e móveis pelo telefone',
    screen2: 'O clima certo para cada momento',
  },
};
