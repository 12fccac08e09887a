/**
 * Supplies the Russian starting names for networks, locations and devices, nested by product
 * family. The inner default is an ordinary key of the exported object, so the network name sits at
 * default.network_name below the import. Where a family has both its own name and parts, the name
 * moves into a name key, as in leggera.name beside leggera.switch, because one key cannot hold a
 * text and an object at once. Brand names stay in Latin script, and long terms are cut, as in
 * "4-кан. выключат.", which keeps labels short. The lowercase remote_all_channels reads as an
 * addition to a name, not as a name.
 */
export default {
  default: {
    network_name: 'Домашняя сеть',
    location_name: 'Дом',
    demo_network_name: 'Демосеть',
  },
  preset_networknames: {
    home: 'Дом',
    office: 'Офис',
  },
  device_name: {
    unknown: 'Устройство',
    remote: 'Пульт',
    remote_eco: 'Пульт Eco',
    socket: 'Розетка',
    motor: 'Мотор',
    dimmer: 'Диммер',
    switch: 'Выключатель',
    motion: 'Датчик движения',
    gateway: 'Шлюз',
    remote_all_channels: 'все каналы',
    multi_sensor: '4-кан. выключат.',
    wardrobe_motor: 'Пантограф',
    tv_lift: 'ТВ-лифт',
    power_always: 'Постоян. питание',
    ir_dimmer: 'ИК-диммер',
    ir_dimmer_modular: 'ИК-диммер модуль',
    ir_switch: 'ИК-выключатель',
    capacitive: 'Сенсорный диммер',
    push_button: 'Кнопка',
    receiver: 'Приемник',
    zentrio: {
      box: 'Zentrio',
      box_2wire: 'Zentrio 2-пров.',
      box_mono: 'Zentrio Mono',
      box_mw: 'Zentrio TW',
      box_rgb: 'Zentrio RGB',
    },
    furniture: {
      control: 'Мебельный выкл.',
      sensor: 'Мебельный датчик',
      door: 'Датчик двери',
    },
    wall: {
      switch: 'Настенный выкл.',
      switch_us: 'Настенный US',
      controller: '2-кан. выключат.',
    },
    enocean: {
      switch: 'EnOcean',
      switch_double: 'EnOcean двойной',
    },
    led: {
      band: 'Лента LED',
      spot: 'Спот LED',
    },
    multiwhite: {
      band: 'Лента TW',
      spot: 'Спот TW',
    },
    rgb: {
      band: 'Лента RGB',
      spot: 'Спот RGB',
    },
    push: {
      lock: 'Нажимной замок',
      lock_5s: 'Нажимной замок 5с',
    },
    rozize: {
      zen: 'Zen',
      leggera: {
        name: 'Leggera',
        switch: 'Leggera Switch',
        slider: 'Leggera Slider',
      },
      lighting: {
        pad: {
          name: 'Lighting Pad Lounge',
          direct: 'Свет вниз',
          indirect: 'Свет вверх',
          direct_sensor: 'Нижний датчик',
          indirect_sensor: 'Верхний датчик',
        },
      },
      q: {
        classic: 'Modul Q',
        cubic: 'Cubic',
        four: 'Q Four',
      },
      lsc: {
        linear_spot: 'LSC Linear Spot 9',
        tt_spot: 'LSC TT Spot 4',
        led_ribbon: 'LSC LED Ribbon',
      },
      r1: {
        mono: 'R One Mono',
        mw: 'R One',
      },
    },
    ombrix: {
      updown: 'Вверх/вниз',
      button: 'Кнопка',
      motion: 'Датчик движения',
      switch: 'Выключатель',
      notification: 'Сигнал Ombrix',
    },
    quorell: {
      mono: 'Quorell Mono',
      mono_hc: 'Quorell Mono HC',
      mw: 'Quorell TW',
    },
    dali: {
      mono: 'DALI Mono',
      mw: 'DALI TW',
      relay: 'Реле DALI',
      unconfigured: 'Интерфейс DALI',
    },
    tirsa: {
      mw: 'Tirsa MW',
    },
    sengled: {
      bulb: 'Лампочка Sengled',
    },
    flapfitting: {
      cabinet: 'Plindo',
    },
    jung: {
      relay: 'Реле Jung',
      dimmer: 'Диммер Jung',
      tw: 'Jung TW',
      curtain: 'Штора Jung',
      motion: 'Датчик Jung',
    },
  },
};
