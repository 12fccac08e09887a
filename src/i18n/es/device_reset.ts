export default {
  title: 'Restablecer dispositivo',
  help: {
    title: 'Ayuda',
    description:
      'Corta la corriente del dispositivo y vuelve a darla. Cuando lleve al menos tres segundos en la lista, tócalo. ¿Funciona con pilas? Mantén pulsado uno de sus botones para que siga despierto.',
    button_title: 'Más información',
  },
  question: {
    title: '¿Restablecer {{deviceName}}?',
    text: 'El dispositivo saldrá de su red y olvidará todos sus ajustes.',
  },
  sending: 'Enviando la orden a {{deviceName}}...',
  not_sent: 'La orden no se envió. Activa el Bluetooth y vuelve a tocar el dispositivo.',
};
