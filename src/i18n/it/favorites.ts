export default {
  title: 'Preferiti',
  save_button: 'Fatto',
  filter: {
    all: 'Tutto',
    scenes: 'Scene',
    groups: 'Gruppi',
    devices: 'Dispositivi',
  },
  colors: {
    add: 'Aggiungi colore',
    manage: 'Gestisci colori',
  },
};
