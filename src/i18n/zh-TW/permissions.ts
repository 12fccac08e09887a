/**
 * Supplies the Traditional Chinese texts that ask for access to location, Bluetooth, files, nearby
 * devices and the camera. Each group pairs a title with the reason for the request, and the camera
 * group also covers a camera that another app may be using.
 */
export default {
  request: '請授予這項權限以繼續。',
  allow_button_short: '允許',
  location: {
    title: '位置存取權',
    description: 'Android需要這項權限，應用程式才能找到附近的藍牙設備。',
    button_positive: '好',
    info: '應用程式需要存取您的位置，才能透過藍牙找到附近的設備。您的位置不會被儲存。',
    allow_button: '允許存取位置',
    miss_title: '缺少位置存取權',
  },
  ble_scan: {
    title: '藍牙存取權',
    info: '應用程式需要透過藍牙尋找和控制您的設備。',
    miss_title: '缺少藍牙存取權',
    settings: '設定',
  },
  files: {
    title: '檔案存取權',
    description: '應用程式需要存取您的檔案，才能開啟和儲存網路。',
    button_positive: '好',
  },
  nearby_devices: {
    title: '鄰近裝置',
    info: '應用程式需要存取鄰近裝置，才能透過藍牙尋找和控制您的設備。',
    allow_button: '允許存取鄰近裝置',
    miss_title: '缺少鄰近裝置存取權',
  },
  camera: {
    title: '相機存取權',
    info: '應用程式需要使用相機來掃描QR碼。',
    allow_button: '允許存取相機',
    busy: {
      title: '相機無法使用',
      info: '其他應用程式可能正在使用相機。請關閉該應用程式後再試一次。',
    },
  },
};
