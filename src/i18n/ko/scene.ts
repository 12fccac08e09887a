/**
 * Holds the Korean texts for making, saving and deleting scenes, from the name field to the
 * progress steps and alerts. The creating, updating and deleting branches share one shape, with
 * title, success_subtitle and unfinished, while the "done" title under loading.success exists
 * once. Placeholders such as deviceName are filled in at run time: their names have to stay as in
 * English, though Korean may put them elsewhere in the sentence.
 */
export default {
  subtitle: '장치: {{deviceCount}}개',
  management: {
    create: '장면 만들기',
    name_placeholder: '장면 이름',
    settings_name: '장치 조절',
    loading: {
      step_1: '장면 준비 중',
      step_2: '장면을 장치에 저장하는 중',
      step_3: '장면을 마무리하는 중',
      step_deleting: '장면을 장치에서 삭제하는 중',
      success: {
        title: '완료되었습니다!',
      },
      abort_alert: {
        title: '잠시 기다리세요',
        description: '장치를 업데이트하고 있습니다. 끝날 때까지 앱을 열어 두고 기다리세요.',
      },
      unreachable: {
        no_connection: '장치 응답 없음',
        info: '일부 장치가 응답하지 않습니다. 전원이 켜져 있고 가까이에 있는지 확인하세요. 앱이 계속 연결을 시도합니다.',
      },
      creating: {
        title: '장면 만드는 중',
        success_subtitle: '이제 장면을 사용할 수 있습니다',
        unfinished: '아직 모든 장치에 저장되지 않음',
      },
      updating: {
        title: '장면 저장 중',
        success_subtitle: '장면을 저장했습니다',
        unfinished: '변경 사항이 아직 모든 장치에 저장되지 않음',
      },
      deleting: {
        title: '장면 삭제 중',
        success_subtitle: '장면을 삭제했습니다',
        unfinished: '아직 모든 장치에서 삭제되지 않음',
      },
    },
    device: {
      limit: '장면 한도 도달',
    },
    task: {
      adding: '{{deviceName}}에 저장하는 중',
      deleting: '{{deviceName}}에서 삭제하는 중',
    },
  },
};
