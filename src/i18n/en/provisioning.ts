export default {
  title: 'Provisioning {{deviceName}}',
  error_retry_button: 'Error retry button',
  connection_error: {
    title: 'Connection error',
    instructions: 'Instructions',
  },
  configuration_error: {
    title: 'Configuration error',
    instructions: 'Instructions',
    unconfigured: 'Unconfigured',
  },
  v3: {
    naming: {
      placeholder: 'Placeholder {{deviceDefaultName}}',
      unique_warning_label: 'Unique warning label',
    },
    room: {
      title: 'Room',
      button: 'Room',
    },
  },
  device: {
    notification_complete: 'Notification complete',
  },
  loading: {
    step_1: 'Step 1',
    step_2: 'Step 2',
    step_3: 'Step 3',
    abort_alert: {
      title: 'Abort alert',
      description: 'Abort alert',
    },
  },
  provisioning_error: {
    title: 'Provisioning error',
    instructions: 'Instructions',
  },
} as const;
