export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Genel bilgiler
Zentrio kutuları mobilyalarınızdaki ışıkları ağa katar. Işıkları ve diğer cihazları kutunun portlarına takar, her birini uygulamada kontrol edersiniz.

1: Kutuyu diğer cihazlar gibi ekleyin.
2: Kutunun sayfasını açın ve **Cihaz ekle** düğmesine dokunun.
3: Her port için neyin takılı olduğunu seçin, sonra **İleri** düğmesine dokunun.

Bazı kutuların ışıkları önceden ayarlanmıştır. Bunlar hemen kullanıma hazırdır.

# 6 portlu kutu
![6 portlu kutu](local://img1)
1: Elektrik girişi
2: Elektrik çıkışı
3: Işıklar ve diğer cihazlar için portlar
4: Sensör portu

# 4 portlu kutu
![4 portlu kutu](local://img2)
1: Elektrik girişi
2: Elektrik çıkışı
3: Işıklar ve diğer cihazlar için portlar

# 2 portlu kutu
![2 portlu kutu](local://img3)
1: Elektrik girişi
2: Elektrik çıkışı
3: Işıklar ve diğer cihazlar için portlar

# Kutunun işlevleri
![Sıfırlama düğmesi ve durum LED'i](local://img4)
1: Sıfırlama düğmesi
2: Durum LED'i

- Kutu, mesajları diğer cihazlara iletir.
- Sensör portundaki sensör istediğiniz grubu kontrol edebilir.
- Bir EnOcean anahtar tanıtabilirsiniz.
- Başka bir şey mi taktınız? Kurulum moduna geçin ve **Cihazlar** sekmesini açın. Kutunun sayfasını ve menüsünü açın, **Yeniden yapılandır** seçeneğine dokunun.

Kutuyu nereye koyacağınız **Cihazı doğru yerleştirme** sayfasında anlatılır.`,
    },
  },
  wallswitch: {
    title: 'Duvar Anahtarı',
    description1: {
      text: `# Duvar Anahtarı
Duvar anahtarı pille çalışır, bu yüzden onu istediğiniz yere koyabilirsiniz. Her düğmesi bir odayı, bir grubu veya bir sahneyi kontrol edebilir.

# Tüm düğmeleri aynı anda bağlama
1: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
2: Anahtarın sayfasını açın ve **Hızlı kurulum** düğmesine dokunun.
3: Bir grup, oda veya birkaç cihaz seçin.
4: Uygulama uyandırmanızı istediğinde anahtarın herhangi bir düğmesini basılı tutun.

# Her düğmeyi ayrı bağlama
1: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
2: Anahtarın sayfasını açın ve **Özelleştir** düğmesine dokunun.
3: Resimde bir düğmeye, sonra **Bağla** düğmesine dokunun ve neyi kontrol edeceğini seçin.
4: Düğmeye bastığınızda, basılı tuttuğunuzda veya çift bastığınızda ne olacağını seçin.
5: **Kaydet** düğmesine dokunun ve anahtarı uyandırın.

# Düğmeyi başka bir şeye bağlama
**Kontrol** bölümündeki değiştirme simgesine dokunun.

_İpucu_: Anahtar yavaş mı tepki veriyor? Menüsünü açın ve **Pili kontrol et** seçeneğine dokunun.`,
    },
  },
  wallswitch_us: {
    title: 'ABD Duvar Anahtarı',
    description1: {
      text: `# ABD Duvar Anahtarı
Bu, ABD için üretilen duvar anahtarıdır. Pille çalışır. Her düğmesi bir odayı, bir grubu veya bir sahneyi kontrol edebilir.

1: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
2: Anahtarın sayfasını açın ve **Hızlı kurulum** düğmesine dokunun.
3: Bir grup, oda veya birkaç cihaz seçin.
4: Uygulama uyandırmanızı istediğinde anahtarın herhangi bir düğmesini basılı tutun.

Her düğmeyi ayrı bağlamak için **Hızlı kurulum** yerine **Özelleştir** düğmesine dokunun.`,
    },
  },
  remote: {
    title: 'Kumanda',
    description1: {
      text: `# Kumanda
Kumandanın altı kanalı vardır. Her kanal kendi grubunu veya odasını kontrol eder.

![Kumandanın düğmeleri](local://img1)

1: **Orta düğme:** kısa basış grubu açar, uzun basış kapatır.
2: **Kontrol halkası:** ışıklarınızı daha parlak veya daha loş yapar, beyaz tonunu ve rengi değiştirir.
3: **A, B ve C düğmeleri:** sahnelerinizi ve hazır ayarlarınızı etkinleştirir.

# Kanal bağlama
1: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
2: Kumandanın sayfasını açın ve 1 ile 6 arasında bir kanal seçin.
3: **Bağla** düğmesine dokunun ve bir grup, oda veya birkaç cihaz seçin.
4: Uygulama uyandırmanızı istediğinde kumandanın herhangi bir düğmesini basılı tutun.

# Düğmeler için sahne seçme
![Kumandanın kanalları ve sahne düğmeleri](local://img2)
1: 1 ile 6 arası kanallar
2: A, B ve C sahne düğmeleri

Kanalın sayfasını açın ve **Düğme A**, **Düğme B** veya **Düğme C** seçeneğine dokunun. Sonra bir sahne veya hazır ayar seçin ve **Kaydet** veya **Bitti** düğmesine dokunun. Her kanalın kendi sahneleri vardır.

# Kumandayı sıfırlama
![Kumandanın sıfırlama düğmesi](local://img3)

En iyisi, ağınıza bağlıyken kumandayı uygulamada silmektir. Bu mümkün değilse sıfırlama düğmesini kılavuzda anlatıldığı gibi kullanın.`,
    },
  },
  remote_eco: {
    title: 'Eco Kumanda',
    description1: {
      text: `# Eco Kumanda
Eco kumanda bir grubu veya bir odayı kontrol eder.

![Eco kumanda](local://img1)

- **Kontrol halkası:** ışıklarınızı daha parlak veya daha loş yapar, beyaz tonunu ve rengi değiştirir.
- **1 ile 4 arası düğmeler:** sahnelerinizi ve hazır ayarlarınızı etkinleştirir.

# Kumandayı bağlama
1: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
2: Kumandanın sayfasını açın ve **Bağla** düğmesine dokunun.
3: Bir grup, oda veya birkaç cihaz seçin.
4: Uygulama uyandırmanızı istediğinde kumandanın herhangi bir düğmesini basılı tutun.

# Düğmeler için sahne seçme
Kumandanın sayfasını açın ve düğmelerden birine dokunun. Sonra bir sahne veya hazır ayar seçin ve **Kaydet** veya **Bitti** düğmesine dokunun.`,
    },
  },
  furniture_switch: {
    title: 'Mobilya Anahtarı',
    description1: {
      text: `# Mobilya Anahtarı
Mobilya anahtarı, mobilyalarınız için küçük bir anahtardır. Pille çalışır ve bir grubu veya bir odayı kontrol eder.

1: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
2: Anahtarın sayfasını açın ve **Bağla** düğmesine dokunun.
3: Bir grup, oda veya birkaç cihaz seçin.
4: Uygulama uyandırmanızı istediğinde anahtarın herhangi bir düğmesini basılı tutun.

Artık ışıklarınızı açıp kapatabilir, kısabilir, beyaz tonunu ve rengini değiştirebilirsiniz.

Anahtarı başka bir şeye bağlamak için **Kontrol** bölümündeki değiştirme simgesine dokunun.`,
    },
  },
  two_channel_interface: {
    title: '2 Kanallı Arayüz (80-230V)',
    description1: {
      text: `# 2 Kanallı Arayüz (80-230V)
Arayüz, sıradan duvar anahtarlarını ağınıza katar. Anahtarlar için iki girişi ve bir lamba için bir çıkışı vardır. Uygulamadaki adı **2 kanal anahtar**.

**Uyarı:** bu cihaz şebeke elektriğine bağlanır. Kurulumunu yetkili bir elektrikçiye yaptırın.

1: Arayüzü diğer cihazlar gibi ekleyin. Artık cihaz listenizde iki kez görünür: ampullü kayıt çıkıştaki lambadır, anahtarlı kayıt iki girişi gösterir.
2: Anahtarlı kaydı açın.
3: **Hızlı kurulum** düğmesine dokunun ve anahtarlarınızın kontrol edeceği grubu veya odayı seçin.

Her girişe kendi görevini vermek için **Özelleştir** düğmesine dokunun.`,
    },
  },
  four_channel_interface: {
    title: '4 Kanallı Arayüz (Pilli)',
    description1: {
      text: `# 4 Kanallı Arayüz (Pilli)
Arayüz, en fazla dört sıradan basmalı düğmeyi ağınıza katar. Pille çalışır. Uygulamadaki adı **4 kanal anahtar**.

1: Düğmelerinizi arayüzün kılavuzunda gösterildiği gibi bağlayın.
2: Arayüzü diğer cihazlar gibi ekleyin. Uyanık kalması için düğmelerden birini basılı tutun.
3: Sayfasını açın. Tüm düğmeleri tek bir gruba veya odaya bağlamak için **Hızlı kurulum**, her düğmeyi ayrı bağlamak için **Özelleştir** düğmesine dokunun.`,
    },
  },
  motion_sensor: {
    title: 'Hareket Sensörü',
    description1: {
      text: `# Hareket Sensörü
Mobilya sensörü hareket algıladığında ışıklarınızı açar, kimse kalmayınca kapatır. Pilli ve elektriğe bağlı modelleri vardır.

1: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
2: Sensörün sayfasını açın ve **Bağla** düğmesine dokunun.
3: Bir grup, oda veya birkaç cihaz seçin.
4: Pilli sensörde: uygulama uyandırmanızı istediğinde elinizi önünde hareket ettirin.

# Nasıl tepki vereceğini ayarlama
Kurulum moduna geçin ve **Cihazlar** sekmesini açın. Sensörün sayfasını açın ve **Ayarlar** seçeneğine dokunun:

- **Parlaklık eşiği:** sensör yalnızca yeterince karanlıkken tepki verir.
- **Kapanma gecikmesi:** son hareketten sonra ışıkların ne kadar açık kalacağı.
- **Sönme süresi:** ışıkların ne kadar yavaş söneceği.
- **Açılma gecikmesi:** sensörün ışıkları açmadan önce ne kadar bekleyeceği.

Geceleri daha yumuşak ışık mı istiyorsunuz? **Hareket algılandığında** seçeneğine dokunun, bir hazır ayar seçin ve **Bağla** düğmesine dokunun.`,
    },
  },
  zentrio_sensors: {
    title: 'Zentrio Sensörleri',
    description1: {
      text: `# Zentrio Sensörleri
Bazı kutularda, mobilyanızdaki bir anahtar, dimmer veya hareket sensörü için sensör portu vardır.

1: Sensörü kutunun sensör portuna takın.
2: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
3: Kutunun sayfasını ve menüsünü açın, **Yeniden yapılandır** seçeneğine dokunun.
4: **Sensör portu** seçeneğini açın ve **İleri** düğmesine dokunun.
5: Artık cihaz listenizde olan sensörün sayfasını açın ve **Bağla** düğmesine dokunun.
6: Sensörün neyi kontrol edeceğini seçin. Bu yalnızca bu kutunun ışıkları değil, istediğiniz grup veya oda olabilir.`,
    },
  },
  modul_q: {
    title: 'Modul Q - Tavan Lambası',
    description1: {
      text: `# Modul Q - Tavan Lambası
Modul Q, Rozize'nin ayarlanabilir beyazlı tavan lambasıdır: sıcak ve soğuk ışık arasında seçim yaparsınız.

- **Parlaklık:** lambanın sayfasını açın ve halkayı sürükleyin.
- **Beyaz tonu:** lambanın sayfasını açın ve **Renk sıcaklığı** seçeneğine dokunun.
- **Elektrik kesintisinden sonra:** lambanın menüsünü açın, **Ayarlar** seçeneğine dokunun ve nasıl açılacağını seçin.

**Uyarı:** bu lamba şebeke elektriğine bağlanır. Kurulumunu yetkili bir elektrikçiye yaptırın.`,
    },
  },
  cubic: {
    title: 'Cubic - Tavan Lambası',
    description1: {
      text: `# Cubic - Tavan Lambası
Cubic, Rozize'nin ayarlanabilir beyazlı tavan lambasıdır: sıcak ve soğuk ışık arasında seçim yaparsınız.

- **Parlaklık:** lambanın sayfasını açın ve halkayı sürükleyin.
- **Beyaz tonu:** lambanın sayfasını açın ve **Renk sıcaklığı** seçeneğine dokunun.
- **Elektrik kesintisinden sonra:** lambanın menüsünü açın, **Ayarlar** seçeneğine dokunun ve nasıl açılacağını seçin.

**Uyarı:** bu lamba şebeke elektriğine bağlanır. Kurulumunu yetkili bir elektrikçiye yaptırın.`,
    },
  },
  q_four: {
    title: 'Q Four - Tavan Lambası',
    description1: {
      text: `# Q Four - Tavan Lambası
Q Four, Rozize'nin ayarlanabilir beyazlı tavan lambasıdır: sıcak ve soğuk ışık arasında seçim yaparsınız.

- **Parlaklık:** lambanın sayfasını açın ve halkayı sürükleyin.
- **Beyaz tonu:** lambanın sayfasını açın ve **Renk sıcaklığı** seçeneğine dokunun.
- **Elektrik kesintisinden sonra:** lambanın menüsünü açın, **Ayarlar** seçeneğine dokunun ve nasıl açılacağını seçin.

**Uyarı:** bu lamba şebeke elektriğine bağlanır. Kurulumunu yetkili bir elektrikçiye yaptırın.`,
    },
  },
  zen: {
    title: 'ZEN - Yer Lambası',
    description1: {
      text: `# ZEN - Yer Lambası
ZEN, Rozize'nin yerde duran lambasıdır. Ayarlanabilir beyazı vardır: sıcak ve soğuk ışık arasında seçim yaparsınız.

- **Parlaklık:** lambanın sayfasını açın ve halkayı sürükleyin.
- **Beyaz tonu:** lambanın sayfasını açın ve **Renk sıcaklığı** seçeneğine dokunun.
- **Elektrik kesintisinden sonra:** lambanın menüsünü açın, **Ayarlar** seçeneğine dokunun ve nasıl açılacağını seçin.

_İpucu_: Lambayı uygulamayla veya bir anahtarla kapatın ve fişini takılı bırakın. Elektriği yoksa mesajları diğer cihazlara iletemez.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Rozize'nin Lighting Pad Lounge lambasında biri aşağıyı, biri yukarıyı aydınlatan iki ışık ve her biri için bir sensör vardır. Uygulamada Lighting Pad'i açtığınızda onları bulursunuz:

- **Alt ışık** ve **Üst ışık:** her ışığın parlaklığını ve beyaz tonunu ayarlayın.
- **Alt ışık sensörü** ve **Üst ışık sensörü:** başlangıçta sensörler Lighting Pad'in kendi ışıklarını kontrol eder.

# Sensörle başka bir şeyi kontrol etme
1: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
2: Sensörün sayfasını açın.
3: **Kontrol** bölümündeki değiştirme simgesine dokunun.
4: Bir grup, oda veya birkaç cihaz seçin.

Sensörlere ihtiyacınız yoksa Lighting Pad sayfasında **Sensörleri kapat** düğmesine dokunun.`,
    },
  },
  gateway: {
    title: 'Ağ Geçidi ve Amazon Alexa',
    description1: {
      text: `# Ağ Geçidi ve Amazon Alexa
Linvo Mesh Gateway ağınızı internete bağlar. Böylece cihazlarınızı Amazon Alexa ile sesli kontrol edebilirsiniz.

# Ağ geçidini kurma
1: Ağ geçidini diğer cihazlar gibi ekleyin.
2: Onu bir ağ kablosuyla yönlendiricinize bağlayın.
3: Kontrol moduna geçin. Ana sayfada **Ağ geçidini yapılandır** altındaki **Yapılandırmayı başlat** düğmesine dokunun ve adımları izleyin. Bir Linvo Cloud hesabı gerekir, onu bu sırada oluşturabilirsiniz.

# Kablo yerine WiFi kullanma
Kurulum modunda ayarları açın ve **Uzman ayarları** seçeneğine dokunun. **Uzman ayarlarını etkinleştir** seçeneğini, sonra **WiFi seçeneğini etkinleştir** seçeneğini açın. Ağ geçidinin kurulumunda artık **Bunun yerine WiFi kullan** düğmesi görünür.

# Alexa'yı bağlama
1: Alexa uygulamasını yükleyin ve Amazon hesabınızla giriş yapın.
2: Kontrol moduna geçin. Ayarları açın ve **Ağ geçidi** seçeneğine dokunun.
3: **Alexa Skill'i bağla** düğmesine dokunun.
4: Alexa'nın cihazlarınızı kontrol etmesine izin verin.
5: Alexa'nın yeni cihazları aramasını sağlayın.

Artık örneğin mutfağınızın ışıklarını sesinizle açabilirsiniz.`,
    },
  },
  ledvance_socket: {
    title: 'Ledvance Priz',
    description1: {
      text: `# Ledvance Priz
Bu prizle istediğiniz lambayı veya aleti uygulamadan açıp kapatabilirsiniz.

1: Prizi takın ve diğer cihazlar gibi ekleyin.
2: Prizin sayfasını açın ve onu açmak veya kapatmak için düğmeye dokunun.

Prizi Orvanta cihazlarınızla birlikte odalara ve gruplara koyabilirsiniz ama sahnelere koyamazsınız.`,
    },
  },
  jung_wallswitch: {
    title: 'JUNG HOME Duvar Anahtarı',
    description1: {
      text: `# JUNG HOME Duvar Anahtarı
_Not_: JUNG HOME ürünlerini ORVANTA üretmez. ORVANTA'nın bunların donanımı ve yazılımı üzerinde etkisi yoktur. Yazılımları yalnızca Jung'un uygulamasında güncellenir.

**Uyarı:** bu ürün şebeke elektriğine bağlanır. Kurulumunu yetkili bir elektrikçiye yaptırın.

## Anahtarı kurma
1: Anahtarı diğer cihazlar gibi ekleyin. Listede yoksa önce onu Jung'un uygulamasından kaldırın ve sıfırlayın.
2: Anahtarın sayfasını açın. Resim anahtarınıza uymuyorsa **Düzeni değiştir** seçeneğine dokunun ve düğmelerinizi veya tuşlarınızı seçin.
3: Tüm düğmeleri aynı anda bağlamak için **Hızlı kurulum**, her düğmeyi ayrı bağlamak için **Özelleştir** düğmesine dokunun.

## Bilmekte fayda var
Anahtar iki basış türünü tanır: basma ve basılı tutma.`,
    },
  },
  jung_socket: {
    title: 'JUNG HOME SCHUKO Priz',
    description1: {
      text: `# JUNG HOME SCHUKO Priz
_Not_: JUNG HOME ürünlerini ORVANTA üretmez. ORVANTA'nın bunların donanımı ve yazılımı üzerinde etkisi yoktur. Yazılımları yalnızca Jung'un uygulamasında güncellenir.

**Uyarı:** bu ürün şebeke elektriğine bağlanır. Kurulumunu yetkili bir elektrikçiye yaptırın.

## Prizi kurma
1: Prizi diğer cihazlar gibi ekleyin. Listede yoksa önce onu Jung'un uygulamasından kaldırın ve sıfırlayın.
2: Prizin sayfasını açın. Uygulama henüz yapılandırılmadığını söylüyorsa **Yapılandır** düğmesine dokunun.
3: Prizi açmak veya kapatmak için düğmeye dokunun.

## Bilmekte fayda var
Prizi odalara ve gruplara koyabilirsiniz ama sahnelere koyamazsınız. Onun programları haftada en az bir gün tekrarlanmalıdır.`,
    },
  },
  steinel_devices: {
    title: 'Steinel Cihazları',
    description1: {
      text: `# Steinel Cihazları
Bluetooth Mesh'li Steinel ışıklarını ve hareket sensörlerini diğer cihazlarınızla birlikte kullanabilirsiniz. Onları diğer cihazlar gibi ekleyin.

- **Işıklar:** açıp kapatmak ve kısmak için ışığın sayfasını açın.
- **Sensörlü ışıklar:** ışık ve sensörü listenizde ayrı cihazlardır.
- **Sensörler:** sensörün sayfasını açın, **Bağla** düğmesine dokunun ve neyi kontrol edeceğini seçin.

**Uyarı:** bu cihazlar şebeke elektriğine bağlanır. Kurulumlarını yetkili bir elektrikçiye yaptırın.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# EnOcean Anahtar
EnOcean anahtar pil gerektirmez. Yakındaki, elektriğe bağlı bir cihaz sinyalini alıp iletir.`,
    },
  },
};
