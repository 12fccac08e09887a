/**
 * Gives the home area its Japanese tab names, section headings, add-button labels and a notice
 * about devices whose data was lost on this phone. That notice takes {{count}} in its title and
 * {{names}} in its description, where the line break separates what was lost from the remedy: load
 * the network file again, or reset and re-add the devices.
 */
export default {
  tabs_title: {
    dashboard: 'ホーム',
    project: '設置状況',
    scenes: 'シーン',
    schedules: 'スケジュール',
    groups: 'グループ',
    settings: '設定',
  },
  section_title: {
    sensors: 'センサー',
    lights: 'ライト',
    groups: 'グループ',
    lights_and_motors: 'ライトとモーター',
    switches_and_remotes: 'スイッチとリモコン',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: '見つからないデバイス：{{count}}',
    unnamed: '不明なデバイス',
    description:
      'このスマートフォンから次のデータが失われました：{{names}}。\nこのネットワークのファイルがあれば、もう一度読み込んでください。なければ、失われたデバイスをリセットして、追加し直してください。',
  },
  fab_button: {
    device: 'デバイスを追加',
    group: 'グループを作成',
    scene: 'シーンを作成',
    network: 'ネットワークを追加',
    schedule: 'スケジュールを作成',
  },
};
