export default {
  qr: {
    loading_title: 'Ağ indiriliyor',
    success_description: 'Ağınız indirildi ve kullanıma hazır',
    permissions: {
      title: 'Kamera erişimi',
      description: 'Uygulama, bir ağın QR kodunu taramak için kameranıza ihtiyaç duyar.',
      description_extension: 'Bunu telefonunuzun ayarlarında istediğiniz zaman değiştirebilirsiniz.',
    },
    scanner: {
      title: 'Ağın QR kodunu tarayın',
      invalid_url: 'Bu QR kodunda ağ yok. Lütfen başka bir kod deneyin.',
    },
    error: {
      download: {
        title: 'İndirme başarısız',
        subtitle: 'Ağ indirilemedi. İnternet bağlantınızı kontrol edip tekrar deneyin.',
      },
      import: {
        title: 'İçe aktarma başarısız',
        subtitle: 'Ağ içe aktarılmadı. Dosyayı veya QR kodunu kontrol edip tekrar deneyin.',
      },
    },
    abort_alert: {
      title: 'Lütfen bekleyin',
      description:
        'Şimdi durdurursanız ağ kullanılamaz hâle gelebilir. İçe aktarma bitene kadar bekleyin ve uygulamayı açık tutun.',
    },
  },
  incompatible_alert: {
    title: 'Ağ desteklenmiyor',
    description:
      'Bu ağ, uygulamanın daha yeni bir sürümüyle oluşturulmuş. Kullanmak için uygulamayı güncelleyin.',
    button: {
      update: 'Güncelle',
      cancel: 'İptal',
    },
  },
  import: {
    loading_title: 'Ağ içe aktarılıyor',
    unlock_description: "Uygulama kilitli. Ağı içe aktarmak için PIN'inizi girin.",
    success_description: 'Ağınız içe aktarıldı ve kullanıma hazır',
    left_out:
      'Bir kısmı okunamadı ve eksik. Bu listedeki cihazları yeniden ekleyebilmeniz için sıfırlamanız gerekir:',
  },
  replace_alert: {
    title: 'Ağ yenisiyle değiştirilsin mi?',
    description:
      'Bu ağ zaten telefonunuzda. Yenisiyle değiştirirseniz bu telefonda yaptığınız tüm değişiklikler kaybolur.',
    missing:
      'Bu ağ zaten telefonunuzda ve şunları yalnızca sizin telefonunuz biliyor: {{names}}.\nİkisini birleştirirseniz bunlar kalır ve geri kalan her şey yeni ağdaki gibi olur. Ağı yenisiyle değiştirirseniz bunlar kaybolur ve bu listedeki cihazları yeniden ekleyebilmeniz için sıfırlamanız gerekir.',
    returning:
      'Telefonunuzda silindi, ama yeni ağda hâlâ var: {{names}}.\nAğı yenisiyle değiştirirseniz geri gelirler. İkisini birleştirirseniz silinmiş kalırlar.',
    ending: 'Gerekli sahne yeni ağda silindiği için her durumda kaybolur: {{names}}.',
    clash:
      "Aynı adrese sahip oldukları için hep birlikte çalışırlar: {{here}} ve {{there}}. İptal'i seçin, bu telefonda {{here}} cihazını silin, sonra dosyayı tekrar açın.",
    left: "Yeni ağa göre şu cihazlar silindi veya yeniden eklendi: {{names}}.\nBu doğru değilse İptal'i seçin, yoksa telefonunuz onları artık kontrol edemez.",
    replace: 'Yenisiyle değiştir',
    combine: 'Birleştir',
  },
  error: {
    stranger: {
      title: 'Bu başka bir ağ',
      subtitle:
        'Kendini {{name}} olarak gösteriyor, ancak anahtarları cihazlarınıza uymuyor. {{name}} olduğu gibi kalır.',
    },
    version: {
      title: 'Sürüm desteklenmiyor',
      subtitle: `Bu ağ, uygulamanın daha yeni bir sürümüyle oluşturulmuş. Uygulamayı güncelleyin, sonra ağı tekrar içe aktarın.

Ağın sürümü: {{version}}
Desteklenen en yüksek sürüm: {{maxSupportedVersion}}`,
    },
  },
};
