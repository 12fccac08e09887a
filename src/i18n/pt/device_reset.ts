/**
 * Supplies the Portuguese texts for resetting a device picked from a list: help, confirmation,
 * sending and failure. Both uses of {{deviceName}} must keep that exact spelling, because the name
 * is filled in there.
 */
export default {
  title: 'Resetar dispositivo',
  help: {
    title: 'Ajuda',
    description:
      'Corte e religue a energia do dispositivo. Quando ele estiver na lista há pelo menos três segundos, toque nele. Usa pilhas? Mantenha um dos botões pressionado para que ele continue acordado.',
    button_title: 'Saiba mais',
  },
  question: {
    title: 'Resetar {{deviceName}}?',
    text: 'O dispositivo sairá da rede e esquecerá todas as configurações.',
  },
  sending: 'Enviando o comando para {{deviceName}}...',
  not_sent: 'O comando não foi enviado. Ligue o Bluetooth e toque novamente no dispositivo.',
};
