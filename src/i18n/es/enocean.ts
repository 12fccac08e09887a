export default {
  add_title: 'Añadir interruptor EnOcean',
  add_button: 'Añadir interruptor EnOcean',
  selection: {
    title: 'EnOcean',
    description:
      'Los interruptores EnOcean funcionan sin cables ni pilas. Un interruptor doble tiene dos teclas basculantes juntas.',
    single: 'Interruptor EnOcean',
    double: 'Interruptor doble EnOcean',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Nombre del interruptor',
  },
  position: {
    title: 'Posición',
    instructions:
      'Pon el interruptor donde quieras usarlo.\nTiene que estar cerca del dispositivo que recibe su señal.',
  },
  parent: {
    title: 'Dispositivo receptor',
    description: '¿Qué dispositivo debe recibir la señal del interruptor? Elige uno que esté cerca.',
    config_error: 'Este dispositivo no admite interruptores EnOcean',
    almost: 'Ya casi está',
    ready: 'El dispositivo ya puede recibir la señal de un interruptor. Ahora indícale cuál es el tuyo.',
    count: 'Interruptores EnOcean: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Escanear código QR',
    instructions: 'Escanea el código QR de la parte trasera del interruptor',
    teach_in_instead: '¿Sin código QR? Usa los botones',
    teaching: 'Añadiendo el interruptor...',
    wrong_code: 'Este código es de otra cosa. Escanea el de la parte trasera del interruptor.',
    no_answer: 'El dispositivo receptor no respondió. Escanea el código otra vez.',
  },
  teach_in: {
    title: 'Aprendizaje',
    instructions_single:
      'Mantén pulsado dos veces el botón superior, durante el tiempo que se indica aquí. Si la app no avanza, repítelo.',
    instructions_double:
      'Mantén pulsado dos veces el botón superior izquierdo, durante el tiempo que se indica aquí. Si la app no avanza, repítelo.',
    seconds: '{{seconds}} segundos',
    second: '1 segundo',
    scan_instead: 'Escanear el código QR',
  },
  orientation: {
    title: 'Orientación',
    missing: 'Al interruptor le falta una pulsación para funcionar',
    instructions: 'Pulsa el botón resaltado para que el interruptor sepa qué lado va arriba',
  },
  room: {
    title: 'Habitación',
  },
};
