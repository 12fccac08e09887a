export default {
  title: 'Actualizar dispositivo',
  search: 'Buscando el dispositivo',
  successful: 'Actualización completada',
  failure: 'Error de actualización',
  location: 'Ve hasta el dispositivo',
  time: 'Espera a la actualización',
  procedure_overview: 'Cómo funciona',
  search_hint: 'Espera a que se conecte',
  successful_hint: '¡Disfruta de tu dispositivo actualizado!',
  failure_hint: 'El dispositivo no se actualizó. Inténtalo de nuevo.',
  toast_progress: 'Actualizando...',
  location_hint: 'Tu dispositivo está aquí: ',
  time_hint:
    'Tarda unos dos minutos. Mientras tanto, el dispositivo puede apagarse y encenderse, y no responde. Mantén la app abierta.',
  news: {
    title: 'Novedades',
    hint: 'La versión {{to}} sustituye a la {{from}} y hace que el dispositivo sea más fiable. Sus ajustes se conservan.',
  },
  prepare: {
    title: 'Preparar el dispositivo',
    hint: 'El dispositivo pasa solo al modo de actualización',
  },
  found: {
    title: 'Dispositivo encontrado',
    hint: 'Quédate cerca del dispositivo',
    unknown_name: 'Dispositivo desconocido',
  },
  execute: {
    title: 'Actualizar firmware',
    bootloader: 'Actualizar firmware base',
    hint: 'Espera a que se actualice el firmware',
    bootloader_hint: 'Espera a que se actualice el firmware base',
  },
  placeholder: {
    title: 'No se encontraron dispositivos',
    description: 'No hay dispositivos cerca de ti.',
  },
  complete_multiple: {
    room: '¡Listo!',
    button: 'Listo',
    room_hint: 'Al día: {{room}}',
    battery: {
      devices: 'Dispositivos con pilas',
      devices_hint: '{{done}} de {{total}} actualizados',
    },
    power: {
      devices: 'Dispositivos conectados a la corriente',
    },
  },
  fast: {
    successful: 'Ya está al día',
    successful_hint: 'El dispositivo tiene el firmware más reciente',
  },
  restore: {
    config: 'Restaurar la configuración',
    config_hint: 'El dispositivo recupera su configuración anterior',
  },
  migrate: {
    config: 'Actualizar la configuración',
    config_hint: 'La configuración se adapta al nuevo firmware',
  },
  total: {
    title: 'Paso actual',
    progress: 'Progreso total: {{percent}}',
    label: 'Dispositivos actualizados: {{done}} de {{total}}',
    update: {
      prepare_step: 'Preparar el dispositivo',
      bootloader_step: 'Actualizar firmware base',
      firmware_step: 'Actualizar firmware',
    },
  },
  battery_label: {
    title: 'Dispositivos con pilas',
    description:
      'Mantén despierto el dispositivo: pulsa uno de sus botones sin soltarlo hasta que termine la actualización.',
  },
  button: {
    start: 'Empezar la actualización',
  },
  provisioning: {
    title: 'Actualización necesaria',
    subtitle: 'Actualiza ahora el dispositivo para que funcione bien y con fiabilidad en tu red.',
    button: 'Actualizar dispositivo',
  },
  settings: {
    title: 'Dispositivos en modo de actualización',
  },
  loading: {
    title: 'Actualizando el dispositivo',
    step1: 'Conectando con el dispositivo',
    step2: 'Actualizando el dispositivo',
    step3: 'Comprobando la actualización',
  },
  success: {
    title: '¡Actualización completada!',
    description: 'El dispositivo se ha actualizado',
  },
};
