/**
 * Holds the Spanish texts for the start page: favorites, the setup checklist and cards for things
 * left to do. Checklist entries pair a title with one text per outcome, and batteries have a
 * third, `no_warning`, beside good and bad. Under `rooms.empty` the keys count rooms without
 * devices, so `none` is the good result and says that the rooms all have devices. A `count` of 1
 * belongs to `single` ("1 habitación no tiene dispositivos") and 3 to `multiple` ("3 habitaciones
 * no tienen dispositivos"), because noun and verb both change. Both forms contain the placeholder,
 * so the number must be passed in either case.
 */
export default {
  room_title: 'Habitaciones',
  empty_hint:
    'Aún no hay favoritos.\nMarca grupos, escenas y dispositivos como favoritos para reunirlos aquí',
  finish_installation: 'Finalizar la instalación',
  room_title_all: 'Todas las habitaciones',
  unconfigured_gateway: {
    title: 'Configurar el gateway',
    description: 'Se ha añadido un gateway a la red. El propietario de la red ya puede configurarlo',
    button: 'Empezar la configuración',
  },
  unlinked: {
    title: 'Vincular skill de Alexa',
    description: 'Vincula tu cuenta Linvo Cloud con Alexa para controlar tus dispositivos con la voz',
    button: 'Vincular skill de Alexa',
  },
  checklist: {
    unfinished: {
      title: 'Terminar de configurar dispositivos',
    },
    sensors: {
      title: 'Conectar sensores',
      connected: 'Todos los sensores están conectados',
      not_connected: 'Algunos sensores no están conectados',
    },
    batteries: {
      title: 'Revisar pilas',
      good_condition: 'Todas las pilas están bien',
      bad_condition: 'Hay que cambiar algunas pilas',
      no_warning: 'Sin avisos de pilas',
    },
    firmware: {
      title: 'Actualizar firmware',
      updated: 'Todos los dispositivos están al día',
      update_required: 'Algunos dispositivos necesitan una actualización',
    },
    rooms: {
      title: 'Añadir dispositivos a las habitaciones',
      empty: {
        none: 'Todas las habitaciones tienen dispositivos',
        single: '{{count}} habitación no tiene dispositivos',
        multiple: '{{count}} habitaciones no tienen dispositivos',
      },
    },
  },
  unfinished_device: {
    title: 'Configuración sin terminar',
    description: 'Uno de tus dispositivos aún no funciona porque su configuración se interrumpió.',
  },
  battery_infobox: {
    title: 'Cambiar la pila',
    description:
      'A uno de tus dispositivos se le está acabando la pila.\nCámbiala lo antes posible para que todo siga funcionando.',
    goto: 'Ir al dispositivo',
  },
  empty: {
    hint: 'Aquí aparecerán tus grupos, escenas y dispositivos favoritos.',
    button: 'Gestionar favoritos',
  },
  migration: {
    title: 'La migración no ha terminado',
    description: 'Aún quedan dispositivos por migrar. Termina la migración para usar todas las novedades.',
    button: 'Continuar',
  },
};
