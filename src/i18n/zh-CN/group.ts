/**
 * Simplified Chinese wording for creating, editing and deleting groups. Both creation and deletion
 * have an abort text, because devices are still being written to while the progress shows.
 * `existing` handles a duplicate, meaning a group with exactly the same devices, and offers
 * reusing it or creating another.
 */
export default {
  naming_button_next: '下一步',
  edition_success: '组已保存',
  image_selection_title: '选择图片',
  device_count: '设备：{{deviceCount}}',
  settings_controls: {
    on: '开',
    off: '关',
  },
  creation: {
    success: '组已可以使用',
    success_title: '大功告成！',
    loading_abort_alert_description: '组仍在保存到设备中。请等待完成，并保持应用程序打开。',
    unreachable: {
      no_connection: '设备未响应',
      info: '有些设备没有响应。请确认设备已通电，并靠近设备。',
    },
  },
  deletion: {
    title: '正在删除组',
    success: '组已删除',
    success_title: '大功告成！',
    loading_abort_alert_description: '组仍在从设备中移除。请等待完成，并保持应用程序打开。',
    progress: {
      prepare: '正在准备',
      remove: {
        devices: '正在将设备移出组',
        group: '正在删除组',
      },
    },
  },
  problems: {
    processing: '有些设备没有收到更改',
  },
  existing: {
    title: '此组已存在',
    description: '您已有一个设备完全相同的组。要使用它吗？',
    create: '创建新组',
    connect: '使用此组',
  },
};
