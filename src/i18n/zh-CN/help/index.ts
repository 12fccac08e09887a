/*
 * Gathers the Simplified Chinese help texts into one object, adding section titles and search
 * wording to the imported topic modules.
 */
import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

/**
 * Five modules stay nested under their own key, while `topics` is spread into the top level. Being
 * last, it would override an earlier key of the same name.
 */
export default {
  title: '帮助和用户手册',
  general_title: '设置',
  network_title: 'Mesh功能',
  devices_title: 'Mesh设备',
  groups_title: '组',
  app_title: 'Linvo Mesh应用程序',
  provisioning_title: '添加设备',
  faq_title: '常见问题',
  related_title: '了解更多',
  search: {
    placeholder: '搜索帮助',
    empty: {
      title: '未找到内容',
      description: '请换一个词试试，例如“开关”或“重置”。',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
