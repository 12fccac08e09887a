export default {
  export: {
    title: 'Kurulumu tamamla',
    share: {
      headline: 'Ağı paylaş',
      description: 'Kullanabilmeleri için ağı başkalarına gönderin',
    },
    control: {
      headline: 'Kontrol moduna geç',
      description: 'Test etmek ve kendiniz kullanmak için bu ağda kalın',
    },
    leave: {
      headline: 'Ağdan çık',
      description: 'Başka bir ağ açın veya yeni bir ağ oluşturun',
    },
  },
  empty: {
    title: 'Henüz cihaz yok.\nİlkini ekleyin!',
    add: 'Cihaz ekle',
  },
};
