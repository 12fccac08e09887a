/*
 * Assembles the Korean help texts by joining its own headings and search messages with the content
 * of sibling modules. Most modules stay nested under their own name, whereas the entries of
 * `topics` are lifted to the top level.
 */
import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

/**
 * `topics` is spread last, so at run time an entry there named like an earlier key, for example
 * `search` or `setup`, would replace it. Check the keys above before adding a topic.
 */
export default {
  title: '도움말 및 사용 설명서',
  general_title: '설치',
  network_title: '메시 기능',
  devices_title: '메시 장치',
  groups_title: '그룹',
  app_title: 'Linvo Mesh 앱',
  provisioning_title: '장치 추가',
  faq_title: '자주 묻는 질문',
  related_title: '더 읽어 보기',
  search: {
    placeholder: '도움말 검색',
    empty: {
      title: '검색 결과 없음',
      description: '"스위치"나 "초기화" 같은 다른 단어로 검색해 보세요.',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
