/**
 * Provides the Traditional Chinese text for the start page: favourites, rooms, setup prompts, a
 * maintenance checklist and warnings about unfinished or low-battery devices. Checklist entries
 * pair a title with outcome texts, so sensors has one line for all connected and another for some
 * missing. rooms.empty has three forms; single and multiple read the same because Chinese doesn't
 * inflect for number, so a count of 1 gives "1個房間未分配設備" and 3 changes just the digit. Both keys
 * are kept so that a lookup by either form finds text.
 */
export default {
  room_title: '房間',
  empty_hint: '目前沒有最愛。\n將群組、場景和設備設為最愛，就會集中顯示在這裡',
  finish_installation: '完成安裝',
  room_title_all: '所有房間',
  unconfigured_gateway: {
    title: 'Gateway配置',
    description: '網路中新增了Gateway，網路擁有者現在可以進行配置',
    button: '開始配置',
  },
  unlinked: {
    title: '連結 Alexa 技能',
    description: '將Linvo Cloud帳戶與Alexa連結，就能用語音控制設備',
    button: '連結 Alexa 技能',
  },
  checklist: {
    unfinished: {
      title: '完成設備設定',
    },
    sensors: {
      title: '連接感應器',
      connected: '所有感應器都已連接',
      not_connected: '有些感應器尚未連接',
    },
    batteries: {
      title: '檢查電池',
      good_condition: '所有電池狀況良好',
      bad_condition: '有些電池需要更換',
      no_warning: '沒有電池警告',
    },
    firmware: {
      title: '更新韌體',
      updated: '所有設備都是最新版本',
      update_required: '有些設備需要更新',
    },
    rooms: {
      title: '將設備加入房間',
      empty: {
        none: '所有房間都已分配設備',
        single: '{{count}}個房間未分配設備',
        multiple: '{{count}}個房間未分配設備',
      },
    },
  },
  unfinished_device: {
    title: '設定尚未完成',
    description: '有一台設備在設定時中斷，目前還不能使用。',
  },
  battery_infobox: {
    title: '更換電池',
    description: '有一台設備的電池快沒電了。\n請儘快更換，以確保正常運作。',
    goto: '前往設備',
  },
  empty: {
    hint: '您最愛的群組、場景和設備會顯示在這裡。',
    button: '管理最愛',
  },
  migration: {
    title: '移轉尚未完成',
    description: '還有設備沒有移轉。完成移轉後，就能使用所有新功能。',
    button: '繼續',
  },
};
