/**
 * Holds the English messages for creating, editing and deleting groups. Creating and deleting each
 * have their own warning for leaving too early, since one speaks of saving to the devices and the
 * other of removing from them. The progress texts for a deletion name the devices' removal
 * separately from that of the group itself. `device_count` puts the number after a colon, so one
 * form fits any count: 1 gives "Devices: 1" and 5 gives "Devices: 5".
 */
export default {
  naming_button_next: 'Next',
  edition_success: 'The group has been saved',
  image_selection_title: 'Choose a picture',
  device_count: 'Devices: {{deviceCount}}',
  settings_controls: {
    on: 'On',
    off: 'Off',
  },
  creation: {
    success: 'The group is ready to use',
    success_title: 'Mission completed!',
    loading_abort_alert_description:
      'The group is still being saved to its devices. Please wait until this is finished and keep the app open.',
    unreachable: {
      no_connection: 'Devices unreachable',
      info: "Some devices don't answer. Make sure that they have power and that you are close to them.",
    },
  },
  deletion: {
    title: 'Deleting group',
    success: 'The group has been deleted',
    success_title: 'Mission completed!',
    loading_abort_alert_description:
      'The group is still being removed from its devices. Please wait until this is finished and keep the app open.',
    progress: {
      prepare: 'Preparing',
      remove: {
        devices: 'Removing the devices from the group',
        group: 'Deleting the group',
      },
    },
  },
  problems: {
    processing: 'Some devices missed a change',
  },
  existing: {
    title: 'This group already exists',
    description: 'You have a group with exactly these devices. Do you want to use it?',
    create: 'Create new group',
    connect: 'Use this group',
  },
} as const;
