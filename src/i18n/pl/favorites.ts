export default {
  title: 'Ulubione',
  save_button: 'Gotowe',
  filter: {
    all: 'Wszystkie',
    scenes: 'Sceny',
    groups: 'Grupy',
    devices: 'Urządzenia',
  },
  colors: {
    add: 'Dodaj kolor',
    manage: 'Zarządzaj kolorami',
  },
};
