/*
 * Assembles the Japanese help texts: headings and search wording are written here, and the rest is
 * merged in from sibling modules.
 */
import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

/**
 * Five modules stay nested under their own names, while topics is spread last, so its keys land at
 * the top level and would replace an equal key such as title.
 */
export default {
  title: 'ヘルプと使い方',
  general_title: '設置',
  network_title: 'メッシュの機能',
  devices_title: 'メッシュデバイス',
  groups_title: 'グループ',
  app_title: 'Linvo Meshアプリ',
  provisioning_title: 'デバイスの追加',
  faq_title: 'よくある質問',
  related_title: '関連ページ',
  search: {
    placeholder: 'ヘルプを検索',
    empty: {
      title: '見つかりません',
      description: '「スイッチ」や「リセット」など、別の言葉でお試しください。',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
