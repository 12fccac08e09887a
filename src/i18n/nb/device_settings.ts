export default {
  title: 'Enhet',
  brightness: 'Lysstyrke',
  temperature: 'Fargetemperatur',
  color: 'Farge',
  forget: 'Glem enheten',
  firmware: 'Firmware',
  bootloader: 'Basisfirmware',
  default_device_name: 'Ny enhet',
  edit_config: 'Konfigurer på nytt',
  closet_activate: 'Start motoren',
  color_run: 'Fargeveksling',
  upgrade: {
    title: 'Oppdater enheten',
    not_reachable: {
      title: 'Enheten er utilgjengelig',
      hint: 'Sjekk at enheten er slått på, og gå nærmere.',
    },
    indirect: {
      title: 'Ingen direkte forbindelse',
      hint: 'Enheten svarer bare via andre enheter. Gå nærmere, og prøv igjen. Hvis det ikke hjelper, kan en annen telefon være koblet til enheten: Lukk appen der.',
    },
    low_battery: {
      title: 'For lavt batteri',
      hint: 'Bytt eller lad batteriet, og prøv igjen.',
    },
    not_possible: {
      title: 'Kan ikke oppdateres',
      hint: 'Appen kan ikke oppdatere denne enheten. Du kan fortsette å bruke den som den er.',
    },
  },
  header_device: {
    name: 'Navn på enheten',
  },
  controls: {
    on: 'På',
    off: 'Av',
    unreachable: 'Utilgjengelig',
    unreachable_hint:
      'Sjekk at enheten har strøm. Hvis den er tilbakestilt, må du legge den til igjen. Hvis den er endret på en annen telefon, må du dele nettverket derfra på nytt.',
  },
  check: {
    battery: {
      default: 'Sjekk batteriet',
      status: {
        title: 'Batteristatus',
        description: {
          full: 'Batteriet er i orden',
          empty: 'Batteriet er nesten tomt. Bytt det snart.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Slette {{type}}?',
      text: 'Enheten fjernes fra nettverket ditt og tilbakestilles. Etterpå kan du legge den til igjen.\n\nBatteridrevet? Hold inne en av knappene for å vekke den.',
    },
    unreachable_popup: {
      Button: 'Slett likevel',
      title: 'Enheten er utilgjengelig',
      text: 'Sjekk at enheten er slått på, og gå nærmere. Batteridrevet? Hold inne en av knappene.\nHvis du glemmer enheten i stedet, må du tilbakestille den selv.',
    },
  },
  not_controllable:
    'Appen kan ikke styre denne enheten. Du kan endre navnet og innstillingene i menyen øverst.',
  curtain_position: 'Posisjon',
  forget_popup: {
    title: 'Glemme {{type}}?',
    text: 'Enheten fjernes fra appen, men beholder konfigurasjonen sin. Tilbakestill den selv før du legger den til igjen. Bruksanvisningen viser hvordan.',
    confirm: 'Glem',
  },
  lift: {
    up: 'Hev TV-en',
    down: 'Senk TV-en',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Porter',
    channel: 'Kanal',
    save_config_button: 'Lagre konfigurasjonen',
    which_devices: 'Hvilke enheter er plugget inn?',
    firmware_to_low: 'Oppdater firmwaren for å konfigurere denne enheten',
    update_device_version: 'Oppdater enheten',
    sensor: {
      title: 'Sensor',
      button: 'Koble til sensoren',
      button_no_sensor: 'Ingen sensor',
      port: 'Sensorport',
      port_no_sensor: 'Sensorporten er ikke i bruk',
    },
    empty: {
      hint: 'Ingen enheter er konfigurert her ennå.\nLegg dem til nå!',
      slot: 'Ledig',
      add_button: 'Legg til enheter',
      enocean_slot: 'Ingen EnOcean-bryter',
      config: {
        title: 'Ikke konfigurert ennå',
        description: 'Legg til enhetene som er plugget inn i portene.',
      },
    },
    no_config: {
      title: 'Ikke konfigurert ennå',
      description: 'Konfigurer',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Ikke lært inn ennå',
    },
  },
  device_no_config: {
    title: 'Ikke konfigurert ennå',
    description: 'Konfigurer enheten før du bruker den.',
  },
  alert_not_provisioned: {
    title: 'Denne enheten er ikke i nettverket ditt ennå',
    button: 'Legg til enhet',
  },
  battery_powered: {
    error: 'Batteriet er tomt. Bytt det.',
    warning: 'Lavt batteri. Bytt det snart.',
    selection: {
      default: 'Hva skal den styre?',
      none: 'Ingenting',
      none_description: 'Bryteren styrer ingen enheter',
      group: {
        title: 'Gruppe',
        description: 'Bryteren styrer en gruppe',
        on: 'Slå på',
        off: 'Slå av',
        on_description: 'Slår på gruppen',
        off_description: 'Slår av gruppen',
      },
    },
    select: {
      group: {
        default: 'Velg en gruppe',
        title: 'Gruppe',
        description: 'Enhetene som bryteren styrer',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Ingenting',
    group: 'Gruppe',
    self: 'Denne Lighting Pad',
    none_description: 'Sensoren styrer ingen lys',
    group_description: 'Sensoren styrer en gruppe',
    self_description: 'Sensoren styrer sine egne lys',
    disable_sensor: 'Slå av sensorene',
    enable_sensor: 'Slå på sensorene',
    control_replacement: 'Skal den styre noe annet?\nBruk bytteikonet i delen «Styring».',
  },
  remote: {
    behaviour: {
      scene_title: 'Fjernkontrollens virkemåte',
      section_title: 'Midtknapp',
      toggle: {
        title: 'Veksling',
        hint: 'Lys som er på, slås av, og lys som er av, slås på',
      },
      alternate: {
        title: 'Fast veksling',
        hint: 'Det første trykket slår på gruppen, det neste slår den av',
      },
      v2: {
        section_title: 'Midtknapp',
        alternate_hint: 'Et kort trykk slår på gruppen, et langt trykk slår den av',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Innstillinger',
    action: 'Handling',
    after_run_time: 'Når tiden er ute',
    motion_detected: 'Ved bevegelse',
    selection: {
      group_description: 'Sensoren styrer en gruppe',
    },
    brightness: {
      title: 'Lysgrense',
      subtitle_active: 'Slår bare på når det er mørkt nok',
      subtitle_inactive: 'Slår på uansett lysstyrke',
      range_night: 'Natt, 1–20 %',
      range_dusk: 'Skumring, 20–75 %',
      range_roomlight: 'Romlys, 75–90 %',
      range_daylight: 'Dagslys, over 90 %',
    },
    runtime: {
      title: 'Slå av etter',
      description: 'Hvor lenge enhetene er på etter den siste bevegelsen',
    },
    fadeOff: {
      title: 'Nedtoningstid',
      description: 'Hvor lang tid lysene bruker på å dempes når de slås av',
    },
    onDelay: {
      title: 'Slå på etter',
      description: 'Hvor lenge sensoren venter før den slår på enhetene',
    },
  },
  color_effects: {
    title: 'Fargeeffekter',
    start_button: 'Start fargeveksling',
    stop_button: 'Stopp fargeveksling',
    speed: {
      slow: 'Sakte',
      fast: 'Rask',
      time_label: '{{seconds}} sekunder per fargerunde',
      default: 'Normal',
      description: 'Hastighet',
    },
  },
  gateway: {
    setup:
      'Gatewayen er en del av dette nettverket.\n\nNår du overleverer nettverket, bytter eieren til kontrollmodus og fullfører oppsettet der ved å koble til en Amazon-konto.',
    limitation: {
      title: 'Én gateway per nettverk',
      description: 'Dette nettverket har allerede en gateway. Slett den før du legger til en ny.',
    },
  },
  shutter: {
    up: 'Opp',
    down: 'Ned',
  },
  socket: {
    power: 'Slå på eller av',
  },
  information: {
    title: 'Enhetsinformasjon',
    up_to_date: 'Enheten din er oppdatert',
    update_available: 'Det finnes en oppdatering for enheten din',
    version_unknown: 'Firmwareversjonen er ikke kjent ennå',
    firmware: 'Firmwareversjon {{version}}',
    bootloader: 'Basisfirmwareversjon {{version}}',
  },
  settings: {
    title: 'Innstillinger',
    settings_section: 'Innstillinger',
    information_section: 'Informasjon',
    ble: {
      title: 'Bluetooth-tilkobling',
      connected: 'Koblet til',
      not_connected: 'Ikke koblet til',
      connect: 'Koble til',
      disconnect: 'Koble fra',
    },
    limits: {
      title: 'Grenser',
      help: 'Hver enhet har plass til et bestemt antall grupper, scener og tidsplaner. Når en grense er nådd, må du fjerne enheten fra en av dem før du legger den til i en ny.',
    },
  },
  enocean: {
    add: 'Legg til EnOcean-bryter',
  },
  move: {
    title: 'Flytt til et annet rom',
  },
  flap_fitting: {
    unconfigured: 'Denne klaffen er ikke satt opp ennå.\nKom i gang nå!',
    door_type: {
      title: 'Type klaff',
      wood: 'Tre',
      glass: 'Glass',
    },
    settings: {
      title: 'Enhetsinnstillinger',
      blocking_time: {
        title: 'Sperretid',
        description: 'Hvor lenge beslaget er sperret',
      },
      hold_open_time: {
        title: 'Holdetid',
        description: 'Hvor lenge beslaget holder klaffen åpen',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Endre oppsett',
      title: 'Oppsett',
      configure: 'Konfigurer',
      reconnect: 'Med et annet oppsett må du koble til knappene på nytt.',
      singleGangButtons: '2 knapper',
      singleGangRocker: 'Vippe',
      doubleGangButtonsButtons: '2 knapper + 2 knapper',
      doubleGangRockerButtons: 'Vippe + 2 knapper',
      doubleGangButtonsRocker: '2 knapper + vippe',
      doubleGangRockerRocker: 'Vippe + vippe',
    },
  },
  jung_sensor: {
    run_time_active: 'Slår av lyset igjen etter den siste bevegelsen',
    run_time_inactive: 'Slår bare på lyset',
    advanced_section: 'Avanserte innstillinger',
    sensitivity: {
      title: 'Følsomhet',
      description: 'Hvor lett sensoren reagerer på bevegelse',
    },
    advanced: {
      testMode: {
        description: 'Prøv ut hvor sensoren ser deg. Testmodusen avsluttes av seg selv etter 5 minutter.',
        activate: 'Start testmodus',
        stop: 'Stopp testmodus',
      },
      alarmMode: {
        description: 'Slår på lysene igjen og igjen så lenge sensoren oppdager bevegelse.',
        activate: 'Start alarmmodus',
        stop: 'Stopp alarmmodus',
      },
    },
  },
  debug_device: {
    title: 'Feilsøk enhet',
  },
  debug_node: {
    title: 'Feilsøk node',
  },
  debug_model: {
    title: 'Feilsøk modell',
  },
  permanent_power: {
    state: 'Alltid på',
    label: 'Strøm',
  },
};
