export default {
  management: {
    title: 'Ağları yönetme',
    subtitle: 'Tüm ağlarınız',
    description1: {
      title: 'Ağları açma, paylaşma ve unutma',
      text: `Tüm ağlarınızı görmek için ayarları açın ve **Çık** düğmesine dokunun. Orada ağları açabilir, paylaşabilir, arşivleyebilir ve unutabilirsiniz.`,
    },
  },
  share: {
    title: 'Ağ Paylaşma',
    subtitle: 'Ağınızı birden fazla telefonda kullanın',
    description1: {
      title: 'Ağınızı paylaşın',
      text: `# Ağ paylaşma
Ağınızı, cihazlarınızı kontrol edecek herkesle paylaşın.

1: Ayarları açın ve **Paylaş** düğmesine dokunun.
2: Dosyayı nasıl göndereceğinizi seçin, örneğin mesaj veya e-posta ile.

# Paylaşılan ağı açma
Diğer telefonda dosyaya dokunun ve onu bu uygulamayla açın.

## Bu işe yaramazsa
Önce dosyayı kaydedin. Sonra **Mesh Ağı Oluşturma/İçe Aktarma** sayfasında anlatıldığı gibi içe aktarın.

# Telefonları güncel tutma
Paylaşılan ağ bir kopyadır. Daha sonra cihaz ekler veya grupları değiştirirseniz onu yeniden paylaşın. Diğer telefonda yeni dosyayı açın. Uygulama orada, **Yenisiyle değiştir** düğmesine dokunursanız nelerin kaybolacağını, **Birleştir** düğmesine dokunursanız nelerin kalacağını söyler. Bu düğmeyi görmüyorsanız **Yenisiyle değiştir** düğmesine dokunun.

# Telefon değiştirmeden önce
Telefonunuzun yedeği ağlarınızı içermez. Önce her ağı paylaşın ve dosyasını yeni telefonunuzda açın.`,
    },
  },
  backup: {
    title: 'Ağları yedekleme',
    subtitle: 'Ağlarınızı güvende tutun',
    description1: {
      title: 'Dosyalar ve bulut',
      text: `Bir ağı paylaşın ve dosyasını güvenli bir yerde saklayın. Ağ geçidi olan bir ağ, Linvo Cloud hesabınızda da saklanır.`,
    },
  },
  range: {
    title: 'Menzil',
    subtitle: 'Ağınız nereye kadar ulaşır',
    description1: {
      title: 'Ağınızı büyütün',
      text: `Elektriğe bağlı cihazlar mesajları iletir. Her biri ağınızı büyütür.`,
    },
  },
};
