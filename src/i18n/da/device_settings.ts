/**
 * Supplies the Danish text for a device's controls and settings, grouped by device kind or task.
 * Two removals must stay distinct: delete tells the user the device is removed and reset, while
 * forget_popup says it keeps its configuration and must be reset by hand before being added again.
 * Both titles take {{type}}; the colour run label takes {{seconds}}, so 30 gives "30 sekunder pr.
 * farverunde", and the information lines take {{version}}. Figures such as the brightness ranges
 * and the five-minute test mode are fixed words here, so they must be edited if the behaviour they
 * describe changes. Keys are case-sensitive, including Button in unreachable_popup and fadeOff.
 */
export default {
  title: 'Enhed',
  brightness: 'Lysstyrke',
  temperature: 'Farvetemperatur',
  color: 'Farve',
  forget: 'Glem enhed',
  firmware: 'Firmware',
  bootloader: 'Basisfirmware',
  default_device_name: 'Ny enhed',
  edit_config: 'Konfigurer igen',
  closet_activate: 'Start motor',
  color_run: 'Farveskift',
  upgrade: {
    title: 'Opdater enhed',
    not_reachable: {
      title: 'Enheden kan ikke nås',
      hint: 'Kontroller, at enheden er tændt, og gå tættere på.',
    },
    indirect: {
      title: 'Ingen direkte forbindelse',
      hint: 'Enheden svarer kun via andre enheder. Gå tættere på den, og prøv igen. Hvis det ikke hjælper, har en anden telefon måske forbindelse til den: Luk appen dér.',
    },
    low_battery: {
      title: 'For lavt batteri',
      hint: 'Udskift eller oplad batteriet, og prøv igen.',
    },
    not_possible: {
      title: 'Kan ikke opdateres',
      hint: 'Appen kan ikke opdatere denne enhed. Du kan fortsætte med at bruge den, som den er.',
    },
  },
  header_device: {
    name: 'Enhedens navn',
  },
  controls: {
    on: 'Tændt',
    off: 'Slukket',
    unreachable: 'Kan ikke nås',
    unreachable_hint:
      'Kontroller, at enheden har strøm. Er den blevet nulstillet, skal du tilføje den igen. Er den blevet ændret på en anden telefon, skal du dele netværket derfra igen.',
  },
  check: {
    battery: {
      default: 'Kontroller batteri',
      status: {
        title: 'Batteristatus',
        description: {
          full: 'Batteriet er i orden',
          empty: 'Batteriet er næsten tomt. Udskift det snart.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Slet {{type}}?',
      text: 'Enheden fjernes fra dit netværk og nulstilles. Derefter kan du tilføje den igen.\n\nBatteridrevet? Hold en af dens knapper nede for at vække den.',
    },
    unreachable_popup: {
      Button: 'Slet alligevel',
      title: 'Enheden kan ikke nås',
      text: 'Kontroller, at enheden er tændt, og gå tættere på. Batteridrevet? Hold en af dens knapper nede.\nHvis du glemmer enheden i stedet, skal du selv nulstille den.',
    },
  },
  not_controllable:
    'Appen kan ikke styre denne enhed. Du kan ændre dens navn og indstillinger i menuen øverst.',
  curtain_position: 'Position',
  forget_popup: {
    title: 'Glem {{type}}?',
    text: 'Enheden fjernes fra appen, men beholder sin konfiguration. Nulstil den selv, før du tilføjer den igen: Vejledningen viser hvordan.',
    confirm: 'Glem',
  },
  lift: {
    up: 'Hæv tv',
    down: 'Sænk tv',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Porte',
    channel: 'Kanal',
    save_config_button: 'Gem konfiguration',
    which_devices: 'Hvilke enheder er tilsluttet?',
    firmware_to_low: 'Opdater firmwaren for at konfigurere enheden',
    update_device_version: 'Opdater enhed',
    sensor: {
      title: 'Sensor',
      button: 'Forbind sensor',
      button_no_sensor: 'Ingen sensor',
      port: 'Sensorport',
      port_no_sensor: 'Sensorporten bruges ikke',
    },
    empty: {
      hint: 'Der er ikke konfigureret enheder her endnu. Tilføj dem nu!',
      slot: 'Ledig',
      add_button: 'Tilføj enheder',
      enocean_slot: 'Ingen EnOcean-kontakt',
      config: {
        title: 'Ikke konfigureret endnu',
        description: 'Tilføj de enheder, der er tilsluttet portene.',
      },
    },
    no_config: {
      title: 'Ikke konfigureret endnu',
      description: 'Konfigurer',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Ingen kontakt tilføjet endnu',
    },
  },
  device_no_config: {
    title: 'Ikke konfigureret endnu',
    description: 'Konfigurer enheden, før du bruger den.',
  },
  alert_not_provisioned: {
    title: 'Enheden er ikke en del af dit netværk endnu',
    button: 'Tilføj enhed',
  },
  battery_powered: {
    error: 'Batteriet er tomt. Udskift det.',
    warning: 'Lavt batteri. Udskift det snart.',
    selection: {
      default: 'Hvad skal den styre?',
      none: 'Ingenting',
      none_description: 'Kontakten styrer ingen enheder',
      group: {
        title: 'Gruppe',
        description: 'Kontakten styrer en gruppe',
        on: 'Tænd',
        off: 'Sluk',
        on_description: 'Tænder gruppen',
        off_description: 'Slukker gruppen',
      },
    },
    select: {
      group: {
        default: 'Vælg en gruppe',
        title: 'Gruppe',
        description: 'De enheder, som kontakten styrer',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Ingenting',
    group: 'Gruppe',
    self: 'Denne Lighting Pad',
    none_description: 'Sensoren styrer ingen lamper',
    group_description: 'Sensoren styrer en gruppe',
    self_description: 'Sensoren styrer sine egne lamper',
    disable_sensor: 'Slå sensorer fra',
    enable_sensor: 'Slå sensorer til',
    control_replacement: 'Skal den styre noget andet?\nBrug bytteikonet i afsnittet "Styring".',
  },
  remote: {
    behaviour: {
      scene_title: 'Fjernbetjeningens funktion',
      section_title: 'Midterste knap',
      toggle: {
        title: 'Skift',
        hint: 'Tændte lamper slukkes, og slukkede lamper tændes',
      },
      alternate: {
        title: 'Fast skift',
        hint: 'Første tryk tænder gruppen, næste tryk slukker den',
      },
      v2: {
        section_title: 'Midterste knap',
        alternate_hint: 'Et kort tryk tænder gruppen, et langt tryk slukker den',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Indstillinger',
    action: 'Handling',
    after_run_time: 'Efter slukningsforsinkelsen',
    motion_detected: 'Ved bevægelse',
    selection: {
      group_description: 'Sensoren styrer en gruppe',
    },
    brightness: {
      title: 'Lysgrænse',
      subtitle_active: 'Tænder kun, når det er mørkt nok',
      subtitle_inactive: 'Tænder uanset lysstyrken',
      range_night: 'Nat, 1–20 %',
      range_dusk: 'Skumring, 20–75 %',
      range_roomlight: 'Rumlys, 75–90 %',
      range_daylight: 'Dagslys, over 90 %',
    },
    runtime: {
      title: 'Slukningsforsinkelse',
      description: 'Hvor længe enhederne er tændt efter den sidste bevægelse',
    },
    fadeOff: {
      title: 'Nedtoningstid',
      description: 'Hvor længe lamperne er om at dæmpe ned, når de slukkes',
    },
    onDelay: {
      title: 'Tændingsforsinkelse',
      description: 'Hvor længe sensoren venter, før den tænder enhederne',
    },
  },
  color_effects: {
    title: 'Farveeffekter',
    start_button: 'Start farveskift',
    stop_button: 'Stop farveskift',
    speed: {
      slow: 'Langsom',
      fast: 'Hurtig',
      time_label: '{{seconds}} sekunder pr. farverunde',
      default: 'Normal',
      description: 'Hastighed',
    },
  },
  gateway: {
    setup:
      'Din gateway er en del af dette netværk.\n\nNår du overdrager netværket, skifter ejeren til styringstilstand og afslutter opsætningen der ved at linke en Amazon-konto.',
    limitation: {
      title: 'Én gateway pr. netværk',
      description: 'Netværket har allerede en gateway. Slet den, før du tilføjer en anden.',
    },
  },
  shutter: {
    up: 'Op',
    down: 'Ned',
  },
  socket: {
    power: 'Tænd eller sluk',
  },
  information: {
    title: 'Enhedsoplysninger',
    up_to_date: 'Din enhed er opdateret',
    update_available: 'Der er en opdatering til din enhed',
    version_unknown: 'Firmwareversionen kendes ikke endnu',
    firmware: 'Firmwareversion {{version}}',
    bootloader: 'Basisfirmwareversion {{version}}',
  },
  settings: {
    title: 'Indstillinger',
    settings_section: 'Indstillinger',
    information_section: 'Oplysninger',
    ble: {
      title: 'Bluetooth-forbindelse',
      connected: 'Forbundet',
      not_connected: 'Ikke forbundet',
      connect: 'Forbind',
      disconnect: 'Afbryd',
    },
    limits: {
      title: 'Grænser',
      help: 'Hver enhed har plads til et bestemt antal grupper, scenarier og tidsplaner. Når en grænse er nået, skal du fjerne enheden fra en af dem, før du føjer den til en anden.',
    },
  },
  enocean: {
    add: 'Tilføj EnOcean-kontakt',
  },
  move: {
    title: 'Flyt til et andet rum',
  },
  flap_fitting: {
    unconfigured: 'Denne klap er ikke sat op endnu. Lad os komme i gang!',
    door_type: {
      title: 'Klaptype',
      wood: 'Træ',
      glass: 'Glas',
    },
    settings: {
      title: 'Enhedsindstillinger',
      blocking_time: {
        title: 'Spærretid',
        description: 'Hvor længe beslaget er spærret',
      },
      hold_open_time: {
        title: 'Åbentid',
        description: 'Hvor længe beslaget holder klappen åben',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Skift layout',
      title: 'Layout',
      configure: 'Konfigurer',
      reconnect: 'Med et andet layout skal du forbinde knapperne igen.',
      singleGangButtons: '2 knapper',
      singleGangRocker: 'Vippe',
      doubleGangButtonsButtons: '2 knapper + 2 knapper',
      doubleGangRockerButtons: 'Vippe + 2 knapper',
      doubleGangButtonsRocker: '2 knapper + vippe',
      doubleGangRockerRocker: 'Vippe + vippe',
    },
  },
  jung_sensor: {
    run_time_active: 'Slukker lyset igen efter den sidste bevægelse',
    run_time_inactive: 'Tænder kun lyset',
    advanced_section: 'Avancerede indstillinger',
    sensitivity: {
      title: 'Følsomhed',
      description: 'Hvor let sensoren reagerer på bevægelse',
    },
    advanced: {
      testMode: {
        description: 'Afprøv, hvor sensoren kan se dig. Testtilstanden slutter af sig selv efter 5 minutter.',
        activate: 'Start testtilstand',
        stop: 'Stop testtilstand',
      },
      alarmMode: {
        description: 'Tænder lamperne igen og igen, så længe sensoren registrerer bevægelse.',
        activate: 'Start alarmtilstand',
        stop: 'Stop alarmtilstand',
      },
    },
  },
  debug_device: {
    title: 'Debug enhed',
  },
  debug_node: {
    title: 'Debug node',
  },
  debug_model: {
    title: 'Debug model',
  },
  permanent_power: {
    state: 'Altid tændt',
    label: 'Strøm',
  },
};
