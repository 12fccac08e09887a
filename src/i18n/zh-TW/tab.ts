/**
 * Supplies the Traditional Chinese texts for empty tabs. Groups, scenes and schedules have a
 * second text for when there is no device to use yet.
 */
export default {
  group_empty_placeholder_title: '同時控制多台設備。\n建立您的第一個群組吧！',
  scenes_empty_placeholder_title: '點一下就有對的氣氛。\n建立您的第一個場景吧！',
  schedules_empty_placeholder_title: '讓燈光自動開啟和關閉。\n建立您的第一個排程吧！',
  schedules_empty_placeholder_title_no_devices: '還沒有可以排程的設備。\n請先加入一盞燈。',
  dashboard_empty_placeholder_title: '還沒有設備。\n加入您的第一台設備吧！',
  group_empty_placeholder_title_no_devices: '還沒有可以放進群組的設備。\n請先加入燈具或其他設備。',
  scenes_empty_placeholder_title_no_devices: '還沒有可以放進場景的設備。\n請先加入一盞燈。',
  devices_empty_filtered_placeholder_title: '沒有這類設備',
};
