/**
 * Collects the Czech texts for a device's own page: controls, battery state, sensor and button
 * behaviour, port configuration, limits and firmware information. Deleting and forgetting are
 * different operations and their wording must stay distinct: deleting removes the device from the
 * network and resets it, whereas forgetting drops it from the app but leaves its configuration, so
 * it needs a manual reset before being added again. Reasons an update can't start each pair a
 * title with a remedy. The brightness bands meet at 20, 75 and 90 percent, so moving one limit
 * means editing its neighbour. Lookups are case-sensitive, including the capitalised Button key.
 */
export default {
  title: 'Zařízení',
  brightness: 'Jas',
  temperature: 'Teplota barvy',
  color: 'Barva',
  forget: 'Zapomenout zařízení',
  firmware: 'Firmware',
  bootloader: 'Bootloader',
  default_device_name: 'Nové zařízení',
  edit_config: 'Překonfigurovat',
  closet_activate: 'Spustit motor',
  color_run: 'Střídání barev',
  upgrade: {
    title: 'Aktualizovat zařízení',
    not_reachable: {
      title: 'Zařízení je nedostupné',
      hint: 'Zkontrolujte, že má zařízení napájení a že jste blízko něj.',
    },
    indirect: {
      title: 'Bez přímého spojení',
      hint: 'Zařízení odpovídá jen přes ostatní zařízení. Přejděte blíž k němu a zkuste to znovu. Pokud to nepomůže, je k němu možná připojen jiný telefon: zavřete na něm aplikaci.',
    },
    low_battery: {
      title: 'Baterie je slabá',
      hint: 'Vyměňte nebo dobijte baterii a zkuste to znovu.',
    },
    not_possible: {
      title: 'Aktualizace není možná',
      hint: 'Aplikace toto zařízení neumí aktualizovat. Můžete ho používat dál tak, jak je.',
    },
  },
  header_device: {
    name: 'Název zařízení',
  },
  controls: {
    on: 'Zapnuto',
    off: 'Vypnuto',
    unreachable: 'Nedostupné',
    unreachable_hint:
      'Zkontrolujte, že má zařízení napájení. Pokud bylo resetováno, znovu ho přidejte. Pokud ho změnil jiný telefon, znovu z něj sdílejte síť.',
  },
  check: {
    battery: {
      default: 'Zkontrolovat baterii',
      status: {
        title: 'Stav baterie',
        description: {
          full: 'Baterie je v pořádku',
          empty: 'Baterie je slabá. Brzy ji prosím vyměňte.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Smazat zařízení {{type}}?',
      text: 'Zařízení se odebere ze sítě a resetuje. Potom ho můžete znovu přidat.\n\nJe na baterie? Probuďte ho podržením některého tlačítka.',
    },
    unreachable_popup: {
      Button: 'Přesto smazat',
      title: 'Zařízení je nedostupné',
      text: 'Zkontrolujte, že má zařízení napájení a že jste blízko něj. Je na baterie? Držte některé jeho tlačítko.\nPokud zařízení raději zapomenete, resetujte ho pak ručně.',
    },
  },
  not_controllable:
    'Toto zařízení nelze z aplikace ovládat. Jeho název a nastavení změníte v nabídce nahoře.',
  curtain_position: 'Poloha',
  forget_popup: {
    title: 'Zapomenout zařízení {{type}}?',
    text: 'Zařízení zmizí z aplikace, ale ponechá si konfiguraci. Než ho znovu přidáte, resetujte ho ručně podle návodu.',
    confirm: 'Zapomenout',
  },
  lift: {
    up: 'Televizi nahoru',
    down: 'Televizi dolů',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Porty',
    channel: 'Kanál',
    save_config_button: 'Uložit konfiguraci',
    which_devices: 'Která zařízení jsou zapojená?',
    firmware_to_low: 'Aktualizujte firmware, abyste mohli zařízení konfigurovat',
    update_device_version: 'Aktualizovat zařízení',
    sensor: {
      title: 'Senzor',
      button: 'Připojit senzor',
      button_no_sensor: 'Žádný senzor',
      port: 'Port senzoru',
      port_no_sensor: 'Port senzoru se nepoužívá',
    },
    empty: {
      hint: 'Zatím tu nejsou žádná zařízení.\nPojďme je přidat!',
      slot: 'Volný',
      add_button: 'Přidat zařízení',
      enocean_slot: 'Žádný EnOcean vypínač',
      config: {
        title: 'Ještě nenakonfigurováno',
        description: 'Přidejte zařízení, která jsou zapojená do portů.',
      },
    },
    no_config: {
      title: 'Ještě nenakonfigurováno',
      description: 'Konfigurovat',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Vypínač ještě nepřidán',
    },
  },
  device_no_config: {
    title: 'Ještě nenakonfigurováno',
    description: 'Než začnete zařízení používat, nakonfigurujte ho.',
  },
  alert_not_provisioned: {
    title: 'Toto zařízení ještě není ve vaší síti',
    button: 'Přidat zařízení',
  },
  battery_powered: {
    error: 'Baterie je vybitá. Vyměňte ji prosím.',
    warning: 'Slabá baterie. Brzy ji vyměňte.',
    selection: {
      default: 'Co má ovládat?',
      none: 'Nic',
      none_description: 'Vypínač neovládá žádná zařízení',
      group: {
        title: 'Skupina',
        description: 'Vypínač ovládá skupinu',
        on: 'Zapnout',
        off: 'Vypnout',
        on_description: 'Zapne skupinu',
        off_description: 'Vypne skupinu',
      },
    },
    select: {
      group: {
        default: 'Vyberte skupinu',
        title: 'Skupina',
        description: 'Zařízení, která vypínač ovládá',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Nic',
    group: 'Skupina',
    self: 'Tento Lighting Pad',
    none_description: 'Senzor neovládá žádná světla',
    group_description: 'Senzor ovládá skupinu',
    self_description: 'Senzor ovládá vlastní světla',
    disable_sensor: 'Vypnout senzory',
    enable_sensor: 'Zapnout senzory',
    control_replacement: 'Má ovládat něco jiného?\nKlepněte na ikonu výměny v části „Ovládá“.',
  },
  remote: {
    behaviour: {
      scene_title: 'Chování ovladače',
      section_title: 'Prostřední tlačítko',
      toggle: {
        title: 'Přepínání',
        hint: 'Zapnutá světla se vypnou a vypnutá se zapnou',
      },
      alternate: {
        title: 'Pevné spínání',
        hint: 'První stisk skupinu zapne, další ji vypne',
      },
      v2: {
        section_title: 'Prostřední tlačítko',
        alternate_hint: 'Krátký stisk skupinu zapne, dlouhý ji vypne',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Nastavení',
    action: 'Akce',
    after_run_time: 'Po zpoždění vypnutí',
    motion_detected: 'Při zjištění pohybu',
    selection: {
      group_description: 'Senzor ovládá skupinu',
    },
    brightness: {
      title: 'Práh jasu',
      subtitle_active: 'Zapíná, jen když je dost šero',
      subtitle_inactive: 'Zapíná při jakémkoli světle',
      range_night: 'Noc, 1–20 %',
      range_dusk: 'Šero, 20–75 %',
      range_roomlight: 'Pokojové světlo, 75–90 %',
      range_daylight: 'Denní světlo, nad 90 %',
    },
    runtime: {
      title: 'Zpoždění vypnutí',
      description: 'Jak dlouho zůstanou zařízení zapnutá po posledním pohybu',
    },
    fadeOff: {
      title: 'Doba zhasínání',
      description: 'Jak dlouho světla při vypínání pohasínají',
    },
    onDelay: {
      title: 'Zpoždění zapnutí',
      description: 'Jak dlouho senzor čeká, než zařízení zapne',
    },
  },
  color_effects: {
    title: 'Barevné efekty',
    start_button: 'Spustit střídání barev',
    stop_button: 'Zastavit střídání barev',
    speed: {
      slow: 'Pomalu',
      fast: 'Rychle',
      time_label: 'Jeden cyklus barev: {{seconds}} s',
      default: 'Normálně',
      description: 'Rychlost',
    },
  },
  gateway: {
    setup:
      'Brána je součástí této sítě.\n\nAž síť předáte, majitel se přepne do režimu ovládání a nastavení tam dokončí propojením s účtem Amazon.',
    limitation: {
      title: 'Jedna brána v síti',
      description: 'Tato síť už bránu má. Než přidáte jinou, smažte ji.',
    },
  },
  shutter: {
    up: 'Nahoru',
    down: 'Dolů',
  },
  socket: {
    power: 'Zapnout nebo vypnout',
  },
  information: {
    title: 'Informace o zařízení',
    up_to_date: 'Zařízení je aktuální',
    update_available: 'Pro zařízení je k dispozici aktualizace',
    version_unknown: 'Verze firmwaru zatím není známa',
    firmware: 'Verze firmwaru {{version}}',
    bootloader: 'Verze bootloaderu {{version}}',
  },
  settings: {
    title: 'Nastavení',
    settings_section: 'Nastavení',
    information_section: 'Informace',
    ble: {
      title: 'Připojení Bluetooth',
      connected: 'Připojeno',
      not_connected: 'Nepřipojeno',
      connect: 'Připojit',
      disconnect: 'Odpojit',
    },
    limits: {
      title: 'Limity',
      help: 'Každé zařízení má místo jen pro určitý počet skupin, scén a plánů. Když limitu dosáhnete, odeberte zařízení z některé položky, než ho přidáte do další.',
    },
  },
  enocean: {
    add: 'Přidat EnOcean vypínač',
  },
  move: {
    title: 'Přesunout do jiné místnosti',
  },
  flap_fitting: {
    unconfigured: 'Tento výklop ještě není nastavený.\nPojďme na to!',
    door_type: {
      title: 'Typ dvířek',
      wood: 'Dřevo',
      glass: 'Sklo',
    },
    settings: {
      title: 'Nastavení zařízení',
      blocking_time: {
        title: 'Doba blokování',
        description: 'Jak dlouho zůstane kování zablokované',
      },
      hold_open_time: {
        title: 'Doba otevření',
        description: 'Jak dlouho kování drží výklop otevřený',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Změnit rozložení',
      title: 'Rozložení',
      configure: 'Konfigurovat',
      reconnect: 'S jiným rozložením je třeba tlačítka znovu připojit.',
      singleGangButtons: '2 tlačítka',
      singleGangRocker: 'Kolébka',
      doubleGangButtonsButtons: '2 tlačítka + 2 tlačítka',
      doubleGangRockerButtons: 'Kolébka + 2 tlačítka',
      doubleGangButtonsRocker: '2 tlačítka + kolébka',
      doubleGangRockerRocker: 'Kolébka + kolébka',
    },
  },
  jung_sensor: {
    run_time_active: 'Po posledním pohybu světlo zase vypne',
    run_time_inactive: 'Světlo jen zapíná',
    advanced_section: 'Pokročilá nastavení',
    sensitivity: {
      title: 'Citlivost',
      description: 'Jak snadno senzor reaguje na pohyb',
    },
    advanced: {
      testMode: {
        description: 'Vyzkoušejte, kde vás senzor vidí. Testovací režim po 5 minutách sám skončí.',
        activate: 'Spustit testovací režim',
        stop: 'Ukončit testovací režim',
      },
      alarmMode: {
        description: 'Dokud senzor zjišťuje pohyb, světla se stále znovu zapínají.',
        activate: 'Spustit režim alarmu',
        stop: 'Ukončit režim alarmu',
      },
    },
  },
  debug_device: {
    title: 'Ladění zařízení',
  },
  debug_node: {
    title: 'Ladění uzlu',
  },
  debug_model: {
    title: 'Ladění modelu',
  },
  permanent_power: {
    state: 'Vždy zapnuto',
    label: 'Napájení',
  },
};
