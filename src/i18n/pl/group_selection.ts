export default {
  remote: 'Pilot',
  title: 'Wybierz grupę',
  scenelist_title: 'Wybierz scenę',
  switch: {
    default: 'Włącznik',
    no: 'Niepołączony',
  },
  no_group: {
    found: 'Nie ma jeszcze grup',
    found_description: 'Najpierw utwórz grupę, a potem wybierz ją tutaj.',
  },
  room_selection: {
    title: 'Wybierz pomieszczenie',
    no_room: {
      title: 'Nie ma jeszcze pomieszczeń',
      description: 'Najpierw utwórz pomieszczenie, a potem wybierz je tutaj.',
    },
  },
  device_selection: {
    title: 'Wybierz urządzenia',
  },
  scene_selection: {
    no_scene: {
      title: 'Nie ma jeszcze scen',
      description: 'Najpierw utwórz scenę, a potem wybierz ją tutaj.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Nie ma jeszcze urządzeń',
    },
  },
};
