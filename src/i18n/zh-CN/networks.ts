/**
 * Simplified Chinese wording shown while a network is being configured.
 */
export default {
  loading: '正在配置网络',
};
