export default {
  group_empty_placeholder_title: 'Group empty placeholder title',
  scenes_empty_placeholder_title: 'Scenes empty placeholder title',
  schedules_empty_placeholder_title: 'Schedules empty placeholder title',
  schedules_empty_placeholder_title_no_devices: 'Schedules empty placeholder title no devices',
  dashboard_empty_placeholder_title: 'Dashboard empty placeholder title',
  group_empty_placeholder_title_no_devices: 'Group empty placeholder title no devices',
  scenes_empty_placeholder_title_no_devices: 'Scenes empty placeholder title no devices',
  devices_empty_filtered_placeholder_title: 'Devices empty filtered placeholder title',
} as const;
