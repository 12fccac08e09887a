export default {
  request: 'Concede este permiso para continuar.',
  allow_button_short: 'Permitir',
  location: {
    title: 'Acceso a la ubicación',
    description:
      'Android necesita este permiso para que la app encuentre dispositivos Bluetooth cerca de ti.',
    button_positive: 'Aceptar',
    info: 'La app necesita acceder a tu ubicación para encontrar dispositivos cercanos por Bluetooth. Tu ubicación no se guarda.',
    allow_button: 'Permitir acceso a la ubicación',
    miss_title: 'Falta el acceso a la ubicación',
  },
  ble_scan: {
    title: 'Acceso al Bluetooth',
    info: 'La app necesita el Bluetooth para encontrar y controlar tus dispositivos.',
    miss_title: 'Falta el acceso al Bluetooth',
    settings: 'Ajustes',
  },
  files: {
    title: 'Acceso a los archivos',
    description: 'La app necesita acceder a tus archivos para abrir y guardar redes.',
    button_positive: 'Aceptar',
  },
  nearby_devices: {
    title: 'Dispositivos cercanos',
    info: 'La app necesita acceder a los dispositivos cercanos para encontrar y controlar tus dispositivos por Bluetooth.',
    allow_button: 'Permitir dispositivos cercanos',
    miss_title: 'Falta el acceso a los dispositivos cercanos',
  },
  camera: {
    title: 'Acceso a la cámara',
    info: 'La app necesita tu cámara para escanear un código QR.',
    allow_button: 'Permitir acceso a la cámara',
    busy: {
      title: 'Cámara no disponible',
      info: 'Puede que otra app la esté usando. Ciérrala e inténtalo de nuevo.',
    },
  },
};
