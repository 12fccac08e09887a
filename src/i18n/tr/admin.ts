export default {
  settings: {
    kiosk: {
      title: 'PIN ile',
    },
    pin: {
      entry: {
        error: 'Yanlış şifre. Lütfen tekrar deneyin',
      },
      unlock: {
        title: 'Yönetici yetkilerinin kilidini aç',
        description: 'Yönetici yetkilerinin kilidini açmak için şifreyi girin',
      },
      lock: {
        title: {
          set: 'Set PIN',
          repeat: 'Repeat PIN',
        },
        description: {
          set: 'Create a PIN that will be required to unlock the app again.',
          repeat: 'Re-enter your PIN.',
        },
      },
    },
    info: {
      description:
        'Kilitli mod ağınızı istenmeyen değişikliklerden korur ve yalnızca cihazlarınızı kontrol etmenize izin verir',
      header: 'Lock',
      activate: 'Activate',
    },
  },
  alert: {
    title: 'Yetki eksik',
    description: 'Kilidi açma yetkisi almak ister misiniz?',
    button: {
      cancel: 'İptal',
      go_to_settings: 'Ayarlar',
    },
  },
};
