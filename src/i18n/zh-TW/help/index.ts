/*
 * Assembles the Traditional Chinese help section by joining its own headings and search texts with
 * six imported modules. Five of them are nested under their own names, while topics is merged into
 * the top level.
 */
import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

/**
 * The shorthand entries make paths such as trouble or setup the parents of the imported texts.
 * topics is spread last, so its keys sit beside title and search, and one with the same name as an
 * earlier key would replace it. Moving the spread upwards would reverse which side wins.
 */
export default {
  title: '幫助和使用手冊',
  general_title: '設定',
  network_title: 'Mesh功能',
  devices_title: 'Mesh設備',
  groups_title: '群組',
  app_title: 'Linvo Mesh應用程式',
  provisioning_title: '加入設備',
  faq_title: '常見問題',
  related_title: '延伸閱讀',
  search: {
    placeholder: '搜尋幫助',
    empty: {
      title: '找不到相關內容',
      description: '請換個詞試試，例如「開關」或「重置」。',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
