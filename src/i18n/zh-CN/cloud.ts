/**
 * Provides the Simplified Chinese texts for the cloud account: sign-in, registration, account
 * linking, network backup and voice services. The consent texts under registration wrap their
 * whole sentence in an l tag, which the renderer must turn into an element, or the tag shows up as
 * text. Under network_state.update, info means that the phone holds the newer copy, whereas
 * outdated means another phone changed the cloud copy, so uploading again replaces those changes.
 * The warning in network_state.delete.text is for a version this phone does not have, where
 * deletion loses it for good. The too_short text states a minimum of 8 characters and must follow
 * the real limit.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud 通过 Linvo Mesh Gateway 将您的网络连接到互联网。您可以备份网络，并使用语音助手。',
    login_button: '登录',
    register_button: '注册',
  },
  account: {
    email: '邮箱',
    password: '密码',
    logout: '退出登录',
    delete: {
      default: '删除账户',
      info: '删除账户会同时删除所有已上传的网络。\n确定要继续吗？',
    },
  },
  login: {
    or_social: '或',
    forgot_password: '忘记密码？',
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
      title: '登录失败。',
      network: '无法连接Linvo Mesh Cloud服务器。',
      internal: '登录Linvo Mesh Cloud时出错。\n请稍后重试。',
      invalid_credentials: '用户名或密码错误。',
    },
  },
  registration: {
    terms: '<l>我接受使用条款</l>',
    privacy: '<l>我接受隐私政策</l>',
    title: '注册',
    info: '创建Linvo Mesh Cloud账户，即可通过Linvo Mesh Gateway控制您的设备',
    register: '注册',
    or_social: '或',
    terms_title: '注册',
    already_have_account: '如果您已有账户，请直接登录。',
    login_instead: '去登录',
    error_title: '注册失败',
    with: {
      google: '使用 Google 账号注册',
      apple: '使用 Apple 账号注册',
    },
    form_error: {
      already_registered: '此邮箱已注册过账户',
      not_a_valid_email: '邮箱地址无效',
      password: {
        too_short: '密码过短（至少8个字符）。',
        found_in_breach: '此密码出现在已泄露的数据中，不能使用。',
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
      title: '账户验证',
    },
    consent: {
      title: '账户关联授权',
      info: '您好，应用程序{{application}}希望代表您访问Linvo Mesh Cloud，需要您授予以下权限：',
      allow: '允许',
      deny: '拒绝',
      permissions: {
        offline: '到期后续期访问权限。',
        read: '读取您设备的状态。',
        write: '更改您设备的状态。',
        unknown: '未知权限。',
      },
    },
    link: {
      title: '账户关联状态',
      failed: '关联失败',
      success: '账户关联成功',
      back: '返回',
    },
  },
  backup_settings: {
    title: '备份与同步',
    none: '您的账户还没有上传任何网络。',
    no_networks: '您的账户还没有上传任何网络。',
  },
  services: {
    alexa: '亚马逊Alexa',
    settings: {
      title: '已连接的服务',
      no_linked: '您的账户还没有连接任何服务。',
    },
  },
  service: {
    linked: '{{client}} 已连通',
    linked_alexa: '创建自动化，用语音控制您的设备和场景。',
    not: {
      linked: '{{client}} 未连通',
      linked_alexa:
        '将您的设备与亚马逊语音助手Alexa连接。创建自动化，用语音控制您的设备。\n\n您需要一个亚马逊账户并安装Alexa应用程序。',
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
      outdated: '另一部手机更改了云端的此网络。请下载这些更改，或再次上传以替换它们。',
    },
    delete: {
      title: '从云端删除{{name}}？',
      gateway: '此网络的网关将断开与云端的连接，语音控制也将无法使用。',
      text: '此手机上没有这个版本的网络。它将被永久删除。',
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
    failed: '账户验证失败',
    title: '账户验证',
    code: '验证码',
    verify: '验证',
    hint: '我们已向您的邮箱发送验证码。请输入验证码，或打开邮件中的链接。',
  },
  failure: {
    offline: '无法连接Linvo Mesh Cloud。请检查网络连接后重试。',
    other: '操作未成功，请稍后重试。',
    session_ended: '请重新登录。',
  },
};
