/**
 * Provides the Traditional Chinese messages for creating, editing and deleting groups. Creation
 * and deletion each have an abort warning, because the change is still being written to the
 * devices and the app must stay open until it ends. Deletion progress names its steps in order:
 * preparing, taking devices out, then removing the group. The existing texts apply when another
 * group has exactly the same devices, and offer reuse or a new group.
 */
export default {
  naming_button_next: '下一步',
  edition_success: '群組已儲存',
  image_selection_title: '選擇圖片',
  device_count: '設備：{{deviceCount}}',
  settings_controls: {
    on: '開',
    off: '關',
  },
  creation: {
    success: '群組可以使用了',
    success_title: '任務完成！',
    loading_abort_alert_description: '群組還在儲存到設備中。請等到完成，並讓應用程式保持開啟。',
    unreachable: {
      no_connection: '設備沒有回應',
      info: '有些設備沒有回應。請確認設備已通電，並靠近設備。',
    },
  },
  deletion: {
    title: '正在刪除群組',
    success: '群組已刪除',
    success_title: '任務完成！',
    loading_abort_alert_description: '群組還在從設備中移除。請等到完成，並讓應用程式保持開啟。',
    progress: {
      prepare: '正在準備',
      remove: {
        devices: '正在將設備移出群組',
        group: '正在刪除群組',
      },
    },
  },
  problems: {
    processing: '有些設備沒有收到變更',
  },
  existing: {
    title: '這個群組已經存在',
    description: '您已有一個設備完全相同的群組。要使用它嗎？',
    create: '建立新群組',
    connect: '使用這個群組',
  },
};
