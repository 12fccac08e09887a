/**
 * Turkish release notes for version 1, newest first, as small Markdown texts with ## headings and
 * dashed lists. Keys write the version with underscores, but older ones drop the last part: v1_14
 * stands for 1.14.0, yet v1_11 for 1.11.1, so the number to show has to come from the heading, not
 * the key. Some versions have no entry, for example 1.19.5 and 1.19.6, so a lookup by version can
 * find nothing. Firmware changes get a second heading after a blank line. The template literals
 * keep line breaks and indentation, so continuation lines start at the left margin.
 */
export default {
  v1_19_10: `## Uygulama güncellemesi (sürüm 1.19.10)
- Ağlarınızı uygulamanın 2. sürümüne hazırlar`,
  v1_19_9: `## Uygulama güncellemesi (sürüm 1.19.9)
- Uygulama cihazları daha hızlı bulur`,
  v1_19_8: `## Uygulama güncellemesi (sürüm 1.19.8)
- Android 12 desteği`,
  v1_19_7: `## Uygulama güncellemesi (sürüm 1.19.7)
- Mobilya sensörleri desteği

## Firmware güncellemesi
- Duvar anahtarları daha az enerji harcar`,
  v1_19_4: `## Uygulama güncellemesi (sürüm 1.19.4)
- EnOcean anahtarları tanıtmak daha güvenilir`,
  v1_19_3: `## Uygulama güncellemesi (sürüm 1.19.3)
- EnOcean anahtar desteği`,
  v1_19_2: `## Uygulama güncellemesi (sürüm 1.19.2)
- Işıkların elektrik kesintisinden sonraki davranışı

## Firmware güncellemesi
- Işıklar son durumlarını hatırlar`,
  v1_19_1: `## Uygulama güncellemesi (sürüm 1.19.1)
- Uygulama daha hızlı açılır`,
  v1_19_0: `## Uygulama güncellemesi (sürüm 1.19.0)
Bu güncelleme uygulamayı daha kolay ve güvenli yapar:
- Uygulamada yardım sayfaları
- Uygulamayı PIN ile kilitleme`,
  v1_18_2: `## Uygulama güncellemesi (sürüm 1.18.2)
- Cihazları oda oda güncelleme

## Firmware güncellemesi
- Daha yumuşak kısma`,
  v1_18_1: `## Uygulama güncellemesi (sürüm 1.18.1)
- Yeni cihaz eklemek daha güvenilir`,
  v1_18_0: `## Uygulama güncellemesi (sürüm 1.18.0)
- Yeni cihaz desteği:
Lighting Pad Lounge
Q Four
CUBIC
ZEN
Ledvance priz`,
  v1_17_0: `## Uygulama güncellemesi (sürüm 1.17.0)
- Bir ağın QR kodunu tarama`,
  v1_16_1: `## Uygulama güncellemesi (sürüm 1.16.1)
- Kutu yapılandırmasını okumak daha güvenilir`,
  v1_16_0: `## Uygulama güncellemesi (sürüm 1.16.0)
- Kutunun portlarını uygulamada yapılandırma
Takılı ışıkları seçin
Yapılandırmayı kutuya kaydedin

## Firmware güncellemesi
- Kutular yapılandırılabilir`,
  v1_15_3: `## Uygulama güncellemesi (sürüm 1.15.3)
- Sahneler daha hızlı kaydedilir`,
  v1_15_0: `## Uygulama güncellemesi (sürüm 1.15.0)
- Gruplar için sahneler
- Rozize ışıkları desteği`,
  v1_14_1: `## Uygulama güncellemesi (sürüm 1.14.1)
- Ağı içe aktarmak daha güvenilir`,
  v1_14: `## Uygulama güncellemesi (sürüm 1.14.0)
- Ağı dosya olarak paylaşma`,
  v1_13: `## Uygulama güncellemesi (sürüm 1.13.0)
- Kumanda desteği

## Firmware güncellemesi (sürüm 1.0.10)
- Ağa daha hızlı bağlantı`,
  v1_12: `## Uygulama güncellemesi (sürüm 1.12.0)
- Grupların resmi olabilir`,
  v1_11: `## Uygulama güncellemesi (sürüm 1.11.1)
- Duvar anahtarı desteği`,
};
