export default {
  title: 'Bir şey mi çalışmıyor?',
  subtitle: 'Işık yanmıyor, anahtar bir şey yapmıyor',
  description1: {
    text: `# Bir ışık yanmıyor
1: **Elektriği var mı?** Kapalı bir duvar anahtarı veya priz olup olmadığına bakın ve sigortayı kontrol edin. Işığınızın her zaman elektriğe ihtiyacı vardır.
2: **Uygulamada açın.** Şimdi yanıyorsa bozuk bir şey yok: yalnızca kapatılmış veya kısılmıştı.
3: **Uygulama ona ulaşılamadığını mı söylüyor?** Işığa yaklaşın. Bu işe yararsa diğer cihazlarınızdan çok uzaktadır, **Menzil** sayfasına bakın.
4: **Uygulama açık olduğunu mu söylüyor?** O zaman ampulü veya ışığın kutudaki fişini kontrol edin.

Hâlâ karanlık mı? Elektriğini kapatıp açın ve birkaç saniye bekleyin.

# Bir anahtar veya kumanda hiçbir şey yapmıyor
1: Kurulum moduna geçin ve **Cihazlar** sekmesini açın.
2: Anahtarın veya kumandanın sayfasını açın. Henüz bir şeye bağlı değilse neyi kontrol edeceğini seçin.
3: Menüsünü açın ve **Pili kontrol et** seçeneğine dokunun.
4: Onu ışıklarınıza yaklaştırıp tekrar deneyin.

# Hiçbir cihaza ulaşılamıyor
- Telefonunuzda Bluetooth'u açın ve uygulamanın onu kullanmasına izin verin.
- Yakınınızda elektriği olan, elektriğe bağlı en az bir cihaz bulunduğundan emin olun.
- Uygulamayı kapatıp yeniden açın.

# Yeni bir cihaz listede yok
Neleri kontrol edeceğinizi **Cihaz ekleme** sayfası anlatır. Daha önce kullanılmış bir cihazın önce **Cihazı Sıfırlama** sayfasında anlatıldığı gibi sıfırlanması gerekir.`,
  },
};
