/**
 * Holds the Traditional Chinese text that says the network is being configured.
 */
export default {
  loading: '正在配置網路',
};
