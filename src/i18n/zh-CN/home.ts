/**
 * Simplified Chinese wording for the main tabs, section headings and add buttons.
 * `damaged_devices` reports entries whose data this phone lost; `names` arrives as one ready-made
 * text, and `count` goes into the title.
 */
export default {
  tabs_title: {
    dashboard: '首页',
    project: '概览',
    scenes: '场景',
    schedules: '定时',
    groups: '组',
    settings: '设置',
  },
  section_title: {
    sensors: '传感器',
    lights: '灯',
    groups: '组',
    lights_and_motors: '灯和电机',
    switches_and_remotes: '开关和遥控器',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: '缺失的设备：{{count}}',
    unnamed: '未知设备',
    description:
      '此手机丢失了以下内容的数据：{{names}}。\n如果您有此网络的文件，请重新导入。否则，请重置缺失的设备并重新添加。',
  },
  fab_button: {
    device: '添加设备',
    group: '创建组',
    scene: '创建场景',
    network: '添加网络',
    schedule: '创建定时',
  },
};
