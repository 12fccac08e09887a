export default {
  title: 'Habitación',
  management: {
    title: 'Mis habitaciones',
    create: 'Crear habitación',
    add: 'Añadir habitación',
    name_placeholder: 'Nombre de la habitación',
    empty_placeholder: 'Esta habitación está vacía',
  },
  create: {
    button_title: 'Crear habitación',
  },
  delete: {
    title: 'Eliminar {{roomName}}',
    question: '¿Eliminar {{roomName}}?',
    description:
      'La habitación se eliminará para siempre. Si hay dispositivos en ella, primero eliges otra habitación para ellos.',
    abort_alert: {
      title: 'Espera, por favor',
      description:
        'La app aún está actualizando tus dispositivos. Espera a que termine y mantén la app abierta.',
    },
    progress: {
      prepare: 'Preparando',
      remove: {
        group: 'Eliminando la habitación',
      },
    },
    success: {
      description: 'La habitación se ha eliminado',
    },
  },
  move: {
    title: 'Mover dispositivos',
    select_all: 'Seleccionar todo',
    deselect_all: 'No seleccionar nada',
    move_to: 'Mover a',
    progress: {
      title: 'Moviendo los dispositivos',
      step1: 'Preparando el cambio',
      step2: 'Saliendo de {{ name }}',
      step3: 'Entrando en {{ name }}',
    },
    success: {
      title: '¡Misión cumplida!',
      subtitle: 'Los dispositivos están en su nueva habitación',
    },
    error: {
      title: 'Dispositivos no movidos',
      subtitle: 'No se pudieron mover los dispositivos. Inténtalo de nuevo.',
      device_subtitle: 'Aún no está del todo en esta habitación',
    },
    problems: {
      deleting: 'Algunos dispositivos aún no han salido de esta habitación',
    },
  },
};
