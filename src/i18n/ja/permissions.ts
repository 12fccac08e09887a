/**
 * Explains in Japanese why each permission is requested, with separate texts for when access is
 * refused. Location is asked for because Android ties finding nearby Bluetooth devices to it, and
 * its info text promises that positions are not stored, so that sentence has to stay true of the
 * app. The camera branch also covers the case where another app may be holding the camera.
 */
export default {
  request: '続けるには、この権限を許可してください。',
  allow_button_short: '許可',
  location: {
    title: '位置情報へのアクセス',
    description: '近くのBluetoothデバイスを見つけるために、Androidではこの権限が必要です。',
    button_positive: 'OK',
    info: 'Bluetoothで近くのデバイスを見つけるために、位置情報へのアクセスが必要です。位置情報は保存されません。',
    allow_button: '位置情報へのアクセスを許可',
    miss_title: '位置情報へのアクセスが許可されていません',
  },
  ble_scan: {
    title: 'Bluetoothへのアクセス',
    info: 'デバイスを見つけて操作するために、Bluetoothを使用します。',
    miss_title: 'Bluetoothへのアクセスが許可されていません',
    settings: '設定',
  },
  files: {
    title: 'ファイルへのアクセス',
    description: 'ネットワークを開いたり保存したりするために、ファイルへのアクセスが必要です。',
    button_positive: 'OK',
  },
  nearby_devices: {
    title: '付近のデバイス',
    info: 'Bluetoothでデバイスを見つけて操作するために、付近のデバイスへのアクセスが必要です。',
    allow_button: '付近のデバイスへのアクセスを許可',
    miss_title: '付近のデバイスへのアクセスが許可されていません',
  },
  camera: {
    title: 'カメラへのアクセス',
    info: 'QRコードをスキャンするために、カメラを使用します。',
    allow_button: 'カメラへのアクセスを許可',
    busy: {
      title: 'カメラを使用できません',
      info: 'ほかのアプリが使用している可能性があります。そのアプリを閉じて、もう一度お試しください。',
    },
  },
};
