/**
 * Carries the Swedish text for the device pages, grouped by device kind, with shared dialogs
 * beside them. Delete and forget differ: delete removes the device and resets it, while forget
 * only drops it from the app, so it keeps its configuration and must be reset by hand before it is
 * added again. Each upgrade obstacle pairs a title with a hint on what to do. Under
 * remote.behaviour, alternate means first press on, next press off, but v2.alternate_hint
 * describes a short press for on and a long one for off. Keys are case-sensitive, as with Button
 * in unreachable_popup. Placeholders such as type, version and seconds are filled by the caller.
 */
export default {
  title: 'Enhet',
  brightness: 'Ljusstyrka',
  temperature: 'Färgtemperatur',
  color: 'Färg',
  forget: 'Glöm enheten',
  firmware: 'Firmware',
  bootloader: 'Basfirmware',
  default_device_name: 'Ny enhet',
  edit_config: 'Konfigurera om',
  closet_activate: 'Starta motorn',
  color_run: 'Färgväxling',
  upgrade: {
    title: 'Uppdatera enhet',
    not_reachable: {
      title: 'Enheten går inte att nå',
      hint: 'Kontrollera att enheten är påslagen och gå närmare.',
    },
    indirect: {
      title: 'Ingen direkt anslutning',
      hint: 'Enheten svarar bara via andra enheter. Gå närmare och försök igen. Om det inte hjälper kan en annan telefon vara ansluten till den: stäng appen där.',
    },
    low_battery: {
      title: 'För låg batterinivå',
      hint: 'Byt eller ladda batteriet och försök igen.',
    },
    not_possible: {
      title: 'Kan inte uppdateras',
      hint: 'Appen kan inte uppdatera den här enheten. Du kan fortsätta att använda den som den är.',
    },
  },
  header_device: {
    name: 'Enhetens namn',
  },
  controls: {
    on: 'På',
    off: 'Av',
    unreachable: 'Går inte att nå',
    unreachable_hint:
      'Kontrollera att enheten har ström. Om den har återställts lägger du till den igen. Om den har ändrats på en annan telefon delar du nätverket därifrån igen.',
  },
  check: {
    battery: {
      default: 'Kontrollera batteriet',
      status: {
        title: 'Batteristatus',
        description: {
          full: 'Batteriet är okej',
          empty: 'Batterinivån är låg. Byt batteriet snart.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Ta bort {{type}}?',
      text: 'Enheten tas bort från ditt nätverk och återställs. Sedan kan du lägga till den igen.\n\nBatteridriven? Håll en av dess knappar intryckt för att väcka den.',
    },
    unreachable_popup: {
      Button: 'Ta bort ändå',
      title: 'Enheten går inte att nå',
      text: 'Kontrollera att enheten är påslagen och gå närmare. Batteridriven? Håll en av dess knappar intryckt.\nOm du glömmer enheten i stället behöver du återställa den för hand.',
    },
  },
  not_controllable:
    'Appen kan inte styra den här enheten. Du kan ändra dess namn och inställningar i menyn högst upp.',
  curtain_position: 'Läge',
  forget_popup: {
    title: 'Glömma {{type}}?',
    text: 'Enheten tas bort från appen men behåller sin konfiguration. Återställ den för hand innan du lägger till den igen: bruksanvisningen visar hur.',
    confirm: 'Glöm',
  },
  lift: {
    up: 'Höj tv:n',
    down: 'Sänk tv:n',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Portar',
    channel: 'Kanal',
    save_config_button: 'Spara konfigurationen',
    which_devices: 'Vilka enheter är inkopplade?',
    firmware_to_low: 'Uppdatera firmware för att konfigurera enheten',
    update_device_version: 'Uppdatera enheten',
    sensor: {
      title: 'Sensor',
      button: 'Anslut sensorn',
      button_no_sensor: 'Ingen sensor',
      port: 'Sensorport',
      port_no_sensor: 'Sensorporten används inte',
    },
    empty: {
      hint: 'Inga enheter är konfigurerade här än.\nLägg till dem nu!',
      slot: 'Ledig',
      add_button: 'Lägg till enheter',
      enocean_slot: 'Ingen EnOcean-brytare',
      config: {
        title: 'Inte konfigurerad än',
        description: 'Lägg till enheterna som är inkopplade i portarna.',
      },
    },
    no_config: {
      title: 'Inte konfigurerad än',
      description: 'Konfigurera',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Inte inlärd än',
    },
  },
  device_no_config: {
    title: 'Inte konfigurerad än',
    description: 'Konfigurera enheten innan du använder den.',
  },
  alert_not_provisioned: {
    title: 'Enheten är inte med i ditt nätverk än',
    button: 'Lägg till enhet',
  },
  battery_powered: {
    error: 'Batteriet är slut. Byt det.',
    warning: 'Låg batterinivå. Byt batteriet snart.',
    selection: {
      default: 'Vad ska den styra?',
      none: 'Inget',
      none_description: 'Brytaren styr inga enheter',
      group: {
        title: 'Grupp',
        description: 'Brytaren styr en grupp',
        on: 'Tänd',
        off: 'Släck',
        on_description: 'Tänder gruppen',
        off_description: 'Släcker gruppen',
      },
    },
    select: {
      group: {
        default: 'Välj en grupp',
        title: 'Grupp',
        description: 'Enheterna som brytaren styr',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Inget',
    group: 'Grupp',
    self: 'Den här Lighting Pad',
    none_description: 'Sensorn styr inga lampor',
    group_description: 'Sensorn styr en grupp',
    self_description: 'Sensorn styr sina egna lampor',
    disable_sensor: 'Stäng av sensorerna',
    enable_sensor: 'Sätt på sensorerna',
    control_replacement: 'Ska den styra något annat?\nAnvänd bytessymbolen i avsnittet "Styrning".',
  },
  remote: {
    behaviour: {
      scene_title: 'Fjärrkontrollens beteende',
      section_title: 'Mittersta knappen',
      toggle: {
        title: 'Växla',
        hint: 'Tända lampor släcks och släckta lampor tänds',
      },
      alternate: {
        title: 'Fast växling',
        hint: 'Första trycket tänder gruppen, nästa släcker den',
      },
      v2: {
        section_title: 'Mittersta knappen',
        alternate_hint: 'Ett kort tryck tänder gruppen, ett långt släcker den',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Inställningar',
    action: 'Åtgärd',
    after_run_time: 'Efter släckningsfördröjningen',
    motion_detected: 'Vid rörelse',
    selection: {
      group_description: 'Sensorn styr en grupp',
    },
    brightness: {
      title: 'Ljusgräns',
      subtitle_active: 'Tänder bara när det är tillräckligt mörkt',
      subtitle_inactive: 'Tänder vid alla ljusförhållanden',
      range_night: 'Natt, 1–20 %',
      range_dusk: 'Skymning, 20–75 %',
      range_roomlight: 'Rumsljus, 75–90 %',
      range_daylight: 'Dagsljus, över 90 %',
    },
    runtime: {
      title: 'Släckningsfördröjning',
      description: 'Hur länge enheterna är på efter den sista rörelsen',
    },
    fadeOff: {
      title: 'Nedtoningstid',
      description: 'Hur lång tid det tar för lamporna att tonas ned när de släcks',
    },
    onDelay: {
      title: 'Tändningsfördröjning',
      description: 'Hur länge sensorn väntar innan den sätter på enheterna',
    },
  },
  color_effects: {
    title: 'Färgeffekter',
    start_button: 'Starta färgväxling',
    stop_button: 'Stoppa färgväxling',
    speed: {
      slow: 'Långsam',
      fast: 'Snabb',
      time_label: '{{seconds}} sekunder per färgvarv',
      default: 'Normal',
      description: 'Hastighet',
    },
  },
  gateway: {
    setup:
      'Gatewayen är med i det här nätverket.\n\nNär du lämnar över nätverket byter ägaren till kontrolläge och slutför installationen där genom att länka ett Amazon-konto.',
    limitation: {
      title: 'En gateway per nätverk',
      description: 'Nätverket har redan en gateway. Ta bort den innan du lägger till en annan.',
    },
  },
  shutter: {
    up: 'Upp',
    down: 'Ned',
  },
  socket: {
    power: 'Sätt på eller stäng av',
  },
  information: {
    title: 'Enhetsinformation',
    up_to_date: 'Din enhet är uppdaterad',
    update_available: 'Det finns en uppdatering för din enhet',
    version_unknown: 'Firmwareversionen är inte känd ännu',
    firmware: 'Firmwareversion {{version}}',
    bootloader: 'Basfirmwareversion {{version}}',
  },
  settings: {
    title: 'Inställningar',
    settings_section: 'Inställningar',
    information_section: 'Information',
    ble: {
      title: 'Bluetooth-anslutning',
      connected: 'Ansluten',
      not_connected: 'Inte ansluten',
      connect: 'Anslut',
      disconnect: 'Koppla från',
    },
    limits: {
      title: 'Gränser',
      help: 'Varje enhet har plats för ett bestämt antal grupper, scener och scheman. När en gräns är nådd tar du bort enheten från något av dem innan du lägger till den i ett annat.',
    },
  },
  enocean: {
    add: 'Lägg till EnOcean-brytare',
  },
  move: {
    title: 'Flytta till ett annat rum',
  },
  flap_fitting: {
    unconfigured: 'Den här luckan är inte installerad än.\nNu sätter vi igång!',
    door_type: {
      title: 'Typ av lucka',
      wood: 'Trä',
      glass: 'Glas',
    },
    settings: {
      title: 'Enhetsinställningar',
      blocking_time: {
        title: 'Spärrtid',
        description: 'Hur länge beslaget är spärrat',
      },
      hold_open_time: {
        title: 'Öppethållningstid',
        description: 'Hur länge beslaget håller luckan öppen',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Byt layout',
      title: 'Layout',
      configure: 'Konfigurera',
      reconnect: 'Med en annan layout måste du ansluta knapparna igen.',
      singleGangButtons: '2 knappar',
      singleGangRocker: 'Vippa',
      doubleGangButtonsButtons: '2 knappar + 2 knappar',
      doubleGangRockerButtons: 'Vippa + 2 knappar',
      doubleGangButtonsRocker: '2 knappar + vippa',
      doubleGangRockerRocker: 'Vippa + vippa',
    },
  },
  jung_sensor: {
    run_time_active: 'Släcker ljuset igen efter den sista rörelsen',
    run_time_inactive: 'Tänder bara ljuset',
    advanced_section: 'Avancerade inställningar',
    sensitivity: {
      title: 'Känslighet',
      description: 'Hur lätt sensorn reagerar på rörelse',
    },
    advanced: {
      testMode: {
        description: 'Prova var sensorn ser dig. Testläget avslutas av sig självt efter 5 minuter.',
        activate: 'Starta testläge',
        stop: 'Avsluta testläge',
      },
      alarmMode: {
        description: 'Tänder lamporna om och om igen så länge sensorn upptäcker rörelse.',
        activate: 'Starta larmläge',
        stop: 'Avsluta larmläge',
      },
    },
  },
  debug_device: {
    title: 'Felsök enhet',
  },
  debug_node: {
    title: 'Felsök nod',
  },
  debug_model: {
    title: 'Felsök modell',
  },
  permanent_power: {
    state: 'Alltid på',
    label: 'Ström',
  },
};
