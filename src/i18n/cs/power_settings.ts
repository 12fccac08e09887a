/**
 * Supplies the Czech wording for what lights do after a power cut: stay off, turn on, return to
 * the last state or use a custom state. The info text says the default applies to devices added
 * later, and existing ones need the button for all devices. Two texts quote button labels word for
 * word: info.description repeats default.button, and default.update repeats default.button_update.
 * Rename a label and its quotation together, or users will look for a button that isn't there.
 * When some devices lack support, info_without replaces the plain info and lists them through
 * {{names}}.
 */
export default {
  header: 'Chování po výpadku proudu',
  configured: 'Nakonfigurovaná zařízení',
  failed: 'Neúspěšná zařízení',
  not_supported: 'Toto zařízení nepodporuje nastavení pro výpadky proudu.',
  not_supported_short: 'Nepodporováno',
  turn: {
    off: {
      title: 'Vypnuto',
      description: 'Po výpadku proudu zůstanou světla vypnutá',
    },
    on: {
      title: 'Zapnuto',
      description: 'Po výpadku proudu se světla zapnou',
    },
  },
  alert: {
    title: 'Změnit i stávající světla?',
    description: 'Ve velké síti to může chvíli trvat.',
    later: 'Později',
    now: 'Teď',
  },
  remember: {
    title: 'Poslední stav',
    description: 'Po výpadku proudu se světla vrátí do posledního stavu',
  },
  default: {
    title: 'Vlastní stav',
    subtitle: 'Po výpadku proudu se světla zapnou tak, jak jste je nastavili',
    button: 'Nastavit pro všechna zařízení',
    update: 'Klepněte na „Použít aktuální nastavení“ a světlo se příště zapne tak, jak svítí teď',
    button_update: 'Použít aktuální nastavení',
    description: {
      title: 'Vlastní stav',
      description:
        'Můžete také určit, jak se světlo zapne. Nastavte to u každého světla zvlášť: otevřete stránku světla a pak jeho nastavení.',
    },
  },
  info: {
    title: 'Výchozí chování po výpadku proudu',
    description:
      'Toto nastavení platí pro zařízení, která teprve přidáte. Stávající zařízení změníte klepnutím na „Nastavit pro všechna zařízení“.',
  },
  process: {
    title: 'Aktualizace chování po výpadku proudu',
    done: 'Chování po výpadku proudu je aktualizované',
    info: 'Nastavení platí pro všechna zařízení ve vaší síti',
    info_without: 'Nastavení platí pro všechna zařízení, která ho podporují. Beze změny: {{names}}',
    description: 'Konfigurace: {{deviceName}}',
  },
};
