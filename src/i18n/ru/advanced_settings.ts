/**
 * Supplies the Russian texts for the technical settings of a Bluetooth Mesh network: message
 * counts and intervals, presets, resetting, the provisioner address and update mode. The network
 * entries concern messages a device sends itself, the relay entries those it passes on, so their
 * similar wordings must not be swapped. The remaining-time texts hold only the unit and
 * "осталось"; the number is placed in front by the caller, so 3 minutes read "3 мин осталось". The
 * update-mode help sets an order: switch the power off and on, wait at least three seconds after
 * the device is listed, then tap it.
 */
export default {
  update_devices_header: 'Обновление устройств',
  advanced_section_header: 'Расширенные настройки приложения',
  device_list_info: {
    header: 'Показывать сведения об устройстве',
    description: 'Показать соответствующее имя Zentrio',
  },
  group_publish: {
    header: 'Синхронизировать устройства группы',
    description: 'Все устройства будут сообщать об изменении состояния',
  },
  enable: {
    header: 'Включить настройку параметров',
    description: 'Изменение технических параметров',
    info: {
      header: 'Важно',
      description:
        'Используйте эти настройки, только если знакомы с параметрами Bluetooth Mesh. Так вы избежите проблем!',
    },
  },
  global: {
    parameter_header: 'Глобальные параметры',
    network_paramerters: {
      header: 'Настройки передачи устройств',
      description: 'Изменить параметры сети',
    },
    process: {
      title: 'Обновление параметров сети',
      done: 'Параметры сети обновлены',
      info: 'Параметры применены ко всем устройствам сети',
      description: 'Настройка: {{deviceName}}',
    },
  },
  parameter: {
    presets_header: 'Готовые параметры сети',
    set_all: 'Установить для всех устройств',
    preset: {
      description: 'Размер сети',
      default: 'По умолчанию',
      small: 'Маленькая',
    },
    network: {
      retransmissions_count: {
        header: 'Количество исходящих сообщений',
        description: 'Сколько раз отправляется каждое сообщение',
      },
      transmissions_interval: {
        header: 'Интервал исходящих сообщений',
        description: 'Задержка между исходящими сообщениями (в мс)',
      },
    },
    relay: {
      count: {
        header: 'Количество пересылаемых сообщений',
        description: 'Сколько раз пересылается каждое сообщение',
      },
      interval: {
        header: 'Интервал пересылаемых сообщений',
        description: 'Задержка между пересылаемыми сообщениями (в мс)',
      },
    },
  },
  generic: {
    progress: 'Ход выполнения',
    configured: 'Настроенные устройства',
    failed: 'Устройства с ошибкой',
    retry: 'Повторить',
    minutes_remaining: 'мин осталось',
    seconds_remaining: 'сек осталось',
  },
  reset: {
    header: 'Сбросить устройства',
    title: 'Сбросить устройства в приложении',
    description: 'Найти устройства, которые можно сбросить',
  },
  expert: {
    activate: 'Включить экспертные настройки',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Адрес текущего устройства Provisioner',
    alert: {
      title: 'Изменить адрес Provisioner?',
      description: 'Unicast-адрес текущего устройства Provisioner (телефона или планшета) будет изменен',
      change: 'Изменить',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Разрешить подключение по WiFi',
      subtitle: 'Экспериментальная поддержка WiFi',
    },
  },
  ota: {
    title: 'Режим обновления',
    item: {
      title: 'Режим обновления в приложении',
      description: 'Перевести устройства в режим обновления',
    },
    help: {
      title: 'Помощь',
      description:
        'Выключите и снова включите питание устройства, которое хотите перевести в режим обновления. Когда оно появится в списке, подождите не менее трех секунд, затем нажмите на него. Если устройство работает от батарейки, удерживайте любую кнопку, чтобы оно не уснуло.',
      button_title: 'Подробнее',
    },
  },
};
