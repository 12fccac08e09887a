/**
 * Contains the Polish app store listing: long and short description, release notes and eight image
 * captions. The long description is a template literal, so its line breaks and blank lines are
 * part of the text, and indenting it to match the code would add visible spaces. Its headings are
 * plain capitals and its lists plain hyphens, with no heading markup as in the changelogs. The
 * release notes point to the 'Co nowego?' item in the app, so that name has to match the label
 * used there.
 */
export default {
  description: `Orvanta Linvo Mesh łączy światła, meble i włączniki w jednej aplikacji.

STERUJ WSZYSTKIM JEDNYM DOTKNIĘCIEM
- Włączaj, wyłączaj i ściemniaj światła, wybieraj odcień bieli i kolor
- Steruj całymi pomieszczeniami i grupami naraz
- Zapisuj ulubione nastroje jako sceny
- Niech plany same włączają i wyłączają urządzenia

SKONFIGURUJ DOM W KILKA MINUT
- Dodawaj urządzenia krok po kroku, bez narzędzi
- Wybierz, czym sterują włączniki ścienne, piloty i czujniki
- Udostępnij sieć rodzinie

PEWNIE I BEZPIECZNIE
- Działa przez Bluetooth Mesh, bez internetu i chmury
- Wszystkie wiadomości są szyfrowane
- Zablokuj aplikację PIN-em, aby chronić sieć przed zmianami

WIĘCEJ Z BRAMKĄ
Połącz sieć z Linvo Cloud przez Linvo Mesh Gateway i steruj urządzeniami głosem z Amazon Alexa.

Do korzystania z aplikacji potrzebujesz urządzeń ORVANTA lub jednego z naszych partnerów.`,
  description_short: 'Światła, meble i włączniki w jednej aplikacji',
  release_notes:
    'Cześć!\nDziękujemy, że używasz Orvanta Linvo Mesh. Ta wersja działa szybciej i pewniej.\nWszystkie nowości znajdziesz w aplikacji w punkcie „Co nowego?”.',
  images: {
    img1: 'Cały dom jednym dotknięciem',
    img2: 'Dobry nastrój na każdą chwilę',
    img3: 'Wszystkie pomieszczenia w jednym miejscu',
    img4: 'Kolory i odcienie bieli, jakie lubisz',
    img5: 'Plany pracują za ciebie',
    img6: 'Dodawaj urządzenia krok po kroku',
    img7: 'Włączniki i czujniki robią, co chcesz',
    img8: 'Sterowanie głosem z Amazon Alexa',
  },
};
