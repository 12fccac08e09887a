/*
 * Assembles the Russian help section from its own headings and search texts plus six topic
 * modules. Five modules stay under their own key, so their texts are reached through paths such as
 * setup or trouble, while the entries of topics are merged straight into the top level.
 */
import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

/**
 * The spread of topics comes last, so an entry there named like a key above, for example title or
 * search, would silently replace it. Keep new names in topics distinct from the headings and from
 * the five nested modules.
 */
export default {
  title: 'Помощь и руководство',
  general_title: 'Настройка',
  network_title: 'Функции сети Mesh',
  devices_title: 'Устройства Mesh',
  groups_title: 'Группы',
  app_title: 'Приложение Linvo Mesh',
  provisioning_title: 'Добавление устройств',
  faq_title: 'Частые вопросы',
  related_title: 'Читайте также',
  search: {
    placeholder: 'Поиск в помощи',
    empty: {
      title: 'Ничего не найдено',
      description: 'Попробуйте другое слово, например «выключатель» или «сброс».',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
