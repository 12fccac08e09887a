/**
 * Simplified Chinese wording for the prompt to improve device connection settings.
 */
export default {
  title: '可以更快地连接',
  hint: '更新设备的连接设置，让它们反应更快、更可靠。',
  button: '优化网络',
};
