/**
 * Holds the Korean text for creating and deleting rooms and for moving devices between them.
 * Deleting a room that still has devices first asks for a room to move them to, so the deletion
 * and move texts can belong to one flow. In `move.progress`, `{{name}}` stands for different
 * rooms: the one being left in `step2` and the one being entered in `step3`. Partial moves have
 * wording for both sides: `device_subtitle` for a device not fully in the new room,
 * `problems.deleting` for devices that have not left the old one.
 */
export default {
  title: '방',
  management: {
    title: '방',
    create: '방 만들기',
    add: '방 추가',
    name_placeholder: '방 이름',
    empty_placeholder: '이 방에는 장치가 없습니다',
  },
  create: {
    button_title: '방 만들기',
  },
  delete: {
    title: '{{roomName}} 삭제',
    question: '{{roomName}} 삭제?',
    description: '방이 완전히 삭제됩니다. 방에 장치가 있으면 먼저 옮길 방을 선택합니다.',
    abort_alert: {
      title: '잠시 기다리세요',
      description: '장치를 업데이트하고 있습니다. 끝날 때까지 앱을 열어 두고 기다리세요.',
    },
    progress: {
      prepare: '준비 중',
      remove: {
        group: '방을 삭제하는 중',
      },
    },
    success: {
      description: '방을 삭제했습니다',
    },
  },
  move: {
    title: '장치 이동',
    select_all: '모두 선택',
    deselect_all: '모두 선택 해제',
    move_to: '옮길 방',
    progress: {
      title: '장치 이동 중',
      step1: '이동 준비 중',
      step2: '"{{name}}"에서 나가는 중',
      step3: '"{{name}}"에 들어가는 중',
    },
    success: {
      title: '완료되었습니다!',
      subtitle: '장치를 새 방으로 옮겼습니다',
    },
    error: {
      title: '장치를 옮기지 못함',
      subtitle: '장치를 옮기지 못했습니다. 다시 시도하세요.',
      device_subtitle: '아직 이 방으로 다 옮겨지지 않음',
    },
    problems: {
      deleting: '아직 이 방에서 나가지 않은 장치가 있습니다',
    },
  },
};
