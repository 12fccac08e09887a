export default {
  fully_configured: 'Fully configured',
  network_configuration: {
    title: 'Network configuration',
    info: 'Network configuration',
    use_wifi: 'Use wifi',
  },
  cloud: {
    settings_button: 'Settings button',
    connect: {
      info: 'Connect',
      button: 'Connect',
    },
  },
  link: {
    alexa: 'Alexa',
    alexa_info: 'Alexa info',
  },
  wifi: {
    selection: {
      title: 'Selection',
      other: 'Other',
    },
    password: {
      title: 'Password',
      placeholder: 'Placeholder',
      button_connect: 'Button connect',
    },
    custom: {
      title: 'Custom',
      ssid_placeholder: 'Ssid placeholder',
    },
    connection: {
      title: 'Connection',
      info: 'Connection',
    },
    timeout: {
      title: 'Timeout',
      subtitle: 'Timeout',
      retry: 'Retry',
    },
  },
  not_logged_in: {
    title: 'Not logged in',
    info: 'Not logged in',
    button: 'Not logged in',
  },
  configuring: {
    title: 'Configuring',
    info: 'Configuring',
  },
  configuration_success: {
    title: 'Configuration success',
    info: 'Configuration success',
  },
  mqtt: {
    menu: 'Menu',
    title: 'Mqtt',
    delete_settings: 'Delete settings',
    url: 'Url',
    root_topic: 'Root topic',
    client_id: 'Client id',
    auth: 'Auth',
    username: 'Username',
    password: 'Password',
    server_certificate: 'Server certificate',
    upload_server_certificate: 'Upload server certificate',
    client_certificate: 'Client certificate',
    upload_client_certificate: 'Upload client certificate',
    client_key: 'Client key',
    upload_client_key: 'Upload client key',
    upload: {
      progress: 'Progress',
      success: {
        title: 'Success',
        description: 'Success',
      },
      error: {
        title: 'Error',
        description: 'Error',
        retry_button: 'Retry button',
      },
    },
  },
} as const;
