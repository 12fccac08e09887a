/**
 * Japanese placeholders for empty tabs, with \n splitting the statement from the call to action.
 * The _no_devices variants send the user to add a device first, since nothing could be created
 * without one.
 */
export default {
  group_empty_placeholder_title: '複数のデバイスをまとめて操作できます。\n最初のグループを作成しましょう！',
  scenes_empty_placeholder_title: 'ワンタップでぴったりの雰囲気に。\n最初のシーンを作成しましょう！',
  schedules_empty_placeholder_title:
    'ライトを自動的にオン/オフできます。\n最初のスケジュールを作成しましょう！',
  schedules_empty_placeholder_title_no_devices:
    'スケジュールに使えるデバイスがまだありません。\n先にライトを追加してください。',
  dashboard_empty_placeholder_title: 'デバイスはまだありません。\n最初のデバイスを追加しましょう！',
  group_empty_placeholder_title_no_devices:
    'グループに入れるデバイスがまだありません。\n先にライトなどのデバイスを追加してください。',
  scenes_empty_placeholder_title_no_devices:
    'シーンに使えるデバイスがまだありません。\n先にライトを追加してください。',
  devices_empty_filtered_placeholder_title: 'この種類のデバイスはありません',
};
