export default {
  title: 'Room',
  management: {
    title: 'Management',
    create: 'Create',
    add: 'Add',
    name_placeholder: 'Name placeholder',
    empty_placeholder: 'Empty placeholder',
  },
  create: {
    button_title: 'Button title',
  },
  delete: {
    title: 'Delete {{roomName}}',
    description: 'Delete',
    abort_alert: {
      title: 'Abort alert',
      description: 'Abort alert',
    },
    progress: {
      prepare: 'Prepare',
      remove: {
        group: 'Group',
      },
    },
    success: {
      description: 'Success',
    },
  },
  move: {
    title: 'Move',
    select_all: 'Select all',
    deselect_all: 'Deselect all',
    move_to: 'Move to',
    progress: {
      title: 'Progress',
      step1: 'Step1',
      step2: 'Step2 {{name}}',
      step3: 'Step3 {{name}}',
    },
    success: {
      title: 'Success',
      subtitle: 'Success',
    },
    error: {
      title: 'Error',
      subtitle: 'Error',
      device_subtitle: 'Device subtitle',
    },
    problems: {
      deleting: 'Deleting',
    },
  },
} as const;
