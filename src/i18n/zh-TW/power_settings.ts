/**
 * Supplies the Traditional Chinese texts about what lamps do after a power cut: stay off, turn on,
 * return to their last state or use a custom one. The process texts follow an update of the whole
 * network, and info_without lists in {{names}} the devices that were left unchanged.
 */
export default {
  header: '停電後的狀態',
  configured: '已配置的設備',
  failed: '失敗的設備',
  not_supported: '這台設備不支援停電後的設定。',
  not_supported_short: '不支援',
  turn: {
    off: {
      title: '關',
      description: '停電後，燈保持關閉',
    },
    on: {
      title: '開',
      description: '停電後，燈會開啟',
    },
  },
  alert: {
    title: '現有的燈也要變更嗎？',
    description: '在大型網路中，可能需要一些時間。',
    later: '稍後',
    now: '現在',
  },
  remember: {
    title: '上次狀態',
    description: '停電後，燈會恢復到上次的狀態',
  },
  default: {
    title: '自訂狀態',
    subtitle: '停電後，燈會照您設定的方式亮起',
    button: '套用至所有設備',
    update: '點選「使用目前設定」，燈就會以現在的設定亮起',
    button_update: '使用目前設定',
    description: {
      title: '自訂狀態',
      description: '您也可以決定燈如何亮起。請為每盞燈個別設定：先開啟燈的頁面，再開啟它的設定。',
    },
  },
  info: {
    title: '停電後的預設狀態',
    description: '這項設定適用於您之後加入的設備。若要變更現有設備，請點選「套用至所有設備」。',
  },
  process: {
    title: '正在更新停電後的狀態',
    done: '停電後的狀態已更新',
    info: '設定已套用至網路中的所有設備',
    info_without: '設定已套用至所有支援的設備。未變更：{{names}}',
    description: '正在配置 {{deviceName}}',
  },
};
