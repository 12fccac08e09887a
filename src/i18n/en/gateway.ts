/**
 * Provides the English texts for setting up a gateway: getting it online by cable or WiFi,
 * connecting it to the cloud, linking voice control and entering MQTT settings. The `wifi` branch
 * follows the connection attempt, from choosing a network and entering its password to a timeout
 * that offers another try. Under `mqtt`, the server certificate, client certificate and client key
 * have their own labels but share one set of upload messages, so those must stay neutral about
 * which file was sent. `upload.error` separates a transfer that failed, where trying again can
 * help, from a file the gateway can't use. The delete text must keep saying that the gateway goes
 * on using the settings, because deleting clears them from the app only.
 */
export default {
  fully_configured: 'Your gateway is connected to the cloud',
  network_configuration: {
    title: 'Connect to the internet',
    info: 'Connect the gateway to your router with an Ethernet cable',
    use_wifi: 'Use WiFi instead',
  },
  cloud: {
    settings_button: 'Cloud settings',
    connect: {
      info: 'Connect your gateway to the cloud to back up your network safely and to control it by voice with Alexa',
      button: 'Connect to cloud',
    },
  },
  link: {
    alexa: 'Link Alexa Skill',
    alexa_info:
      'Control your devices with your voice and in Alexa routines. You need an Amazon account and the Alexa app.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Other network',
    },
    password: {
      title: 'WiFi password',
      placeholder: 'Password',
      button_connect: 'Connect',
    },
    custom: {
      title: 'Other network',
      ssid_placeholder: 'Network name',
    },
    connection: {
      title: 'Connecting to WiFi',
      info: 'Your gateway is connecting to the WiFi network',
    },
    timeout: {
      title: 'No connection to the WiFi network',
      subtitle: 'Check the password of the network and try again.',
      retry: 'Try again',
    },
  },
  not_logged_in: {
    title: 'Connect to the cloud',
    info: 'Almost done!\nConnect your gateway to the Linvo Cloud for safe backups and control by voice.',
    button: 'Connect to cloud',
  },
  elsewhere:
    'If this gateway is connected to another account, that account loses it when you connect it to yours.',
  configuring: {
    title: 'Connecting to the cloud',
    info: 'Your gateway is being connected to the cloud',
  },
  configuration_success: {
    title: 'Mission completed!',
    info: 'Your gateway is set up and ready to use',
  },
  mqtt: {
    saved: { title: 'Saved', description: 'Saved mqtt settings' },
    menu: 'Configure MQTT',
    title: 'MQTT settings',
    delete_settings: 'Delete settings',
    delete: {
      title: 'Delete MQTT settings?',
      text: 'The app forgets these settings and certificates. The gateway keeps using them until you save new ones.',
    },
    incomplete_login: 'Enter the username and its password',
    too_long: 'This text is too long for the gateway',
    url: 'MQTT URL',
    root_topic: 'Root topic',
    client_id: 'Client ID',
    auth: 'Authentication',
    username: 'Username',
    password: 'Password',
    server_certificate: 'Server certificate',
    upload_server_certificate: 'Upload server certificate',
    client_certificate: 'Client certificate',
    upload_client_certificate: 'Upload client certificate',
    client_key: 'Client key',
    upload_client_key: 'Upload client key',
    upload: {
      progress: 'Uploading file',
      success: {
        title: 'File uploaded',
        description: 'The gateway has received the file',
      },
      error: {
        title: 'Upload failed',
        description: 'The gateway did not receive the file. Please try again.',
        unfit:
          "The gateway can't use this file. Choose a certificate or key in PEM format, without a password.",
        retry_button: 'Try again',
      },
    },
  },
} as const;
