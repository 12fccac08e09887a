/**
 * Contains the Korean wording for bringing a gateway online, by cable or WiFi, then linking it to
 * the cloud and to Alexa, plus its MQTT settings. Several texts promise behaviour and must follow
 * it if it changes. `elsewhere` warns that linking to this account ends use from the previous one.
 * `mqtt.delete.text` says that deleting clears the settings and certificates from the app, while
 * the gateway keeps running on the old ones until new settings are saved. `unfit` states the
 * accepted upload: a PEM certificate or key without a password, which differs from the general
 * transfer failure above it that simply asks for another try.
 */
export default {
  fully_configured: '게이트웨이가 클라우드에 연결되어 있습니다',
  network_configuration: {
    title: '인터넷에 연결',
    info: '게이트웨이를 랜선으로 공유기에 연결하세요',
    use_wifi: 'WiFi 사용',
  },
  cloud: {
    settings_button: '클라우드 설정',
    connect: {
      info: '게이트웨이를 클라우드에 연결하면 네트워크를 안전하게 백업하고 알렉사를 통해 음성으로 제어할 수 있습니다',
      button: '클라우드에 연결',
    },
  },
  link: {
    alexa: '알렉사 스킬 연결',
    alexa_info: '음성과 알렉사 루틴으로 장치를 제어하세요. 아마존 계정과 알렉사 앱이 필요합니다.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: '다른 네트워크',
    },
    password: {
      title: 'WiFi 비밀번호',
      placeholder: '비밀번호',
      button_connect: '연결',
    },
    custom: {
      title: '다른 네트워크',
      ssid_placeholder: '네트워크 이름',
    },
    connection: {
      title: 'WiFi 연결 중',
      info: '게이트웨이를 WiFi 네트워크에 연결하고 있습니다',
    },
    timeout: {
      title: 'WiFi 네트워크에 연결할 수 없음',
      subtitle: '네트워크 비밀번호를 확인하고 다시 시도하세요.',
      retry: '다시 시도',
    },
  },
  not_logged_in: {
    title: '클라우드에 연결',
    info: '거의 다 되었습니다!\n게이트웨이를 Linvo Cloud에 연결하여 안전하게 백업하고 음성으로 제어하세요.',
    button: '클라우드에 연결',
  },
  elsewhere:
    '이 게이트웨이가 다른 계정에 연결되어 있다면, 내 계정에 연결한 뒤에는 기존 계정에서 더 이상 사용할 수 없습니다.',
  configuring: {
    title: '클라우드 연결 중',
    info: '게이트웨이를 클라우드에 연결하고 있습니다',
  },
  configuration_success: {
    title: '완료되었습니다!',
    info: '게이트웨이 설정이 끝나 바로 사용할 수 있습니다',
  },
  mqtt: {
    saved: { title: '저장됨', description: 'MQTT 설정을 저장했습니다' },
    menu: 'MQTT 설정하기',
    title: 'MQTT 설정',
    delete_settings: '설정 삭제',
    delete: {
      title: 'MQTT 설정을 삭제하시겠습니까?',
      text: '이 설정과 인증서가 앱에서 삭제됩니다. 게이트웨이는 새 설정을 저장할 때까지 기존 설정을 계속 사용합니다.',
    },
    incomplete_login: '사용자 이름과 비밀번호를 모두 입력하세요',
    too_long: '게이트웨이에 저장하기에는 텍스트가 너무 깁니다',
    url: 'MQTT URL',
    root_topic: '루트 토픽',
    client_id: '클라이언트 ID',
    auth: '인증',
    username: '사용자 이름',
    password: '비밀번호',
    server_certificate: '서버 인증서',
    upload_server_certificate: '서버 인증서 업로드',
    client_certificate: '클라이언트 인증서',
    upload_client_certificate: '클라이언트 인증서 업로드',
    client_key: '클라이언트 키',
    upload_client_key: '클라이언트 키 업로드',
    upload: {
      progress: '파일 업로드 중',
      success: {
        title: '파일 업로드 완료',
        description: '게이트웨이가 파일을 받았습니다',
      },
      error: {
        title: '업로드 실패',
        description: '게이트웨이가 파일을 받지 못했습니다. 다시 시도하세요.',
        unfit:
          '게이트웨이에서 사용할 수 없는 파일입니다. 비밀번호가 없는 PEM 형식의 인증서나 키를 선택하세요.',
        retry_button: '다시 시도',
      },
    },
  },
};
