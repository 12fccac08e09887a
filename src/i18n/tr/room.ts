/**
 * Gives the Turkish wording for creating and deleting rooms and for moving devices between them.
 * Deleting a room that still holds devices first asks for another room, which is why the delete
 * texts mention that choice. In move.progress, step2 names the room being left and step3 the room
 * being entered, both through {{ name }}; with "Salon", step2 reads "Çıkılan oda: Salon". That
 * placeholder has spaces inside its braces, unlike {{roomName}}, so the substitution must ignore
 * them.
 */
export default {
  title: 'Oda',
  management: {
    title: 'Odalarım',
    create: 'Oda oluştur',
    add: 'Oda ekle',
    name_placeholder: 'Odanın adı',
    empty_placeholder: 'Bu oda boş',
  },
  create: {
    button_title: 'Oda oluştur',
  },
  delete: {
    title: 'Odayı sil: {{roomName}}',
    question: '{{roomName}} silinsin mi?',
    description: 'Oda kalıcı olarak silinir. İçinde cihaz varsa önce onlar için başka bir oda seçersiniz.',
    abort_alert: {
      title: 'Lütfen bekleyin',
      description: 'Uygulama hâlâ cihazlarınızı güncelliyor. Bitene kadar bekleyin ve uygulamayı açık tutun.',
    },
    progress: {
      prepare: 'Hazırlanıyor',
      remove: {
        group: 'Oda siliniyor',
      },
    },
    success: {
      description: 'Oda silindi',
    },
  },
  move: {
    title: 'Cihazları taşı',
    select_all: 'Tümünü seç',
    deselect_all: 'Seçimi kaldır',
    move_to: 'Yeni oda',
    progress: {
      title: 'Cihazlar taşınıyor',
      step1: 'Taşıma hazırlanıyor',
      step2: 'Çıkılan oda: {{ name }}',
      step3: 'Girilen oda: {{ name }}',
    },
    success: {
      title: 'Tamamlandı!',
      subtitle: 'Cihazlar yeni odalarında',
    },
    error: {
      title: 'Cihazlar taşınmadı',
      subtitle: 'Cihazlar taşınamadı. Lütfen tekrar deneyin.',
      device_subtitle: 'Bu odaya taşınması henüz bitmedi',
    },
    problems: {
      deleting: 'Bazı cihazlar bu odadan henüz çıkmadı',
    },
  },
};
