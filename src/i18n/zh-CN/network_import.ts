/**
 * Simplified Chinese wording for bringing in a network by QR download or file. When the network is
 * already on the phone, `replace_alert` explains two outcomes: combining keeps items only the
 * phone has and leaves deleted ones deleted, while replacing loses the former and brings back the
 * latter. `ending` covers items lost either way, and `clash` asks the user to cancel because two
 * entries share an address. `stranger` is for a network with a familiar name but different keys.
 * The multi-line version text must stay unindented, since its spaces would be displayed.
 */
export default {
  qr: {
    loading_title: '正在下载网络',
    success_description: '您的网络已下载，可以使用',
    permissions: {
      title: '相机访问权限',
      description: '应用程序需要使用相机扫描网络的二维码。',
      description_extension: '您可以随时在手机的设置中更改。',
    },
    scanner: {
      title: '扫描网络二维码',
      invalid_url: '此二维码不包含网络，请换一个。',
    },
    error: {
      download: {
        title: '下载失败',
        subtitle: '无法下载网络。请检查互联网连接后重试。',
      },
      import: {
        title: '导入失败',
        subtitle: '网络未导入。请检查文件或二维码后重试。',
      },
    },
    abort_alert: {
      title: '请稍候',
      description: '如果现在停止，网络可能无法使用。请等待导入完成，并保持应用程序打开。',
    },
  },
  incompatible_alert: {
    title: '不支持此网络',
    description: '此网络由更新版本的应用程序创建。请更新应用程序后使用。',
    button: {
      update: '更新应用程序',
      cancel: '取消',
    },
  },
  import: {
    loading_title: '正在导入网络',
    unlock_description: '应用程序已锁定。请输入PIN码以导入网络。',
    success_description: '您的网络已导入，可以使用',
    left_out: '部分内容无法读取，因此缺失。其中的设备需要重置后才能重新添加：',
  },
  replace_alert: {
    title: '替换网络？',
    description: '此网络已在您的手机上。如果替换，您在此手机上所做的更改将全部丢失。',
    missing:
      '此网络已在您的手机上，并且只有您的手机存有：{{names}}。\n如果合并两者，这些内容会保留，其余全部以新网络为准。如果替换网络，这些内容将丢失，其中的设备需要重置后才能重新添加。',
    returning:
      '以下内容已在您的手机上删除，但新网络中仍有：{{names}}。\n如果替换网络，这些内容会恢复；如果合并两者，则保持删除状态。',
    ending: '以下内容所需的场景已在新网络中删除，因此无论如何都会丢失：{{names}}。',
    clash:
      '{{here}}和{{there}}的地址相同，会始终一起动作。请选择“取消”，在此手机上删除{{here}}，然后重新打开文件。',
    left: '根据新网络，以下设备已被删除或重新添加：{{names}}。\n如果情况并非如此，请选择“取消”，否则您的手机将无法再控制它们。',
    replace: '替换',
    combine: '合并',
  },
  error: {
    stranger: {
      title: '这是另一个网络',
      subtitle: '它自称是“{{name}}”，但密钥与您的设备不符。“{{name}}”保持不变。',
    },
    version: {
      title: '不支持此版本',
      subtitle: `此网络由更新版本的应用程序创建。请更新应用程序，然后重新导入。

网络版本：{{version}}
支持的最高版本：{{maxSupportedVersion}}`,
    },
  },
};
