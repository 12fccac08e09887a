export default {
  title: 'Añadir dispositivo',
  error_retry_button: 'Reintentar',
  connection_error: {
    title: 'Error de conexión',
    instructions: `Comprueba lo siguiente:
- ¿Está tu teléfono cerca del dispositivo? No lo muevas.
- ¿Tiene corriente el dispositivo?
- ¿Funciona con pilas? Pulsa uno de sus botones para despertarlo.
- ¿Parpadea su LED con regularidad?`,
  },
  configuration_error: {
    title: 'Error de configuración',
    instructions:
      'No se pudo terminar la configuración. Inténtalo de nuevo. Si no ayuda, restablece el dispositivo.',
    unconfigured:
      'La configuración de este dispositivo no se terminó. Inténtalo de nuevo o elimina el dispositivo.',
  },
  v3: {
    naming: {
      placeholder: 'Nombre: {{deviceDefaultName}}',
      unique_warning_label: 'Ya hay un dispositivo con este nombre',
    },
    room: {
      title: 'Elegir una habitación',
      button: 'Añadir a la red',
    },
  },
  device: {
    notification_complete: 'Dispositivo añadido',
  },
  loading: {
    step_1: 'Conectando con el dispositivo',
    step_2: 'Recibiendo los datos del dispositivo',
    step_3: 'Configurando el dispositivo',
    abort_alert: {
      title: 'Espera, por favor',
      description:
        'Si paras ahora, el dispositivo puede quedar inservible. Espera a que termine y mantén la app abierta.',
    },
  },
  provisioning_error: {
    title: 'Dispositivo no añadido',
    instructions:
      'No se pudo añadir el dispositivo a tu red. Acerca el teléfono e inténtalo de nuevo. Si no ayuda, restablece el dispositivo.',
  },
  returning: {
    title: '¿Es tu dispositivo?',
    description:
      'Parece que {{deviceName}} ha vuelto, pero con una identidad nueva. Responde que sí solo si nadie más está configurando un dispositivo cerca en este momento: recibirá las claves de tu red. Tu respuesta vale para todos los dispositivos que vuelvan ahora.',
    own: 'Sí, es mío',
    foreign: 'No',
    waiting: 'Espera tu respuesta',
    waiting_hint: 'Puede que el dispositivo haya vuelto. Di si es tuyo para que la app pueda continuar.',
  },
};
