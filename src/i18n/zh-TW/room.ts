/**
 * Supplies the Traditional Chinese texts for creating and deleting rooms and for moving devices
 * between them. Under move, step2 speaks of leaving and step3 of entering, and both fill the same
 * placeholder, name, so the value passed has to fit the step.
 */
export default {
  title: '房間',
  management: {
    title: '房間',
    create: '建立房間',
    add: '加入房間',
    name_placeholder: '房間名稱',
    empty_placeholder: '這個房間是空的',
  },
  create: {
    button_title: '建立房間',
  },
  delete: {
    title: '刪除{{roomName}}',
    question: '要刪除{{roomName}}嗎？',
    description: '房間會永久刪除。若裡面有設備，請先為它們選擇其他房間。',
    abort_alert: {
      title: '請稍候',
      description: '應用程式還在更新您的設備。請等到完成，並讓應用程式保持開啟。',
    },
    progress: {
      prepare: '正在準備',
      remove: {
        group: '正在刪除房間',
      },
    },
    success: {
      description: '房間已刪除',
    },
  },
  move: {
    title: '移動設備',
    select_all: '全選',
    deselect_all: '取消全選',
    move_to: '移到',
    progress: {
      title: '正在移動設備',
      step1: '正在準備移動',
      step2: '正在移出{{ name }}',
      step3: '正在移入{{ name }}',
    },
    success: {
      title: '任務完成！',
      subtitle: '設備已移到新房間',
    },
    error: {
      title: '設備未移動',
      subtitle: '無法移動設備，請再試一次。',
      device_subtitle: '尚未完全移入這個房間',
    },
    problems: {
      deleting: '有些設備尚未移出這個房間',
    },
  },
};
