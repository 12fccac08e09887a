/**
 * Supplies the Korean messages for creating, saving and deleting groups. Creation and deletion
 * each carry their own abort warning, since one writes the group to the devices and the other
 * removes it from them. `existing` covers a duplicate, meaning a group with the same devices, and
 * offers either reusing it or making a new one. With `deviceCount` at 3, `device_count` reads "장치:
 * 3개".
 */
export default {
  naming_button_next: '다음',
  edition_success: '그룹을 저장했습니다',
  image_selection_title: '사진 선택',
  device_count: '장치: {{deviceCount}}개',
  settings_controls: {
    on: '켜짐',
    off: '꺼짐',
  },
  creation: {
    success: '이제 그룹을 사용할 수 있습니다',
    success_title: '완료되었습니다!',
    loading_abort_alert_description:
      '그룹을 장치에 저장하고 있습니다. 끝날 때까지 앱을 열어 두고 기다리세요.',
    unreachable: {
      no_connection: '장치 응답 없음',
      info: '일부 장치가 응답하지 않습니다. 전원이 켜져 있고 가까이에 있는지 확인하세요.',
    },
  },
  deletion: {
    title: '그룹 삭제 중',
    success: '그룹을 삭제했습니다',
    success_title: '완료되었습니다!',
    loading_abort_alert_description:
      '그룹을 장치에서 삭제하고 있습니다. 끝날 때까지 앱을 열어 두고 기다리세요.',
    progress: {
      prepare: '준비 중',
      remove: {
        devices: '그룹에서 장치를 빼는 중',
        group: '그룹을 삭제하는 중',
      },
    },
  },
  problems: {
    processing: '일부 장치에 변경 사항이 적용되지 않음',
  },
  existing: {
    title: '이미 있는 그룹입니다',
    description: '같은 장치로 된 그룹이 이미 있습니다. 그 그룹을 사용하시겠습니까?',
    create: '새 그룹 만들기',
    connect: '이 그룹 사용',
  },
};
