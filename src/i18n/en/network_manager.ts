export default {
  activate_button_label: 'Activate',
  export_popup_label: 'Share network',
  active_label: 'Active',
  local: 'My networks',
  archived: 'Archived networks',
  reset: {
    button_label: 'Reset app',
    alert: {
      title: 'Reset the app?',
      description:
        "All networks on this phone will be deleted. This can't be undone. To keep a network, share it first.",
    },
  },
  device: {
    update: {
      device_button: 'Update devices',
    },
  },
  empty: {
    placeholder: 'No networks yet',
  },
  options: {
    create: {
      title: 'Create network',
      description: 'Start with a new network',
    },
    import: {
      title: 'Import network',
      description: 'Open a .linvo file',
    },
    scan: {
      title: 'Scan QR code',
      description: 'Download a prepared network',
    },
    synchronize: {
      title: 'Synchronize network',
      description: 'Load a network from the cloud',
    },
  },
  rooms: {
    common: 'Common rooms',
    others: 'Other rooms',
    custom: {
      title: 'Your own rooms',
      create: 'Add your own room',
    },
  },
  create: {
    button: 'Create network',
    success_description: 'Your network is ready. Now add your first device.',
    error: {
      title: 'Network not created',
      description: 'Your phone could not store the network. Free up some space, then try again.',
    },
  },
  share_error: {
    title: 'Network not shared',
    description: 'The file could not be shared. Free up some space on your phone, then try again.',
  },
  open_error: {
    title: 'Network not opened',
    description:
      'This network could not be read. If somebody has shared it with you or you have a file of it, import it again.',
  },
} as const;
