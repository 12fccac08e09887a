/**
 * Supplies the Slovak texts for controlling, configuring, updating and removing a device. Deleting
 * and forgetting must stay distinct: delete takes the device out of the network and resets it,
 * while forget_popup warns that it keeps its configuration and needs a manual reset before being
 * added again. Units are written into the text, so seconds set to 30 gives "Jeden cyklus farieb:
 * 30 s". The sensor brightness labels share their limits at 20, 75 and 90 percent, and must change
 * together with the ranges they describe. For the remote, alternate switches on and off with
 * successive presses, whereas v2 uses a short and a long press.
 */
export default {
  title: 'Zariadenie',
  brightness: 'Jas',
  temperature: 'Farebná teplota',
  color: 'Farba',
  forget: 'Zabudnúť zariadenie',
  firmware: 'Firmvér',
  bootloader: 'Základný firmvér',
  default_device_name: 'Nové zariadenie',
  edit_config: 'Zmeniť konfiguráciu',
  closet_activate: 'Spustiť motor',
  color_run: 'Striedanie farieb',
  upgrade: {
    title: 'Aktualizovať zariadenie',
    not_reachable: {
      title: 'Zariadenie je nedostupné',
      hint: 'Skontrolujte, či má zariadenie napájanie a či ste blízko neho.',
    },
    indirect: {
      title: 'Bez priameho spojenia',
      hint: 'Zariadenie odpovedá len cez iné zariadenia. Prejdite bližšie k nemu a skúste to znova. Ak to nepomôže, možno je k nemu pripojený iný telefón: zatvorte na ňom aplikáciu.',
    },
    low_battery: {
      title: 'Batéria je slabá',
      hint: 'Vymeňte alebo nabite batériu a skúste to znova.',
    },
    not_possible: {
      title: 'Aktualizácia nie je možná',
      hint: 'Aplikácia nevie toto zariadenie aktualizovať. Môžete ho používať ďalej tak, ako je.',
    },
  },
  header_device: {
    name: 'Názov zariadenia',
  },
  controls: {
    on: 'Zapnuté',
    off: 'Vypnuté',
    unreachable: 'Nedostupné',
    unreachable_hint:
      'Skontrolujte, či má zariadenie napájanie. Ak bolo resetované, znova ho pridajte. Ak ho zmenil iný telefón, znova z neho zdieľajte sieť.',
  },
  check: {
    battery: {
      default: 'Skontrolovať batériu',
      status: {
        title: 'Stav batérie',
        description: {
          full: 'Batéria je v poriadku',
          empty: 'Batéria je slabá. Čoskoro ju, prosím, vymeňte.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Vymazať zariadenie {{type}}?',
      text: 'Zariadenie sa odoberie zo siete a resetuje. Potom ho môžete znova pridať.\n\nMá batériu? Zobuďte ho podržaním niektorého tlačidla.',
    },
    unreachable_popup: {
      Button: 'Aj tak vymazať',
      title: 'Zariadenie je nedostupné',
      text: 'Skontrolujte, či má zariadenie napájanie a či ste blízko neho. Má batériu? Držte niektoré jeho tlačidlo.\nAk zariadenie radšej zabudnete, resetujte ho potom ručne.',
    },
  },
  not_controllable:
    'Toto zariadenie sa z aplikácie nedá ovládať. Jeho názov a nastavenia zmeníte v ponuke hore.',
  curtain_position: 'Poloha',
  forget_popup: {
    title: 'Zabudnúť zariadenie {{type}}?',
    text: 'Zariadenie zmizne z aplikácie, ale ponechá si konfiguráciu. Skôr než ho znova pridáte, resetujte ho ručne podľa návodu.',
    confirm: 'Zabudnúť',
  },
  lift: {
    up: 'Televízor nahor',
    down: 'Televízor nadol',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Porty',
    channel: 'Kanál',
    save_config_button: 'Uložiť konfiguráciu',
    which_devices: 'Ktoré zariadenia sú zapojené?',
    firmware_to_low: 'Ak chcete zariadenie konfigurovať, aktualizujte firmvér',
    update_device_version: 'Aktualizovať zariadenie',
    sensor: {
      title: 'Senzor',
      button: 'Pripojiť senzor',
      button_no_sensor: 'Žiadny senzor',
      port: 'Port senzora',
      port_no_sensor: 'Port senzora sa nepoužíva',
    },
    empty: {
      hint: 'Zatiaľ tu nie sú žiadne zariadenia.\nPoďme ich pridať!',
      slot: 'Voľný',
      add_button: 'Pridať zariadenia',
      enocean_slot: 'Žiadny vypínač EnOcean',
      config: {
        title: 'Ešte nenakonfigurované',
        description: 'Pridajte zariadenia, ktoré sú zapojené do portov.',
      },
    },
    no_config: {
      title: 'Ešte nenakonfigurované',
      description: 'Konfigurovať',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Ešte nespárované',
    },
  },
  device_no_config: {
    title: 'Ešte nenakonfigurované',
    description: 'Skôr než začnete zariadenie používať, nakonfigurujte ho.',
  },
  alert_not_provisioned: {
    title: 'Toto zariadenie ešte nie je vo vašej sieti',
    button: 'Pridať zariadenie',
  },
  battery_powered: {
    error: 'Batéria je vybitá. Vymeňte ju, prosím.',
    warning: 'Slabá batéria. Čoskoro ju vymeňte.',
    selection: {
      default: 'Čo má ovládať?',
      none: 'Nič',
      none_description: 'Vypínač neovláda žiadne zariadenia',
      group: {
        title: 'Skupina',
        description: 'Vypínač ovláda skupinu',
        on: 'Zapnúť',
        off: 'Vypnúť',
        on_description: 'Zapne skupinu',
        off_description: 'Vypne skupinu',
      },
    },
    select: {
      group: {
        default: 'Vyberte skupinu',
        title: 'Skupina',
        description: 'Zariadenia, ktoré vypínač ovláda',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Nič',
    group: 'Skupina',
    self: 'Tento Lighting Pad',
    none_description: 'Senzor neovláda žiadne svetlá',
    group_description: 'Senzor ovláda skupinu',
    self_description: 'Senzor ovláda vlastné svetlá',
    disable_sensor: 'Vypnúť senzory',
    enable_sensor: 'Zapnúť senzory',
    control_replacement: 'Má ovládať niečo iné?\nŤuknite na ikonu výmeny v časti „Ovláda“.',
  },
  remote: {
    behaviour: {
      scene_title: 'Správanie ovládača',
      section_title: 'Stredné tlačidlo',
      toggle: {
        title: 'Prepínanie',
        hint: 'Zapnuté svetlá sa vypnú a vypnuté sa zapnú',
      },
      alternate: {
        title: 'Pevné spínanie',
        hint: 'Prvé stlačenie skupinu zapne, ďalšie ju vypne',
      },
      v2: {
        section_title: 'Stredné tlačidlo',
        alternate_hint: 'Krátke stlačenie skupinu zapne, dlhé ju vypne',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Nastavenia',
    action: 'Akcia',
    after_run_time: 'Po oneskorení vypnutia',
    motion_detected: 'Pri zistení pohybu',
    selection: {
      group_description: 'Senzor ovláda skupinu',
    },
    brightness: {
      title: 'Prah jasu',
      subtitle_active: 'Zapína, len keď je dosť šero',
      subtitle_inactive: 'Zapína pri akomkoľvek svetle',
      range_night: 'Noc, 1 – 20 %',
      range_dusk: 'Šero, 20 – 75 %',
      range_roomlight: 'Izbové svetlo, 75 – 90 %',
      range_daylight: 'Denné svetlo, nad 90 %',
    },
    runtime: {
      title: 'Oneskorenie vypnutia',
      description: 'Ako dlho zostanú zariadenia zapnuté po poslednom pohybe',
    },
    fadeOff: {
      title: 'Čas zhasínania',
      description: 'Ako dlho sa svetlá pri vypínaní stmievajú',
    },
    onDelay: {
      title: 'Oneskorenie zapnutia',
      description: 'Ako dlho senzor čaká, kým zariadenia zapne',
    },
  },
  color_effects: {
    title: 'Farebné efekty',
    start_button: 'Spustiť striedanie farieb',
    stop_button: 'Zastaviť striedanie farieb',
    speed: {
      slow: 'Pomaly',
      fast: 'Rýchlo',
      time_label: 'Jeden cyklus farieb: {{seconds}} s',
      default: 'Normálne',
      description: 'Rýchlosť',
    },
  },
  gateway: {
    setup:
      'Brána je súčasťou tejto siete.\n\nKeď sieť odovzdáte, majiteľ sa prepne do režimu ovládania a nastavenie tam dokončí prepojením s účtom Amazon.',
    limitation: {
      title: 'Jedna brána v sieti',
      description: 'Táto sieť už bránu má. Skôr než pridáte inú, vymažte ju.',
    },
  },
  shutter: {
    up: 'Nahor',
    down: 'Nadol',
  },
  socket: {
    power: 'Zapnúť alebo vypnúť',
  },
  information: {
    title: 'Informácie o zariadení',
    up_to_date: 'Zariadenie je aktuálne',
    update_available: 'Pre zariadenie je k dispozícii aktualizácia',
    version_unknown: 'Verzia firmvéru zatiaľ nie je známa',
    firmware: 'Verzia firmvéru {{version}}',
    bootloader: 'Verzia základného firmvéru {{version}}',
  },
  settings: {
    title: 'Nastavenia',
    settings_section: 'Nastavenia',
    information_section: 'Informácie',
    ble: {
      title: 'Pripojenie Bluetooth',
      connected: 'Pripojené',
      not_connected: 'Nepripojené',
      connect: 'Pripojiť',
      disconnect: 'Odpojiť',
    },
    limits: {
      title: 'Limity',
      help: 'Každé zariadenie má miesto len pre určitý počet skupín, scén a plánov. Keď limit dosiahnete, odoberte zariadenie z niektorej položky, skôr než ho pridáte do ďalšej.',
    },
  },
  enocean: {
    add: 'Pridať vypínač EnOcean',
  },
  move: {
    title: 'Presunúť do inej miestnosti',
  },
  flap_fitting: {
    unconfigured: 'Táto výklopná skrinka ešte nie je nastavená.\nPoďme na to!',
    door_type: {
      title: 'Typ dvierok',
      wood: 'Drevo',
      glass: 'Sklo',
    },
    settings: {
      title: 'Nastavenia zariadenia',
      blocking_time: {
        title: 'Čas blokovania',
        description: 'Ako dlho zostane kovanie zablokované',
      },
      hold_open_time: {
        title: 'Čas otvorenia',
        description: 'Ako dlho kovanie drží dvierka otvorené',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Zmeniť rozloženie',
      title: 'Rozloženie',
      configure: 'Konfigurovať',
      reconnect: 'S iným rozložením treba tlačidlá znova pripojiť.',
      singleGangButtons: '2 tlačidlá',
      singleGangRocker: 'Kolíska',
      doubleGangButtonsButtons: '2 tlačidlá + 2 tlačidlá',
      doubleGangRockerButtons: 'Kolíska + 2 tlačidlá',
      doubleGangButtonsRocker: '2 tlačidlá + kolíska',
      doubleGangRockerRocker: 'Kolíska + kolíska',
    },
  },
  jung_sensor: {
    run_time_active: 'Po poslednom pohybe svetlo zase vypne',
    run_time_inactive: 'Svetlo iba zapína',
    advanced_section: 'Pokročilé nastavenia',
    sensitivity: {
      title: 'Citlivosť',
      description: 'Ako ľahko senzor reaguje na pohyb',
    },
    advanced: {
      testMode: {
        description: 'Vyskúšajte, kde vás senzor vidí. Testovací režim sa po 5 minútach sám skončí.',
        activate: 'Spustiť testovací režim',
        stop: 'Ukončiť testovací režim',
      },
      alarmMode: {
        description: 'Kým senzor zisťuje pohyb, svetlá sa stále znova zapínajú.',
        activate: 'Spustiť režim alarmu',
        stop: 'Ukončiť režim alarmu',
      },
    },
  },
  debug_device: {
    title: 'Ladenie zariadenia',
  },
  debug_node: {
    title: 'Ladenie uzla',
  },
  debug_model: {
    title: 'Ladenie modelu',
  },
  permanent_power: {
    state: 'Vždy zapnuté',
    label: 'Napájanie',
  },
};
