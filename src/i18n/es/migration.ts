export default {
  title: 'Migración',
  info: {
    title:
      'Tus dispositivos necesitan una actualización para esta versión de la app. Después podrás usar todas las novedades.',
    hint: 'Según el tamaño de tu red, puede tardar un poco.',
    features: {
      look: 'Una app más bonita y más cómoda',
      cloud: 'Linvo Cloud y Alexa',
      scheduling: 'Programas y ciclos de colores',
      scenes: 'Escenas con dispositivos de todas tus habitaciones',
    },
  },
  wallswitch: {
    title: 'Cambios en los interruptores de pared',
    subtitle:
      'Hasta ahora, la misma pulsación encendía y apagaba un grupo. Después de la actualización hay dos acciones separadas: una enciende el grupo y la otra lo apaga.\nAsí tus luces hacen siempre lo que esperas.',
  },
  location: {
    title: 'Ve a la habitación',
    room: 'Habitación: {{roomName}}',
    subtitle: 'Entra en esta habitación para que tu teléfono tenga la mejor conexión con sus dispositivos.',
    confirm: 'Ya estoy',
  },
  room: {
    title: 'Elegir una habitación',
    updated: 'Actualizada',
    updated_count: 'Actualizados ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Aún sin actualizar',
    progress: 'Actualizando...',
    error: 'Error de actualización. Toca para reintentar.',
    low_battery: 'Pila demasiado baja',
  },
  loading: {
    title: 'Actualizando {{roomName}}',
    all: 'Actualizar todo',
    stop: 'Parar después de este dispositivo',
    tasks: {
      prepare: 'Preparando la actualización',
      update: 'Actualizando el dispositivo',
      migrate: 'Restaurando la configuración',
    },
    abort_alert: {
      title: 'Espera, por favor',
      description:
        'Si paras ahora, la red puede quedar inservible. Espera a que termine la actualización y mantén la app abierta.',
    },
  },
  success: {
    title: '¡Misión cumplida!',
    subtitle: 'Todos los dispositivos están actualizados en: {{roomName}}',
    configuration: 'La configuración de todos los dispositivos está actualizada en: {{roomName}}',
  },
  onboarding: {
    app: {
      title: '¡Te damos la bienvenida a la nueva app!\nTu red está al día. Echa un vistazo a las novedades.',
      button: 'Ver las novedades',
    },
    scenes: {
      title: 'Escenas',
      description:
        'Las escenas ya no pertenecen a un grupo. Ahora tienen su propia pestaña y pueden incluir dispositivos de todas tus habitaciones.',
    },
    home: {
      title: 'Inicio',
      description:
        'La página de inicio te lleva a tus habitaciones y dispositivos. Marca grupos, escenas y dispositivos como favoritos para encontrarlos allí.',
    },
    schedules: {
      title: 'Programas',
      description: 'Deja que tus luces se enciendan y se apaguen solas, a las horas que elijas.',
    },
  },
  configuration: {
    title: 'Algunas configuraciones cambian',
    description:
      'Para dejar sitio a novedades como los programas, ahora un dispositivo puede tener menos funciones a la vez. Por eso, EnOcean se desactivará aquí:',
    info: 'Para volver a añadir un interruptor EnOcean más adelante, usa menos puertos.',
    device_subtitle: 'Límite de configuración alcanzado',
  },
  furniture_sensor: {
    title: 'Cambios en los sensores de mueble',
    description: 'El sensor ya no puede activar una escena.\nElige un ambiente en su lugar.',
  },
  help: {
    title: 'Ayuda',
    description:
      'Quédate cerca del dispositivo que estás actualizando, comprueba que tenga corriente y desconecta de la red otras apps como Orvanta Linvo Mesh v1.',
    button_title: 'Más información',
  },
};
