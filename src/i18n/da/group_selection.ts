/**
 * Supplies the Danish text for picking a group, scene, room or device, with a message for each
 * kind when there is nothing to pick. The empty messages differ in shape: no_room and no_scene
 * have a title and a description, no_group uses found and found_description, and no_devices has a
 * title alone, so one shared lookup pattern won't fit them. device_selection holds the picker's
 * title and devices_selection the empty message, and the one-letter difference between the keys
 * matters.
 */
export default {
  remote: 'Fjernbetjening',
  title: 'Vælg en gruppe',
  scenelist_title: 'Vælg et scenarie',
  switch: {
    default: 'Kontakt',
    no: 'Ikke forbundet',
  },
  no_group: {
    found: 'Ingen grupper endnu',
    found_description: 'Opret først en gruppe, og vælg den så her.',
  },
  room_selection: {
    title: 'Vælg et rum',
    no_room: {
      title: 'Ingen rum endnu',
      description: 'Opret først et rum, og vælg det så her.',
    },
  },
  device_selection: {
    title: 'Vælg enheder',
  },
  scene_selection: {
    no_scene: {
      title: 'Ingen scenarier endnu',
      description: 'Opret først et scenarie, og vælg det så her.',
    },
  },
  devices_selection: {
    no_devices: {
      title: 'Ingen enheder endnu',
    },
  },
};
