/**
 * Simplified Chinese wording for creating and deleting rooms and moving devices between them.
 * Deletion is permanent, and its text asks for contained devices to be given another room first.
 * Both move steps use the same `name` token: step2 needs the room being left, step3 the room being
 * entered. Swapping them would reverse the message.
 */
export default {
  title: '房间',
  management: {
    title: '房间',
    create: '创建房间',
    add: '添加房间',
    name_placeholder: '房间名称',
    empty_placeholder: '此房间是空的',
  },
  create: {
    button_title: '创建房间',
  },
  delete: {
    title: '删除{{roomName}}',
    question: '删除{{roomName}}？',
    description: '房间将被永久删除。如果其中有设备，请先为它们选择其他房间。',
    abort_alert: {
      title: '请稍候',
      description: '应用程序仍在更新您的设备。请等待完成，并保持应用程序打开。',
    },
    progress: {
      prepare: '正在准备',
      remove: {
        group: '正在删除房间',
      },
    },
    success: {
      description: '房间已删除',
    },
  },
  move: {
    title: '移动设备',
    select_all: '全选',
    deselect_all: '取消全选',
    move_to: '移动到',
    progress: {
      title: '正在移动设备',
      step1: '正在准备移动',
      step2: '正在移出{{ name }}',
      step3: '正在移入{{ name }}',
    },
    success: {
      title: '大功告成！',
      subtitle: '设备已移到新房间',
    },
    error: {
      title: '设备未移动',
      subtitle: '无法移动设备，请重试。',
      device_subtitle: '尚未完全移入此房间',
    },
    problems: {
      deleting: '有些设备尚未移出此房间',
    },
  },
};
