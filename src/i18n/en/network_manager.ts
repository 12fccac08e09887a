export default {
  activate_button_label: 'Activate button label',
  export_popup_label: 'Export popup label',
  active_label: 'Active label',
  local: 'Local',
  archived: 'Archived',
  reset: {
    button_label: 'Button label',
    alert: {
      title: 'Alert',
      description: 'Alert',
    },
  },
  device: {
    update: {
      device_button: 'Device button',
    },
  },
  empty: {
    placeholder: 'Placeholder',
  },
  options: {
    create: {
      title: 'Create',
      description: 'Create',
    },
    import: {
      title: 'Import',
      description: 'Import',
    },
    scan: {
      title: 'Scan',
      description: 'Scan',
    },
    synchronize: {
      title: 'Synchronize',
      description: 'Synchronize',
    },
  },
  rooms: {
    common: 'Common',
    others: 'Others',
    custom: {
      title: 'Custom',
      create: 'Create',
    },
  },
  create: {
    button: 'Create',
    success_description: 'Success description',
  },
} as const;
