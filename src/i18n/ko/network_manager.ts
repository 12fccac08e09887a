/**
 * Provides the Korean text for managing the networks on the phone: creating, importing, scanning,
 * syncing, sharing, opening and wiping them. `reset` concerns the whole app and tells the user to
 * share networks first, because the deletion covers all of them and cannot be undone. The errors
 * give different advice: failures to create or share suggest freeing storage, while a network that
 * cannot be read has to be imported again. The `.linvo` extension is written into the import
 * description and must match the files the app opens.
 */
export default {
  activate_button_label: '활성화',
  export_popup_label: '네트워크 공유',
  active_label: '사용 중',
  local: '내 네트워크',
  archived: '보관된 네트워크',
  reset: {
    button_label: '앱 초기화',
    alert: {
      title: '앱을 초기화하시겠습니까?',
      description:
        '이 휴대폰의 모든 네트워크가 삭제되며 되돌릴 수 없습니다. 보관하고 싶은 네트워크는 먼저 공유하세요.',
    },
  },
  device: {
    update: {
      device_button: '장치 업데이트',
    },
  },
  empty: {
    placeholder: '아직 네트워크가 없습니다',
  },
  options: {
    create: {
      title: '네트워크 만들기',
      description: '새 네트워크로 시작하기',
    },
    import: {
      title: '네트워크 가져오기',
      description: '.linvo 파일 열기',
    },
    scan: {
      title: 'QR 코드 스캔',
      description: '준비된 네트워크 다운로드하기',
    },
    synchronize: {
      title: '네트워크 동기화',
      description: '클라우드에서 네트워크 불러오기',
    },
  },
  rooms: {
    common: '많이 쓰는 방',
    others: '다른 방',
    custom: {
      title: '직접 만든 방',
      create: '직접 방 추가',
    },
  },
  create: {
    button: '네트워크 만들기',
    success_description: '네트워크가 준비되었습니다. 이제 첫 번째 장치를 추가하세요.',
    error: {
      title: '네트워크를 만들지 못함',
      description: '휴대폰에 네트워크를 저장하지 못했습니다. 저장 공간을 확보한 후 다시 시도하세요.',
    },
  },
  share_error: {
    title: '네트워크를 공유하지 못함',
    description: '파일을 공유하지 못했습니다. 휴대폰의 저장 공간을 확보한 후 다시 시도하세요.',
  },
  open_error: {
    title: '네트워크를 열지 못함',
    description:
      '이 네트워크를 읽지 못했습니다. 다른 사람에게 공유받은 네트워크이거나 파일이 있으면 다시 가져오세요.',
  },
};
