/**
 * Simplified Chinese explanations for the permissions the app requests. Location, Bluetooth and
 * nearby devices all serve finding devices over Bluetooth, and each has a title for when access is
 * lacking. `camera.busy` is a different case: another app may be holding the camera, so the advice
 * is to close it.
 */
export default {
  request: '请授予此权限以继续。',
  allow_button_short: '允许',
  location: {
    title: '位置访问权限',
    description: 'Android需要此权限，应用程序才能找到您附近的蓝牙设备。',
    button_positive: '好',
    info: '应用程序需要访问您的位置，以便通过蓝牙查找附近的设备。您的位置不会被存储。',
    allow_button: '允许访问位置',
    miss_title: '缺少位置访问权限',
  },
  ble_scan: {
    title: '蓝牙访问权限',
    info: '应用程序需要通过蓝牙查找和控制您的设备。',
    miss_title: '缺少蓝牙访问权限',
    settings: '设置',
  },
  files: {
    title: '文件访问权限',
    description: '应用程序需要访问您的文件，以便打开和保存网络。',
    button_positive: '好',
  },
  nearby_devices: {
    title: '附近的设备',
    info: '应用程序需要访问附近的设备，以便通过蓝牙查找和控制您的设备。',
    allow_button: '允许访问附近的设备',
    miss_title: '缺少附近设备的访问权限',
  },
  camera: {
    title: '相机访问权限',
    info: '应用程序需要使用相机扫描二维码。',
    allow_button: '允许访问相机',
    busy: {
      title: '相机不可用',
      info: '其他应用可能正在使用相机。请关闭该应用后重试。',
    },
  },
};
