/**
 * Provides the Russian texts for controlling, configuring, updating and removing a single device,
 * with branches for particular device kinds. Two removals must stay distinct in wording: delete
 * takes the device out of the network and resets it, so it can be added again at once, while
 * forget only drops it from the app, and it needs a manual reset first. Figures are written into
 * the text, such as 20–75% for dusk or 5 minutes for the test mode, and must follow the real
 * limits. Layout texts keep the order of their keys: doubleGangRockerButtons gives "Клавиша + 2
 * кнопки". The names in {{type}}, {{seconds}} and {{version}} must stay unchanged.
 */
export default {
  title: 'Устройство',
  brightness: 'Яркость',
  temperature: 'Температура света',
  color: 'Цвет',
  forget: 'Забыть устройство',
  firmware: 'Прошивка',
  bootloader: 'Базовая прошивка',
  default_device_name: 'Новое устройство',
  edit_config: 'Перенастроить',
  closet_activate: 'Запустить мотор',
  color_run: 'Смена цветов',
  upgrade: {
    title: 'Обновить устройство',
    not_reachable: {
      title: 'Устройство недоступно',
      hint: 'Убедитесь, что на устройство подано питание, и подойдите ближе.',
    },
    low_battery: {
      title: 'Батарейка почти села',
      hint: 'Замените или зарядите батарейку и повторите попытку.',
    },
    not_possible: {
      title: 'Обновление невозможно',
      hint: 'Приложение не может обновить это устройство. Вы можете и дальше пользоваться им как раньше.',
    },
  },
  header_device: {
    name: 'Название устройства',
  },
  controls: {
    on: 'Включено',
    off: 'Выключено',
    unreachable: 'Недоступно',
    unreachable_hint: 'Убедитесь, что на устройство подано питание. Если его сбросили, добавьте его снова.',
  },
  check: {
    battery: {
      default: 'Проверить батарейку',
      status: {
        title: 'Состояние батарейки',
        description: {
          full: 'Батарейка в порядке',
          empty: 'Батарейка садится. Скоро ее нужно заменить.',
        },
      },
    },
  },
  delete: {
    popup: {
      title: 'Удалить устройство {{type}}?',
      text: 'Устройство будет удалено из сети и сброшено. После этого его можно добавить снова.\n\nРаботает от батарейки? Разбудите его: удерживайте одну из его кнопок.',
    },
    unreachable_popup: {
      Button: 'Все равно удалить',
      title: 'Устройство недоступно',
      text: 'Убедитесь, что на устройство подано питание, и подойдите ближе. Работает от батарейки? Удерживайте одну из его кнопок.\nЕсли вместо этого забыть устройство, его придется сбросить вручную.',
    },
  },
  not_controllable:
    'Этим устройством нельзя управлять из приложения. Его название и настройки можно изменить в меню вверху.',
  curtain_position: 'Положение',
  forget_popup: {
    title: 'Забыть устройство {{type}}?',
    text: 'Устройство исчезнет из приложения, но сохранит свои настройки. Прежде чем добавить его снова, сбросьте его вручную по инструкции.',
    confirm: 'Забыть',
  },
  lift: {
    up: 'Поднять телевизор',
    down: 'Опустить телевизор',
  },
  quendra: {
    title: 'Zentrio',
    ports: 'Порты',
    channel: 'Канал',
    save_config_button: 'Сохранить настройки',
    which_devices: 'Какие устройства подключены?',
    firmware_to_low: 'Обновите прошивку, чтобы настроить это устройство',
    update_device_version: 'Обновить устройство',
    sensor: {
      title: 'Датчик',
      button: 'Подключить датчик',
      button_no_sensor: 'Нет датчика',
      port: 'Порт датчика',
      port_no_sensor: 'Порт датчика не используется',
    },
    empty: {
      hint: 'Здесь пока нет настроенных устройств.\nДавайте их добавим!',
      slot: 'Свободно',
      add_button: 'Добавить устройства',
      enocean_slot: 'Нет выключателя EnOcean',
      config: {
        title: 'Еще не настроено',
        description: 'Добавьте устройства, подключенные к портам.',
      },
    },
    no_config: {
      title: 'Еще не настроено',
      description: 'Настроить',
    },
    enocean: {
      port: 'EnOcean',
      port_unconfigured_warning: 'Еще не добавлен',
    },
  },
  device_no_config: {
    title: 'Еще не настроено',
    description: 'Настройте это устройство, прежде чем пользоваться им.',
  },
  alert_not_provisioned: {
    title: 'Этого устройства еще нет в вашей сети',
    button: 'Добавить устройство',
  },
  battery_powered: {
    error: 'Батарейка разряжена. Замените ее.',
    warning: 'Батарейка садится. Скоро ее нужно заменить.',
    selection: {
      default: 'Чем управлять?',
      none: 'Ничем',
      none_description: 'Выключатель не управляет устройствами',
      group: {
        title: 'Группа',
        description: 'Выключатель управляет группой',
        on: 'Включить',
        off: 'Выключить',
        on_description: 'Включает группу',
        off_description: 'Выключает группу',
      },
    },
    select: {
      group: {
        default: 'Выберите группу',
        title: 'Группа',
        description: 'Устройства, которыми управляет выключатель',
      },
    },
  },
  lighting_pad_selection: {
    none: 'Ничем',
    group: 'Группа',
    self: 'Этот Lighting Pad',
    none_description: 'Датчик не управляет светом',
    group_description: 'Датчик управляет группой',
    self_description: 'Датчик управляет собственным светом',
    disable_sensor: 'Выключить датчики',
    enable_sensor: 'Включить датчики',
    control_replacement: 'Нужно управлять чем-то другим?\nНажмите на значок замены в разделе «Управляет».',
  },
  remote: {
    behaviour: {
      scene_title: 'Работа пульта',
      section_title: 'Центральная кнопка',
      toggle: {
        title: 'Переключение',
        hint: 'Включенный свет выключается, а выключенный включается',
      },
      alternate: {
        title: 'Раздельное переключение',
        hint: 'Первое нажатие включает группу, следующее — выключает',
      },
      v2: {
        section_title: 'Центральная кнопка',
        alternate_hint: 'Короткое нажатие включает группу, длинное — выключает',
      },
    },
  },
  furniture_sensor: {
    settings_section_label: 'Настройки',
    action: 'Действие',
    after_run_time: 'После задержки выключения',
    motion_detected: 'При движении',
    selection: {
      group_description: 'Датчик управляет группой',
    },
    brightness: {
      title: 'Порог яркости',
      subtitle_active: 'Включает, только когда достаточно темно',
      subtitle_inactive: 'Включает при любой яркости',
      range_night: 'Ночь, 1–20%',
      range_dusk: 'Сумерки, 20–75%',
      range_roomlight: 'Комнатный свет, 75–90%',
      range_daylight: 'Дневной свет, более 90%',
    },
    runtime: {
      title: 'Задержка выключения',
      description: 'Как долго устройства остаются включенными после последнего движения',
    },
    fadeOff: {
      title: 'Время угасания',
      description: 'Сколько времени свет гаснет при выключении',
    },
    onDelay: {
      title: 'Задержка включения',
      description: 'Сколько датчик ждет, прежде чем включить устройства',
    },
  },
  color_effects: {
    title: 'Цветовые эффекты',
    start_button: 'Начать смену цветов',
    stop_button: 'Остановить смену цветов',
    speed: {
      slow: 'Медленно',
      fast: 'Быстро',
      time_label: 'Один цикл цветов: {{seconds}} с',
      default: 'Обычно',
      description: 'Скорость',
    },
  },
  gateway: {
    setup:
      'Шлюз входит в эту сеть.\n\nКогда вы передадите сеть, владелец перейдет в режим управления и завершит там настройку, подключив аккаунт Amazon.',
    limitation: {
      title: 'Один шлюз на сеть',
      description: 'В этой сети уже есть шлюз. Удалите его, прежде чем добавить другой.',
    },
  },
  shutter: {
    up: 'Вверх',
    down: 'Вниз',
  },
  socket: {
    power: 'Включить или выключить',
  },
  information: {
    title: 'Сведения об устройстве',
    up_to_date: 'Устройство обновлено',
    update_available: 'Для устройства есть обновление',
    version_unknown: 'Версия прошивки пока неизвестна',
    firmware: 'Версия прошивки {{version}}',
    bootloader: 'Версия базовой прошивки {{version}}',
  },
  settings: {
    title: 'Настройки',
    settings_section: 'Настройки',
    information_section: 'Сведения',
    ble: {
      title: 'Подключение по Bluetooth',
      connected: 'Подключено',
      not_connected: 'Не подключено',
      connect: 'Подключить',
      disconnect: 'Отключить',
    },
    limits: {
      title: 'Ограничения',
      help: 'В каждом устройстве есть место для определенного числа групп, сцен и расписаний. Если место закончилось, сначала удалите устройство из одной группы, сцены или расписания.',
    },
  },
  enocean: {
    add: 'Добавить выключатель EnOcean',
  },
  move: {
    title: 'Переместить в другую комнату',
  },
  flap_fitting: {
    unconfigured: 'Этот подъемный фасад еще не настроен.\nДавайте начнем!',
    door_type: {
      title: 'Тип дверцы',
      wood: 'Дерево',
      glass: 'Стекло',
    },
    settings: {
      title: 'Настройки устройства',
      blocking_time: {
        title: 'Время блокировки',
        description: 'Как долго механизм остается заблокированным',
      },
      hold_open_time: {
        title: 'Время удержания',
        description: 'Как долго механизм держит фасад открытым',
      },
    },
  },
  jung_button: {
    layout: {
      change_layout: 'Изменить раскладку',
      title: 'Раскладка',
      configure: 'Настроить',
      reconnect: 'С другой раскладкой кнопки нужно подключить заново.',
      singleGangButtons: '2 кнопки',
      singleGangRocker: 'Клавиша',
      doubleGangButtonsButtons: '2 кнопки + 2 кнопки',
      doubleGangRockerButtons: 'Клавиша + 2 кнопки',
      doubleGangButtonsRocker: '2 кнопки + клавиша',
      doubleGangRockerRocker: 'Клавиша + клавиша',
    },
  },
  jung_sensor: {
    brightness: {
      range_night: 'Ночь',
      range_dusk: 'Сумерки',
      range_roomlight: 'Комнатный свет',
      range_daylight: 'Дневной свет',
    },
    run_time_active: 'Выключает свет после последнего движения',
    run_time_inactive: 'Только включает свет',
    advanced_section: 'Расширенные настройки',
    sensitivity: {
      title: 'Чувствительность',
      description: 'Насколько легко датчик реагирует на движение',
    },
    advanced: {
      testMode: {
        description: 'Проверьте, где датчик вас видит. Тестовый режим сам закончится через 5 минут.',
        activate: 'Включить тестовый режим',
        stop: 'Выключить тестовый режим',
      },
      alarmMode: {
        description: 'Пока датчик видит движение, свет включается снова и снова.',
        activate: 'Включить режим тревоги',
        stop: 'Выключить режим тревоги',
      },
    },
  },
  debug_device: {
    title: 'Отладка устройства',
  },
  debug_node: {
    title: 'Отладка узла',
  },
  debug_model: {
    title: 'Отладка модели',
  },
  permanent_power: {
    state: 'Всегда включено',
    label: 'Питание',
  },
};
