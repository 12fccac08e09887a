/**
 * Supplies the Danish text for managing favourites: a title, a button to finish, filter labels for
 * scenes, groups and devices, and two colour actions. No string takes a value, so each can be
 * shown as it stands.
 */
export default {
  title: 'Favoritter',
  save_button: 'Færdig',
  filter: {
    all: 'Alle',
    scenes: 'Scenarier',
    groups: 'Grupper',
    devices: 'Enheder',
  },
  colors: {
    add: 'Tilføj farve',
    manage: 'Administrer farver',
  },
};
