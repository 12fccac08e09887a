export default {
  naming_button_next: 'Naming button next',
  edition_success: 'Edition success',
  image_selection_title: 'Image selection title',
  device_count: 'Device count {{deviceCount}}',
  settings_controls: {
    on: 'On',
    off: 'Off',
  },
  creation: {
    success: 'Success',
    success_title: 'Success title',
    loading_abort_alert_description: 'Loading abort alert description',
    unreachable: {
      no_connection: 'No connection',
      info: 'Unreachable',
    },
  },
  deletion: {
    title: 'Deletion',
    success: 'Success',
    success_title: 'Success title',
    loading_abort_alert_description: 'Loading abort alert description',
    progress: {
      prepare: 'Prepare',
      remove: {
        devices: 'Devices',
        group: 'Group',
      },
    },
  },
  problems: {
    processing: 'Processing',
  },
  existing: {
    title: 'Existing',
    description: 'Existing',
    create: 'Create',
    connect: 'Connect',
  },
} as const;
