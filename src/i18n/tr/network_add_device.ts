export default {
  title: 'Cihaz ekle',
  tip: 'İpucu',
  tip_description:
    'Uygulama yalnızca elektriği olan ve henüz bir ağa ait olmayan cihazları bulur. Cihazınız daha önce kullanıldı mı? Önce onu sıfırlayın.',
  asleep:
    'Bir anahtar veya sensör mü eksik? Uyandırmak için bir düğmesine basın veya elinizi önünde hareket ettirin.',
  scanning: {
    environment: 'Yakınınızdaki cihazlar aranıyor...',
    empty: 'Yeni cihaz bulunamadı',
    empty_placeholder: {
      description: 'Cihaz bulunamadı',
      button: 'Tekrar ara',
    },
  },
};
