/**
 * Contains the Russian texts for naming, optimizing, archiving and forgetting a network, and for
 * its firmware and transmission settings. Forgetting removes the network from this phone, so the
 * extended text advises sharing it first; the only network cannot be forgotten until another is
 * added, and after a read error it stays on the phone. The leading space in suggestion_back
 * belongs to the text: without it the bracket would touch the word before it, as in "Дом(сеть)".
 * Transmissions and relayed repeats are separate settings, each with its own count and interval,
 * so {{transmitCount}} and {{relayCount}} must not be swapped.
 */
export default {
  suggestions: 'Варианты',
  new_title: 'Новая сеть',
  suggestion_back: ' (сеть)',
  forget_button: 'Забыть сеть',
  forget: {
    only_one: 'Это единственная сеть на этом телефоне. Сначала добавьте другую.',
    title: 'Забыть сеть?',
    description: 'Сеть будет удалена с этого телефона.',
    success: 'Сеть удалена с этого телефона',
    error: {
      title: 'Сеть не удалена',
      description: 'Не удалось прочитать сеть, она осталась на этом телефоне. Повторите попытку.',
    },
    description_extended:
      'Если забыть сеть «{{name}}», она исчезнет с этого телефона, и вы больше не сможете управлять ее устройствами. Чтобы сохранить ее, сначала поделитесь ею.',
    button: {
      cancel: 'Отмена',
      confirm: 'Забыть',
    },
  },
  firmware_section: {
    title: 'Версия прошивки',
    some: {
      outdated: 'Некоторым устройствам нужно обновление',
      outdated_description: 'Обновите их до версии {{version}}, чтобы пользоваться всеми функциями',
    },
    all_updated: {
      title: 'Все устройства обновлены',
      description: 'У вас Orvanta Linvo Mesh версии {{version}}',
    },
  },
  assistant: {
    section_title: 'Помощник по оптимизации',
    done: {
      title: 'Ваша сеть оптимизирована',
      hint: 'Улучшать больше нечего',
    },
    optimize: {
      title: 'Оптимизируйте сеть',
      hint: 'Есть лучшие настройки связи',
      button: 'Оптимизировать',
    },
  },
  manual: {
    bootloader_update_title: 'Обновить базовую прошивку устройств',
    resettable_title: 'Найти устройства, которые можно сбросить',
    update_title: 'Найти устройства в режиме обновления',
  },
  input: {
    name_label: 'Название сети',
    location: {
      label: 'Место',
      placeholder: 'Например, Дом',
    },
  },
  transmit: {
    count: 'Передачи в сети: {{transmitCount}}',
    interval: 'Интервал передач в сети: {{interval}}',
    button: 'Задать передачу в сети',
  },
  relay: {
    count: 'Повторные пересылки: {{relayCount}}',
    interval: 'Интервал повторных пересылок: {{interval}}',
    button: 'Задать пересылку',
  },
  archive: {
    title: 'Архивировать',
  },
  unarchive: {
    title: 'Вернуть из архива',
  },
};
