/**
 * Collects the Polish wording for warnings and connection states. The large-group warning comes in
 * two forms with different advice: the default one recommends separate on and off buttons, and the
 * remote one recommends turning on static switching. The connecting and resetting labels end in a
 * colon so that a name can follow, and connecting_default offers the general word 'Sieć' for that
 * place. Unlinking a remote channel and unlinking a wall switch button have their own titles but
 * share one confirmation question.
 */
export default {
  missmatch: 'Niezgodność w wewnętrznej bazie danych',
  dismiss: 'Odrzuć',
  cancel: 'Anuluj',
  control_large: {
    group: {
      default: 'Uwaga: duża grupa',
      description:
        'Dużymi grupami steruje się pewniej, gdy włączanie i wyłączanie to osobne polecenia. Dlatego należy używać osobnych przycisków do włączania i wyłączania grupy.',
      remote: 'Uwaga: duża grupa',
      remote_description: 'Dużymi grupami steruje się pewniej z przełączaniem statycznym. Włącz tę opcję.',
    },
  },
  outdated_fw: {
    title: 'Dostępna aktualizacja oprogramowania',
    button: 'Aktualizuj',
  },
  network: {
    title: 'Brak połączenia z siecią!',
    reconnect: 'Ponowne połączenie',
    searching: 'Szukanie...',
    connecting: 'Łączenie:',
    resetting: 'Resetowanie:',
    connecting_default: 'Sieć',
  },
  ble: {
    title: 'Bluetooth wyłączony',
    settings: 'Włącz',
  },
  location: {
    title: 'Lokalizacja wyłączona',
    settings: 'Włącz',
  },
  no_ble: {
    title: 'Włącz Bluetooth!',
    message: 'Bluetooth jest wyłączony. Włącz go, aby kontynuować.',
  },
  device_module: {
    description: 'Czy na pewno chcesz usunąć obecne połączenie?',
    remote: {
      title: 'Odłączyć kanał?',
    },
    wall_switch: {
      title: 'Odłączyć przycisk?',
    },
  },
};
