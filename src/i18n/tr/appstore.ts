/**
 * Turkish texts for the app's store page: long and short descriptions, release notes and picture
 * captions. The long description is a template literal whose capitals, dashes and blank lines are
 * its only layout, so indenting the lines would put spaces into the published text. The release
 * notes are a single-quoted string instead, which is why line breaks are written as \n and the
 * apostrophe is escaped. They send readers to the heading "Yeni ne var?", which is the title in
 * changelog/index.ts, so both must change together.
 */
export default {
  description: `Orvanta Linvo Mesh ışıklarınızı, mobilyalarınızı ve anahtarlarınızı tek uygulamada toplar.

HER ŞEYİ TEK DOKUNUŞLA KONTROL EDİN
- Işıkları açın, kapatın, kısın; beyaz tonunu ve rengini seçin
- Odaların ve grupların tamamını aynı anda kontrol edin
- Sevdiğiniz atmosferleri sahne olarak kaydedin
- Programlar cihazlarınızı açıp kapatsın

EVİNİZ DAKİKALAR İÇİNDE HAZIR
- Cihazları adım adım, alet kullanmadan ekleyin
- Duvar anahtarlarının, kumandaların ve sensörlerin neyi kontrol edeceğini seçin
- Ağınızı ailenizle paylaşın

GÜVENİLİR VE GÜVENLİ
- Bluetooth Mesh ile internetsiz ve bulutsuz çalışır
- Tüm mesajlar şifrelidir
- Ağınızı değişikliklerden korumak için uygulamayı PIN ile kilitleyin

AĞ GEÇİDİYLE DAHA FAZLASI
Ağınızı Linvo Mesh Gateway ile Linvo Cloud'a bağlayın ve cihazlarınızı Amazon Alexa ile sesli kontrol edin.

Bu uygulamayı kullanmak için ORVANTA veya ortaklarımızın cihazlarına ihtiyacınız var.`,
  description_short: 'Işıkları, mobilyaları ve anahtarları tek uygulamayla kontrol edin',
  release_notes:
    'Merhaba!\nOrvanta Linvo Mesh\'i kullandığınız için teşekkürler. Bu sürüm uygulamayı daha hızlı ve daha güvenilir yapar.\nTüm yenilikler uygulamada "Yeni ne var?" altında.',
  images: {
    img1: 'Evinizi tek dokunuşla kontrol edin',
    img2: 'Her an için doğru atmosfer',
    img3: 'Tüm odalarınız bir bakışta',
    img4: 'İstediğiniz renkler ve beyaz tonları',
    img5: 'Programlar işi sizin için yapar',
    img6: 'Cihazları adım adım ekleyin',
    img7: 'İstediğinizi yapan anahtarlar ve sensörler',
    img8: 'Amazon Alexa ile sesli kontrol',
  },
};
