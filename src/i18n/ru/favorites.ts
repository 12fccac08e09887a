/**
 * Labels the favourites screen in Russian, where the filter texts narrow the list to scenes,
 * groups or devices and all lifts that limit.
 */
export default {
  title: 'Избранное',
  save_button: 'Готово',
  filter: {
    all: 'Все',
    scenes: 'Сцены',
    groups: 'Группы',
    devices: 'Устройства',
  },
  colors: {
    add: 'Добавить цвет',
    manage: 'Управление цветами',
  },
};
