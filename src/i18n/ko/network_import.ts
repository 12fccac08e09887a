/**
 * Words network download and import in Korean, including conflicts with a network already on the
 * phone. In `replace_alert`, `missing` concerns items found only on this phone and `returning`
 * concerns items deleted here but present in the incoming network. Combining keeps the former and
 * leaves the latter deleted; replacing does the opposite, so the two explanations must stay
 * consistent. `clash` names both devices that share an address, and the one to delete is
 * `{{here}}`. `version.subtitle` is a template literal: its line breaks are part of the text,
 * indenting the later lines would add visible spaces, and `{{version}}` is not evaluated because
 * only `${}` is.
 */
export default {
  qr: {
    loading_title: '네트워크 다운로드 중',
    success_description: '네트워크를 다운로드했습니다. 이제 사용할 수 있습니다',
    permissions: {
      title: '카메라 접근',
      description: '네트워크의 QR 코드를 스캔하려면 카메라가 필요합니다.',
      description_extension: '휴대폰 설정에서 언제든지 변경할 수 있습니다.',
    },
    scanner: {
      title: '네트워크 QR 코드 스캔',
      invalid_url: '이 QR 코드에는 네트워크가 없습니다. 다른 코드를 스캔하세요.',
    },
    error: {
      download: {
        title: '다운로드 실패',
        subtitle: '네트워크를 다운로드하지 못했습니다. 인터넷 연결을 확인하고 다시 시도하세요.',
      },
      import: {
        title: '가져오기 실패',
        subtitle: '네트워크를 가져오지 못했습니다. 파일이나 QR 코드를 확인하고 다시 시도하세요.',
      },
    },
    abort_alert: {
      title: '잠시 기다리세요',
      description:
        '지금 중단하면 네트워크를 사용하지 못하게 될 수 있습니다. 가져오기가 끝날 때까지 앱을 열어 두고 기다리세요.',
    },
  },
  incompatible_alert: {
    title: '지원하지 않는 네트워크',
    description: '이 네트워크는 더 새로운 버전의 앱으로 만들어졌습니다. 사용하려면 앱을 업데이트하세요.',
    button: {
      update: '앱 업데이트',
      cancel: '취소',
    },
  },
  import: {
    loading_title: '네트워크 가져오는 중',
    unlock_description: '앱이 잠겨 있습니다. 네트워크를 가져오려면 PIN을 입력하세요.',
    success_description: '네트워크를 가져왔습니다. 이제 사용할 수 있습니다',
    left_out: '일부를 읽을 수 없어 다음 항목이 빠졌습니다. 이 중 장치는 초기화해야 다시 추가할 수 있습니다:',
  },
  replace_alert: {
    title: '네트워크를 교체하시겠습니까?',
    description:
      '이 네트워크는 이미 휴대폰에 있습니다. 교체하면 이 휴대폰에서 변경한 내용이 모두 사라집니다.',
    missing:
      '이 네트워크는 이미 휴대폰에 있으며, 이 휴대폰에만 있는 항목이 있습니다: {{names}}.\n둘을 합치면 이 항목은 유지되고 나머지는 모두 새 네트워크와 같아집니다. 네트워크를 교체하면 이 항목이 사라지고, 이 중 장치는 초기화해야 다시 추가할 수 있습니다.',
    returning:
      '이 휴대폰에서는 삭제되었지만 새 네트워크에는 아직 있는 항목이 있습니다: {{names}}.\n네트워크를 교체하면 이 항목이 다시 나타나고, 둘을 합치면 삭제된 상태로 유지됩니다.',
    clash:
      '"{{here}}" 및 "{{there}}" 장치는 주소가 같아 항상 함께 작동합니다. "취소"를 선택하고 이 휴대폰에서 "{{here}}" 장치를 삭제한 후 파일을 다시 여세요.',
    left: '새 네트워크에 따르면 다음 장치가 삭제되었거나 다시 추가되었습니다: {{names}}.\n사실이 아니면 "취소"를 선택하세요. 그러지 않으면 이 휴대폰으로 더 이상 제어할 수 없습니다.',
    replace: '교체',
    combine: '합치기',
  },
  error: {
    stranger: {
      title: '다른 네트워크입니다',
      subtitle:
        '"{{name}}" 네트워크로 되어 있지만 키가 장치와 맞지 않습니다. "{{name}}" 네트워크는 그대로 유지됩니다.',
    },
    version: {
      title: '지원하지 않는 버전',
      subtitle: `이 네트워크는 더 새로운 버전의 앱으로 만들어졌습니다. 앱을 업데이트한 후 다시 가져오세요.

네트워크 버전: {{version}}
지원하는 최신 버전: {{maxSupportedVersion}}`,
    },
  },
};
