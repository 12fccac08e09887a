/**
 * Explains in Korean why each permission is requested: location and nearby devices for finding
 * devices over Bluetooth, files for networks, the camera for QR codes. The `miss_title` entries
 * name a permission that is absent, whereas `camera.busy` covers a camera that cannot be used,
 * perhaps because another app holds it.
 */
export default {
  request: '계속하려면 이 권한을 허용하세요.',
  allow_button_short: '허용',
  location: {
    title: '위치 접근',
    description: 'Android에서 가까이 있는 블루투스 장치를 찾으려면 이 권한이 필요합니다.',
    button_positive: '확인',
    info: '블루투스로 가까이 있는 장치를 찾으려면 위치 접근 권한이 필요합니다. 위치는 저장되지 않습니다.',
    allow_button: '위치 접근 허용',
    miss_title: '위치 접근 권한 없음',
  },
  ble_scan: {
    title: '블루투스 접근',
    info: '장치를 찾고 제어하려면 블루투스가 필요합니다.',
    miss_title: '블루투스 접근 권한 없음',
    settings: '설정',
  },
  files: {
    title: '파일 접근',
    description: '네트워크를 열고 저장하려면 파일 접근 권한이 필요합니다.',
    button_positive: '확인',
  },
  nearby_devices: {
    title: '근처 기기',
    info: '블루투스로 장치를 찾고 제어하려면 근처 기기 접근 권한이 필요합니다.',
    allow_button: '근처 기기 허용',
    miss_title: '근처 기기 접근 권한 없음',
  },
  camera: {
    title: '카메라 접근',
    info: 'QR 코드를 스캔하려면 카메라가 필요합니다.',
    allow_button: '카메라 접근 허용',
    busy: {
      title: '카메라를 사용할 수 없음',
      info: '다른 앱이 사용 중일 수 있습니다. 해당 앱을 닫은 후 다시 시도하세요.',
    },
  },
};
