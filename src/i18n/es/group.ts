export default {
  naming_button_next: 'Siguiente',
  edition_success: 'El grupo se ha guardado',
  image_selection_title: 'Elegir una imagen',
  device_count: 'Dispositivos: {{deviceCount}}',
  settings_controls: {
    on: 'Encendido',
    off: 'Apagado',
  },
  creation: {
    success: 'El grupo está listo para usar',
    success_title: '¡Misión cumplida!',
    loading_abort_alert_description:
      'El grupo todavía se está guardando en sus dispositivos. Espera a que termine y mantén la app abierta.',
    unreachable: {
      no_connection: 'Dispositivos sin conexión',
      info: 'Algunos dispositivos no responden. Comprueba que tengan corriente y acércate a ellos.',
    },
  },
  deletion: {
    title: 'Eliminando grupo',
    success: 'El grupo se ha eliminado',
    success_title: '¡Misión cumplida!',
    loading_abort_alert_description:
      'El grupo todavía se está quitando de sus dispositivos. Espera a que termine y mantén la app abierta.',
    progress: {
      prepare: 'Preparando',
      remove: {
        devices: 'Quitando los dispositivos del grupo',
        group: 'Eliminando el grupo',
      },
    },
  },
  problems: {
    processing: 'A algunos dispositivos les falta un cambio',
  },
  existing: {
    title: 'Este grupo ya existe',
    description: 'Ya tienes un grupo con exactamente estos dispositivos. ¿Quieres usarlo?',
    create: 'Crear un grupo nuevo',
    connect: 'Usar este grupo',
  },
};
