/**
 * Carries the Russian texts for bringing a gateway online by cable or WiFi, linking it to the
 * cloud and Alexa, and setting up MQTT. The WiFi texts follow the steps of choosing a network,
 * entering its password, waiting, and retrying after a timeout. Two warnings describe effects that
 * are easy to miss and must keep their meaning: linking a gateway takes it away from another
 * account that holds it, and deleting the MQTT settings clears them in the app only, while the
 * gateway goes on using them until new ones are saved. The unfit text names the accepted upload, a
 * PEM certificate or key without a password.
 */
export default {
  fully_configured: 'Ваш шлюз подключен к облаку',
  network_configuration: {
    title: 'Подключение к интернету',
    info: 'Подключите шлюз к роутеру сетевым кабелем',
    use_wifi: 'Использовать WiFi',
  },
  cloud: {
    settings_button: 'Настройки облака',
    connect: {
      info: 'Подключите шлюз к облаку, чтобы хранить резервную копию сети и управлять ею голосом через Alexa',
      button: 'Подключить к облаку',
    },
  },
  link: {
    alexa: 'Подключить Alexa Skill',
    alexa_info:
      'Управляйте устройствами голосом и в сценариях Alexa. Вам понадобятся аккаунт Amazon и приложение Alexa.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Другая сеть',
    },
    password: {
      title: 'Пароль WiFi',
      placeholder: 'Пароль',
      button_connect: 'Подключить',
    },
    custom: {
      title: 'Другая сеть',
      ssid_placeholder: 'Название сети',
    },
    connection: {
      title: 'Подключение к WiFi',
      info: 'Шлюз подключается к сети WiFi',
    },
    timeout: {
      title: 'Нет подключения к сети WiFi',
      subtitle: 'Проверьте пароль сети и повторите попытку.',
      retry: 'Повторить',
    },
  },
  not_logged_in: {
    title: 'Подключение к облаку',
    info: 'Почти готово!\nПодключите шлюз к Linvo Cloud ради надежных копий и управления голосом.',
    button: 'Подключить к облаку',
  },
  elsewhere:
    'Если этот шлюз подключен к другому аккаунту, тот потеряет его, когда вы подключите шлюз к своему.',
  configuring: {
    title: 'Подключение к облаку',
    info: 'Шлюз подключается к облаку',
  },
  configuration_success: {
    title: 'Готово!',
    info: 'Шлюз настроен и готов к работе',
  },
  mqtt: {
    saved: { title: 'Сохранено', description: 'Настройки MQTT сохранены' },
    menu: 'Настроить MQTT',
    title: 'Настройки MQTT',
    delete_settings: 'Удалить настройки',
    delete: {
      title: 'Удалить настройки MQTT?',
      text: 'Приложение забудет эти настройки и сертификаты. Шлюз будет использовать их, пока вы не сохраните новые.',
    },
    incomplete_login: 'Введите имя пользователя и его пароль',
    too_long: 'Этот текст слишком длинный для шлюза',
    url: 'Адрес MQTT',
    root_topic: 'Корневой топик',
    client_id: 'ID клиента',
    auth: 'Проверка подлинности',
    username: 'Имя пользователя',
    password: 'Пароль',
    server_certificate: 'Сертификат сервера',
    upload_server_certificate: 'Загрузить сертификат сервера',
    client_certificate: 'Сертификат клиента',
    upload_client_certificate: 'Загрузить сертификат клиента',
    client_key: 'Ключ клиента',
    upload_client_key: 'Загрузить ключ клиента',
    upload: {
      progress: 'Загрузка файла',
      success: {
        title: 'Файл загружен',
        description: 'Шлюз получил файл',
      },
      error: {
        title: 'Не удалось загрузить',
        description: 'Шлюз не получил файл. Повторите попытку.',
        unfit: 'Шлюз не может использовать этот файл. Выберите сертификат или ключ в формате PEM без пароля.',
        retry_button: 'Повторить',
      },
    },
  },
};
