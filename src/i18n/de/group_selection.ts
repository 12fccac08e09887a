/**
 * Provides the German titles and empty-list texts for choosing a group, room, scene or devices.
 * For groups, rooms and scenes, the empty text tells the user to create one first and then come
 * back to select it, while the empty device list has just a title. Article and pronoun follow the
 * noun's gender, "einen Raum ... ihn" but "eine Gruppe ... sie", so these sentences cannot be
 * merged into one with a placeholder.
 */
export default {
  remote: 'Fernbedienung',
  title: 'Gruppe auswählen',
  scenelist_title: 'Szene auswählen',
  switch: {
    default: 'Schalter',
    no: 'Nicht verbunden',
  },
  no_group: {
    found: 'Noch keine Gruppen',
    found_description: 'Erstellen Sie zuerst eine Gruppe und wählen Sie sie dann hier aus.',
  },
  room_selection: {
    title: 'Raum auswählen',
    no_room: {
      title: 'Noch keine Räume',
      description: 'Erstellen Sie zuerst einen Raum und wählen Sie ihn dann hier aus.',
    },
  },
  device_selection: {
    title: 'Geräte auswählen',
  },
  scene_selection: {
    no_scene: {
      title: 'Noch keine Szenen',
      description: 'Erstellen Sie zuerst eine Szene und wählen Sie sie dann hier aus.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Noch keine Geräte',
    },
  },
};
