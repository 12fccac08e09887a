/**
 * Turkish release notes for version 2, newest first and without gaps from 2.1.6 down to 2.0.0.
 * Here every key has three parts, and the heading is just the number, without the words used for
 * version 1. Patch releases mark each line as a feature (Özellik) or a fix (Düzeltme), while 2.1.0
 * and 2.0.0 are plain lists; 2.1.0 alone adds a firmware section. New entries belong at the top,
 * because the written order is the numeric one. Sorting keys as text would break it: v2_0_10 would
 * land between v2_0_1 and v2_0_2 instead of above v2_0_9.
 */
export default {
  v2_1_6: `## 2.1.6
- Düzeltme: Bir kanalı başka bir gruba bağladığınızda kumanda sahne düğmelerini korur
- Düzeltme: Pili zayıf cihazlar yeniden ana sayfada gösterilir`,
  v2_1_5: `## 2.1.5
- Özellik: Bir cihazın pilini menüsünden kontrol edin
- Düzeltme: Özel geçişli programlar doğru süreyi gösterir`,
  v2_1_4: `## 2.1.4
- Özellik: Ağ geçidinin mqtt bağlantısı için kendi sertifikalarınızı yükleyin
- Düzeltme: WiFi şifresi değiştikten sonra ağ geçidi tekrar bağlanır
- Düzeltme: Cihaz ayarlarındaki metinler artık kesilmez`,
  v2_1_3: `## 2.1.3
- Özellik: JUNG HOME duvar anahtarınızın düzenini seçin
- Düzeltme: Birden fazla cihazı başka odaya taşımak daha güvenilir`,
  v2_1_2: `## 2.1.2
- Düzeltme: QR kodunu iki kez taramak ağı artık iki kez indirmez
- Düzeltme: Hazır ayarların renkleri tüm cihazlarda aynı görünür`,
  v2_1_1: `## 2.1.1
- Özellik: Bir cihazda kaç grup, sahne ve program için yer olduğunu görün
- Düzeltme: Telefon ekranı kilitlendiğinde cihaz ekleme artık durmaz
- Düzeltme: İçe aktarılan ağın grupları hemen gösterilir`,
  v2_1_0: `## 2.1.0
- Kurulumunuz için kontrol listeli yeni genel bakış
- Bir ağın tüm cihaz ve odalarının özeti
- Duvar anahtarları için hızlı kurulum
- Düğmeye basma, basılı tutma ve çift basma için ayrı işlemler
- Dört sahne düğmeli Eco kumanda desteği
- Mobilya anahtarı desteği
- Pilli veya elektriğe bağlı mobilya sensörü desteği
- JUNG HOME duvar anahtarı, priz ve hareket sensörü desteği
- Plindo kapak mekanizması desteği
- Quorell Mono ve Quorell TW LED sürücüleri desteği
- Üç hızda renk döngüleri
- Ağınızın hazır ayarlarını değiştirme
- Tüm favorilerinizi tek sayfada seçme
- Başlangıcı ve bitişi olan programlar
- Işıklarınızı yumuşakça açıp kapatan programlar
- Cihazları başka odaya taşıma
- Bir odadaki tüm cihazları art arda güncelleme
- Uygulamayı PIN ile kilitleme
- Ağ geçidi için mqtt bağlantısı
- Yeni yardım sayfaları

## Firmware
- Orvanta cihazları için 5.1.15 sürümü
- ESP32'li cihazlar için 1.6.2 sürümü`,
  v2_0_15: `## 2.0.15
- Düzeltme: Yeni ayarları kaydettiğinizde duvar anahtarları daha hızlı uyanır
- Düzeltme: Silinen sahneler favorilerden kaybolur`,
  v2_0_14: `## 2.0.14
- Özellik: Sevdiğiniz renkleri ve renk sıcaklıklarını kaydedin
- Düzeltme: Renk çarkı parmağınızı daha iyi takip eder`,
  v2_0_13: `## 2.0.13
- Özellik: Lighting Pad Lounge sensörlerini ayarlayın
- Düzeltme: Yeniden adlandırılan cihazlar yeni adlarını her yerde gösterir`,
  v2_0_12: `## 2.0.12
- Özellik: Şu anda ihtiyaç duymadığınız ağları arşivleyin
- Düzeltme: Bluetooth açıldıktan sonra uygulama daha hızlı bağlanır`,
  v2_0_11: `## 2.0.11
- Özellik: Cihaz listesinde ışıklarınızın renk sıcaklığını görün
- Düzeltme: Gece yarısına yakın programlar doğru günlerde çalışır`,
  v2_0_10: `## 2.0.10
- Özellik: Zentrio kutunuzun sensör portunu uygulamada açın
- Düzeltme: Zentrio kutusunu yeniden yapılandırmak cihazlarının adlarını korur`,
  v2_0_9: `## 2.0.9
- Özellik: Elektrik kesintisinden sonra ışıklarınızın ne yapacağını seçin
- Düzeltme: Uygulama, tekrar içe aktardığınız ağı değiştirmeden önce sorar`,
  v2_0_8: `## 2.0.8
- Özellik: Ağ geçidini WiFi ile bağlayın
- Düzeltme: Güncellemenin ilerleme çubuğu artık geri atlamaz`,
  v2_0_7: `## 2.0.7
- Özellik: EnOcean anahtarları QR kodlarıyla ekleyin
- Düzeltme: Çok cihazlı gruplar birlikte açılıp kapanır`,
  v2_0_6: `## 2.0.6
- Özellik: Başlangıç sayfasında yeni Orvanta aydınlatma logosu
- Düzeltme: Ağ paylaşımı tüm Android telefonlarda çalışır`,
  v2_0_5: `## 2.0.5
- Özellik: Ayarlanabilir beyazlı Rozize tavan lambaları desteği
- Düzeltme: Sahneler, daha önce ulaşılamayan cihazlara da kaydedilir`,
  v2_0_4: `## 2.0.4
- Özellik: Uygulama simgesi olarak yeni Orvanta aydınlatma logosu
- Düzeltme: Odalar doğru cihaz sayısını gösterir`,
  v2_0_3: `## 2.0.3
- Özellik: Tirsa ampul desteği
- Düzeltme: Kontrol halkasıyla kısma daha yumuşak`,
  v2_0_2: `## 2.0.2
- Özellik: Açık veya koyu tema seçin
- Düzeltme: Klavye artık cihazın adını kapatmaz`,
  v2_0_1: `## 2.0.1
- Özellik: Eklemeden önce hangi cihaz olduğunu görün
- Düzeltme: İlk uygulamadan gelen ağlar odalarının simgelerini korur`,
  v2_0_0: `## 2.0.0
- Yepyeni tasarımlı, tamamen yeni uygulama
- Kurulumcular için kurulum modu, her gün için kontrol modu
- Tüm odalarınızdan cihazlar içeren sahneler
- Cihazlarınızı kendiliğinden açıp kapatan programlar
- Amazon Alexa ve Linvo Mesh Gateway ile sesli kontrol`,
};
