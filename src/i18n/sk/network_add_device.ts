/**
 * Slovak texts for searching for new devices. The two hints cover different reasons for a device
 * not showing up: `tip_description` is for one that still belongs to a network and must be reset,
 * `asleep` for a switch or sensor that has to be woken.
 */
export default {
  title: 'Pridať zariadenie',
  tip: 'Tip',
  tip_description:
    'Aplikácia nájde len zariadenia, ktoré majú napájanie a ešte nie sú v žiadnej sieti. Už sa vaše zariadenie používalo? Najprv ho resetujte.',
  asleep: 'Chýba vypínač alebo senzor? Zobuďte ho stlačením tlačidla alebo pohybom ruky pred ním.',
  scanning: {
    environment: 'Hľadanie zariadení vo vašej blízkosti...',
    empty: 'Nenašli sa žiadne nové zariadenia',
    empty_placeholder: {
      description: 'Nenašli sa žiadne zariadenia',
      button: 'Hľadať znova',
    },
  },
};
