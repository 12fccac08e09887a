/**
 * Labels the favourites page in Traditional Chinese, with filter names for scenes, groups and
 * devices plus colour actions.
 */
export default {
  title: '最愛',
  save_button: '完成',
  filter: {
    all: '全部',
    scenes: '場景',
    groups: '群組',
    devices: '設備',
  },
  colors: {
    add: '加入顏色',
    manage: '管理顏色',
  },
};
