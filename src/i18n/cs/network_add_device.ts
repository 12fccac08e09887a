export default {
  title: 'Přidat zařízení',
  tip: 'Tip',
  tip_description:
    'Aplikace najde jen zařízení, která mají napájení a ještě nejsou v žádné síti. Používali jste už své zařízení? Nejdřív ho resetujte.',
  asleep: 'Chybí vypínač nebo senzor? Probuďte ho stiskem tlačítka nebo pohybem ruky před ním.',
  scanning: {
    environment: 'Hledání zařízení ve vaší blízkosti...',
    empty: 'Žádná nová zařízení nenalezena',
    empty_placeholder: {
      description: 'Žádná zařízení nenalezena',
      button: 'Hledat znovu',
    },
  },
};
