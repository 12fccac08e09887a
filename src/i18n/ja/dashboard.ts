/**
 * Japanese text for the start page: favorites, hints about unfinished work and a maintenance
 * checklist. Checklist topics such as sensors, batteries and firmware pair a title with texts for
 * the good and the bad state. For rooms, none covers the case where every room has a device, while
 * single and multiple share one wording because Japanese needs no plural form here; a count of 1
 * or 4 only changes the number after the colon. The gateway, Alexa, battery and migration blocks
 * each combine a title and description with a button label.
 */
export default {
  room_title: '部屋',
  empty_hint:
    'お気に入りはまだありません。\nグループ、シーン、デバイスをお気に入りにすると、ここに表示されます',
  finish_installation: '設置を完了',
  room_title_all: 'すべての部屋',
  unconfigured_gateway: {
    title: 'ゲートウェイの設定',
    description: 'ネットワークにゲートウェイが追加されました。ネットワークの所有者が設定できます',
    button: '設定を始める',
  },
  unlinked: {
    title: 'Alexaスキルと連携',
    description: 'Linvo CloudアカウントをAlexaと連携すると、声でデバイスを操作できます',
    button: 'Alexaスキルと連携',
  },
  checklist: {
    unfinished: {
      title: 'デバイスの設定を完了する',
    },
    sensors: {
      title: 'センサーを接続する',
      connected: 'すべてのセンサーが接続されています',
      not_connected: '接続されていないセンサーがあります',
    },
    batteries: {
      title: '電池を確認する',
      good_condition: 'すべての電池に問題はありません',
      bad_condition: '交換が必要な電池があります',
      no_warning: '電池の警告はありません',
    },
    firmware: {
      title: 'ファームウェアを更新する',
      updated: 'すべてのデバイスが最新です',
      update_required: '更新が必要なデバイスがあります',
    },
    rooms: {
      title: '部屋にデバイスを追加する',
      empty: {
        none: 'すべての部屋にデバイスがあります',
        single: 'デバイスのない部屋：{{count}}',
        multiple: 'デバイスのない部屋：{{count}}',
      },
    },
  },
  unfinished_device: {
    title: '設定が完了していません',
    description: '設定が中断されたため、まだ動作しないデバイスがあります。',
  },
  battery_infobox: {
    title: '電池を交換してください',
    description: '電池が残り少ないデバイスがあります。\n正しく動作するように、早めに電池を交換してください。',
    goto: 'デバイスを開く',
  },
  empty: {
    hint: 'お気に入りのグループ、シーン、デバイスがここに表示されます。',
    button: 'お気に入りを管理',
  },
  migration: {
    title: '移行が完了していません',
    description: 'まだ移行していないデバイスがあります。移行を完了すると、新しい機能をすべて使えます。',
    button: '続ける',
  },
};
