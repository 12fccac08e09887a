/**
 * Gives the German labels for the favourites screen, its filter by scenes, groups or devices, and
 * its colour management.
 */
export default {
  title: 'Favoriten',
  save_button: 'Fertig',
  filter: {
    all: 'Alle',
    scenes: 'Szenen',
    groups: 'Gruppen',
    devices: 'Geräte',
  },
  colors: {
    add: 'Farbe hinzufügen',
    manage: 'Farben verwalten',
  },
};
