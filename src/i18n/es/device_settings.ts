export default {
  title: 'Dispositivo',
  brightness: 'Brillo',
  temperature: 'Temperatura de color',
  color: 'Color',
  forget: 'Olvidar dispositivo',
  firmware: 'Firmware',
  bootloader: 'Firmware base',
  default_device_name: 'Dispositivo nuevo',
  edit_config: 'Reconfigurar',
  closet_activate: 'Iniciar motor',
  color_run: 'Ciclo de colores',
  upgrade: {
    title: 'Actualizar dispositivo',
    not_reachable: {
      title: 'Dispositivo sin conexión',
      hint: 'Comprueba que el dispositivo tenga corriente y acércate a él.',
    },
    indirect: {
      title: 'Sin conexión directa',
      hint: 'El dispositivo solo responde a través de otros. Acércate a él e inténtalo de nuevo. Si no funciona, puede que otro teléfono esté conectado a él: cierra la app en ese teléfono.',
    },
    low_battery: {
      title: 'Pila demasiado baja',
      hint: 'Cambia o carga la pila e inténtalo de nuevo.',
    },
    not_possible: {
      title: 'No se puede actualizar',
      hint: 'La app no puede actualizar este dispositivo. Puedes seguir usándolo tal como está.',
    },
  },
  header_device: {
    name: 'Nombre del dispositivo',
  },
  controls: {
    on: 'Encendido',
    off: 'Apagado',
    unreachable: 'Sin conexión',
    unreachable_hint:
      'Comprueba que el dispositivo tenga corriente. Si se ha restablecido, añádelo de nuevo. Si se ha cambiado en otro teléfono, vuelve a compartir la red desde allí.',
  },
  check: {
    battery: {
      default: 'Revisar pila',
      status: {
        title: 'Estado de la pila',
        description: {
          full: 'La pila está bien',
          empty: 'Queda poca pila. Cámbiala pronto.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: '¿Eliminar {{type}}?',
      text: 'El dispositivo se quitará de tu red y se restablecerá. Después podrás añadirlo de nuevo.\n\n¿Funciona con pilas? Mantén pulsado uno de sus botones para despertarlo.',
    },
    unreachable_popup: {
      Button: 'Eliminar de todos modos',
      title: 'Dispositivo sin conexión',
      text: 'Comprueba que el dispositivo tenga corriente y acércate a él. ¿Funciona con pilas? Mantén pulsado uno de sus botones.\nSi prefieres olvidar el dispositivo, restablécelo a mano.',
    },
  },
  not_controllable:
    'La app no puede controlar este dispositivo. Su nombre y sus ajustes se cambian en el menú de arriba.',
  curtain_position: 'Posición',
  forget_popup: {
    title: '¿Olvidar {{type}}?',
    text: 'El dispositivo se quitará de la app, pero conserva su configuración. Restablécelo a mano antes de volver a añadirlo: su manual explica cómo.',
    confirm: 'Olvidar',
  },
  lift: {
    up: 'Subir el televisor',
    down: 'Bajar el televisor',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Puertos',
    channel: 'Canal',
    save_config_button: 'Guardar configuración',
    which_devices: '¿Qué dispositivos están conectados?',
    firmware_to_low: 'Actualiza el firmware para configurar este dispositivo',
    update_device_version: 'Actualizar dispositivo',
    sensor: {
      title: 'Sensor',
      button: 'Conectar sensor',
      button_no_sensor: 'Sin sensor',
      port: 'Puerto de sensor',
      port_no_sensor: 'Puerto de sensor sin usar',
    },
    empty: {
      hint: 'Aquí aún no hay dispositivos configurados.\n¡Vamos a añadirlos!',
      slot: 'Libre',
      add_button: 'Añadir dispositivos',
      enocean_slot: 'Sin interruptor EnOcean',
      config: {
        title: 'Aún sin configurar',
        description: 'Añade los dispositivos conectados a los puertos.',
      },
    },
    no_config: {
      title: 'Aún sin configurar',
      description: 'Configurar',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Falta el aprendizaje',
    },
  },
  device_no_config: {
    title: 'Aún sin configurar',
    description: 'Configura este dispositivo antes de usarlo.',
  },
  alert_not_provisioned: {
    title: 'Este dispositivo aún no forma parte de tu red',
    button: 'Añadir dispositivo',
  },
  battery_powered: {
    error: 'La pila está agotada. Cámbiala.',
    warning: 'Queda poca pila. Cámbiala pronto.',
    selection: {
      default: '¿Qué debe controlar?',
      none: 'Nada',
      none_description: 'El interruptor no controla ningún dispositivo',
      group: {
        title: 'Grupo',
        description: 'El interruptor controla un grupo',
        on: 'Encender',
        off: 'Apagar',
        on_description: 'Enciende el grupo',
        off_description: 'Apaga el grupo',
      },
    },
    select: {
      group: {
        default: 'Elegir un grupo',
        title: 'Grupo',
        description: 'Los dispositivos que controla el interruptor',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Nada',
    group: 'Grupo',
    self: 'Este Lighting Pad',
    none_description: 'El sensor no controla ninguna luz',
    group_description: 'El sensor controla un grupo',
    self_description: 'El sensor controla sus propias luces',
    disable_sensor: 'Desactivar sensores',
    enable_sensor: 'Activar sensores',
    control_replacement:
      '¿Quieres que controle otra cosa?\nUsa el icono de cambio en la sección «Controles».',
  },
  remote: {
    behaviour: {
      scene_title: 'Comportamiento del mando',
      section_title: 'Botón central',
      toggle: {
        title: 'Alternar',
        hint: 'Las luces encendidas se apagan y las apagadas se encienden',
      },
      alternate: {
        title: 'Conmutación fija',
        hint: 'La primera pulsación enciende el grupo y la siguiente lo apaga',
      },
      v2: {
        section_title: 'Botón central',
        alternate_hint: 'Una pulsación corta enciende el grupo y una larga lo apaga',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Ajustes',
    action: 'Acción',
    after_run_time: 'Tras el retardo de apagado',
    motion_detected: 'Al detectar movimiento',
    selection: {
      group_description: 'El sensor controla un grupo',
    },
    brightness: {
      title: 'Umbral de luminosidad',
      subtitle_active: 'Solo enciende si está lo bastante oscuro',
      subtitle_inactive: 'Enciende con cualquier luminosidad',
      range_night: 'Noche, 1–20 %',
      range_dusk: 'Crepúsculo, 20–75 %',
      range_roomlight: 'Luz de interior, 75–90 %',
      range_daylight: 'Luz de día, más del 90 %',
    },
    runtime: {
      title: 'Retardo de apagado',
      description: 'Cuánto tiempo siguen encendidos los dispositivos tras el último movimiento',
    },
    fadeOff: {
      title: 'Tiempo de atenuación',
      description: 'Cuánto tardan las luces en bajar de intensidad al apagarse',
    },
    onDelay: {
      title: 'Retardo de encendido',
      description: 'Cuánto espera el sensor antes de encender los dispositivos',
    },
  },
  color_effects: {
    title: 'Efectos de color',
    start_button: 'Iniciar ciclo de colores',
    stop_button: 'Detener ciclo de colores',
    speed: {
      slow: 'Lento',
      fast: 'Rápido',
      time_label: '{{seconds}} segundos por ciclo de colores',
      default: 'Normal',
      description: 'Velocidad',
    },
  },
  gateway: {
    setup:
      'El gateway forma parte de esta red.\n\nCuando entregues la red, el propietario pasa al modo de control y termina allí la configuración vinculando una cuenta de Amazon.',
    limitation: {
      title: 'Un gateway por red',
      description: 'Esta red ya tiene un gateway. Elimínalo antes de añadir otro.',
    },
  },
  shutter: {
    up: 'Subir',
    down: 'Bajar',
  },
  socket: {
    power: 'Encender o apagar',
  },
  information: {
    title: 'Datos del dispositivo',
    up_to_date: 'Tu dispositivo está al día',
    update_available: 'Hay una actualización para tu dispositivo',
    version_unknown: 'Aún no se conoce la versión del firmware',
    firmware: 'Versión del firmware: {{version}}',
    bootloader: 'Versión del firmware base: {{version}}',
  },
  settings: {
    title: 'Ajustes',
    settings_section: 'Ajustes',
    information_section: 'Información',
    ble: {
      title: 'Conexión Bluetooth',
      connected: 'Conectado',
      not_connected: 'Sin conectar',
      connect: 'Conectar',
      disconnect: 'Desconectar',
    },
    limits: {
      title: 'Límites',
      help: 'Cada dispositivo tiene sitio para un número fijo de grupos, escenas y programas. Cuando llegue a un límite, quítalo de uno de ellos antes de añadirlo a otro.',
    },
  },
  enocean: {
    add: 'Añadir interruptor EnOcean',
  },
  move: {
    title: 'Mover a otra habitación',
  },
  flap_fitting: {
    unconfigured: 'Esta puerta abatible aún no está configurada.\n¡Empecemos!',
    door_type: {
      title: 'Tipo de puerta',
      wood: 'Madera',
      glass: 'Vidrio',
    },
    settings: {
      title: 'Ajustes del dispositivo',
      blocking_time: {
        title: 'Tiempo de bloqueo',
        description: 'Cuánto tiempo permanece bloqueado el herraje',
      },
      hold_open_time: {
        title: 'Tiempo de apertura',
        description: 'Cuánto tiempo mantiene el herraje la puerta abierta',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Cambiar disposición',
      title: 'Disposición',
      configure: 'Configurar',
      reconnect: 'Con otra disposición, tendrás que volver a conectar los botones.',
      singleGangButtons: '2 botones',
      singleGangRocker: 'Basculante',
      doubleGangButtonsButtons: '2 botones + 2 botones',
      doubleGangRockerButtons: 'Basculante + 2 botones',
      doubleGangButtonsRocker: '2 botones + basculante',
      doubleGangRockerRocker: 'Basculante + basculante',
    },
  },
  jung_sensor: {
    run_time_active: 'Apaga la luz tras el último movimiento',
    run_time_inactive: 'Solo enciende la luz',
    advanced_section: 'Ajustes avanzados',
    sensitivity: {
      title: 'Sensibilidad',
      description: 'Con qué facilidad reacciona el sensor al movimiento',
    },
    advanced: {
      testMode: {
        description: 'Prueba dónde te ve el sensor. El modo de prueba termina solo a los 5 minutos.',
        activate: 'Iniciar modo de prueba',
        stop: 'Detener modo de prueba',
      },
      alarmMode: {
        description: 'Enciende las luces una y otra vez mientras el sensor detecta movimiento.',
        activate: 'Iniciar modo de alarma',
        stop: 'Detener modo de alarma',
      },
    },
  },
  debug_device: {
    title: 'Depurar dispositivo',
  },
  debug_node: {
    title: 'Depurar nodo',
  },
  debug_model: {
    title: 'Depurar modelo',
  },
  permanent_power: {
    state: 'Siempre encendido',
    label: 'Corriente',
  },
};
