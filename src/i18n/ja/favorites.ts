/**
 * Japanese labels for choosing favorites, filtered by scenes, groups or devices, and for adding
 * and managing colors.
 */
export default {
  title: 'お気に入り',
  save_button: '完了',
  filter: {
    all: 'すべて',
    scenes: 'シーン',
    groups: 'グループ',
    devices: 'デバイス',
  },
  colors: {
    add: 'カラーを追加',
    manage: 'カラーを管理',
  },
};
