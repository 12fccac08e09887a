export default {
  remote: 'Télécommande',
  title: 'Choisir un groupe',
  scenelist_title: 'Choisir une scène',
  switch: {
    default: 'Interrupteur',
    no: 'Non connecté',
  },
  no_group: {
    found: 'Pas encore de groupes',
    found_description: "Créez d'abord un groupe, puis choisissez-le ici.",
  },
  room_selection: {
    title: 'Choisir une pièce',
    no_room: {
      title: 'Pas encore de pièces',
      description: "Créez d'abord une pièce, puis choisissez-la ici.",
    },
  },
  device_selection: {
    title: 'Choisir des appareils',
  },
  scene_selection: {
    no_scene: {
      title: 'Pas encore de scènes',
      description: "Créez d'abord une scène, puis choisissez-la ici.",
    },
  },
  devices_selection: {
    no_devices: {
      title: "Pas encore d'appareils",
    },
  },
};
