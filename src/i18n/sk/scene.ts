/**
 * Slovak texts for managing scenes and storing them in devices. Under `loading`, the `creating`,
 * `updating` and `deleting` branches share one shape of title, success line and unfinished line,
 * so a caller can pick the branch by operation and read the same keys. The success title, the
 * abort warning and the unreachable notice are common to all three. `unreachable.info` says the
 * app keeps trying, so it suits a run still in progress, while `unfinished` describes devices that
 * do not yet have the change.
 */
export default {
  subtitle: 'Zariadenia: {{deviceCount}}',
  management: {
    create: 'Vytvoriť scénu',
    name_placeholder: 'Názov scény',
    settings_name: 'Nastavte zariadenia',
    loading: {
      step_1: 'Príprava scény',
      step_2: 'Ukladanie scény do zariadení',
      step_3: 'Dokončovanie scény',
      step_deleting: 'Odstraňovanie scény zo zariadení',
      success: {
        title: 'Hotovo!',
      },
      abort_alert: {
        title: 'Počkajte, prosím',
        description:
          'Aplikácia ešte aktualizuje vaše zariadenia. Počkajte na dokončenie a nechajte ju otvorenú.',
      },
      unreachable: {
        no_connection: 'Nedostupné zariadenia',
        info: 'Niektoré zariadenia neodpovedajú. Skontrolujte, či majú napájanie a či ste blízko. Aplikácia to skúša ďalej.',
      },
      creating: {
        title: 'Vytváranie scény',
        success_subtitle: 'Scéna je pripravená na používanie',
        unfinished: 'Ešte neuložené do všetkých zariadení',
      },
      updating: {
        title: 'Ukladanie scény',
        success_subtitle: 'Scéna je uložená',
        unfinished: 'Zmeny ešte nie sú vo všetkých zariadeniach',
      },
      deleting: {
        title: 'Vymazávanie scény',
        success_subtitle: 'Scéna je vymazaná',
        unfinished: 'Ešte neodstránené zo všetkých zariadení',
      },
    },
    device: {
      limit: 'Dosiahnutý limit scén',
    },
    task: {
      adding: 'Ukladanie: {{deviceName}}',
      deleting: 'Odstraňovanie: {{deviceName}}',
    },
  },
};
