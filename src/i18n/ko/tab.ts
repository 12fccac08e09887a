/**
 * Holds the Korean texts shown in place of empty lists. Groups, scenes and schedules have two
 * variants each: the plain key invites the user to make the first entry, and the one ending in
 * no_devices asks for a device first, as there is nothing to build from yet. The \n in a text is a
 * deliberate break between two sentences and should survive rewording.
 */
export default {
  group_empty_placeholder_title: '여러 장치를 한 번에 제어하세요.\n첫 번째 그룹을 만들어 보세요!',
  scenes_empty_placeholder_title: '한 번의 탭으로 분위기를 바꾸세요.\n첫 번째 장면을 만들어 보세요!',
  schedules_empty_placeholder_title: '조명이 저절로 켜지고 꺼지게 하세요.\n첫 번째 스케줄을 만들어 보세요!',
  schedules_empty_placeholder_title_no_devices:
    '아직 스케줄에 사용할 장치가 없습니다.\n먼저 조명을 추가하세요.',
  dashboard_empty_placeholder_title: '아직 장치가 없습니다.\n첫 번째 장치를 추가하세요!',
  group_empty_placeholder_title_no_devices:
    '아직 그룹에 넣을 장치가 없습니다.\n먼저 조명이나 다른 장치를 추가하세요.',
  scenes_empty_placeholder_title_no_devices: '아직 장면에 사용할 장치가 없습니다.\n먼저 조명을 추가하세요.',
  devices_empty_filtered_placeholder_title: '이 종류의 장치가 없습니다',
};
