export default {
  export: {
    title: 'Finalizar la instalación',
    share: {
      headline: 'Compartir la red',
      description: 'Envía la red a otras personas para que también puedan usarla',
    },
    control: {
      headline: 'Pasar al modo de control',
      description: 'Quédate en esta red para probarla y usarla tú',
    },
    leave: {
      headline: 'Salir de la red',
      description: 'Abre otra red o crea una nueva',
    },
  },
  empty: {
    title: 'Aún no hay dispositivos.\n¡Añade el primero!',
    add: 'Añadir dispositivo',
  },
};
