/**
 * Slovak texts for what lights do after a power cut: stay off, turn on, return to the last state,
 * or use a custom state. Two strings quote button labels, so they must change together:
 * `info.description` quotes `default.button`, and `default.update` quotes `default.button_update`.
 * The default covers devices added later, which is why `alert` asks separately about existing
 * lights. When some devices lack support, `process.info_without` names them as unchanged, while
 * `process.info` claims success for the whole network and fits only if none was left out.
 */
export default {
  header: 'Správanie po výpadku prúdu',
  configured: 'Nakonfigurované zariadenia',
  failed: 'Neúspešné zariadenia',
  not_supported: 'Toto zariadenie nepodporuje nastavenia pre výpadky prúdu.',
  not_supported_short: 'Nepodporované',
  turn: {
    off: {
      title: 'Vypnuté',
      description: 'Po výpadku prúdu zostanú svetlá vypnuté',
    },
    on: {
      title: 'Zapnuté',
      description: 'Po výpadku prúdu sa svetlá zapnú',
    },
  },
  alert: {
    title: 'Zmeniť aj existujúce svetlá?',
    description: 'Vo veľkej sieti to môže chvíľu trvať.',
    later: 'Neskôr',
    now: 'Teraz',
  },
  remember: {
    title: 'Posledný stav',
    description: 'Po výpadku prúdu sa svetlá vrátia do posledného stavu',
  },
  default: {
    title: 'Vlastný stav',
    subtitle: 'Po výpadku prúdu sa svetlá zapnú tak, ako ste ich nastavili',
    button: 'Nastaviť pre všetky zariadenia',
    update: 'Ťuknite na „Použiť aktuálne nastavenia“ a svetlo sa nabudúce zapne tak, ako svieti teraz',
    button_update: 'Použiť aktuálne nastavenia',
    description: {
      title: 'Vlastný stav',
      description:
        'Môžete určiť aj to, ako sa svetlo zapne. Nastavte to pre každé svetlo zvlášť: otvorte svetlo a potom jeho nastavenia.',
    },
  },
  info: {
    title: 'Predvolené správanie po výpadku prúdu',
    description:
      'Toto nastavenie platí pre zariadenia, ktoré ešte len pridáte. Existujúce zariadenia zmeníte ťuknutím na „Nastaviť pre všetky zariadenia“.',
  },
  process: {
    title: 'Aktualizácia správania po výpadku prúdu',
    done: 'Správanie po výpadku prúdu je aktualizované',
    info: 'Nastavenie platí pre všetky zariadenia vo vašej sieti',
    info_without: 'Nastavenie platí pre všetky zariadenia, ktoré ho podporujú. Bez zmeny: {{names}}',
    description: 'Konfigurácia: {{deviceName}}',
  },
};
