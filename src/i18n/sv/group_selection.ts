export default {
  remote: 'Fjärrkontroll',
  title: 'Välj en grupp',
  scenelist_title: 'Välj en scen',
  switch: {
    default: 'Brytare',
    no: 'Inte ansluten',
  },
  no_group: {
    found: 'Inga grupper än',
    found_description: 'Skapa först en grupp och välj den sedan här.',
  },
  room_selection: {
    title: 'Välj ett rum',
    no_room: {
      title: 'Inga rum än',
      description: 'Skapa först ett rum och välj det sedan här.',
    },
  },
  device_selection: {
    title: 'Välj enheter',
  },
  scene_selection: {
    no_scene: {
      title: 'Inga scener än',
      description: 'Skapa först en scen och välj den sedan här.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Inga enheter än',
    },
  },
};
