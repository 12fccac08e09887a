export default {
  device_placement: {
    title: 'Cihazı doğru yerleştirme',
    description1: {
      text: `# Cihazı doğru yerleştirme
Cihazlarınız birbirleriyle radyo sinyalleriyle konuşur. Bunun ne kadar iyi çalışacağı, onları koyduğunuz yere bağlıdır.

- Her cihazı, elektriğe bağlı en yakın cihaza yakın tutun: aynı odada veya yan odada.
- Araya metal, ayna ve kalın beton girmesin. Cihazı kapalı bir metal dolabın içine kurmayın.
- Cihazlarınızı WiFi yönlendiricilerinden ve mikrodalga fırınlardan uzak tutun.
- Bir oda diğerlerinden uzakta mı? Yarı yola elektriğe bağlı bir cihaz koyun. O, mesajları iletir.

_İpucu_: Cihazı kalıcı olarak sabitlemeden önce ağınıza ekleyin ve son yerinde deneyin.

# Bir cihaz yavaş yanıt veriyorsa
Onu biraz kaydırın veya en yakın cihazla arasına elektriğe bağlı bir cihaz ekleyin. Devamını **Menzil** sayfasında okuyun.`,
    },
  },
  setup_order: {
    title: 'Kurulum Sırası',
    description1: {
      text: `# Kurulum Sırası
En hızlı sıra şudur:

1: Bir ağ oluşturun ve odalarını seçin.
2: Işıklar ve kutular gibi elektriğe bağlı tüm cihazları ekleyin. Ağınızı daha büyük ve güvenilir yaparlar.
3: Kutularınızın sayfalarını açın ve hangi cihazların takılı olduğunu seçin.
4: Birlikte kullanacağınız ışıklar için gruplar oluşturun.
5: Anahtarları, kumandaları ve sensörleri ekleyin ve neyi kontrol edeceklerini seçin.
6: Sevdiğiniz atmosferler için sahneler oluşturun.
7: **Genel bakış** sekmesini açın ve kontrol listesini tamamlayın.
8: Ağı paylaşmak veya kendiniz kullanmak için **Kurulumu tamamla** düğmesine dokunun.`,
    },
  },
  setup_mode: {
    title: 'Kurulum Modu',
    description1: {
      text: `# Kurulum Modu
Uygulamanın iki modu vardır. Aralarında ayarların en üstünden geçiş yaparsınız.

**Kurulum modu** ağ kurmak içindir: cihaz ekleyin, onları odalara ve gruplara koyun, anahtarlarınızın neyi kontrol edeceğini seçin. Genel bakış, geriye ne kaldığını gösterir.

**Kontrol modu** her gün içindir: favorileriniz ve odalarınız ana sayfadadır, programlar ışıklarınızı kendiliğinden açıp kapatır.

İstediğiniz zaman geçiş yapabilirsiniz. Cihazlarınız ve ayarlarınız aynı kalır.`,
    },
  },
  network_create: {
    title: 'Mesh Ağı Oluşturma/İçe Aktarma',
    description1: {
      text: `# Ağ oluşturma
1: Ayarları açın ve **Çık** düğmesine dokunun. Artık tüm ağlarınızı görürsünüz.
2: **Ağ ekle** düğmesine veya artı işaretine, sonra **Ağ oluştur** seçeneğine dokunun.
3: Ağa bir ad verin.
4: İhtiyacınız olan odaları seçin. Daha sonra başka odalar ekleyebilirsiniz.
5: **Ağ oluştur** veya **Oluştur** düğmesine dokunun.

# Ağ içe aktarma
1: Ayarları açın ve **Çık** düğmesine dokunun. Artık tüm ağlarınızı görürsünüz.
2: **Ağ ekle** düğmesine veya artı işaretine dokunun.
3: Dosyanız mı var? **Ağı içe aktar** seçeneğine dokunun ve .linvo dosyasını seçin. QR kodunuz mu var? **QR kodu tara** seçeneğine dokunun.

Mesajlarınızdaki bir .linvo dosyasına dokunup onu bu uygulamayla da açabilirsiniz.`,
    },
  },
  room: {
    title: 'Oda Oluşturma',
    description1: {
      text: `# Oda Oluşturma
Odalar cihazlarınızı düzenli tutar ve bir odadaki tüm ışıkları aynı anda kontrol edebilirsiniz.

1: Ayarları açın ve kurulum moduna geçin.
2: **Ağ ayarları**, sonra **Odalar** seçeneğine dokunun.
3: **Oda ekle** düğmesine veya artı işaretine dokunun.
4: Bir ad girin ve bir simge seçin.
5: **Oda oluştur** veya **Bitti** düğmesine dokunun.

Cihaz eklerken de oda oluşturabilirsiniz.

# Odayı değiştirme veya silme
Odanın sayfasını açın. Üstteki menüyle onu yeniden adlandırabilir, cihazlarını taşıyabilir veya odayı silebilirsiniz. Her ağda en az bir oda kalır.`,
    },
  },
  led_status: {
    title: "Cihazın Durum LED'i",
    description1: {
      text: `# Cihazın Durum LED'i
Birçok cihazda ne yaptığını gösteren küçük bir LED vardır.

- **LED düzenli yanıp sönüyor:** cihaz bir ağa eklenmeyi bekliyor.
- **LED yanıp sönmüyor:** cihaz zaten bir ağa ait olabilir veya elektriği yoktur.

Diğer sinyallerin anlamı cihaza göre değişir. Bunları cihazın kılavuzunda bulursunuz.

# Hangi cihaz?
Cihaz eklerken listede birkaç cihaz mı görüyorsunuz? Satırın başındaki simgeye dokunun. Cihaz, örneğin yanıp sönerek, hangisi olduğunu gösterir. Durdurmak için simgeye tekrar dokunun.`,
    },
  },
  device_add: {
    title: 'Cihaz ekleme',
    description1: {
      text: `# Cihaz ekleme
1: Cihazın elektriğini açın ve yakınında kalın.
2: Kurulum moduna geçin, **Cihazlar** sekmesini açın ve **Cihaz ekle** düğmesine veya artı işaretine dokunun.
3: Cihazınız listede görünene kadar bekleyin, sonra ona dokunun.
4: Ona bir ad verin ve odasını seçin.
5: **Ağa ekle** veya **Ekle** düğmesine dokunun ve uygulama bitirene kadar bekleyin. Uygulamayı açık tutun.

Pilli cihazlarda: uygulama cihazı uyandırmanızı istediğinde herhangi bir düğmesini basılı tutun.

# Cihazınız listede yok mu?
- Elektriği olduğundan ve Bluetooth'un açık olduğundan emin olun.
- Yaklaşın ve **Tekrar ara** düğmesine dokunun.
- Cihaz daha önce kullanıldı mı? Hâlâ başka bir ağa ait olabilir. Önce onu **Cihazı Sıfırlama** sayfasında anlatıldığı gibi sıfırlayın.

# Cihaz eklenemedi mi?
**Tekrar dene** düğmesine dokunun. Bu işe yaramazsa cihazı sıfırlayıp baştan başlayın.`,
    },
  },
  device_configure: {
    title: 'Cihaz yapılandırma',
    description1: {
      text: `# Cihaz yapılandırma
Çoğu ışık, ekler eklemez çalışır. Bazı cihazlar için birkaç ayar daha gerekir. Kurulum moduna geçin ve **Cihazlar** sekmesini açın.

- **Kutular:** kutunun sayfasını açın ve **Cihaz ekle** düğmesine dokunun. Her porta neyin takılı olduğunu seçin.
- **Duvar anahtarları:** anahtarın sayfasını açın ve **Hızlı kurulum** düğmesine dokunun. Neyi kontrol edeceğini seçin.
- **Kumandalar ve sensörler:** cihazın sayfasını açın ve **Bağla** düğmesine dokunun. Neyi kontrol edeceğini seçin.
- **Ağ geçidi:** **Ağ Geçidi ve Amazon Alexa** sayfasındaki adımları izleyin.

**Genel bakış** sekmesindeki kontrol listesi, hangi sensörlerin henüz bağlı olmadığını gösterir.

# Sonradan değiştirme
Cihazın sayfasını açın ve üstteki menüyü kullanın. Orada cihazı yeniden adlandırabilir, başka odaya taşıyabilir, ayarlarını açabilir veya kutularda **Yeniden yapılandır** seçeneğine dokunabilirsiniz.`,
    },
  },
  device_reset: {
    title: 'Cihazı Sıfırlama',
    description1: {
      text: `# Cihazı Sıfırlama
Bir cihaz yalnızca bir ağa ait olabilir. Başka bir ağa eklemeden önce onu sıfırlayın.

# Cihaz sizin ağınızda
1: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
2: Cihazın sayfasını ve üstteki menüsünü açın.
3: **Sil** seçeneğine dokunun ve onaylayın.

Uygulama cihazı kaldırır ve sıfırlar. Ağınıza bağlı değilseniz cihazı yalnızca unutabilirsiniz. O zaman onu kendiniz sıfırlamanız gerekir.

# Cihaz başka bir ağda
1: Ayarları açın ve kurulum moduna geçin.
2: **Uzman ayarları**, sonra **Cihazları uygulamayla sıfırla** seçeneğine dokunun.
3: Cihazın elektriğini kapatıp açın.
4: Cihaz en az üç saniye listede kalana kadar bekleyin, sonra ona dokunun.

Pilli cihazlarda: cihaz sıfırlanana kadar herhangi bir düğmesini basılı tutun.

# Elle sıfırlama
Birçok cihazda sıfırlama düğmesi vardır. Nerede olduğunu ve ne kadar basılacağını cihazın kılavuzu gösterir.`,
    },
  },
  device_ota: {
    title: 'Cihaz Yazılımını Güncelleme',
    description1: {
      text: `# Cihaz Yazılımını Güncelleme
Güncellemeler yeni özellikler getirir ve cihazlarınızı daha güvenilir yapar. Uygulamayla birlikte gelirler, bu yüzden bir şey indirmeniz gerekmez.

1: Kurulum moduna geçin, **Genel bakış** sekmesini açın ve **Yazılımı güncelle** seçeneğine dokunun.
2: Bir oda seçin, oraya gidin ve **Buradayım** düğmesine dokunun.
3: Güncellemek için bir cihaza dokunun. Yakınında kalın ve uygulamayı açık tutun.

Tek bir cihazı güncellemek için sayfasını ve menüsünü açın. **Ayarlar**, **Yazılım sürümü** ve sonra **Güncelle** seçeneğine dokunun.

Pilli cihazlarda: güncelleme bitene kadar düğmelerden birini basılı tutun.

# Güncelleme başarısız mı oldu?
Önce tekrar deneyin. Cihaz artık yanıt vermiyorsa onu güncelleme moduna alın:

1: Kurulum modunda ayarları açın, **Uzman ayarları**, sonra **Uygulamayla güncelleme modu** seçeneğine dokunun.
2: Cihazın elektriğini kapatıp açın.
3: Cihaz en az üç saniye listede kalana kadar bekleyin, sonra ona dokunun.
4: **Güncelleme modundaki cihazlar** listesi açılır. Güncellemek için cihaza orada dokunun.`,
    },
  },
  migration: {
    title: "Uygulama 1.x'ten 2.x'e Geçiş",
    description1: {
      text: `# Uygulama 1.x'ten 2.x'e Geçiş
İlk uygulamadan gelen ağlarda tüm cihazların güncellenmesi gerekir. Uygulama bunu oda oda yapar.

1: Ağı eski uygulamadan paylaşın ve bu uygulamada içe aktarın.
2: Kurulum moduna geçin, **Genel bakış** sekmesini açın ve **Yazılımı güncelle** seçeneğine dokunun.
3: Bir oda seçin, oraya gidin ve **Buradayım** düğmesine dokunun.
4: **Tümünü güncelle** düğmesine veya cihazlara tek tek dokunun. Bir anahtarın uyandırılması gerektiğinde uygulama size söyler.

Uygulama her cihazın ayarlarını okur, cihazı sıfırlar, yazılımını günceller ve ayarlarını mümkün olduğunca geri yükler. Bu, cihaz başına en fazla iki dakika sürer.

**Önemli:** başladıktan sonra bu ağ için eski uygulamayı artık kullanmayın. Onu tüm telefonlarda kapatın.

# Bir şeyler ters giderse
- Cihazın yakınında kalın ve tekrar deneyin.
- Bir cihaz sürekli başarısız oluyorsa onu sıfırlayın, yeniden ekleyin ve ayarlarını yeniden seçin.

# Henüz hazır değil misiniz?
Cihazlarınızı bu uygulamayla yine de kontrol edebilirsiniz. Ağınızda bir şey değiştirmek için önce geçişi tamamlayın.`,
    },
  },
  compatibility: {
    title: 'Uyumluluk',
    description1: {
      text: `# Uyumluluk
Uygulama, Linvo Mesh için Orvanta cihazlarıyla ve diğer üreticilerin seçili cihazlarıyla çalışır:

- **Jung:** JUNG HOME duvar anahtarları, prizler ve hareket sensörleri
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, LSC ışıkları ve R One
- **Steinel:** Bluetooth Mesh'li ışıklar ve sensörler
- **Ledvance:** Bluetooth Mesh priz
- **Kesseboehmer:** Plindo kapak mekanizması
- **EnOcean:** bir veya iki tuşlu Bluetooth anahtarlar

Hangi telefonları kullanabileceğinizi **Desteklenen İşletim Sistemleri** sayfası söyler.`,
    },
  },
};
