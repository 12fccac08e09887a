/**
 * Supplies the Traditional Chinese texts for scenes and for the work of storing them on devices.
 * Creating, updating and deleting each have their own title, success line and unfinished line,
 * while the success title, the warning against stopping and the advice on silent devices are
 * shared by the three.
 */
export default {
  subtitle: '設備：{{deviceCount}}',
  management: {
    create: '建立場景',
    name_placeholder: '場景名稱',
    settings_name: '調整設備',
    loading: {
      step_1: '正在準備場景',
      step_2: '正在將場景儲存到設備',
      step_3: '正在完成場景',
      step_deleting: '正在從設備移除場景',
      success: {
        title: '任務完成！',
      },
      abort_alert: {
        title: '請稍候',
        description: '應用程式還在更新您的設備。請等到完成，並讓應用程式保持開啟。',
      },
      unreachable: {
        no_connection: '設備沒有回應',
        info: '有些設備沒有回應。請確認設備已通電，並靠近設備。應用程式會繼續嘗試。',
      },
      creating: {
        title: '正在建立場景',
        success_subtitle: '場景可以使用了',
        unfinished: '尚未儲存到所有設備',
      },
      updating: {
        title: '正在儲存場景',
        success_subtitle: '場景已儲存',
        unfinished: '變更尚未儲存到所有設備',
      },
      deleting: {
        title: '正在刪除場景',
        success_subtitle: '場景已刪除',
        unfinished: '尚未從所有設備移除',
      },
    },
    device: {
      limit: '已達場景數量上限',
    },
    task: {
      adding: '正在儲存到{{deviceName}}',
      deleting: '正在從{{deviceName}}移除',
    },
  },
};
