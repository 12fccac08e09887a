/**
 * Supplies the Romanian texts for a device's page: controls, firmware updates, sensor and switch
 * settings, and removal. Deleting and forgetting differ: deleting also resets the device, while
 * forgetting leaves its configuration in place, so the text demands a manual reset before it is
 * added again. For the remote, "toggle" inverts each light, whereas "alternate" switches the group
 * on with one press and off with the next. Double-gang layout keys name the two halves in order,
 * so doubleGangRockerButtons reads "Clapetă + 2 butoane". Keys are case-sensitive, including the
 * capital in unreachable_popup.Button. Brightness ranges and the 5-minute test mode are fixed text
 * that must follow the real behaviour.
 */
export default {
  title: 'Dispozitiv',
  brightness: 'Luminozitate',
  temperature: 'Temperatura culorii',
  color: 'Culoare',
  forget: 'Uită dispozitivul',
  firmware: 'Firmware',
  bootloader: 'Firmware de bază',
  default_device_name: 'Dispozitiv nou',
  edit_config: 'Reconfigurează',
  closet_activate: 'Pornește motorul',
  color_run: 'Alternare culori',
  upgrade: {
    title: 'Actualizează dispozitivul',
    not_reachable: {
      title: 'Dispozitiv indisponibil',
      hint: 'Verifică dacă dispozitivul este alimentat și apropie-te de el.',
    },
    indirect: {
      title: 'Fără conexiune directă',
      hint: 'Dispozitivul răspunde doar prin intermediul altora. Apropie-te de el și încearcă din nou. Dacă nu ajută, este posibil ca un alt telefon să fie conectat la el: închide aplicația acolo.',
    },
    low_battery: {
      title: 'Baterie prea slabă',
      hint: 'Înlocuiește sau încarcă bateria, apoi încearcă din nou.',
    },
    not_possible: {
      title: 'Actualizare imposibilă',
      hint: 'Aplicația nu poate actualiza acest dispozitiv. Îl poți folosi în continuare așa cum este.',
    },
  },
  header_device: {
    name: 'Numele dispozitivului',
  },
  controls: {
    on: 'Pornit',
    off: 'Oprit',
    unreachable: 'Indisponibil',
    unreachable_hint:
      'Verifică dacă dispozitivul este alimentat. Dacă a fost resetat, adaugă-l din nou. Dacă a fost modificat pe alt telefon, partajează din nou rețeaua de pe acel telefon.',
  },
  check: {
    battery: {
      default: 'Verifică bateria',
      status: {
        title: 'Starea bateriei',
        description: {
          full: 'Bateria este în regulă',
          empty: 'Bateria este slabă. Te rugăm să o înlocuiești curând.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Ștergi dispozitivul {{type}}?',
      text: 'Dispozitivul va fi scos din rețea și resetat. După aceea îl poți adăuga din nou.\n\nMerge cu baterie? Ține apăsat unul dintre butoane ca să îl trezești.',
    },
    unreachable_popup: {
      Button: 'Șterge oricum',
      title: 'Dispozitiv indisponibil',
      text: 'Verifică dacă dispozitivul este alimentat și apropie-te de el. Merge cu baterie? Ține apăsat unul dintre butoane.\nDacă preferi să îl uiți, resetează-l apoi manual.',
    },
  },
  not_controllable:
    'Aplicația nu poate controla acest dispozitiv. Îi poți schimba numele și setările din meniul de sus.',
  curtain_position: 'Poziție',
  forget_popup: {
    title: 'Uiți dispozitivul {{type}}?',
    text: 'Dispozitivul dispare din aplicație, dar își păstrează configurația. Înainte să îl adaugi din nou, resetează-l manual, cum scrie în manualul lui.',
    confirm: 'Uită',
  },
  lift: {
    up: 'Ridică televizorul',
    down: 'Coboară televizorul',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Porturi',
    channel: 'Canal',
    save_config_button: 'Salvează configurația',
    which_devices: 'Ce dispozitive sunt conectate?',
    firmware_to_low: 'Actualizează firmware-ul ca să configurezi acest dispozitiv',
    update_device_version: 'Actualizează dispozitivul',
    sensor: {
      title: 'Senzor',
      button: 'Conectează senzorul',
      button_no_sensor: 'Niciun senzor',
      port: 'Port senzor',
      port_no_sensor: 'Portul de senzor nu este folosit',
    },
    empty: {
      hint: 'Încă nu este configurat niciun dispozitiv aici.\nHai să adăugăm!',
      slot: 'Liber',
      add_button: 'Adaugă dispozitive',
      enocean_slot: 'Niciun întrerupător EnOcean',
      config: {
        title: 'Încă neconfigurat',
        description: 'Adaugă dispozitivele conectate la porturi.',
      },
    },
    no_config: {
      title: 'Încă neconfigurat',
      description: 'Configurează',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Încă neadăugat',
    },
  },
  device_no_config: {
    title: 'Încă neconfigurat',
    description: 'Configurează acest dispozitiv înainte să îl folosești.',
  },
  alert_not_provisioned: {
    title: 'Acest dispozitiv nu este încă în rețeaua ta',
    button: 'Adaugă dispozitiv',
  },
  battery_powered: {
    error: 'Bateria este goală. Te rugăm să o înlocuiești.',
    warning: 'Baterie slabă. Înlocuiește-o curând.',
    selection: {
      default: 'Ce să controleze?',
      none: 'Nimic',
      none_description: 'Întrerupătorul nu controlează niciun dispozitiv',
      group: {
        title: 'Grup',
        description: 'Întrerupătorul controlează un grup',
        on: 'Aprinde',
        off: 'Stinge',
        on_description: 'Aprinde grupul',
        off_description: 'Stinge grupul',
      },
    },
    select: {
      group: {
        default: 'Alege un grup',
        title: 'Grup',
        description: 'Dispozitivele pe care le controlează întrerupătorul',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Nimic',
    group: 'Grup',
    self: 'Acest Lighting Pad',
    none_description: 'Senzorul nu controlează nicio lumină',
    group_description: 'Senzorul controlează un grup',
    self_description: 'Senzorul își controlează propriile lumini',
    disable_sensor: 'Oprește senzorii',
    enable_sensor: 'Pornește senzorii',
    control_replacement:
      'Vrei să controleze altceva?\nAtinge pictograma de schimb din secțiunea „Controlează”.',
  },
  remote: {
    behaviour: {
      scene_title: 'Comportamentul telecomenzii',
      section_title: 'Butonul din mijloc',
      toggle: {
        title: 'Comutare',
        hint: 'Luminile aprinse se sting, iar cele stinse se aprind',
      },
      alternate: {
        title: 'Comutare statică',
        hint: 'Prima apăsare aprinde grupul, următoarea îl stinge',
      },
      v2: {
        section_title: 'Butonul din mijloc',
        alternate_hint: 'O apăsare scurtă aprinde grupul, una lungă îl stinge',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Setări',
    action: 'Acțiune',
    after_run_time: 'După întârzierea la oprire',
    motion_detected: 'Când detectează mișcare',
    selection: {
      group_description: 'Senzorul controlează un grup',
    },
    brightness: {
      title: 'Prag de luminozitate',
      subtitle_active: 'Pornește doar când este destul de întuneric',
      subtitle_inactive: 'Pornește la orice luminozitate',
      range_night: 'Noapte, 1–20%',
      range_dusk: 'Amurg, 20–75%',
      range_roomlight: 'Lumină de cameră, 75–90%',
      range_daylight: 'Lumina zilei, peste 90%',
    },
    runtime: {
      title: 'Întârziere la oprire',
      description: 'Cât rămân pornite dispozitivele după ultima mișcare',
    },
    fadeOff: {
      title: 'Timp de stingere',
      description: 'În cât timp scade lumina când se stinge',
    },
    onDelay: {
      title: 'Întârziere la pornire',
      description: 'Cât așteaptă senzorul înainte să pornească dispozitivele',
    },
  },
  color_effects: {
    title: 'Efecte de culoare',
    start_button: 'Pornește alternarea culorilor',
    stop_button: 'Oprește alternarea culorilor',
    speed: {
      slow: 'Încet',
      fast: 'Repede',
      time_label: 'Un ciclu de culori: {{seconds}} s',
      default: 'Normal',
      description: 'Viteză',
    },
  },
  gateway: {
    setup:
      'Gateway-ul face parte din această rețea.\n\nDupă ce predai rețeaua, proprietarul trece în modul control și termină acolo configurarea, legând un cont Amazon.',
    limitation: {
      title: 'Un singur gateway pe rețea',
      description: 'Această rețea are deja un gateway. Șterge-l înainte să adaugi altul.',
    },
  },
  shutter: {
    up: 'Sus',
    down: 'Jos',
  },
  socket: {
    power: 'Pornește sau oprește',
  },
  information: {
    title: 'Informații despre dispozitiv',
    up_to_date: 'Dispozitivul este actualizat',
    update_available: 'Există o actualizare pentru dispozitiv',
    version_unknown: 'Versiunea firmware nu este încă cunoscută',
    firmware: 'Versiune firmware {{version}}',
    bootloader: 'Versiune firmware de bază {{version}}',
  },
  settings: {
    title: 'Setări',
    settings_section: 'Setări',
    information_section: 'Informații',
    ble: {
      title: 'Conexiune Bluetooth',
      connected: 'Conectat',
      not_connected: 'Neconectat',
      connect: 'Conectează',
      disconnect: 'Deconectează',
    },
    limits: {
      title: 'Limite',
      help: 'Fiecare dispozitiv are loc pentru un anumit număr de grupuri, scene și programe. Când ai atins limita, scoate dispozitivul din unul dintre ele înainte să îl adaugi în altul.',
    },
  },
  enocean: {
    add: 'Adaugă întrerupător EnOcean',
  },
  move: {
    title: 'Mută în altă cameră',
  },
  flap_fitting: {
    unconfigured: 'Această ușă rabatabilă nu este încă configurată.\nHai să începem!',
    door_type: {
      title: 'Tipul ușii',
      wood: 'Lemn',
      glass: 'Sticlă',
    },
    settings: {
      title: 'Setările dispozitivului',
      blocking_time: {
        title: 'Timp de blocare',
        description: 'Cât rămâne blocată feroneria',
      },
      hold_open_time: {
        title: 'Timp de deschidere',
        description: 'Cât ține feroneria ușa deschisă',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Schimbă dispunerea',
      title: 'Dispunere',
      configure: 'Configurează',
      reconnect: 'Cu altă dispunere, butoanele trebuie conectate din nou.',
      singleGangButtons: '2 butoane',
      singleGangRocker: 'Clapetă',
      doubleGangButtonsButtons: '2 butoane + 2 butoane',
      doubleGangRockerButtons: 'Clapetă + 2 butoane',
      doubleGangButtonsRocker: '2 butoane + clapetă',
      doubleGangRockerRocker: 'Clapetă + clapetă',
    },
  },
  jung_sensor: {
    run_time_active: 'Stinge lumina după ultima mișcare',
    run_time_inactive: 'Doar aprinde lumina',
    advanced_section: 'Setări avansate',
    sensitivity: {
      title: 'Sensibilitate',
      description: 'Cât de ușor reacționează senzorul la mișcare',
    },
    advanced: {
      testMode: {
        description: 'Încearcă unde te vede senzorul. Modul de test se încheie singur după 5 minute.',
        activate: 'Pornește modul de test',
        stop: 'Oprește modul de test',
      },
      alarmMode: {
        description: 'Cât timp senzorul detectează mișcare, luminile se aprind din nou și din nou.',
        activate: 'Pornește modul de alarmă',
        stop: 'Oprește modul de alarmă',
      },
    },
  },
  debug_device: {
    title: 'Depanare dispozitiv',
  },
  debug_node: {
    title: 'Depanare nod',
  },
  debug_model: {
    title: 'Depanare model',
  },
  permanent_power: {
    state: 'Mereu pornit',
    label: 'Alimentare',
  },
};
