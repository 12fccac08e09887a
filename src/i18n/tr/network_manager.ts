export default {
  activate_button_label: 'Etkinleştir',
  export_popup_label: 'Ağı paylaş',
  active_label: 'Etkin',
  local: 'Ağlarım',
  archived: 'Arşivlenmiş ağlar',
  reset: {
    button_label: 'Uygulamayı sıfırla',
    alert: {
      title: 'Uygulama sıfırlansın mı?',
      description:
        'Bu telefondaki tüm ağlar silinir. Bu işlem geri alınamaz. Saklamak istediğiniz ağları önce paylaşın.',
    },
  },
  device: {
    update: {
      device_button: 'Cihazları güncelle',
    },
  },
  empty: {
    placeholder: 'Henüz ağ yok',
  },
  options: {
    create: {
      title: 'Ağ oluştur',
      description: 'Yeni bir ağla başlayın',
    },
    import: {
      title: 'Ağı içe aktar',
      description: 'Bir .linvo dosyası açın',
    },
    scan: {
      title: 'QR kodu tara',
      description: 'Hazırlanmış bir ağı indirin',
    },
    synchronize: {
      title: 'Ağı senkronize et',
      description: 'Buluttan bir ağ yükleyin',
    },
  },
  rooms: {
    common: 'Yaygın odalar',
    others: 'Diğer odalar',
    custom: {
      title: 'Kendi odalarınız',
      create: 'Kendi odanızı ekleyin',
    },
  },
  create: {
    button: 'Ağ oluştur',
    success_description: 'Ağınız hazır. Şimdi ilk cihazınızı ekleyin.',
    error: {
      title: 'Ağ oluşturulmadı',
      description: 'Telefonunuz ağı kaydedemedi. Biraz yer açıp tekrar deneyin.',
    },
  },
  share_error: {
    title: 'Ağ paylaşılmadı',
    description: 'Dosya paylaşılamadı. Telefonunuzda biraz yer açıp tekrar deneyin.',
  },
  open_error: {
    title: 'Ağ açılmadı',
    description: 'Bu ağ okunamadı. Biri sizinle paylaştıysa veya dosyası sizde varsa tekrar içe aktarın.',
  },
};
