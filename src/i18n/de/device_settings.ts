/**
 * Provides the German texts for a device's own page, with general labels first and then branches
 * for update obstacles, deletion, particular device kinds and settings. Deleting and forgetting
 * must stay distinct: deleting also resets the device, while forgetting leaves its configuration
 * in place and requires a manual reset before it is added again. The brightness labels meet at 20,
 * 75 and 90 %, so moving one bound means editing two neighbouring labels. In the double-gang
 * layout keys, word order matches the text: `doubleGangButtonsRocker` reads "2 Tasten + Wippe".
 * Keys are case-sensitive, including the capitalised `Button`, and `\n` marks intended line
 * breaks.
 */
export default {
  title: 'Gerät',
  brightness: 'Helligkeit',
  temperature: 'Farbtemperatur',
  color: 'Farbe',
  forget: 'Gerät vergessen',
  firmware: 'Firmware',
  bootloader: 'Basis-Firmware',
  default_device_name: 'Neues Gerät',
  edit_config: 'Neu konfigurieren',
  closet_activate: 'Motor starten',
  color_run: 'Farbwechsel',
  upgrade: {
    title: 'Gerät aktualisieren',
    not_reachable: {
      title: 'Gerät nicht erreichbar',
      hint: 'Prüfen Sie, ob das Gerät Strom hat, und gehen Sie in seine Nähe.',
    },
    indirect: {
      title: 'Keine direkte Verbindung',
      hint: 'Das Gerät antwortet nur über andere Geräte. Gehen Sie näher heran, und versuchen Sie es noch einmal. Hilft das nicht, ist vielleicht ein anderes Smartphone mit ihm verbunden: Schließen Sie dort die App.',
    },
    low_battery: {
      title: 'Batterie zu schwach',
      hint: 'Ersetzen oder laden Sie die Batterie und versuchen Sie es noch einmal.',
    },
    not_possible: {
      title: 'Kein Update möglich',
      hint: 'Die App kann dieses Gerät nicht aktualisieren. Sie können es weiter benutzen wie bisher.',
    },
  },
  header_device: {
    name: 'Name des Geräts',
  },
  controls: {
    on: 'Ein',
    off: 'Aus',
    unreachable: 'Nicht erreichbar',
    unreachable_hint:
      'Prüfen Sie, ob das Gerät Strom hat. Wurde es zurückgesetzt, fügen Sie es neu hinzu. Wurde es auf einem anderen Smartphone geändert, teilen Sie das Netzwerk noch einmal von dort.',
  },
  check: {
    battery: {
      default: 'Batterie prüfen',
      status: {
        title: 'Batteriestatus',
        description: {
          full: 'Die Batterie ist in Ordnung',
          empty: 'Die Batterie ist schwach. Bitte ersetzen Sie sie bald.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: '{{type}} löschen?',
      text: 'Das Gerät wird aus Ihrem Netzwerk entfernt und zurückgesetzt. Danach können Sie es neu hinzufügen.\n\nBatteriebetrieben? Halten Sie eine seiner Tasten gedrückt, um es aufzuwecken.',
    },
    unreachable_popup: {
      Button: 'Trotzdem löschen',
      title: 'Gerät nicht erreichbar',
      text: 'Prüfen Sie, ob das Gerät Strom hat, und gehen Sie in seine Nähe. Batteriebetrieben? Halten Sie eine seiner Tasten gedrückt.\nWenn Sie das Gerät stattdessen vergessen, setzen Sie es von Hand zurück.',
    },
  },
  not_controllable:
    'Dieses Gerät lässt sich nicht mit der App steuern. Namen und Einstellungen ändern Sie oben im Menü.',
  curtain_position: 'Position',
  forget_popup: {
    title: '{{type}} vergessen?',
    text: 'Das Gerät wird aus der App entfernt, behält aber seine Konfiguration. Setzen Sie es von Hand zurück, bevor Sie es neu hinzufügen: Wie das geht, steht in seiner Anleitung.',
    confirm: 'Vergessen',
  },
  lift: {
    up: 'TV anheben',
    down: 'TV absenken',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Ports',
    channel: 'Kanal',
    save_config_button: 'Konfiguration speichern',
    which_devices: 'Welche Geräte sind angeschlossen?',
    firmware_to_low: 'Aktualisieren Sie die Firmware, um dieses Gerät zu konfigurieren',
    update_device_version: 'Gerät aktualisieren',
    sensor: {
      title: 'Sensor',
      button: 'Sensor verbinden',
      button_no_sensor: 'Kein Sensor',
      port: 'Sensorport',
      port_no_sensor: 'Sensorport nicht in Gebrauch',
    },
    empty: {
      hint: 'Hier sind noch keine Geräte konfiguriert.\nFügen Sie sie jetzt hinzu!',
      slot: 'Frei',
      add_button: 'Geräte hinzufügen',
      enocean_slot: 'Kein EnOcean-Schalter',
      config: {
        title: 'Noch nicht konfiguriert',
        description: 'Fügen Sie die Geräte hinzu, die an den Ports angeschlossen sind.',
      },
    },
    no_config: {
      title: 'Noch nicht konfiguriert',
      description: 'Konfigurieren',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Noch nicht angelernt',
    },
  },
  device_no_config: {
    title: 'Noch nicht konfiguriert',
    description: 'Konfigurieren Sie dieses Gerät, bevor Sie es benutzen.',
  },
  alert_not_provisioned: {
    title: 'Dieses Gerät gehört noch nicht zu Ihrem Netzwerk',
    button: 'Gerät hinzufügen',
  },
  battery_powered: {
    error: 'Die Batterie ist leer. Bitte ersetzen Sie sie.',
    warning: 'Batterie schwach. Bald ersetzen.',
    selection: {
      default: 'Was wird gesteuert?',
      none: 'Nichts',
      none_description: 'Der Schalter steuert keine Geräte',
      group: {
        title: 'Gruppe',
        description: 'Der Schalter steuert eine Gruppe',
        on: 'Einschalten',
        off: 'Ausschalten',
        on_description: 'Schaltet die Gruppe ein',
        off_description: 'Schaltet die Gruppe aus',
      },
    },
    select: {
      group: {
        default: 'Gruppe auswählen',
        title: 'Gruppe',
        description: 'Die Geräte, die der Schalter steuert',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Nichts',
    group: 'Gruppe',
    self: 'Dieses Lighting Pad',
    none_description: 'Der Sensor steuert keine Leuchten',
    group_description: 'Der Sensor steuert eine Gruppe',
    self_description: 'Der Sensor steuert seine eigenen Leuchten',
    disable_sensor: 'Sensoren ausschalten',
    enable_sensor: 'Sensoren einschalten',
    control_replacement:
      'Soll etwas anderes gesteuert werden?\nNutzen Sie das Tauschsymbol im Abschnitt „Steuerung“.',
  },
  remote: {
    behaviour: {
      scene_title: 'Verhalten der Fernbedienung',
      section_title: 'Mittlere Taste',
      toggle: {
        title: 'Umschalten',
        hint: 'Eingeschaltete Leuchten gehen aus, ausgeschaltete gehen an',
      },
      alternate: {
        title: 'Gemeinsam schalten',
        hint: 'Der erste Druck schaltet die Gruppe ein, der nächste schaltet sie aus',
      },
      v2: {
        section_title: 'Mittlere Taste',
        alternate_hint: 'Ein kurzer Druck schaltet die Gruppe ein, ein langer schaltet sie aus',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Einstellungen',
    action: 'Aktion',
    after_run_time: 'Nach der Ausschaltverzögerung',
    motion_detected: 'Bei Bewegung',
    selection: {
      group_description: 'Der Sensor steuert eine Gruppe',
    },
    brightness: {
      title: 'Helligkeitsschwelle',
      subtitle_active: 'Schaltet nur ein, wenn es dunkel genug ist',
      subtitle_inactive: 'Schaltet bei jeder Helligkeit ein',
      range_night: 'Nacht, 1–20 %',
      range_dusk: 'Dämmerung, 20–75 %',
      range_roomlight: 'Zimmerlicht, 75–90 %',
      range_daylight: 'Tageslicht, über 90 %',
    },
    runtime: {
      title: 'Ausschaltverzögerung',
      description: 'So lange bleiben die Geräte nach der letzten Bewegung an',
    },
    fadeOff: {
      title: 'Ausblendzeit',
      description: 'So lange dimmen die Leuchten herunter, wenn sie ausgehen',
    },
    onDelay: {
      title: 'Einschaltverzögerung',
      description: 'So lange wartet der Sensor, bevor er die Geräte einschaltet',
    },
  },
  color_effects: {
    title: 'Farbeffekte',
    start_button: 'Farbwechsel starten',
    stop_button: 'Farbwechsel beenden',
    speed: {
      slow: 'Langsam',
      fast: 'Schnell',
      time_label: '{{seconds}} Sekunden pro Durchlauf',
      default: 'Normal',
      description: 'Geschwindigkeit',
    },
  },
  gateway: {
    setup:
      'Das Gateway gehört zu diesem Netzwerk.\n\nWenn Sie das Netzwerk übergeben, wechselt der Besitzer in den Steuermodus und schließt dort die Einrichtung ab, indem er ein Amazon-Konto verknüpft.',
    limitation: {
      title: 'Ein Gateway pro Netzwerk',
      description: 'Dieses Netzwerk hat schon ein Gateway. Löschen Sie es, bevor Sie ein anderes hinzufügen.',
    },
  },
  shutter: {
    up: 'Hoch',
    down: 'Runter',
  },
  socket: {
    power: 'Ein- oder ausschalten',
  },
  information: {
    title: 'Geräteinformationen',
    up_to_date: 'Ihr Gerät ist auf dem neuesten Stand',
    update_available: 'Für Ihr Gerät gibt es ein Update',
    version_unknown: 'Die Firmware-Version ist noch nicht bekannt',
    firmware: 'Firmware-Version {{version}}',
    bootloader: 'Basis-Firmware-Version {{version}}',
  },
  settings: {
    title: 'Einstellungen',
    settings_section: 'Einstellungen',
    information_section: 'Informationen',
    ble: {
      title: 'Bluetooth-Verbindung',
      connected: 'Verbunden',
      not_connected: 'Nicht verbunden',
      connect: 'Verbinden',
      disconnect: 'Trennen',
    },
    limits: {
      title: 'Belegung',
      help: 'Jedes Gerät hat Platz für eine feste Zahl von Gruppen, Szenen und Zeitplänen. Ist kein Platz mehr frei, entfernen Sie das Gerät zuerst aus einer anderen Gruppe, einer anderen Szene oder einem anderen Zeitplan.',
    },
  },
  enocean: {
    add: 'EnOcean-Schalter hinzufügen',
  },
  move: {
    title: 'In anderen Raum verschieben',
  },
  flap_fitting: {
    unconfigured: 'Diese Klappe ist noch nicht eingerichtet.\nLegen Sie jetzt los!',
    door_type: {
      title: 'Art der Klappe',
      wood: 'Holz',
      glass: 'Glas',
    },
    settings: {
      title: 'Einstellungen',
      blocking_time: {
        title: 'Sperrzeit',
        description: 'So lange bleibt der Beschlag gesperrt',
      },
      hold_open_time: {
        title: 'Offenhaltezeit',
        description: 'So lange hält der Beschlag die Klappe offen',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Layout ändern',
      title: 'Layout',
      configure: 'Konfigurieren',
      reconnect: 'Nach einem Wechsel des Layouts müssen Sie die Tasten neu verbinden.',
      singleGangButtons: '2 Tasten',
      singleGangRocker: 'Wippe',
      doubleGangButtonsButtons: '2 Tasten + 2 Tasten',
      doubleGangRockerButtons: 'Wippe + 2 Tasten',
      doubleGangButtonsRocker: '2 Tasten + Wippe',
      doubleGangRockerRocker: 'Wippe + Wippe',
    },
  },
  jung_sensor: {
    run_time_active: 'Schaltet das Licht nach der letzten Bewegung wieder aus',
    run_time_inactive: 'Schaltet das Licht nur ein',
    advanced_section: 'Erweiterte Einstellungen',
    sensitivity: {
      title: 'Empfindlichkeit',
      description: 'Wie leicht der Sensor auf Bewegung reagiert',
    },
    advanced: {
      testMode: {
        description:
          'Probieren Sie aus, wo der Sensor Sie sieht. Der Testmodus endet nach 5 Minuten von selbst.',
        activate: 'Testmodus starten',
        stop: 'Testmodus beenden',
      },
      alarmMode: {
        description: 'Schaltet die Leuchten immer wieder ein, solange der Sensor Bewegung erkennt.',
        activate: 'Alarmmodus starten',
        stop: 'Alarmmodus beenden',
      },
    },
  },
  debug_device: {
    title: 'Gerät debuggen',
  },
  debug_node: {
    title: 'Node debuggen',
  },
  debug_model: {
    title: 'Model debuggen',
  },
  permanent_power: {
    state: 'Immer an',
    label: 'Strom',
  },
};
