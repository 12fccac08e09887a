export default {
  zentrio: {
    title: "Zentrio'yu yapılandırma",
    subtitle: 'Zentrio',
    description1: {
      title: 'Takılı olanları seçin',
      text: `# Neler takılı?
1. Kutunun sayfasını açın ve **Cihaz ekle** düğmesine dokunun.
2. Her porta neyin takılı olduğunu seçin.
3. **İleri** düğmesine dokunun.`,
    },
  },
  wallswitch: {
    title: 'Duvar anahtarını yapılandırma',
    subtitle: 'Duvar anahtarı',
    description1: {
      title: 'Neyi kontrol edeceğini seçin',
      text: `# Anahtar neyi kontrol etsin?
1. Anahtarın sayfasını açın ve **Hızlı kurulum** düğmesine dokunun.
2. Bir grup veya oda seçin.
3. Anahtarı uyandırmak için herhangi bir düğmesini basılı tutun.`,
    },
  },
  two_channel_interface: {
    title: '2 kanallı arayüzü yapılandırma',
    subtitle: '2 kanallı arayüz',
    description1: {
      title: 'Neyi kontrol edeceğini seçin',
      text: `# Anahtarlarınız neyi kontrol etsin?
1. İki girişin kaydını açın.
2. **Hızlı kurulum** düğmesine dokunun ve bir grup veya oda seçin.`,
    },
  },
  four_channel_interface: {
    title: '4 kanallı arayüzü yapılandırma',
    subtitle: '4 kanallı arayüz',
    description1: {
      title: 'Neyi kontrol edeceğini seçin',
      text: `# Düğmeleriniz neyi kontrol etsin?
1. Arayüzün sayfasını açın ve **Hızlı kurulum** düğmesine dokunun.
2. Bir grup veya oda seçin.
3. Arayüzü uyandırmak için bir düğmeyi basılı tutun.`,
    },
  },
  remote: {
    title: 'Kumandayı yapılandırma',
    subtitle: 'Kumanda',
    description1: {
      title: 'Neyi kontrol edeceğini seçin',
      text: `# Kumanda neyi kontrol etsin?
1. Kumandanın sayfasını açın ve bir kanal seçin.
2. **Bağla** düğmesine dokunun ve bir grup veya oda seçin.
3. Kumandayı uyandırmak için herhangi bir düğmesini basılı tutun.`,
    },
  },
  sensors: {
    title: 'Sensörleri yapılandırma',
    subtitle: 'Sensörler',
    description1: {
      title: 'Neyi kontrol edeceklerini seçin',
      text: `# Sensör neyi kontrol etsin?
1. Sensörün sayfasını açın ve **Bağla** düğmesine dokunun.
2. Bir grup, oda veya birkaç cihaz seçin.`,
    },
  },
  furniture_switch: {
    title: 'Mobilya anahtarını yapılandırma',
    subtitle: 'Mobilya anahtarı',
    description1: {
      title: 'Neyi kontrol edeceğini seçin',
      text: `# Mobilya anahtarı neyi kontrol etsin?
1. Mobilya anahtarının sayfasını açın ve **Bağla** düğmesine dokunun.
2. Bir grup veya oda seçin.
3. Mobilya anahtarını uyandırmak için herhangi bir düğmesini basılı tutun.`,
    },
  },
  motion_sensor: {
    title: 'Hareket sensörünü yapılandırma',
    subtitle: 'Hareket sensörü',
    description1: {
      title: 'Neyi kontrol edeceğini seçin',
      text: `# Hareket sensörü neyi kontrol etsin?
1. Sensörün sayfasını açın ve **Bağla** düğmesine dokunun.
2. Bir grup veya oda seçin.
3. Sensörü uyandırmak için elinizi önünde hareket ettirin.`,
    },
  },
  enocean_switch: {
    title: 'EnOcean Anahtar',
    subtitle: 'EnOcean anahtar ekleyin',
    description1: {
      title: 'Anahtarı tanıtın',
      text: `EnOcean anahtarlar pil gerektirmez: düğmeye basmak, sinyal göndermeye yetecek enerjiyi üretir. Mesh ağına kendileri katılamazlar. Yakındaki, elektriğe bağlı bir cihaz, örneğin bir kutu, sinyallerini alıp iletir.

Anahtar eklemek için kurulum modunda **Cihazlar** sekmesini açın. **Cihaz ekle** düğmesine veya artı işaretine, sonra **EnOcean anahtar ekle** düğmesine dokunun. Bu düğme, ağınızda sinyali alabilen bir cihaz olduğunda görünür. Anahtarınızı, adını ve odasını, sonra da sinyalini alacak cihazı seçin. Anahtarı bu cihazın yakınına koyun.

Şimdi anahtarın arkasındaki QR kodunu tarayın. Tarayamıyorsanız **QR kodu yok mu? Düğmeleri kullanın** seçeneğine dokunun ve düğmeye orada gösterildiği gibi basın. Son olarak işaretli düğmeye basın. Böylece anahtar hangi tarafının yukarıda olduğunu bilir.

Anahtar artık cihaz listenizde. Sayfasını açın ve duvar anahtarında olduğu gibi düğmelerinin neyi kontrol edeceğini seçin.`,
    },
  },
  quendra: {
    title: "Quendra'yı yapılandırma",
    subtitle: 'Quendra',
    description1: {
      title: 'Takılı olanları seçin',
      text: `# Neler takılı?
1. Kutunun sayfasını açın ve **Cihaz ekle** düğmesine dokunun.
2. Her porta neyin takılı olduğunu seçin.
3. **İleri** düğmesine dokunun.`,
    },
  },
};
