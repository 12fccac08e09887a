/**
 * Simplified Chinese wording for setting up a gateway: getting it online by cable or WiFi,
 * connecting it to the cloud, linking Alexa and configuring MQTT. The WiFi texts run from choosing
 * a network, or typing the name of another one, through password and connecting to a timeout with
 * retry. Two texts carry consequences that must stay accurate: `elsewhere` says the previous
 * account loses the gateway, and `mqtt.delete.text` says the app clears its settings while the
 * gateway keeps using them until new ones are saved. `upload.error.unfit` states the accepted
 * form, a PEM certificate or key without a password, separately from a failed transfer.
 */
export default {
  fully_configured: '您的网关已连接到云端',
  network_configuration: {
    title: '连接互联网',
    info: '请用网线将网关连接到路由器',
    use_wifi: '改用WiFi',
  },
  cloud: {
    settings_button: '云端设置',
    connect: {
      info: '将网关连接到云端，即可安全备份网络，并通过Alexa用语音控制',
      button: '连接到云端',
    },
  },
  link: {
    alexa: '关联Alexa技能',
    alexa_info: '用语音和Alexa例行程序控制您的设备。您需要亚马逊账户和Alexa应用程序。',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: '其他网络',
    },
    password: {
      title: 'WiFi密码',
      placeholder: '密码',
      button_connect: '连接',
    },
    custom: {
      title: '其他网络',
      ssid_placeholder: '网络名称',
    },
    connection: {
      title: '正在连接WiFi',
      info: '您的网关正在连接WiFi网络',
    },
    timeout: {
      title: '未连接到WiFi网络',
      subtitle: '请检查网络密码后重试。',
      retry: '重试',
    },
  },
  not_logged_in: {
    title: '连接到云端',
    info: '马上就好！\n将网关连接到Linvo Cloud，即可安全备份并使用语音控制。',
    button: '连接到云端',
  },
  elsewhere: '如果此网关已连接到另一个账户，连接到您的账户后，原来的账户将无法再使用它。',
  configuring: {
    title: '正在连接到云端',
    info: '正在将您的网关连接到云端',
  },
  configuration_success: {
    title: '大功告成！',
    info: '您的网关已设置完成，可以使用',
  },
  mqtt: {
    saved: { title: '已保存', description: 'MQTT设置已保存' },
    menu: '配置MQTT',
    title: 'MQTT设置',
    delete_settings: '删除设置',
    delete: {
      title: '删除MQTT设置？',
      text: '应用程序将清除这些设置和证书。在您保存新设置之前，网关会继续使用它们。',
    },
    incomplete_login: '请输入用户名及其密码',
    too_long: '文本过长，网关无法保存',
    url: 'MQTT URL',
    root_topic: '根主题',
    client_id: '客户端ID',
    auth: '身份验证',
    username: '用户名',
    password: '密码',
    server_certificate: '服务器证书',
    upload_server_certificate: '上传服务器证书',
    client_certificate: '客户端证书',
    upload_client_certificate: '上传客户端证书',
    client_key: '客户端密钥',
    upload_client_key: '上传客户端密钥',
    upload: {
      progress: '正在上传文件',
      success: {
        title: '文件已上传',
        description: '网关已收到文件',
      },
      error: {
        title: '上传失败',
        description: '网关未收到文件，请重试。',
        unfit: '网关无法使用此文件。请选择PEM格式且不带密码的证书或密钥。',
        retry_button: '重试',
      },
    },
  },
};
