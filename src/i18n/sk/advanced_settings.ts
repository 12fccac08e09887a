/**
 * Holds the Slovak texts for tuning a Bluetooth Mesh network, resetting devices, changing the
 * provisioner address and switching devices to update mode. The object is plain nested data read
 * by key path, so renaming a key breaks its lookups while rewording a value does not. Two results
 * exist for a network update: process.info says the parameters now apply everywhere, while
 * process.info_without lists the devices left unchanged, so names set to "Lampa, Motor" ends the
 * sentence with "Bez zmeny: Lampa, Motor". The minutes_remaining and seconds_remaining texts carry
 * a unit without a placeholder, so the number has to be put beside them separately.
 */
export default {
  update_devices_header: 'Aktualizácia zariadení',
  advanced_section_header: 'Pokročilé nastavenia aplikácie',
  device_list_info: {
    header: 'Zobraziť informácie o zariadení',
    description: 'Zobrazí názov príslušného boxu Zentrio',
  },
  group_publish: {
    header: 'Zosúladiť zariadenia v skupine',
    description: 'Všetky zariadenia budú hlásiť zmeny stavu',
  },
  enable: {
    header: 'Povoliť nastavenie parametrov',
    description: 'Úpravy technických parametrov',
    info: {
      header: 'Dôležité',
      description:
        'Tieto nastavenia používajte, len ak poznáte parametre Bluetooth Mesh. Vyhnete sa tak problémom!',
    },
  },
  global: {
    parameter_header: 'Globálne nastavenie parametrov',
    network_paramerters: {
      header: 'Nastavenie prenosu zariadení',
      description: 'Zmeniť parametre siete',
    },
    process: {
      title: 'Aktualizácia parametrov siete',
      done: 'Parametre siete sú aktualizované',
      info: 'Parametre odteraz platia pre všetky zariadenia v sieti',
      info_without: 'Zariadenia, ktoré nikdy nespia, majú nové parametre. Bez zmeny: {{names}}',
      description: 'Konfigurácia: {{deviceName}}',
    },
  },
  parameter: {
    time: { header: 'Zisťovanie času', description: 'Zariadenia sa navzájom pýtajú na čas' },
    time_reach: {
      header: 'Dosah zisťovania času (TTL)',
      description: 'Cez koľko zariadení sa otázka prepošle',
    },
    presets_header: 'Predvoľba parametrov siete',
    set_all: 'Nastaviť pre všetky zariadenia',
    preset: {
      description: 'Veľkosť siete',
      default: 'Štandardná',
      small: 'Malá',
    },
    network: {
      retransmissions_count: {
        header: 'Počet odchádzajúcich správ',
        description: 'Koľkokrát sa každá správa odošle',
      },
      transmissions_interval: {
        header: 'Interval odchádzajúcich správ',
        description: 'Oneskorenie medzi odchádzajúcimi správami (v ms)',
      },
    },
    relay: {
      count: {
        header: 'Počet preposlaných správ',
        description: 'Koľkokrát sa každá správa prepošle ďalej',
      },
      interval: {
        header: 'Interval preposlaných správ',
        description: 'Oneskorenie medzi preposlanými správami (v ms)',
      },
    },
  },
  generic: {
    progress: 'Priebeh',
    configured: 'Nakonfigurované zariadenia',
    failed: 'Neúspešné zariadenia',
    retry: 'Skúsiť znova',
    minutes_remaining: 'min. zostávajúci',
    seconds_remaining: 's. zostávajúci',
  },
  reset: {
    header: 'Resetovať zariadenia',
    title: 'Resetovať zariadenia v aplikácii',
    description: 'Vyhľadať zariadenia, ktoré možno resetovať',
  },
  expert: {
    activate: 'Aktivovať expertné nastavenia',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Adresa aktuálneho provisionera',
    alert: {
      title: 'Zmeniť adresu provisionera?',
      description: 'Zmení sa unicast adresa aktuálneho provisionera (telefónu alebo tabletu)',
      change: 'Zmeniť',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Povoliť pripojenie cez WiFi',
      subtitle: 'Experimentálna podpora WiFi',
    },
  },
  ota: {
    title: 'Režim aktualizácie',
    item: {
      title: 'Režim aktualizácie v aplikácii',
      description: 'Prepnúť zariadenia do režimu aktualizácie',
    },
    help: {
      title: 'Pomoc',
      description:
        'Vypnite a znova zapnite napájanie zariadenia, ktoré chcete prepnúť do režimu aktualizácie. Keď sa objaví v zozname, počkajte aspoň tri sekundy a potom naň ťuknite. Na zariadení s batériou držte ľubovoľné tlačidlo, aby nezaspalo.',
      button_title: 'Získajte viac informácií',
    },
  },
};
