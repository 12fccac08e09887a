export default {
  title: 'Room',
  management: {
    title: 'My rooms',
    create: 'Create room',
    add: 'Add room',
    name_placeholder: 'Room name',
    empty_placeholder: 'This room is empty',
  },
  create: {
    button_title: 'Create room',
  },
  delete: {
    title: 'Delete {{roomName}}',
    question: 'Delete {{roomName}}?',
    description:
      'The room will be deleted for good. If there are devices in it, you choose another room for them first.',
    abort_alert: {
      title: 'Please wait',
      description:
        'The app is still updating your devices. Wait until this is finished and keep the app open.',
    },
    progress: {
      prepare: 'Preparing',
      remove: {
        group: 'Deleting the room',
      },
    },
    success: {
      description: 'The room has been deleted',
    },
  },
  move: {
    title: 'Move devices',
    select_all: 'Select all',
    deselect_all: 'Deselect all',
    move_to: 'Move to',
    progress: {
      title: 'Moving devices',
      step1: 'Preparing the move',
      step2: 'Leaving {{name}}',
      step3: 'Joining {{name}}',
    },
    success: {
      title: 'Mission completed!',
      subtitle: 'The devices are in their new room',
    },
    error: {
      title: 'Devices not moved',
      subtitle: 'The devices could not be moved. Please try again.',
      device_subtitle: 'Not fully in this room yet',
    },
    problems: {
      deleting: "Some devices haven't left this room yet",
    },
  },
} as const;
