/**
 * Labels the main tabs, device sections and add buttons in Traditional Chinese, and explains
 * devices whose data this phone has lost. For those, the description gives two ways back:
 * importing the network file again, or resetting the devices and adding them anew.
 */
export default {
  tabs_title: {
    dashboard: '首頁',
    project: '總覽',
    scenes: '場景',
    schedules: '排程',
    groups: '群組',
    settings: '設定',
  },
  section_title: {
    sensors: '感應器',
    lights: '燈具',
    groups: '群組',
    lights_and_motors: '燈具和馬達',
    switches_and_remotes: '開關和遙控器',
    quendra: '網路分配器',
  },
  damaged_devices: {
    title: '遺失的設備：{{count}}',
    unnamed: '未知的設備',
    description:
      '這支手機遺失了以下項目的資料：{{names}}。\n若您有這個網路的檔案，請重新匯入。否則請重置遺失的設備，再重新加入。',
  },
  fab_button: {
    device: '加入設備',
    group: '建立群組',
    scene: '建立場景',
    network: '加入網路',
    schedule: '建立排程',
  },
};
