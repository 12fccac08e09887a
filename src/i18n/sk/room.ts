/**
 * Slovak texts for creating and deleting rooms and for moving devices between them. Deleting a
 * room that still has devices first asks for another room for them, so the two sets of texts
 * belong to one path. In `move.progress`, `step2` and `step3` take the same placeholder but
 * different values: the old room, then the new one. An unfinished move has two wordings,
 * `problems.deleting` for devices that have not left the old room and `error.device_subtitle` for
 * one not yet fully in the new room.
 */
export default {
  title: 'Miestnosť',
  management: {
    title: 'Moje miestnosti',
    create: 'Vytvoriť miestnosť',
    add: 'Pridať miestnosť',
    name_placeholder: 'Názov miestnosti',
    empty_placeholder: 'Táto miestnosť je prázdna',
  },
  create: {
    button_title: 'Vytvoriť miestnosť',
  },
  delete: {
    title: 'Vymazať miestnosť {{roomName}}',
    question: 'Vymazať miestnosť {{roomName}}?',
    description: 'Miestnosť sa natrvalo vymaže. Ak sú v nej zariadenia, najprv im vyberiete inú.',
    abort_alert: {
      title: 'Počkajte, prosím',
      description:
        'Aplikácia ešte aktualizuje vaše zariadenia. Počkajte na dokončenie a nechajte ju otvorenú.',
    },
    progress: {
      prepare: 'Príprava',
      remove: {
        group: 'Vymazávanie miestnosti',
      },
    },
    success: {
      description: 'Miestnosť je vymazaná',
    },
  },
  move: {
    title: 'Presunúť zariadenia',
    select_all: 'Vybrať všetko',
    deselect_all: 'Zrušiť výber',
    move_to: 'Presunúť do',
    progress: {
      title: 'Presúvanie zariadení',
      step1: 'Príprava presunu',
      step2: 'Pôvodná miestnosť: {{ name }}',
      step3: 'Nová miestnosť: {{ name }}',
    },
    success: {
      title: 'Hotovo!',
      subtitle: 'Zariadenia sú v novej miestnosti',
    },
    error: {
      title: 'Zariadenia sa nepresunuli',
      subtitle: 'Zariadenia sa nepodarilo presunúť. Skúste to, prosím, znova.',
      device_subtitle: 'Ešte nie je úplne v tejto miestnosti',
    },
    problems: {
      deleting: 'Niektoré zariadenia túto miestnosť ešte neopustili',
    },
  },
};
