/**
 * Keeps the Spanish texts for warnings and banners, such as a lost network, Bluetooth or location
 * switched off, large groups and outdated firmware. `network.connecting` ends in a preposition and
 * needs a name after it; `connecting_default` is worded to fill that place, giving "Conectando con
 * tu red". For large groups the two titles are equal and the advice differs: separate on and off
 * buttons in `description`, a fixed switching option in `remote_description`. In `device_module`
 * one question serves both cases, with a title each for a remote channel and a wall switch button.
 */
export default {
  missmatch: 'La base de datos interna no coincide',
  dismiss: 'Ocultar',
  cancel: 'Cancelar',
  control_large: {
    group: {
      default: 'Atención: grupo grande',
      description:
        'Los grupos grandes responden mejor si usas botones separados para encender y apagar el grupo.',
      remote: 'Atención: grupo grande',
      remote_description: 'Los grupos grandes responden mejor con la opción «Conmutación fija».',
    },
  },
  outdated_fw: {
    title: 'Actualización de firmware disponible',
    button: 'Actualizar ahora',
  },
  network: {
    title: '¡Sin conexión a la red!',
    reconnect: 'Volver a conectar',
    searching: 'Buscando...',
    connecting: 'Conectando con',
    resetting: 'Restableciendo',
    connecting_default: 'tu red',
  },
  ble: {
    title: 'Bluetooth desactivado',
    settings: 'Activar',
  },
  location: {
    title: 'Ubicación desactivada',
    settings: 'Activar',
  },
  no_ble: {
    title: '¡Activa el Bluetooth!',
    message: 'El Bluetooth está desactivado. Actívalo para continuar.',
  },
  device_module: {
    description: '¿Estás seguro de que quieres eliminar la conexión actual?',
    remote: {
      title: '¿Desconectar el canal?',
    },
    wall_switch: {
      title: '¿Desconectar el botón?',
    },
  },
};
