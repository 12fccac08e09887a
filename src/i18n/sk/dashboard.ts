/**
 * Gives the Slovak texts for the home page: favourites, prompts to finish setup, and an
 * installation checklist whose items pair a finished wording with an outstanding one. The rooms
 * item picks its text by how many rooms lack a device: none takes no number, single puts count
 * into a singular sentence, and multiple puts it after a colon. That colon form avoids Slovak
 * plural endings, which differ between 2 to 4 and 5 or more, so "Miestnosti bez zariadenia: 3" and
 * "Miestnosti bez zariadenia: 7" are both correct. Using single with a count of 3 would give an
 * ungrammatical sentence. Newline escapes in some hints split them into separate lines.
 */
export default {
  room_title: 'Miestnosti',
  empty_hint:
    'Zatiaľ nemáte nič obľúbené.\nOznačte si skupiny, scény a zariadenia ako obľúbené a nájdete ich tu',
  finish_installation: 'Dokončiť inštaláciu',
  room_title_all: 'Všetky miestnosti',
  unconfigured_gateway: {
    title: 'Nastavte bránu',
    description: 'Do siete pribudla brána. Jej nastavenie môže dokončiť majiteľ siete',
    button: 'Začať nastavenie',
  },
  unlinked: {
    title: 'Prepojte Alexa Skill',
    description: 'Prepojte účet Linvo Cloud s Alexou a ovládajte zariadenia hlasom',
    button: 'Prepojiť Alexa Skill',
  },
  checklist: {
    unfinished: {
      title: 'Dokončite nastavenie zariadení',
    },
    sensors: {
      title: 'Pripojte senzory',
      connected: 'Všetky senzory sú pripojené',
      not_connected: 'Niektoré senzory nie sú pripojené',
    },
    batteries: {
      title: 'Skontrolujte batérie',
      good_condition: 'Všetky batérie sú v poriadku',
      bad_condition: 'Niektoré batérie treba vymeniť',
      no_warning: 'Žiadne upozornenia na batérie',
    },
    firmware: {
      title: 'Aktualizujte firmvér',
      updated: 'Všetky zariadenia sú aktuálne',
      update_required: 'Niektoré zariadenia potrebujú aktualizáciu',
    },
    rooms: {
      title: 'Pridajte zariadenia do miestností',
      empty: {
        none: 'V každej miestnosti je nejaké zariadenie',
        single: '{{count}} miestnosť nemá žiadne zariadenie',
        multiple: 'Miestnosti bez zariadenia: {{count}}',
      },
    },
  },
  unfinished_device: {
    title: 'Nastavenie nie je dokončené',
    description: 'Jedno z vašich zariadení ešte nefunguje, pretože sa jeho nastavenie prerušilo.',
  },
  battery_infobox: {
    title: 'Vymeňte batériu',
    description:
      'V jednom z vašich zariadení dochádza batéria.\nVymeňte ju čo najskôr, aby všetko fungovalo ďalej.',
    goto: 'Prejsť na zariadenie',
  },
  empty: {
    hint: 'Tu nájdete svoje obľúbené skupiny, scény a zariadenia.',
    button: 'Spravovať obľúbené',
  },
  migration: {
    title: 'Migrácia ešte nie je dokončená',
    description:
      'Niektoré zariadenia ešte neprešli migráciou. Dokončite ju a využívajte všetky nové funkcie.',
    button: 'Pokračovať',
  },
};
