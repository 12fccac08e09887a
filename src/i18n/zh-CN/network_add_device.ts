/**
 * Simplified Chinese wording for scanning for new devices, including how to wake sleeping ones and
 * reset used ones.
 */
export default {
  title: '添加设备',
  tip: '提示',
  tip_description: '应用程序只能找到已通电且尚未加入网络的设备。您的设备以前使用过吗？请先重置它。',
  asleep: '找不到开关或传感器？按一下它的任意按键，或在它前面挥动手，即可唤醒。',
  scanning: {
    environment: '正在搜索附近的设备...',
    empty: '未找到新设备',
    empty_placeholder: {
      description: '未找到设备',
      button: '重新搜索',
    },
  },
};
