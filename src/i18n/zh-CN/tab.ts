/**
 * Simplified Chinese texts for empty tabs. The `_no_devices` variants ask for a light or device
 * first, because a group, scene or schedule cannot be built without one.
 */
export default {
  group_empty_placeholder_title: '同时控制多台设备。\n创建您的第一个组吧！',
  scenes_empty_placeholder_title: '轻点一下，营造合适的氛围。\n创建您的第一个场景吧！',
  schedules_empty_placeholder_title: '让灯自动打开和关闭。\n创建您的第一个定时吧！',
  schedules_empty_placeholder_title_no_devices: '还没有可用于定时的设备。\n请先添加一盏灯。',
  dashboard_empty_placeholder_title: '还没有设备。\n添加您的第一台设备吧！',
  group_empty_placeholder_title_no_devices: '还没有可放入组的设备。\n请先添加灯或其他设备。',
  scenes_empty_placeholder_title_no_devices: '还没有可用于场景的设备。\n请先添加一盏灯。',
  devices_empty_filtered_placeholder_title: '没有此类设备',
};
