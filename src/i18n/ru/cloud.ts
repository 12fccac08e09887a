/**
 * Holds the Russian texts for the cloud account: login, registration, consent for other apps,
 * linked services, synced networks and failures. Placeholders such as {{client}} are filled at
 * display time, so their names must stay untranslated: with "Amazon Alexa", service.linked reads
 * "Сервис Amazon Alexa подключен". The <l> pair in terms and privacy marks the words shown as a
 * link and has to survive any rewording. Under service.button the key names the current state and
 * the text the opposite action, so linked offers to disconnect. The minimum of 8 characters in
 * too_short is plain text and must change together with the password rule.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Облако Orvanta Linvo Cloud открывает новые возможности: подключите сеть к интернету, храните ее резервную копию и свяжите ее с голосовыми помощниками через Linvo Mesh Gateway.',
    login_button: 'Войти',
    register_button: 'Регистрация',
  },
  account: {
    email: 'Эл. почта',
    password: 'Пароль',
    logout: 'Выйти',
    delete: {
      default: 'Удалить аккаунт',
      info: 'Вместе с аккаунтом удалятся все загруженные сети.\nПродолжить?',
    },
  },
  login: {
    or_social: 'или',
    forgot_password: 'Забыли пароль?',
    email: {
      title: 'Эл. почта',
      placeholder: 'Эл. почта',
      invalid: 'Неверный адрес эл. почты',
    },
    with: {
      google: 'Войти через Google',
      apple: 'Войти через Apple',
    },
    password: {
      title: 'Пароль',
      login_button: 'Войти',
    },
    error: {
      title: 'Не удалось войти.',
      network: 'Облачный сервер Linvo Mesh недоступен.',
      internal: 'При входе на облачный сервер Linvo Mesh произошла ошибка.\nПовторите попытку позже.',
      invalid_credentials: 'Неверное имя пользователя или пароль.',
    },
  },
  registration: {
    terms: 'Я принимаю <l>условия использования</l>',
    privacy: 'Я принимаю <l>политику конфиденциальности</l>',
    title: 'Регистрация',
    info: 'Создайте аккаунт Linvo Mesh Cloud, чтобы управлять устройствами через Linvo Mesh Gateway',
    register: 'Зарегистрироваться',
    or_social: 'или',
    terms_title: 'Регистрация',
    already_have_account: 'Если у вас уже есть аккаунт, войдите в него.',
    login_instead: 'Войти',
    error_title: 'Не удалось зарегистрироваться',
    with: {
      google: 'Регистрация через Google',
      apple: 'Регистрация через Apple',
    },
    form_error: {
      already_registered: 'Аккаунт с этим адресом уже существует',
      not_a_valid_email: 'Указан неверный адрес эл. почты',
      password: {
        too_short: 'Пароль слишком короткий (не менее 8 символов).',
        found_in_breach: 'Этот пароль найден в утечке данных, использовать его нельзя.',
        too_similar: 'Пароль слишком похож на адрес эл. почты.',
      },
    },
  },
  overview: {
    title: 'Аккаунт Linvo Cloud',
    account_settings: 'Настройки аккаунта',
    backup_and_sync: 'Синхронизированные сети',
    connected_services: 'Подключенные сервисы',
  },
  oauth: {
    auth: {
      title: 'Подтверждение аккаунта',
    },
    consent: {
      title: 'Согласие на связь аккаунтов',
      info: 'Здравствуйте! Приложение {{application}} хочет получить доступ к Linvo Mesh Cloud от вашего имени и просит разрешить:',
      allow: 'Разрешить',
      deny: 'Отклонить',
      permissions: {
        offline: 'Продлевать доступ по истечении срока.',
        read: 'Читать состояние ваших устройств.',
        write: 'Изменять состояние ваших устройств.',
        unknown: 'Неизвестное разрешение.',
      },
    },
    link: {
      title: 'Связь аккаунтов',
      failed: 'Не удалось связать аккаунты',
      success: 'Аккаунт связан',
      back: 'Назад',
    },
  },
  backup_settings: {
    title: 'Копии и синхронизация',
    none: 'В вашем аккаунте пока нет загруженных сетей.',
    no_networks: 'В вашем аккаунте пока нет загруженных сетей.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Подключенные сервисы',
      no_linked: 'С вашим аккаунтом не связан ни один сервис.',
    },
  },
  service: {
    linked: 'Сервис {{client}} подключен',
    linked_alexa: 'Создавайте автоматизации и управляйте устройствами и сценами голосом.',
    not: {
      linked: 'Сервис {{client}} не подключен',
      linked_alexa:
        'Свяжите свои устройства с виртуальным помощником Amazon Alexa. Создавайте автоматизации и управляйте устройствами голосом.\n\nДля этого нужны аккаунт Amazon и приложение Alexa.',
    },
    button: {
      linked: 'Отключить {{client}}',
      not_linked: 'Подключить {{client}}',
    },
  },
  network_state: {
    uploading: 'Загрузка...',
    downloading: 'Скачивание...',
    deleting: 'Удаление сети...',
    update: {
      title: 'Сохранить изменения',
      info: 'Сеть в телефоне новее, чем ее копия в облаке.',
      upload: 'Загрузить в облако',
    },
    download: 'Скачать на телефон',
  },
  password_update: {
    title: 'Изменить пароль',
    current_password: 'Текущий пароль',
    new_password: 'Новый пароль',
    updated: 'Пароль изменен',
    update: 'Изменить',
    error: 'Неверное имя пользователя или пароль',
  },
  verification: {
    title: 'Подтверждение аккаунта',
    code: 'Код',
    verify: 'Подтвердить',
    hint: 'Мы отправили код на вашу эл. почту. Введите его или откройте ссылку в письме.',
  },
  failure: {
    offline: 'Облако Linvo Mesh Cloud недоступно. Проверьте подключение к интернету и повторите попытку.',
    other: 'Не получилось. Повторите попытку позже.',
    session_ended: 'Войдите в аккаунт еще раз.',
    duplicate: 'Эта сеть уже есть в вашем телефоне.',
  },
};
