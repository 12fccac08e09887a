export default {
  title: 'Favoritos',
  save_button: 'Concluído',
  filter: {
    all: 'Tudo',
    scenes: 'Cenas',
    groups: 'Grupos',
    devices: 'Dispositivos',
  },
  colors: {
    add: 'Adicionar cor',
    manage: 'Gerenciar cores',
  },
};
