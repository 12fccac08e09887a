/**
 * Offers faster connections in Traditional Chinese, with a title, a short reason and a button
 * label.
 */
export default {
  title: '可以連得更快',
  hint: '更新設備的連線設定，讓它們反應更快、更穩定。',
  button: '最佳化網路',
};
