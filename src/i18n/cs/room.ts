/**
 * Supplies the Czech wording for creating, deleting and filling rooms. Deletion is announced as
 * permanent, and its description says that devices still inside must first be given another room,
 * which links it to the move texts. During a move, step2 names the old room and step3 the new one,
 * yet both use the placeholder name, so each needs its own value. The abort alert asks the user to
 * keep the app open while devices are still being updated.
 */
export default {
  title: 'Místnost',
  management: {
    title: 'Moje místnosti',
    create: 'Vytvořit místnost',
    add: 'Přidat místnost',
    name_placeholder: 'Název místnosti',
    empty_placeholder: 'Tato místnost je prázdná',
  },
  create: {
    button_title: 'Vytvořit místnost',
  },
  delete: {
    title: 'Smazat místnost {{roomName}}',
    question: 'Smazat místnost {{roomName}}?',
    description: 'Místnost se nadobro smaže. Pokud jsou v ní zařízení, vyberete jim nejdřív jinou.',
    abort_alert: {
      title: 'Počkejte prosím',
      description: 'Aplikace ještě aktualizuje vaše zařízení. Počkejte na dokončení a nechte ji otevřenou.',
    },
    progress: {
      prepare: 'Příprava',
      remove: {
        group: 'Mazání místnosti',
      },
    },
    success: {
      description: 'Místnost byla smazána',
    },
  },
  move: {
    title: 'Přesunout zařízení',
    select_all: 'Vybrat vše',
    deselect_all: 'Zrušit výběr',
    move_to: 'Přesunout do',
    progress: {
      title: 'Přesouvání zařízení',
      step1: 'Příprava přesunu',
      step2: 'Původní místnost: {{ name }}',
      step3: 'Nová místnost: {{ name }}',
    },
    success: {
      title: 'Hotovo!',
      subtitle: 'Zařízení jsou v nové místnosti',
    },
    error: {
      title: 'Zařízení nebyla přesunuta',
      subtitle: 'Zařízení se nepodařilo přesunout. Zkuste to prosím znovu.',
      device_subtitle: 'Ještě není úplně v této místnosti',
    },
    problems: {
      deleting: 'Některá zařízení tuto místnost ještě neopustila',
    },
  },
};
