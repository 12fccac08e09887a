import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Odalar',
    description1: {
      text: `# Odalar
Her cihaz bir odaya aittir. Kontrol modunda ana sayfa odalarınızı gösterir: bir odanın tüm ışıklarını açmak veya kapatmak için simgesine dokunun, kısmak için odanın sayfasını açın.

# Cihazı başka odaya koyma
1: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
2: Cihazın sayfasını ve üstteki menüsünü açın.
3: **Başka odaya taşı** seçeneğine dokunun ve odayı seçin.

Birkaç cihazı aynı anda taşımak için kurulum modunda ayarları açın. **Ağ ayarları**, sonra **Odalar** seçeneğine dokunun. Odanın sayfasını açın ve menüsünde **Cihazları taşı** seçeneğini seçin.

Nasıl oda ekleneceği **Oda Oluşturma** sayfasında anlatılır.

# Favoriler
Favori gruplarınız, sahneleriniz ve cihazlarınız ana sayfadadır. Favori eklemek için kontrol moduna geçin, öğenin sayfasını açın ve üstteki yıldıza dokunun. Kaldırmak için yıldıza tekrar dokunun.`,
    },
  },
  groups: {
    title: 'Gruplar',
    description1: {
      text: `# Gruplar
Bir grupla, farklı odalarda bile olsalar birden fazla cihazı aynı anda kontrol edersiniz. Bir cihaz birden fazla gruba ait olabilir.

1: **Gruplar** sekmesini açın ve **Grup oluştur** düğmesine veya artı işaretine dokunun.
2: Cihazları seçin.
3: Gruba bir ad ve simge verin.
4: **Grup oluştur** veya **Ekle** düğmesine dokunun ve grup cihazlarına kaydedilene kadar bekleyin.

# Grubu değiştirme
Grubun sayfasını ve menüsünü açın. **Yeniden adlandır** adı ve simgeyi, **Düzenle** cihazları değiştirir.

# Bir cihaz seçilemiyor mu?
Her cihazda belirli sayıda grup için yer vardır. Önce onu başka bir gruptan çıkarın.`,
    },
  },
  scenes: {
    title: 'Sahneler',
    description1: {
      text: `# Sahneler
Sahne, ışıklarınızı nasıl ayarladığınızı hatırlar. Tek dokunuşla her şey hazır.

1: **Sahneler** sekmesini açın ve **Sahne oluştur** düğmesine veya artı işaretine dokunun.
2: Cihazları seçin.
3: Her cihazı istediğiniz gibi ayarlayın.
4: Sahneye bir ad ve simge verin, **Sahne oluştur** veya **İleri** düğmesine dokunun.

Sahneleri anahtar ve kumandalarınızın düğmeleriyle, bir programla veya sesinizle de etkinleştirebilirsiniz.

# Hazır ayarlar
Her ağda tüm ışıkları için dört hazır ayar vardır: **Parlak**, **Loş**, **Gece** ve **Rahat**. Onları değiştirmek için ayarları açın, **Ağ ayarları**, sonra **Hazır ayarlar** seçeneğine dokunun.`,
    },
  },
  scheduling: {
    title: 'Zaman Kontrolü',
    description1: {
      text: `# Zaman Kontrolü
Bir programla cihazlarınız kendiliğinden açılıp kapanır.

1: Kontrol moduna geçin ve **Programlar** sekmesini açın.
2: **Program oluştur** düğmesine veya artı işaretine dokunun ve bir ad girin.
3: Bir oda, grup, sahne veya tüm cihazları seçin.
4: Ne olacağını ve ne zaman olacağını seçin. Ne zaman biteceğini de ayarlayabilirsiniz.
5: Programın tekrarlanacağı günleri seçin, sonra **Oluştur** veya **Kaydet** düğmesine dokunun.

Program cihazlarınızda saklanır. Telefonunuz kapalıyken veya evde değilken bile çalışır.

# Bilmekte fayda var
- Tekrar günü olmayan program yalnızca bir kez çalışır.
- Jung cihazları en az bir tekrar günü ister.
- Elektrik kesintisinden sonra uygulamayı açın ve ağınıza bağlanın. Böylece cihazlarınız doğru saati yeniden alır.
- En az altı ayda bir uygulamayı evde açın. Cihazlarınız yalnızca bir sonraki yaz saati değişikliğini bilir.`,
    },
  },
  poweroff_behaviour: {
    title: 'Elektrik kesintisinden sonra',
    description1: {
      text: `# Elektrik kesintisinden sonra
Elektrik geri geldiğinde ışıklarınızın ne yapacağını siz seçersiniz:

- **Kapalı:** ışıklar kapalı kalır.
- **Son durum:** ışıklar önceki gibi olur.
- **Özel durum:** her ışık, onun için ayarladığınız parlaklık ve renkle açılır.

# Tüm ışıklar için
Ayarları açın, **Ağ ayarları**, sonra **Elektrik kesintisinden sonra** seçeneğine dokunun. Seçiminiz, bundan sonra ekleyeceğiniz ışıklar için geçerlidir. Mevcut ışıklarınızı da değiştirmek için **Tüm cihazlar için ayarla** düğmesine dokunun.

# Tek bir ışık için
1: Işığı, açılmasını istediğiniz parlaklığa ve renge ayarlayın.
2: Menüsünü açın, **Ayarlar**, sonra **Elektrik kesintisinden sonra** seçeneğine dokunun.
3: **Özel durum** seçeneğini seçin ve **Mevcut ayarları kullan** düğmesine dokunun.`,
    },
  },
  lock_mode: {
    title: 'Uygulamayı Kilitleme',
    description1: {
      text: `# Uygulamayı Kilitleme
Ağınızı, örneğin çocukların veya misafirlerin yapacağı istenmeyen değişikliklerden korumak için uygulamayı kilitleyin. Herkes cihazlarınızı kontrol etmeye devam eder ama kimse bir şey ekleyemez, değiştiremez veya silemez.

1: Kontrol moduna geçin ve ayarları açın.
2: **Kilitle**, sonra **Etkinleştir** düğmesine dokunun.
3: Dört haneli bir PIN girin ve onaylamak için tekrar girin.

# Uygulamanın kilidini açma
Ayarları açın, **Kilidi aç** düğmesine dokunun ve PIN'inizi girin. Bu, PIN'i de kaldırır. Bir dahaki sefere yenisini seçersiniz.

**Önemli:** PIN'inizi unutmayın. Uygulama onu size gösteremez.

**PIN'inizi mi unuttunuz?** Uygulamayı silip yeniden yükleyin. Bu işlem ağlarınızı da bu telefondan siler. Bu yüzden önce başka bir telefonda veya bulutta bulunduklarından emin olun.`,
    },
  },
  network_management: {
    title: 'Ağları Yönetme',
    description1: {
      text: `# Ağları Yönetme
Örneğin eviniz ve ofisiniz için birden fazla ağınız olabilir. Uygulama aynı anda bunlardan birini kontrol eder.

Tüm ağlarınızı görmek için ayarları açın ve **Çık** düğmesine dokunun. Sonra bir ağa dokunun:

- **Bağlan** onu açar. Bundan önce kurulum modunu veya kontrol modunu seçin.
- **Paylaş** onu başka birine gönderir.
- **Arşivle** onu arşivlenmiş ağlara koyar. Tekrar kullanmak için **Arşivden çıkar** seçeneğine dokunun.
- **Unut** onu bu telefondan kaldırır. Cihazlar çalışmaya devam eder ama bu telefon onları artık kontrol edemez.

**Önemli:** dosyası olmayan, unutulmuş bir ağ kalıcı olarak kaybolur ve tüm cihazları sıfırlayıp yeniden eklemeniz gerekir. Önce onu paylaşın ve dosyayı güvenli bir yerde saklayın.

# Buluttaki ağlar
Ağ geçidi olan bir ağ, Linvo Cloud hesabınızda da saklanır. Onu başka bir telefona yüklemek için orada ayarları açın ve üstteki hesap simgesine dokunun. Giriş yapın, **Senkronize ağlar** seçeneğine, sonra ağın yanındaki indirme simgesine dokunun.

O telefonda henüz ağ yoksa önce orada yeni bir ağ oluşturun. Onu daha sonra **Unut** ile kaldırabilirsiniz.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Geliştiriciler, Linvo Cloud hesaplarındaki ağlara bir web API'si üzerinden ulaşabilir. Adresi: ${cloudUrl}/api/core`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
İçerik yakında eklenecek.`,
    },
  },
  app20: {
    title: 'Uygulama 2.0 Yenilikleri',
    description1: {
      text: `# Uygulama 2.0 Yenilikleri
2. sürüm baştan aşağı yeni bir uygulamadır:

- **Kurulum modu ve kontrol modu:** biri ağınızı kurmak, diğeri her gün için.
- **Ana sayfa:** favorileriniz ve odalarınız bir bakışta.
- **Sahneler** tüm odalarınızdan cihazlar içerebilir.
- **Programlar** cihazlarınızı kendiliğinden açıp kapatır.
- **Linvo Cloud:** cihazlarınızı Amazon Alexa ile sesli kontrol edin.
- **Koyu ve açık:** sevdiğiniz temayı seçin veya telefonunuza uymasına izin verin.

İlk uygulamadan bir ağınız mı var? Onu nasıl getireceğinizi **Uygulama 1.x'ten 2.x'e Geçiş** sayfası gösterir.`,
    },
  },
  mesh_network: {
    title: '“Mesh Ağı” nedir?',
    description1: {
      text: `# Mesh ağı nedir?
Mesh ağında her cihaz mesajları diğerlerine iletebilir. Telefonunuzun yalnızca bir cihaza ulaşması yeter, mesaj evinizde yolunu bulur.

- **İnternet gerekmez:** cihazlarınız birbirleriyle Bluetooth üzerinden konuşur.
- **Uzun menzil:** elektriğe bağlı her cihaz ağı büyütür.
- **Güvenilir:** bir cihaz arızalanırsa mesajlar başka yoldan gider.
- **Güvenli:** tüm mesajlar şifrelidir. Yalnızca ağınızın bulunduğu telefonlar cihazlarınızı kontrol edebilir.`,
    },
  },
  network_range: {
    title: 'Menzil',
    description1: {
      text: `# Menzil
Bir cihazın ne kadar uzağa ulaşabileceği evinize bağlıdır. Duvarlar, tavanlar ve metal sinyali zayıflatır, açık alan zayıflatmaz.

Elektriğe bağlı cihazlar mesajları iletir. Eklediğiniz her biri ağınızı büyütür.

# Bir cihaza ulaşılamıyorsa
- Elektriğe bağlı tüm cihazların elektriği olduğundan emin olun. Işıklarınızı elektriklerini keserek kapatmayın. Uygulamayı veya ağınızdaki bir anahtarı kullanın.
- En yakın cihazla arasına elektriğe bağlı bir cihaz ekleyin.
- Telefonunuzla cihazlarınıza yaklaşın.

Daha fazla ipucu **Cihazı doğru yerleştirme** sayfasında.`,
    },
  },
  supported_langauges: {
    title: 'Desteklenen Diller',
    description1: {
      text: `# Desteklenen Diller
Uygulamanın dilleri:

- Čeština
- Dansk
- Deutsch
- English
- Español
- Français
- Italiano
- Nederlands
- Norsk
- Polski
- Português
- Română
- Slovenčina
- Suomi
- Svenska
- Türkçe
- Русский
- 日本語
- 한국어
- 简体中文
- 繁體中文

Telefonunuzun dilini izler. Bu dili henüz bilmiyorsa telefonunuzun dil listesindeki bir sonraki dili, o da yoksa İngilizceyi kullanır.

Dili değiştirmek için onu telefonunuzun ayarlarında değiştirin ve uygulamayı yeniden başlatın.`,
    },
  },
  supported_os: {
    title: 'Desteklenen İşletim Sistemleri',
    description1: {
      text: `# Desteklenen İşletim Sistemleri
- **Android:** sürüm 7 veya daha yeni
- **iPhone ve iPad:** iOS veya iPadOS 16.4 ya da daha yeni

Telefonunuzda veya tabletinizde Bluetooth olmalıdır. En iyi bağlantı için sistemini güncel tutun.

# Android neden konumumu istiyor?
Android 11'e kadar, uygulamaların Bluetooth cihazlarını bulmak için konuma erişmesi gerekir. Bu uygulama konumunuzu başka bir şey için kullanmaz.`,
    },
  },
  mainspowered_devices: {
    title: 'Elektriğe Bağlı Cihazlar',
    description1: {
      text: `# Elektriğe Bağlı Cihazlar
Işıkların, kutuların, prizlerin ve ağ geçidinin elektriği hep vardır. İki iş yaparlar: kendi işlerini ve mesajları diğer cihazlara iletmeyi. Ne kadar çoksa ağınız o kadar iyi çalışır.

Işıkları kapatmak için elektriklerini kesmeyin. Bunun yerine uygulamayı, bir anahtarı veya bir sensörü kullanın. Elektriği olmayan bir cihaz

- kontrol edilemez,
- mesajları iletemez,
- program başlatamaz.

**Uyarı:** şebeke elektriğine bağlanan cihazların kurulumunu yetkili bir elektrikçiye yaptırın.`,
    },
  },
  batteypowered_devices: {
    title: 'Pilli Cihazlar',
    description1: {
      text: `# Pilli Cihazlar
Duvar anahtarları, kumandalar ve bazı sensörler pille çalışır. Enerji tasarrufu için çoğu zaman uyurlar ve yalnızca siz kullandığınızda uyanırlar. Mesajları iletmezler.

# Cihazı uyandırma
Bir cihazın ayarlarını değiştirdiğinizde uygulama onu uyandırmanızı ister:

- **Anahtarlar ve kumandalar:** cihaz bağlanana kadar herhangi bir düğmesini basılı tutun.
- **Sensörler:** elinizi sensörün önünde hareket ettirin.

# Pili kontrol etme
Kurulum moduna geçin ve **Cihazlar** sekmesini açın. Cihazın sayfasını ve menüsünü açın, **Pili kontrol et** seçeneğine dokunun. Bir pil zayıfladığında uygulama sizi ana sayfada da uyarır.`,
    },
  },
  group_management: {
    title: 'Grupları yönetme',
    description1: {
      text: `Grup oluşturmak ve cihazlarını değiştirmek için **Gruplar** sekmesini açın.`,
    },
  },
  reset_update: {
    title: 'Sıfırlama ve güncelleme',
    subtitle: 'Cihazlarınızı sıfırlayın veya güncelleyin',
    description1: {
      title: 'Cihaz sıfırlama veya güncelleme',
      text: `Bir cihazı sıfırlamak için onu uygulamada silin. Cihazlarınızı güncellemek için **Genel bakış** sekmesini açın ve **Yazılımı güncelle** seçeneğine dokunun.`,
    },
  },
  time_based_functionality: {
    title: 'Programlar',
    subtitle: 'Cihazlarınız kendiliğinden açılıp kapansın',
    description1: {
      title: 'Program oluşturma',
      text: `Cihazları belirli saatlerde açıp kapatmak için kontrol modunda **Programlar** sekmesini açın.`,
    },
  },
  supported: {
    langauges: {
      title: 'Diller',
      subtitle: 'Uygulamanın dilleri',
      description1: {
        title: 'Dili değiştirme',
        text: `Uygulama telefonunuzun dilini, o dili bilmiyorsa İngilizceyi kullanır.`,
      },
    },
    devices: {
      title: 'Cihazlar',
      subtitle: 'Uygulamayla çalışan cihazlar',
      description1: {
        title: 'Desteklenen cihazlar',
        text: `Uygulama, Linvo Mesh için Orvanta cihazlarıyla ve diğer üreticilerin seçili cihazlarıyla çalışır.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Mesh ağı',
      subtitle: 'Cihazlarınız birbiriyle nasıl konuşur',
      description1: {
        title: 'Mesh ağı nedir?',
        text: `Mesh ağında cihazlar mesajları birbirine iletir. Telefonunuzun bunlardan yalnızca birine ulaşması yeter.`,
      },
    },
    provisioning: {
      title: 'Cihaz ekleme',
      subtitle: 'Bir cihaz ağınıza nasıl katılır',
      description1: {
        title: 'Cihaz eklediğinizde ne olur?',
        text: `Bir cihaz eklediğinizde, ağınızın anahtarlarını alır. O andan itibaren yalnızca sizin ağınızı dinler.`,
      },
    },
  },
};
