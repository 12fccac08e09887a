export default {
  request: 'Conceda esta permissão para continuar.',
  allow_button_short: 'Permitir',
  location: {
    title: 'Acesso à localização',
    description:
      'O Android precisa desta permissão para que o aplicativo encontre dispositivos Bluetooth perto de você.',
    button_positive: 'OK',
    info: 'O aplicativo precisa de acesso à sua localização para encontrar dispositivos próximos por Bluetooth. Sua localização não é armazenada.',
    allow_button: 'Permitir acesso à localização',
    miss_title: 'Falta o acesso à localização',
  },
  ble_scan: {
    title: 'Acesso ao Bluetooth',
    info: 'O aplicativo precisa do Bluetooth para encontrar e controlar seus dispositivos.',
    miss_title: 'Falta o acesso ao Bluetooth',
    settings: 'Configurações',
  },
  files: {
    title: 'Acesso aos arquivos',
    description: 'O aplicativo precisa de acesso aos seus arquivos para abrir e salvar redes.',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: 'Dispositivos próximos',
    info: 'O aplicativo precisa de acesso a dispositivos próximos para encontrar e controlar seus dispositivos por Bluetooth.',
    allow_button: 'Permitir dispositivos próximos',
    miss_title: 'Falta o acesso a dispositivos próximos',
  },
  camera: {
    title: 'Acesso à câmera',
    info: 'O aplicativo precisa da câmera para escanear um código QR.',
    allow_button: 'Permitir acesso à câmera',
    busy: {
      title: 'Câmera indisponível',
      info: 'Talvez outro aplicativo esteja usando a câmera. Feche-o e tente novamente.',
    },
  },
};
