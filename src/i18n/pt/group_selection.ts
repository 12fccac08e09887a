export default {
  remote: 'Controle remoto',
  title: 'Escolher um grupo',
  scenelist_title: 'Escolher uma cena',
  switch: {
    default: 'Interruptor',
    no: 'Não conectado',
  },
  no_group: {
    found: 'Ainda não há grupos',
    found_description: 'Crie primeiro um grupo e depois escolha-o aqui.',
  },
  room_selection: {
    title: 'Escolher um cômodo',
    no_room: {
      title: 'Ainda não há cômodos',
      description: 'Crie primeiro um cômodo e depois escolha-o aqui.',
    },
  },
  device_selection: {
    title: 'Escolher dispositivos',
  },
  scene_selection: {
    no_scene: {
      title: 'Ainda não há cenas',
      description: 'Crie primeiro uma cena e depois escolha-a aqui.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Ainda não há dispositivos',
    },
  },
};
