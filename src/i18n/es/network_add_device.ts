export default {
  title: 'Añadir dispositivo',
  tip: 'Consejo',
  tip_description:
    'La app solo encuentra dispositivos que tienen corriente y aún no pertenecen a ninguna red. ¿El tuyo ya se ha usado? Restablécelo primero.',
  asleep:
    '¿Falta un interruptor o un sensor? Pulsa uno de sus botones o mueve la mano delante de él para despertarlo.',
  scanning: {
    environment: 'Buscando dispositivos cerca de ti...',
    empty: 'No se encontraron dispositivos nuevos',
    empty_placeholder: {
      description: 'No se encontraron dispositivos',
      button: 'Buscar otra vez',
    },
  },
};
