/**
 * Czech texts for the app's advanced settings, from mesh parameters and device resets to the
 * update mode. `network` and `relay` have matching pairs of count and interval, but the first is
 * about messages a device sends and the second about those it passes on, so their wording has to
 * stay distinct. Intervals name milliseconds in the text, which ties them to the unit of the value
 * shown. `info` says that the parameters hold for all devices, while `info_without` lists in
 * `{{names}}` those left unchanged. The texts for remaining minutes and seconds contain no
 * placeholder for the number.
 */
export default {
  update_devices_header: 'Aktualizace zařízení',
  advanced_section_header: 'Pokročilá nastavení aplikace',
  device_list_info: {
    header: 'Zobrazit informace o zařízení',
    description: 'Zobrazí název příslušného boxu Zentrio',
  },
  group_publish: {
    header: 'Sladit zařízení ve skupině',
    description: 'Všechna zařízení budou hlásit změny stavu',
  },
  enable: {
    header: 'Povolit nastavení parametrů',
    description: 'Úpravy technických parametrů',
    info: {
      header: 'Důležité',
      description:
        'Tato nastavení používejte, jen pokud znáte parametry Bluetooth Mesh. Předejdete tak problémům!',
    },
  },
  global: {
    parameter_header: 'Globální nastavení parametrů',
    network_paramerters: {
      header: 'Nastavení přenosu zařízení',
      description: 'Změnit parametry sítě',
    },
    process: {
      title: 'Aktualizace parametrů sítě',
      done: 'Parametry sítě jsou aktualizované',
      info: 'Parametry nyní platí pro všechna zařízení v síti',
      info_without: 'Zařízení, která nikdy nespí, mají nové parametry. Beze změny: {{names}}',
      description: 'Konfigurace: {{deviceName}}',
    },
  },
  parameter: {
    time: { header: 'Dotazy na čas', description: 'Zařízení se mezi sebou ptají na čas' },
    time_reach: { header: 'Dosah dotazů na čas (TTL)', description: 'Přes kolik zařízení se dotaz předá' },
    presets_header: 'Předvolba parametrů sítě',
    set_all: 'Nastavit pro všechna zařízení',
    preset: {
      description: 'Velikost sítě',
      default: 'Výchozí',
      small: 'Malá',
    },
    network: {
      retransmissions_count: {
        header: 'Počet odchozích zpráv',
        description: 'Kolikrát se každá zpráva odešle',
      },
      transmissions_interval: {
        header: 'Interval odchozích zpráv',
        description: 'Prodleva mezi odchozími zprávami (v ms)',
      },
    },
    relay: {
      count: {
        header: 'Počet předávaných zpráv',
        description: 'Kolikrát se každá zpráva předá dál',
      },
      interval: {
        header: 'Interval předávaných zpráv',
        description: 'Prodleva mezi předávanými zprávami (v ms)',
      },
    },
  },
  generic: {
    progress: 'Průběh',
    configured: 'Nakonfigurovaná zařízení',
    failed: 'Neúspěšná zařízení',
    retry: 'Zkusit znovu',
    minutes_remaining: 'min. zbývá',
    seconds_remaining: 'sek. zbývá',
  },
  reset: {
    header: 'Resetování zařízení',
    title: 'Resetovat zařízení v aplikaci',
    description: 'Vyhledat zařízení, která lze resetovat',
  },
  expert: {
    activate: 'Aktivovat expertní nastavení',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Adresa aktuálního provisioneru',
    alert: {
      title: 'Změnit adresu provisioneru?',
      description: 'Změní se unicast adresa aktuálního provisioneru (telefonu nebo tabletu)',
      change: 'Změnit',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Povolit připojení přes WiFi',
      subtitle: 'Experimentální podpora WiFi',
    },
  },
  ota: {
    title: 'Režim aktualizace',
    item: {
      title: 'Režim aktualizace v aplikaci',
      description: 'Přepnout zařízení do režimu aktualizace',
    },
    help: {
      title: 'Nápověda',
      description:
        'Vypněte a znovu zapněte napájení zařízení, které chcete přepnout do režimu aktualizace. Až se objeví v seznamu, počkejte alespoň tři sekundy a pak na něj klepněte. U zařízení na baterie držte libovolné tlačítko, aby neusnulo.',
      button_title: 'Další informace',
    },
  },
};
