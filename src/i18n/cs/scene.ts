/**
 * Supplies the Czech wording for scenes, mainly the progress of writing them to devices. Creating,
 * updating and deleting each have their own title, success line and unfinished line, while the
 * success title, abort alert and unreachable hint are shared. An unfinished line means that some
 * devices still lack the change, and the unreachable hint says the app keeps trying. The subtitle
 * needs no plural variants, because "zařízení" has the same form in "1 zařízení" and "5 zařízení".
 */
export default {
  subtitle: '{{deviceCount}} zařízení',
  management: {
    create: 'Vytvořit scénu',
    name_placeholder: 'Název scény',
    settings_name: 'Nastavte zařízení',
    loading: {
      step_1: 'Příprava scény',
      step_2: 'Ukládání scény do zařízení',
      step_3: 'Dokončování scény',
      step_deleting: 'Odstraňování scény ze zařízení',
      success: {
        title: 'Hotovo!',
      },
      abort_alert: {
        title: 'Počkejte prosím',
        description: 'Aplikace ještě aktualizuje vaše zařízení. Počkejte na dokončení a nechte ji otevřenou.',
      },
      unreachable: {
        no_connection: 'Nedostupná zařízení',
        info: 'Některá zařízení neodpovídají. Zkontrolujte, že mají napájení a že jste blízko. Aplikace to zkouší dál.',
      },
      creating: {
        title: 'Vytváření scény',
        success_subtitle: 'Scéna je připravená k použití',
        unfinished: 'Ještě není uloženo do všech zařízení',
      },
      updating: {
        title: 'Ukládání scény',
        success_subtitle: 'Scéna byla uložena',
        unfinished: 'Změny ještě nejsou ve všech zařízeních',
      },
      deleting: {
        title: 'Mazání scény',
        success_subtitle: 'Scéna byla smazána',
        unfinished: 'Ještě není odstraněno ze všech zařízení',
      },
    },
    device: {
      limit: 'Dosažen limit scén',
    },
    task: {
      adding: 'Ukládání: {{deviceName}}',
      deleting: 'Odstraňování ze zařízení {{deviceName}}',
    },
  },
};
