/**
 * Turkish texts for warnings about connection, Bluetooth, location, firmware and large groups. The
 * connecting and resetting texts end in a colon because a name is meant to follow;
 * connecting_default supplies a general word for network. The large-group advice depends on the
 * control used: separate on and off buttons in one case, a fixed transition in the other. That
 * second text quotes the option's name, so it has to match the label users see in the settings.
 */
export default {
  missmatch: 'Dahili veri tabanı uyuşmuyor',
  dismiss: 'Kapat',
  cancel: 'İptal',
  control_large: {
    group: {
      default: 'Dikkat: Büyük Grup',
      description:
        'Büyük gruplar, grubu açmak ve kapatmak için ayrı düğmeler kullandığınızda daha iyi çalışır.',
      remote: 'Dikkat: Büyük Grup',
      remote_description: 'Büyük gruplar "Sabit geçiş" seçeneğiyle daha iyi çalışır.',
    },
  },
  outdated_fw: {
    title: 'Yazılım güncellemesi mevcut',
    button: 'Şimdi güncelle',
  },
  network: {
    title: 'Ağ bağlantısı yok!',
    reconnect: 'Tekrar bağlan',
    searching: 'Aranıyor...',
    connecting: 'Bağlanıyor:',
    resetting: 'Sıfırlanıyor:',
    connecting_default: 'Ağ',
  },
  ble: {
    title: 'Bluetooth kapalı',
    settings: 'Aç',
  },
  location: {
    title: 'Konum servisi kapalı',
    settings: 'Aç',
  },
  no_ble: {
    title: "Bluetooth'u açın!",
    message: 'Bluetooth kapalı. Devam etmek için açın.',
  },
  device_module: {
    description: 'Mevcut bağlantıyı kaldırmak istediğinizden emin misiniz?',
    remote: {
      title: 'Kanalın bağlantısı kesilsin mi?',
    },
    wall_switch: {
      title: 'Düğmenin bağlantısı kesilsin mi?',
    },
  },
};
