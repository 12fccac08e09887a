/**
 * Provides the Simplified Chinese texts for resetting a device, from the power-cycle instructions
 * and confirmation to sending the command; not_sent asks the user to turn on Bluetooth and tap
 * again.
 */
export default {
  title: '重置设备',
  help: {
    title: '帮助',
    description:
      '请将设备断电后重新通电。设备在列表中停留至少三秒后，点按该设备。设备由电池供电？请按住其任意按键使其保持唤醒。',
    button_title: '了解更多',
  },
  question: {
    title: '重置{{deviceName}}？',
    text: '设备将退出其网络，并清除所有设置。',
  },
  sending: '正在向{{deviceName}}发送命令...',
  not_sent: '命令未发送。请开启蓝牙，然后再次点按设备。',
};
