/**
 * Korean texts for the cloud account, from login and registration to synchronized networks and
 * linked services. The <l> tags in the consent lines are markup and must stay paired around the
 * translated words. In network_state.update, info covers a phone copy newer than the cloud, while
 * outdated covers a cloud copy changed by another phone, where uploading replaces those changes.
 * Deleting has a separate warning for a network with no copy on this phone, since it is then gone
 * for good. The form 이(가) after {{client}} shows both subject particles, because the right one
 * depends on the name's last sound. The 8 in too_short is fixed text and does not follow the
 * password rule.
 */
export default {
  info: {
    title: 'Linvo Mesh 클라우드',
    description:
      'Orvanta Linvo Cloud를 이용하면 Linvo Mesh Gateway로 네트워크를 인터넷에 연결하여 백업하고 음성 비서와 연결할 수 있습니다.',
    login_button: '로그인',
    register_button: '등록',
  },
  account: {
    email: '이메일',
    password: '비밀번호',
    logout: '로그아웃',
    delete: {
      default: '계정 삭제',
      info: '계정을 삭제하면 업로드한 네트워크도 모두 삭제됩니다.\n계속하시겠습니까?',
    },
  },
  login: {
    or_social: '또는',
    forgot_password: '비밀번호를 잊으셨나요?',
    email: {
      title: '이메일',
      placeholder: '이메일',
      invalid: '올바른 이메일 주소가 아닙니다',
    },
    with: {
      google: '구글로 로그인',
      apple: '애플로 로그인',
    },
    password: {
      title: '비밀번호',
      login_button: '로그인',
    },
    error: {
      title: '로그인하지 못했습니다.',
      network: 'Linvo Mesh 클라우드 서버에 연결할 수 없습니다.',
      internal: 'Linvo Mesh 클라우드 서버에 로그인하는 중 오류가 발생했습니다.\n나중에 다시 시도하세요.',
      invalid_credentials: '사용자 이름 또는 비밀번호가 올바르지 않습니다.',
    },
  },
  registration: {
    terms: '<l>이용 약관에 동의합니다</l>',
    privacy: '<l>개인정보 처리방침에 동의합니다</l>',
    title: '등록',
    info: 'Linvo Mesh 클라우드 계정을 만들면 Linvo Mesh Gateway로 장치를 제어할 수 있습니다',
    register: '등록',
    or_social: '또는',
    terms_title: '등록',
    already_have_account: '이미 계정이 있으면 로그인하세요.',
    login_instead: '로그인하기',
    error_title: '등록 실패',
    with: {
      google: '구글로 등록',
      apple: '애플로 등록',
    },
    form_error: {
      already_registered: '이 이메일로 등록된 계정이 이미 있습니다',
      not_a_valid_email: '입력한 주소는 올바른 이메일 주소가 아닙니다',
      password: {
        too_short: '비밀번호가 너무 짧습니다(최소 8자).',
        found_in_breach: '유출된 적이 있는 비밀번호이므로 사용할 수 없습니다.',
        too_similar: '비밀번호가 이메일 주소와 너무 비슷합니다.',
      },
    },
  },
  overview: {
    title: 'Linvo Cloud 계정',
    account_settings: '계정 설정',
    backup_and_sync: '동기화된 네트워크',
    connected_services: '연결된 서비스',
  },
  oauth: {
    auth: {
      title: '계정 인증',
    },
    consent: {
      title: '계정 연결 동의',
      info: '안녕하세요. {{application}} 애플리케이션이 귀하를 대신하여 Linvo 메시 클라우드에 액세스하려고 하며 다음에 대한 액세스 권한을 부여해야 합니다.',
      allow: '허용',
      deny: '거부',
      permissions: {
        offline: '만료된 액세스를 갱신합니다.',
        read: '장치의 상태를 읽습니다.',
        write: '장치의 상태를 변경합니다.',
        unknown: '알 수 없는 권한입니다.',
      },
    },
    link: {
      title: '계정 연결 상태',
      failed: '연결 실패',
      success: '계정이 연결되었습니다',
      back: '돌아가기',
    },
  },
  backup_settings: {
    title: '백업 및 동기화',
    none: '아직 계정에 업로드한 네트워크가 없습니다.',
    no_networks: '아직 계정에 업로드한 네트워크가 없습니다.',
  },
  services: {
    alexa: '아마존 알렉사',
    settings: {
      title: '연결된 서비스',
      no_linked: '계정에 연결된 서비스가 없습니다.',
    },
  },
  service: {
    linked: '{{client}}이(가) 연결되었습니다',
    linked_alexa: '자동화를 만들고 음성 명령으로 장치와 장면을 제어하세요.',
    not: {
      linked: '{{client}}이(가) 연결되지 않았습니다',
      linked_alexa:
        '장치를 음성 비서 아마존 알렉사에 연결하세요. 자동화를 만들고 음성 명령으로 장치를 제어할 수 있습니다.\n\n아마존 계정과 알렉사 앱이 필요합니다.',
    },
    button: {
      linked: '{{client}} 비활성화',
      not_linked: '{{client}} 연결',
    },
  },
  network_state: {
    uploading: '업로드 중...',
    downloading: '다운로드 중...',
    deleting: '네트워크 삭제 중...',
    update: {
      title: '변경 사항 백업',
      info: '이 휴대폰의 네트워크가 클라우드에 업로드된 네트워크보다 최신입니다.',
      upload: '클라우드에 업로드',
      outdated:
        '다른 휴대폰이 클라우드에 있는 이 네트워크를 변경했습니다. 변경 사항을 다운로드하거나, 다시 업로드하여 바꾸세요.',
    },
    delete: {
      title: '클라우드에서 {{name}} 삭제?',
      gateway: '이 네트워크의 게이트웨이가 클라우드와의 연결을 잃고, 음성 제어를 더 이상 사용할 수 없습니다.',
      text: '이 버전의 네트워크는 이 휴대폰에 없습니다. 완전히 삭제됩니다.',
    },
    download: '휴대폰에 다운로드',
  },
  password_update: {
    title: '비밀번호 변경',
    current_password: '현재 비밀번호',
    new_password: '새 비밀번호',
    updated: '비밀번호를 변경했습니다',
    update: '변경',
    error: '사용자 이름 또는 비밀번호가 올바르지 않습니다',
  },
  verification: {
    failed: '계정을 인증하지 못했습니다',
    title: '계정 인증',
    code: '코드',
    verify: '인증',
    hint: '이메일 주소로 코드를 보냈습니다. 코드를 입력하거나 이메일에 있는 링크를 여세요.',
  },
  failure: {
    offline: 'Linvo Mesh 클라우드에 연결할 수 없습니다. 인터넷 연결을 확인하고 다시 시도하세요.',
    other: '문제가 발생했습니다. 나중에 다시 시도하세요.',
    session_ended: '다시 로그인하세요.',
  },
};
