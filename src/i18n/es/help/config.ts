export default {
  zentrio: {
    title: 'Configurar Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Elegir qué está conectado',
      text: `# ¿Qué está conectado?
1. Abre la página de la caja y toca **Añadir dispositivos**.
2. Elige qué está conectado a cada puerto.
3. Toca **Siguiente**.`,
    },
  },
  wallswitch: {
    title: 'Configurar interruptor de pared',
    subtitle: 'Interruptor de pared',
    description1: {
      title: 'Elegir qué controla',
      text: `# ¿Qué debe controlar el interruptor?
1. Abre la página del interruptor y toca **Configuración rápida**.
2. Elige un grupo o una habitación.
3. Mantén pulsado cualquier botón para despertar el interruptor.`,
    },
  },
  two_channel_interface: {
    title: 'Configurar interfaz de 2 canales',
    subtitle: 'Interfaz de 2 canales',
    description1: {
      title: 'Elegir qué controla',
      text: `# ¿Qué deben controlar tus interruptores?
1. Abre el elemento de las dos entradas.
2. Toca **Configuración rápida** y elige un grupo o una habitación.`,
    },
  },
  four_channel_interface: {
    title: 'Configurar interfaz de 4 canales',
    subtitle: 'Interfaz de 4 canales',
    description1: {
      title: 'Elegir qué controla',
      text: `# ¿Qué deben controlar tus pulsadores?
1. Abre la interfaz y toca **Configuración rápida**.
2. Elige un grupo o una habitación.
3. Mantén pulsado un pulsador para despertar la interfaz.`,
    },
  },
  remote: {
    title: 'Configurar mando',
    subtitle: 'Mando',
    description1: {
      title: 'Elegir qué controla',
      text: `# ¿Qué debe controlar el mando?
1. Abre la página del mando y elige un canal.
2. Toca **Conectar** y elige un grupo o una habitación.
3. Mantén pulsado cualquier botón para despertar el mando.`,
    },
  },
  sensors: {
    title: 'Configurar sensores',
    subtitle: 'Sensores',
    description1: {
      title: 'Elegir qué controlan',
      text: `# ¿Qué debe controlar el sensor?
1. Abre la página del sensor y toca **Conectar**.
2. Elige un grupo, una habitación o algunos dispositivos.`,
    },
  },
  furniture_switch: {
    title: 'Configurar interruptor de mueble',
    subtitle: 'Interruptor de mueble',
    description1: {
      title: 'Elegir qué controla',
      text: `# ¿Qué debe controlar el interruptor de mueble?
1. Abre la página del interruptor de mueble y toca **Conectar**.
2. Elige un grupo o una habitación.
3. Mantén pulsado cualquier botón para despertar el interruptor de mueble.`,
    },
  },
  motion_sensor: {
    title: 'Configurar sensor de movimiento',
    subtitle: 'Sensor de movimiento',
    description1: {
      title: 'Elegir qué controla',
      text: `# ¿Qué debe controlar el sensor de movimiento?
1. Abre la página del sensor y toca **Conectar**.
2. Elige un grupo o una habitación.
3. Mueve la mano delante del sensor para despertarlo.`,
    },
  },
  enocean_switch: {
    title: 'Interruptor EnOcean',
    subtitle: 'Añadir un interruptor EnOcean',
    description1: {
      title: 'Aprendizaje del interruptor',
      text: `Los interruptores EnOcean no necesitan pila: al pulsar un botón se genera la energía para enviar una señal. No pueden entrar ellos mismos en la red Mesh. Un dispositivo cercano conectado a la corriente, como una caja, recibe su señal y la reenvía.

Para añadir un interruptor, abre la pestaña **Dispositivos** en el modo de instalación. Toca **Añadir dispositivo** o el signo más y después **Añadir interruptor EnOcean**. Verás este botón en cuanto tu red tenga un dispositivo que pueda recibir la señal. Elige tu interruptor, su nombre y su habitación, y después el dispositivo que debe recibir su señal. Pon el interruptor cerca de ese dispositivo.

Ahora escanea el código QR de la parte trasera del interruptor. Si no puedes, toca **¿Sin código QR? Usa los botones** y pulsa el botón como se indica. Al final, pulsa el botón resaltado para que el interruptor sepa qué lado va arriba.

El interruptor ya está en tu lista de dispositivos. Ábrelo y elige qué controlan sus botones, igual que en un interruptor de pared.`,
    },
  },
  quendra: {
    title: 'Configurar Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Elegir qué está conectado',
      text: `# ¿Qué está conectado?
1. Abre la página de la caja y toca **Añadir dispositivos**.
2. Elige qué está conectado a cada puerto.
3. Toca **Siguiente**.`,
    },
  },
};
