/**
 * Simplified Chinese wording for adding a device to the network. Errors are split by stage:
 * connecting, joining the network and configuring, where a device may remain with its setup
 * incomplete. The connection checklist is a template literal whose dashes and line breaks are part
 * of the text. `returning` asks whether a device reappearing with a new identity belongs to the
 * user; one answer covers all devices reappearing now, and yes hands over the network's keys.
 */
export default {
  title: '正在添加{{deviceName}}',
  error_retry_button: '重试',
  connection_error: {
    title: '连接错误',
    instructions: `请检查：
- 手机是否靠近设备？请保持不动。
- 设备是否已通电？
- 设备由电池供电？请按任意按键将其唤醒。
- 设备的LED是否有规律地闪烁？`,
  },
  configuration_error: {
    title: '配置错误',
    instructions: '无法完成设置，请重试。如果仍不行，请重置设备。',
    unconfigured: '此设备的设置未完成。请重试或删除设备。',
  },
  v3: {
    naming: {
      placeholder: '{{deviceDefaultName}}的名称',
      unique_warning_label: '已有同名设备',
    },
    room: {
      title: '选择房间',
      button: '添加到网络',
    },
  },
  device: {
    notification_complete: '设备已添加',
  },
  loading: {
    step_1: '正在连接设备',
    step_2: '正在获取设备信息',
    step_3: '正在配置设备',
    abort_alert: {
      title: '请稍候',
      description: '如果现在停止，设备可能无法使用。请等待完成，并保持应用程序打开。',
    },
  },
  provisioning_error: {
    title: '设备未添加',
    instructions: '无法将设备添加到您的网络。请将手机靠近设备后重试。如果仍不行，请重置设备。',
  },
  returning: {
    title: '这是您的设备吗？',
    description:
      '{{deviceName}}似乎重新出现了，但标识是新的。只有在附近没有其他人正在设置设备时，才回答“是”：它将获得您网络的密钥。您的回答适用于现在重新出现的所有设备。',
    own: '是的，是我的',
    foreign: '否',
    waiting: '等待您的回答',
    waiting_hint: '设备可能已重新出现。请确认它是不是您的，以便应用程序继续。',
  },
};
