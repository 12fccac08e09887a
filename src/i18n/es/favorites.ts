export default {
  title: 'Favoritos',
  save_button: 'Listo',
  filter: {
    all: 'Todo',
    scenes: 'Escenas',
    groups: 'Grupos',
    devices: 'Dispositivos',
  },
  colors: {
    add: 'Añadir color',
    manage: 'Gestionar colores',
  },
};
