export default {
  storage: 'Memoria',
  after_setup_quick_group: {
    title: '¿Conectarlo ahora?',
    description:
      'Elige los dispositivos que debe controlar tu nuevo interruptor. La app los reúne en un grupo.',
    hint: 'Puedes cambiarlo cuando quieras en la página del interruptor.',
    skip_button: 'Ahora no',
    start_button: 'Elegir dispositivos',
  },
  heading: {
    ports: 'Puertos',
    sensors: 'Sensores',
    enocean: 'EnOcean',
    sensors_empty: 'Sin sensores',
  },
  enocean: {
    qr_description: 'Escanea el código QR de la parte trasera del interruptor',
    detail: {
      device_id_title: 'ID del dispositivo',
      unlink_button: 'Desconectar interruptor',
      title: 'Interruptor EnOcean',
    },
    autocommission: {
      description:
        'Sigue los pasos de la imagen. El interruptor estará listo en cuanto el dispositivo reciba su señal.',
      wait_label: 'Esperando al interruptor...',
      button: {
        autocommission_instead: 'Usar el aprendizaje',
        qr_instead: 'Escanear el código QR',
      },
    },
    pairing: {
      title: 'Interruptor EnOcean',
      subtitle: 'Permite añadir un interruptor EnOcean a este dispositivo',
    },
    limit: {
      title: 'EnOcean no disponible',
      description:
        'Los puertos ocupan demasiada memoria para añadir un interruptor EnOcean. Usa menos puertos para hacerle sitio.',
    },
  },
  loading: {
    title: 'Configurando el dispositivo',
    step_1: 'Conectando con el dispositivo',
    step_2: 'Configurando el dispositivo',
    step_3: 'Recibiendo los datos del dispositivo',
    step_4: 'Terminando la configuración',
    optional: 'Opcional',
  },
  success: {
    title: '¡Misión cumplida!',
    description: 'El dispositivo está listo para usar en tu red',
  },
  removal: {
    title: '¿Eliminar de tu red?',
    text: 'Se eliminará de tu red, de sus grupos y de sus escenas: {{names}}',
  },
  wakeup: {
    title: 'Despertar {{deviceName}}',
    remote: 'Mantén pulsado cualquier botón del mando hasta que se conecte.',
    wallswitch: 'Mantén pulsado cualquier botón del interruptor hasta que se conecte.',
    furnitureSwitch: 'Mantén pulsado cualquier botón del interruptor de mueble hasta que se conecte.',
    furnitureSensor: 'Mueve la mano delante del sensor de mueble hasta que se conecte.',
  },
  sensor_port: {
    enable: 'Puerto de sensor',
    info: 'Actívalo si hay un sensor conectado',
  },
};
