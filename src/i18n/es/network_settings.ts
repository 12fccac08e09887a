export default {
  suggestions: 'Sugerencias',
  new_title: 'Red nueva',
  suggestion_back: ' (red)',
  forget_button: 'Olvidar red',
  forget: {
    only_one: 'Es la única red de este teléfono. Añade otra primero.',
    title: '¿Olvidar la red?',
    description: 'La red se quitará de este teléfono.',
    success: 'La red se ha quitado de este teléfono',
    error: {
      title: 'La red sigue en este teléfono',
      description: 'No se pudo leer la red y sigue en este teléfono. Inténtalo de nuevo.',
    },
    description_extended:
      'Si olvidas «{{name}}», desaparece de este teléfono y ya no podrás controlar sus dispositivos. Para conservarla, compártela antes.',
    button: {
      cancel: 'Cancelar',
      confirm: 'Olvidar',
    },
  },
  firmware_section: {
    title: 'Versión del firmware',
    some: {
      outdated: 'Algunos dispositivos necesitan una actualización',
      outdated_description: 'Actualízalos a la versión {{version}} para usar todas las funciones',
    },
    all_updated: {
      title: 'Todos los dispositivos están al día',
      description: 'Disfruta de Orvanta Linvo Mesh versión {{version}}',
    },
  },
  assistant: {
    section_title: 'Asistente de optimización',
    done: {
      title: 'Tu red está optimizada',
      hint: 'No queda nada por hacer',
    },
    optimize: {
      title: 'Optimiza tu red',
      hint: 'Hay mejores ajustes de conexión',
      button: 'Optimizar',
    },
  },
  manual: {
    bootloader_update_title: 'Actualizar el firmware base de tus dispositivos',
    resettable_title: 'Buscar dispositivos que se puedan restablecer',
    update_title: 'Buscar dispositivos en modo de actualización',
  },
  input: {
    name_label: 'Nombre de la red',
    location: {
      label: 'Ubicación',
      placeholder: 'Por ejemplo, Casa',
    },
  },
  transmit: {
    count: 'Transmisiones en la red: {{transmitCount}}',
    interval: 'Intervalo de transmisión de la red: {{interval}}',
    button: 'Ajustar la transmisión',
  },
  relay: {
    count: 'Reenvíos: {{relayCount}}',
    interval: 'Intervalo de reenvío: {{interval}}',
    button: 'Ajustar el reenvío',
  },
  archive: {
    title: 'Archivar',
  },
  unarchive: {
    title: 'Desarchivar',
  },
};
