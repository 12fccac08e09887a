/**
 * Supplies the Simplified Chinese texts for configuring a device, its ports and its linked
 * switches. A switch can be added by QR code or by the autocommission steps, and the two button
 * texts let the user change from one way to the other. The loading steps run connect, configure,
 * read information, finish; in the Turkish provisioning.ts reading comes before configuring, so
 * step numbers cannot be carried across. The wakeup texts depend on the device: remotes and
 * switches need a button held, while furnitureSensor needs a hand waved in front, in each case
 * until the connection succeeds.
 */
export default {
  storage: '存储空间',
  after_setup_quick_group: {
    title: '立即连接吗？',
    description: '选择新开关要控制的设备。应用程序会为您将它们放入一个组。',
    hint: '您可以随时在开关页面上更改。',
    skip_button: '以后再说',
    start_button: '选择设备',
  },
  heading: {
    ports: '端口',
    sensors: '传感器',
    enocean: 'EnOcean',
    sensors_empty: '没有传感器',
  },
  enocean: {
    qr_description: '扫描开关背面的二维码',
    detail: {
      device_id_title: '设备ID',
      unlink_button: '断开开关连接',
      title: 'EnOcean开关',
    },
    autocommission: {
      description: '请按图中的步骤操作。设备收到开关的信号后，开关即可使用。',
      wait_label: '正在等待开关...',
      button: {
        autocommission_instead: '改用对码',
        qr_instead: '改为扫描二维码',
      },
    },
    pairing: {
      title: 'EnOcean开关',
      subtitle: '可将EnOcean开关添加到此设备',
    },
    limit: {
      title: 'EnOcean不可用',
      description: '端口占用的存储空间过多，无法添加EnOcean开关。请减少使用的端口以腾出空间。',
    },
  },
  loading: {
    title: '正在配置设备',
    step_1: '正在连接设备',
    step_2: '正在配置设备',
    step_3: '正在获取设备信息',
    step_4: '正在完成配置',
    optional: '可选',
  },
  success: {
    title: '大功告成！',
    description: '设备已可在您的网络中使用',
  },
  removal: {
    title: '从您的网络中删除？',
    text: '以下内容将从您的网络及其组和场景中删除：{{names}}',
  },
  wakeup: {
    title: '唤醒{{deviceName}}',
    remote: '按住遥控器的任意按键，直到连接成功。',
    wallswitch: '按住开关的任意按键，直到连接成功。',
    furnitureSwitch: '按住家具开关的任意按键，直到连接成功。',
    furnitureSensor: '在家具传感器前挥动手，直到连接成功。',
  },
  sensor_port: {
    enable: '传感器端口',
    info: '如果插有传感器，请打开此项',
  },
};
