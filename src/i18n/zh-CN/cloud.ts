export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud 通过 Linvo Mesh Gateway 将您的网络连接到互联网。您可以备份网络，并使用语音助手。',
    login_button: '登录',
    register_button: '注册',
  },
  account: {
    email: 'Email',
    password: 'Password',
    logout: 'Logout',
    delete: {
      default: '删除账户',
      info: 'Deleting your account will delete all uploaded networks.\n Are you sure you want to continue.',
    },
  },
  login: {
    or_social: '或',
    forgot_password: 'Forgot password?',
    email: {
      title: '邮箱',
      placeholder: '邮箱',
      invalid: '邮箱地址无效',
    },
    with: {
      google: '使用 Google 账号登录',
      apple: '使用 Apple 账号登录',
    },
    password: {
      title: '密码',
      login_button: '登录',
    },
    error: {
      title: 'Failed to login.',
      network: 'Could not reach the linvo-mesh cloud server.',
      internal: 'There was an error logging into the  linvo-mesh cloud server.\nPlease try again later.',
      invalid_credentials: 'Wrong username or password.',
    },
  },
  registration: {
    terms: '<l>I accept the terms of condition</l>',
    privacy: '<l>I accept the privacy policy</l>',
    title: 'Registration',
    info: 'Create a Linvo Mesh Cloud account in order to control your devices with a Linvo Mesh Gateway',
    register: 'Register',
    or_social: '或',
    terms_title: '注册',
    already_have_account: 'If you already have an account, log in instead.',
    login_instead: 'Login instead',
    error_title: 'Registration failed',
    with: {
      google: '使用 Google 账号注册',
      apple: '使用 Apple 账号注册',
    },
    form_error: {
      already_registered: 'An account with this Email is already registered',
      not_a_valid_email: 'The provided address is not a valid email address',
      password: {
        too_short: 'The password is too short (min. 8 characters).',
        found_in_breach: 'The password has been found in a data breach and is not allowed.',
        too_similar: '密码与电子邮件地址过于相似。',
      },
    },
  },
  overview: {
    title: 'Linvo Cloud 账户',
    account_settings: '账户设置',
    backup_and_sync: '已同步的网络',
    connected_services: '已连接的服务',
  },
  oauth: {
    auth: {
      title: 'Account Authentication',
    },
    consent: {
      title: 'Account Linking Consent',
      info: 'Hi, application {{application}} wants to access the Linvo Mesh Cloud on your behalf and requires you to grant access to:',
      allow: 'Allow',
      deny: 'Deny',
      permissions: {
        offline: 'Renew access after expiry.',
        read: 'Read the state of your devices.',
        write: 'Change the state of your devices.',
        unknown: 'Unknown permission.',
      },
    },
    link: {
      title: 'Account Linking Status',
      failed: 'Linking failed',
      success: 'Account successfully linked',
      back: 'Go back',
    },
  },
  backup_settings: {
    title: '备份与同步',
    none: 'No networks uploaded to your account yet.',
    no_networks: '你的账户还没有上传任何网络。',
  },
  services: {
    alexa: '亚马逊Alexa',
    settings: {
      title: '已连接的服务',
      no_linked: '你的账户还没有连接任何服务。',
    },
  },
  service: {
    linked: '{{client}} 已连通',
    linked_alexa: '创建自动化，用语音控制你的设备和场景。',
    not: {
      linked: '{{client}} 未连通',
      linked_alexa:
        '将你的设备与亚马逊语音助手Alexa连接。创建自动化，用语音控制你的设备。\n\n你需要一个亚马逊账户并安装Alexa应用程序。',
    },
    button: {
      linked: '停用 {{client}}',
      not_linked: '连接 {{client}}',
    },
  },
  network_state: {
    uploading: '上传中...',
    downloading: '下载中...',
    deleting: '正在删除网络...',
    update: {
      title: '备份更改',
      info: '手机上的网络比云端的版本更新。',
      upload: '上传到云端',
    },
    download: '下载到手机',
  },
  password_update: {
    title: '更改密码',
    current_password: '当前密码',
    new_password: '新密码',
    updated: '密码已更改',
    update: '更改',
    error: '用户名或密码错误',
  },
  verification: {
    title: '账户验证',
    code: '验证码',
    verify: '验证',
    hint: '我们已向你的邮箱发送验证码。请输入验证码，或打开邮件中的链接。',
  },
  failure: {
    offline: '无法连接Linvo Mesh Cloud。请检查网络连接后重试。',
    other: '操作未成功，请稍后重试。',
    session_ended: '请重新登录。',
    duplicate: '此网络已在你的手机上。',
  },
};
