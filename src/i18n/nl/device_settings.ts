export default {
  title: 'Apparaat',
  brightness: 'Helderheid',
  temperature: 'Kleurtemperatuur',
  color: 'Kleur',
  forget: 'Apparaat vergeten',
  firmware: 'Firmware',
  bootloader: 'Basisfirmware',
  default_device_name: 'Nieuw apparaat',
  edit_config: 'Opnieuw configureren',
  closet_activate: 'Motor starten',
  color_run: 'Kleurenverloop',
  upgrade: {
    title: 'Apparaat bijwerken',
    not_reachable: {
      title: 'Apparaat niet bereikbaar',
      hint: 'Controleer of het apparaat is ingeschakeld en ga dichterbij.',
    },
    indirect: {
      title: 'Geen directe verbinding',
      hint: 'Het apparaat antwoordt alleen via andere apparaten. Ga dichterbij en probeer het opnieuw. Helpt dat niet, dan is er misschien een andere telefoon mee verbonden: sluit daar de app.',
    },
    low_battery: {
      title: 'Batterij te zwak',
      hint: 'Vervang de batterij of laad hem op en probeer het opnieuw.',
    },
    not_possible: {
      title: 'Geen update mogelijk',
      hint: 'De app kan dit apparaat niet bijwerken. Je kunt het gewoon blijven gebruiken.',
    },
  },
  header_device: {
    name: 'Naam van het apparaat',
  },
  controls: {
    on: 'Aan',
    off: 'Uit',
    unreachable: 'Niet bereikbaar',
    unreachable_hint:
      'Controleer of het apparaat stroom heeft. Is het gereset? Voeg het dan opnieuw toe. Is het op een andere telefoon gewijzigd? Deel het netwerk dan opnieuw vanaf die telefoon.',
  },
  check: {
    battery: {
      default: 'Batterij controleren',
      status: {
        title: 'Batterijstatus',
        description: {
          full: 'De batterij is in orde',
          empty: 'De batterij is bijna leeg. Vervang hem binnenkort.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: '{{type}} verwijderen?',
      text: 'Het apparaat wordt uit je netwerk verwijderd en gereset. Daarna kun je het opnieuw toevoegen.\n\nWerkt het op batterijen? Houd een van de knoppen ingedrukt om het wakker te maken.',
    },
    unreachable_popup: {
      Button: 'Toch verwijderen',
      title: 'Apparaat niet bereikbaar',
      text: 'Controleer of het apparaat is ingeschakeld en ga dichterbij. Werkt het op batterijen? Houd een van de knoppen ingedrukt.\nAls je het apparaat liever vergeet, reset het dan met de hand.',
    },
  },
  not_controllable:
    'Dit apparaat kun je niet met de app bedienen. De naam en de instellingen wijzig je in het menu bovenaan.',
  curtain_position: 'Stand',
  forget_popup: {
    title: '{{type}} vergeten?',
    text: 'Het apparaat wordt uit de app verwijderd, maar houdt zijn configuratie. Reset het met de hand voordat je het opnieuw toevoegt: in de handleiding staat hoe.',
    confirm: 'Vergeten',
  },
  lift: {
    up: 'Tv omhoog',
    down: 'Tv omlaag',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Poorten',
    channel: 'Kanaal',
    save_config_button: 'Configuratie opslaan',
    which_devices: 'Welke apparaten zijn aangesloten?',
    firmware_to_low: 'Werk de firmware bij om dit apparaat te configureren',
    update_device_version: 'Apparaat bijwerken',
    sensor: {
      title: 'Sensor',
      button: 'Sensor verbinden',
      button_no_sensor: 'Geen sensor',
      port: 'Sensorpoort',
      port_no_sensor: 'Sensorpoort niet in gebruik',
    },
    empty: {
      hint: 'Hier zijn nog geen apparaten geconfigureerd.\nVoeg ze nu toe!',
      slot: 'Vrij',
      add_button: 'Apparaten toevoegen',
      enocean_slot: 'Geen EnOcean-schakelaar',
      config: {
        title: 'Nog niet geconfigureerd',
        description: 'Voeg de apparaten toe die op de poorten zijn aangesloten.',
      },
    },
    no_config: {
      title: 'Nog niet geconfigureerd',
      description: 'Configureren',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Nog niet aangeleerd',
    },
  },
  device_no_config: {
    title: 'Nog niet geconfigureerd',
    description: 'Configureer dit apparaat voordat je het gebruikt.',
  },
  alert_not_provisioned: {
    title: 'Dit apparaat hoort nog niet bij je netwerk',
    button: 'Apparaat toevoegen',
  },
  battery_powered: {
    error: 'De batterij is leeg. Vervang hem.',
    warning: 'Batterij bijna leeg. Vervang hem binnenkort.',
    selection: {
      default: 'Wat moet hij bedienen?',
      none: 'Niets',
      none_description: 'De schakelaar bedient geen apparaten',
      group: {
        title: 'Groep',
        description: 'De schakelaar bedient een groep',
        on: 'Inschakelen',
        off: 'Uitschakelen',
        on_description: 'Schakelt de groep in',
        off_description: 'Schakelt de groep uit',
      },
    },
    select: {
      group: {
        default: 'Groep kiezen',
        title: 'Groep',
        description: 'De apparaten die de schakelaar bedient',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Niets',
    group: 'Groep',
    self: 'Deze Lighting Pad',
    none_description: 'De sensor bedient geen lampen',
    group_description: 'De sensor bedient een groep',
    self_description: 'De sensor bedient zijn eigen lampen',
    disable_sensor: 'Sensoren uitschakelen',
    enable_sensor: 'Sensoren inschakelen',
    control_replacement:
      'Moet hij iets anders bedienen?\nGebruik het wisselsymbool in het gedeelte "Bediening".',
  },
  remote: {
    behaviour: {
      scene_title: 'Gedrag afstandsbediening',
      section_title: 'Middelste knop',
      toggle: {
        title: 'Wisselen',
        hint: 'Lampen die aan zijn gaan uit, lampen die uit zijn gaan aan',
      },
      alternate: {
        title: 'Vast schakelen',
        hint: 'Eén keer drukken schakelt de groep in, nog een keer schakelt hem uit',
      },
      v2: {
        section_title: 'Middelste knop',
        alternate_hint: 'Kort drukken schakelt de groep in, lang drukken schakelt hem uit',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Instellingen',
    action: 'Actie',
    after_run_time: 'Na de uitschakelvertraging',
    motion_detected: 'Bij beweging',
    selection: {
      group_description: 'De sensor bedient een groep',
    },
    brightness: {
      title: 'Helderheidsdrempel',
      subtitle_active: 'Schakelt alleen in als het donker genoeg is',
      subtitle_inactive: 'Schakelt bij elke helderheid in',
      range_night: 'Nacht, 1–20%',
      range_dusk: 'Schemering, 20–75%',
      range_roomlight: 'Kamerlicht, 75–90%',
      range_daylight: 'Daglicht, boven 90%',
    },
    runtime: {
      title: 'Uitschakelvertraging',
      description: 'Hoe lang de apparaten na de laatste beweging aan blijven',
    },
    fadeOff: {
      title: 'Dimtijd',
      description: 'Hoe lang de lampen erover doen om te dimmen als ze uitgaan',
    },
    onDelay: {
      title: 'Inschakelvertraging',
      description: 'Hoe lang de sensor wacht voordat hij de apparaten inschakelt',
    },
  },
  color_effects: {
    title: 'Kleureffecten',
    start_button: 'Kleurenverloop starten',
    stop_button: 'Kleurenverloop stoppen',
    speed: {
      slow: 'Langzaam',
      fast: 'Snel',
      time_label: '{{seconds}} seconden per kleurenronde',
      default: 'Normaal',
      description: 'Snelheid',
    },
  },
  gateway: {
    setup:
      'De gateway hoort bij dit netwerk.\n\nAls je het netwerk overdraagt, schakelt de eigenaar over naar de bedieningsmodus. Daar voltooit hij het instellen door een Amazon-account te koppelen.',
    limitation: {
      title: 'Eén gateway per netwerk',
      description: 'Dit netwerk heeft al een gateway. Verwijder die voordat je een andere toevoegt.',
    },
  },
  shutter: {
    up: 'Omhoog',
    down: 'Omlaag',
  },
  socket: {
    power: 'In- of uitschakelen',
  },
  information: {
    title: 'Apparaatgegevens',
    up_to_date: 'Je apparaat is bijgewerkt',
    update_available: 'Er is een update voor je apparaat',
    version_unknown: 'De firmwareversie is nog niet bekend',
    firmware: 'Firmwareversie {{version}}',
    bootloader: 'Basisfirmwareversie {{version}}',
  },
  settings: {
    title: 'Instellingen',
    settings_section: 'Instellingen',
    information_section: 'Informatie',
    ble: {
      title: 'Bluetooth-verbinding',
      connected: 'Verbonden',
      not_connected: 'Niet verbonden',
      connect: 'Verbinden',
      disconnect: 'Verbreken',
    },
    limits: {
      title: 'Limieten',
      help: "Elk apparaat heeft ruimte voor een vast aantal groepen, scènes en schema's. Is een limiet bereikt? Haal het apparaat dan uit een ervan voordat je het aan een andere toevoegt.",
    },
  },
  enocean: {
    add: 'EnOcean-schakelaar toevoegen',
  },
  move: {
    title: 'Naar een andere kamer verplaatsen',
  },
  flap_fitting: {
    unconfigured: 'Deze klep is nog niet ingesteld.\nLaten we beginnen!',
    door_type: {
      title: 'Soort klep',
      wood: 'Hout',
      glass: 'Glas',
    },
    settings: {
      title: 'Apparaatinstellingen',
      blocking_time: {
        title: 'Blokkeertijd',
        description: 'Hoe lang het beslag geblokkeerd blijft',
      },
      hold_open_time: {
        title: 'Openhoudtijd',
        description: 'Hoe lang het beslag de klep openhoudt',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Indeling wijzigen',
      title: 'Indeling',
      configure: 'Configureren',
      reconnect: 'Met een andere indeling moet je de knoppen opnieuw verbinden.',
      singleGangButtons: '2 knoppen',
      singleGangRocker: 'Wip',
      doubleGangButtonsButtons: '2 knoppen + 2 knoppen',
      doubleGangRockerButtons: 'Wip + 2 knoppen',
      doubleGangButtonsRocker: '2 knoppen + wip',
      doubleGangRockerRocker: 'Wip + wip',
    },
  },
  jung_sensor: {
    run_time_active: 'Schakelt het licht na de laatste beweging weer uit',
    run_time_inactive: 'Schakelt het licht alleen in',
    advanced_section: 'Geavanceerde instellingen',
    sensitivity: {
      title: 'Gevoeligheid',
      description: 'Hoe snel de sensor op beweging reageert',
    },
    advanced: {
      testMode: {
        description: 'Probeer uit waar de sensor je ziet. De testmodus stopt na 5 minuten vanzelf.',
        activate: 'Testmodus starten',
        stop: 'Testmodus stoppen',
      },
      alarmMode: {
        description: 'Schakelt de lampen steeds weer in zolang de sensor beweging ziet.',
        activate: 'Alarmmodus starten',
        stop: 'Alarmmodus stoppen',
      },
    },
  },
  debug_device: {
    title: 'Apparaat debuggen',
  },
  debug_node: {
    title: 'Node debuggen',
  },
  debug_model: {
    title: 'Model debuggen',
  },
  permanent_power: {
    state: 'Altijd aan',
    label: 'Stroom',
  },
};
