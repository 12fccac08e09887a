export default {
  title: 'Laite',
  brightness: 'Kirkkaus',
  temperature: 'Värilämpötila',
  color: 'Väri',
  forget: 'Unohda laite',
  firmware: 'Laiteohjelmisto',
  bootloader: 'Perusohjelmisto',
  default_device_name: 'Uusi laite',
  edit_config: 'Määritä uudelleen',
  closet_activate: 'Käynnistä moottori',
  color_run: 'Värikierto',
  upgrade: {
    title: 'Päivitä laite',
    not_reachable: {
      title: 'Laitteeseen ei saada yhteyttä',
      hint: 'Tarkista, että laitteessa on virta, ja mene lähemmäs.',
    },
    indirect: {
      title: 'Ei suoraa yhteyttä',
      hint: 'Laite vastaa vain muiden laitteiden kautta. Mene lähemmäs ja yritä uudelleen. Jos se ei auta, toinen puhelin voi olla yhteydessä laitteeseen: sulje sovellus siinä.',
    },
    low_battery: {
      title: 'Paristo liian vähissä',
      hint: 'Vaihda paristo tai lataa akku ja yritä sitten uudelleen.',
    },
    not_possible: {
      title: 'Päivitys ei ole mahdollinen',
      hint: 'Sovellus ei voi päivittää tätä laitetta. Voit käyttää sitä edelleen sellaisenaan.',
    },
  },
  header_device: {
    name: 'Laitteen nimi',
  },
  controls: {
    on: 'Päällä',
    off: 'Pois',
    unreachable: 'Ei yhteyttä',
    unreachable_hint:
      'Tarkista, että laitteessa on virta. Jos se on nollattu, lisää se uudelleen. Jos sitä on muutettu toisella puhelimella, jaa verkko uudelleen siitä puhelimesta.',
  },
  check: {
    battery: {
      default: 'Tarkista paristo',
      status: {
        title: 'Pariston tila',
        description: {
          full: 'Paristo on kunnossa',
          empty: 'Paristo on vähissä. Vaihda se pian.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Poistetaanko {{type}}?',
      text: 'Laite poistetaan verkostasi ja nollataan. Sen jälkeen voit lisätä sen uudelleen.\n\nParistokäyttöinen laite? Herätä se pitämällä jotakin sen painiketta painettuna.',
    },
    unreachable_popup: {
      Button: 'Poista silti',
      title: 'Laitteeseen ei saada yhteyttä',
      text: 'Tarkista, että laitteessa on virta, ja mene lähemmäs. Paristokäyttöinen laite? Pidä jotakin sen painiketta painettuna.\nJos unohdat laitteen, sinun pitää nollata se käsin.',
    },
  },
  not_controllable:
    'Sovellus ei voi ohjata tätä laitetta. Voit muuttaa sen nimeä ja asetuksia yläreunan valikosta.',
  curtain_position: 'Asento',
  forget_popup: {
    title: 'Unohdetaanko {{type}}?',
    text: 'Laite poistetaan sovelluksesta, mutta se säilyttää määrityksensä. Nollaa se käsin, ennen kuin lisäät sen uudelleen. Käyttöohje kertoo miten.',
    confirm: 'Unohda',
  },
  lift: {
    up: 'Nosta TV',
    down: 'Laske TV',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Portit',
    channel: 'Kanava',
    save_config_button: 'Tallenna määritykset',
    which_devices: 'Mitä laitteita on kytketty?',
    firmware_to_low: 'Päivitä laiteohjelmisto, niin voit määrittää tämän laitteen',
    update_device_version: 'Päivitä laite',
    sensor: {
      title: 'Anturi',
      button: 'Yhdistä anturi',
      button_no_sensor: 'Ei anturia',
      port: 'Anturiportti',
      port_no_sensor: 'Anturiportti ei ole käytössä',
    },
    empty: {
      hint: 'Tähän ei ole vielä määritetty laitteita.\nLisää ne nyt!',
      slot: 'Vapaa',
      add_button: 'Lisää laitteita',
      enocean_slot: 'Ei EnOcean-kytkintä',
      config: {
        title: 'Ei vielä määritetty',
        description: 'Lisää laitteet, jotka on kytketty portteihin.',
      },
    },
    no_config: {
      title: 'Ei vielä määritetty',
      description: 'Määritä',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Ei vielä opetettu',
    },
  },
  device_no_config: {
    title: 'Ei vielä määritetty',
    description: 'Määritä laite ennen käyttöä.',
  },
  alert_not_provisioned: {
    title: 'Tämä laite ei vielä kuulu verkkoosi',
    button: 'Lisää laite',
  },
  battery_powered: {
    error: 'Paristo on tyhjä. Vaihda se.',
    warning: 'Paristo vähissä. Vaihda se pian.',
    selection: {
      default: 'Mitä tällä ohjataan?',
      none: 'Ei mitään',
      none_description: 'Kytkin ei ohjaa laitteita',
      group: {
        title: 'Ryhmä',
        description: 'Kytkin ohjaa ryhmää',
        on: 'Sytytä',
        off: 'Sammuta',
        on_description: 'Sytyttää ryhmän',
        off_description: 'Sammuttaa ryhmän',
      },
    },
    select: {
      group: {
        default: 'Valitse ryhmä',
        title: 'Ryhmä',
        description: 'Laitteet, joita kytkin ohjaa',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Ei mitään',
    group: 'Ryhmä',
    self: 'Tämä Lighting Pad',
    none_description: 'Anturi ei ohjaa valoja',
    group_description: 'Anturi ohjaa ryhmää',
    self_description: 'Anturi ohjaa omia valojaan',
    disable_sensor: 'Poista anturit käytöstä',
    enable_sensor: 'Ota anturit käyttöön',
    control_replacement: 'Haluatko, että se ohjaa jotain muuta?\nKäytä vaihtokuvaketta kohdassa ”Ohjaus”.',
  },
  remote: {
    behaviour: {
      scene_title: 'Kaukosäätimen toiminta',
      section_title: 'Keskipainike',
      toggle: {
        title: 'Vuorottelu',
        hint: 'Palavat valot sammuvat ja sammuneet valot syttyvät',
      },
      alternate: {
        title: 'Kiinteä kytkentä',
        hint: 'Ensimmäinen painallus sytyttää ryhmän, seuraava sammuttaa sen',
      },
      v2: {
        section_title: 'Keskipainike',
        alternate_hint: 'Lyhyt painallus sytyttää ryhmän, pitkä sammuttaa sen',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Asetukset',
    action: 'Toiminto',
    after_run_time: 'Sammutusviiveen jälkeen',
    motion_detected: 'Kun liikettä havaitaan',
    selection: {
      group_description: 'Anturi ohjaa ryhmää',
    },
    brightness: {
      title: 'Kirkkausraja',
      subtitle_active: 'Sytyttää vain, kun on tarpeeksi pimeää',
      subtitle_inactive: 'Sytyttää kaikissa valaistuksissa',
      range_night: 'Yö, 1–20 %',
      range_dusk: 'Hämärä, 20–75 %',
      range_roomlight: 'Huonevalo, 75–90 %',
      range_daylight: 'Päivänvalo, yli 90 %',
    },
    runtime: {
      title: 'Sammutusviive',
      description: 'Kuinka kauan laitteet ovat päällä viimeisen liikkeen jälkeen',
    },
    fadeOff: {
      title: 'Häivytysaika',
      description: 'Kuinka kauan valot himmenevät sammuessaan',
    },
    onDelay: {
      title: 'Sytytysviive',
      description: 'Kuinka kauan anturi odottaa, ennen kuin se kytkee laitteet päälle',
    },
  },
  color_effects: {
    title: 'Väritehosteet',
    start_button: 'Käynnistä värikierto',
    stop_button: 'Pysäytä värikierto',
    speed: {
      slow: 'Hidas',
      fast: 'Nopea',
      time_label: '{{seconds}} sekuntia värikierrosta kohti',
      default: 'Normaali',
      description: 'Nopeus',
    },
  },
  gateway: {
    setup:
      'Yhdyskäytävä kuuluu tähän verkkoon.\n\nKun luovutat verkon, omistaja vaihtaa ohjaustilaan ja viimeistelee käyttöönoton siellä linkittämällä Amazon-tilin.',
    limitation: {
      title: 'Yksi yhdyskäytävä verkkoa kohti',
      description: 'Tässä verkossa on jo yhdyskäytävä. Poista se, ennen kuin lisäät toisen.',
    },
  },
  shutter: {
    up: 'Ylös',
    down: 'Alas',
  },
  socket: {
    power: 'Kytke päälle tai pois',
  },
  information: {
    title: 'Laitteen tiedot',
    up_to_date: 'Laitteesi on ajan tasalla',
    update_available: 'Laitteellesi on saatavilla päivitys',
    version_unknown: 'Laiteohjelmiston versio ei ole vielä tiedossa',
    firmware: 'Laiteohjelmiston versio {{version}}',
    bootloader: 'Perusohjelmiston versio {{version}}',
  },
  settings: {
    title: 'Asetukset',
    settings_section: 'Asetukset',
    information_section: 'Tiedot',
    ble: {
      title: 'Bluetooth-yhteys',
      connected: 'Yhdistetty',
      not_connected: 'Ei yhdistetty',
      connect: 'Yhdistä',
      disconnect: 'Katkaise yhteys',
    },
    limits: {
      title: 'Rajat',
      help: 'Jokaiseen laitteeseen mahtuu tietty määrä ryhmiä, tilanteita ja ajastuksia. Kun raja on täynnä, poista laite yhdestä niistä, ennen kuin lisäät sen toiseen.',
    },
  },
  enocean: {
    add: 'Lisää EnOcean-kytkin',
  },
  move: {
    title: 'Siirrä toiseen huoneeseen',
  },
  flap_fitting: {
    unconfigured: 'Tätä luukkua ei ole vielä otettu käyttöön.\nAloita nyt!',
    door_type: {
      title: 'Luukun tyyppi',
      wood: 'Puu',
      glass: 'Lasi',
    },
    settings: {
      title: 'Laitteen asetukset',
      blocking_time: {
        title: 'Estoaika',
        description: 'Kuinka kauan hela pysyy estettynä',
      },
      hold_open_time: {
        title: 'Aukipitoaika',
        description: 'Kuinka kauan hela pitää luukun auki',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Vaihda asettelu',
      title: 'Asettelu',
      configure: 'Määritä',
      reconnect: 'Kun vaihdat asettelun, painikkeet pitää yhdistää uudelleen.',
      singleGangButtons: '2 painiketta',
      singleGangRocker: 'Keinupainike',
      doubleGangButtonsButtons: '2 painiketta + 2 painiketta',
      doubleGangRockerButtons: 'Keinupainike + 2 painiketta',
      doubleGangButtonsRocker: '2 painiketta + keinupainike',
      doubleGangRockerRocker: 'Keinupainike + keinupainike',
    },
  },
  jung_sensor: {
    run_time_active: 'Sammuttaa valon viimeisen liikkeen jälkeen',
    run_time_inactive: 'Vain sytyttää valon',
    advanced_section: 'Lisäasetukset',
    sensitivity: {
      title: 'Herkkyys',
      description: 'Kuinka herkästi anturi reagoi liikkeeseen',
    },
    advanced: {
      testMode: {
        description: 'Kokeile, missä anturi näkee sinut. Testitila päättyy itsestään 5 minuutin kuluttua.',
        activate: 'Käynnistä testitila',
        stop: 'Lopeta testitila',
      },
      alarmMode: {
        description: 'Sytyttää valot yhä uudelleen niin kauan kuin anturi havaitsee liikettä.',
        activate: 'Käynnistä hälytystila',
        stop: 'Lopeta hälytystila',
      },
    },
  },
  debug_device: {
    title: 'Laitteen vianetsintä',
  },
  debug_node: {
    title: 'Solmun vianetsintä',
  },
  debug_model: {
    title: 'Mallin vianetsintä',
  },
  permanent_power: {
    state: 'Aina päällä',
    label: 'Virta',
  },
};
