/**
 * Simplified Chinese wording for favorites, their type filters and color management.
 */
export default {
  title: '收藏',
  save_button: '完成',
  filter: {
    all: '全部',
    scenes: '场景',
    groups: '组',
    devices: '设备',
  },
  colors: {
    add: '添加颜色',
    manage: '管理颜色',
  },
};
