export default {
  activate_button_label: 'Activar',
  export_popup_label: 'Compartir red',
  active_label: 'Activa',
  local: 'Mis redes',
  archived: 'Redes archivadas',
  reset: {
    button_label: 'Restablecer la app',
    alert: {
      title: '¿Restablecer la app?',
      description:
        'Se eliminarán todas las redes de este teléfono. Esto no se puede deshacer. Para conservar una red, compártela antes.',
    },
  },
  device: {
    update: {
      device_button: 'Actualizar dispositivos',
    },
  },
  empty: {
    placeholder: 'Aún no hay redes',
  },
  options: {
    create: {
      title: 'Crear red',
      description: 'Empezar con una red nueva',
    },
    import: {
      title: 'Importar red',
      description: 'Abrir un archivo .linvo',
    },
    scan: {
      title: 'Escanear código QR',
      description: 'Descargar una red preparada',
    },
    synchronize: {
      title: 'Sincronizar red',
      description: 'Cargar una red de la nube',
    },
  },
  rooms: {
    common: 'Habitaciones frecuentes',
    others: 'Otras habitaciones',
    custom: {
      title: 'Tus propias habitaciones',
      create: 'Añadir una habitación propia',
    },
  },
  create: {
    button: 'Crear red',
    success_description: 'Tu red está lista. Ahora añade tu primer dispositivo.',
    error: {
      title: 'Red no creada',
      description: 'Tu teléfono no pudo guardar la red. Libera espacio e inténtalo de nuevo.',
    },
  },
  share_error: {
    title: 'Red no compartida',
    description: 'No se pudo compartir el archivo. Libera espacio en tu teléfono e inténtalo de nuevo.',
  },
  open_error: {
    title: 'Red no abierta',
    description:
      'No se pudo leer esta red. Si alguien la ha compartido contigo o tienes un archivo de ella, impórtala otra vez.',
  },
};
