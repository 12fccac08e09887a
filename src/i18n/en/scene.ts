export default {
  subtitle: 'Scene {{deviceCount}}',
  management: {
    create: 'Create',
    name_placeholder: 'Name placeholder',
    settings_name: 'Settings name',
    loading: {
      step_1: 'Step 1',
      step_2: 'Step 2',
      step_3: 'Step 3',
      step_deleting: 'Step deleting',
      success: {
        title: 'Success',
      },
      abort_alert: {
        title: 'Abort alert',
        description: 'Abort alert',
      },
      unreachable: {
        no_connection: 'No connection',
        info: 'Unreachable',
      },
      creating: {
        title: 'Creating',
        success_subtitle: 'Success subtitle',
        unfinished: 'Unfinished',
      },
      updating: {
        title: 'Updating',
        success_subtitle: 'Success subtitle',
        unfinished: 'Unfinished',
      },
      deleting: {
        title: 'Deleting',
        success_subtitle: 'Success subtitle',
        unfinished: 'Unfinished',
      },
    },
    device: {
      limit: 'Limit',
    },
    task: {
      adding: 'Adding {{deviceName}}',
      deleting: 'Deleting {{deviceName}}',
    },
  },
} as const;
