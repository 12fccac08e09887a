/**
 * Turkish texts for locking the app with a PIN and unlocking it again. Setting a PIN takes two
 * entries, set and then repeat; mismatch belongs to that pair and sends the user back to the
 * start, while error is for a wrong PIN and asks for another try. Turkish joins suffixes to PIN
 * with an apostrophe, so those strings are in double quotes and need no escaping.
 */
export default {
  settings: {
    kiosk: {
      title: 'PIN ile',
    },
    pin: {
      entry: {
        error: 'Yanlış PIN. Lütfen tekrar deneyin.',
        mismatch: 'İki PIN birbirinden farklı. Lütfen baştan başlayın.',
      },
      unlock: {
        title: 'Yönetici yetkilerinin kilidini aç',
        description: "Yönetici yetkilerinin kilidini açmak için PIN'i girin",
      },
      lock: {
        title: {
          set: 'PIN belirle',
          repeat: "PIN'i tekrarla",
        },
        description: {
          set: 'Bir PIN oluşturun. Uygulamanın kilidini yeniden açmak için gerekecek.',
          repeat: "PIN'inizi tekrar girin.",
        },
      },
    },
    info: {
      description:
        'Kilitli mod ağınızı istenmeyen değişikliklerden korur ve yalnızca cihazlarınızı kontrol etmenize izin verir',
      header: 'Kilitle',
      activate: 'Etkinleştir',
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
