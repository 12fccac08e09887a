/**
 * Simplified Chinese wording for managing the networks on the phone: activating, sharing,
 * archiving and adding them. `options` names four sources, namely a new network, a file, a QR code
 * and the cloud. Resetting deletes all networks on the phone irreversibly, so its text advises
 * sharing first. Create and share errors ask for free storage; the open error suggests importing
 * again.
 */
export default {
  activate_button_label: '激活',
  export_popup_label: '共享网络',
  active_label: '使用中',
  local: '我的网络',
  archived: '已归档的网络',
  reset: {
    button_label: '重置应用程序',
    alert: {
      title: '重置应用程序？',
      description: '此手机上的所有网络将被删除，且无法撤销。如需保留网络，请先共享。',
    },
  },
  device: {
    update: {
      device_button: '更新设备',
    },
  },
  empty: {
    placeholder: '还没有网络',
  },
  options: {
    create: {
      title: '创建网络',
      description: '从新网络开始',
    },
    import: {
      title: '导入网络',
      description: '打开.linvo文件',
    },
    scan: {
      title: '扫描二维码',
      description: '下载准备好的网络',
    },
    synchronize: {
      title: '同步网络',
      description: '从云端加载网络',
    },
  },
  rooms: {
    common: '常见房间',
    others: '其他房间',
    custom: {
      title: '您自己的房间',
      create: '添加自己的房间',
    },
  },
  create: {
    button: '创建网络',
    success_description: '您的网络已准备就绪。现在添加第一台设备吧。',
    error: {
      title: '网络未创建',
      description: '手机无法存储网络。请释放一些空间，然后重试。',
    },
  },
  share_error: {
    title: '网络未共享',
    description: '无法共享文件。请在手机上释放一些空间，然后重试。',
  },
  open_error: {
    title: '网络未打开',
    description: '无法读取此网络。如果有人与您共享过它，或您有它的文件，请重新导入。',
  },
};
