export default {
  qr: {
    loading_title: 'Loading title',
    success_description: 'Success description',
    permissions: {
      title: 'Permissions',
      description: 'Permissions',
      description_extension: 'Description extension',
    },
    scanner: {
      title: 'Scanner',
      invalid_url: 'Invalid url',
    },
    error: {
      download: {
        title: 'Download',
        subtitle: 'Download',
      },
      import: {
        title: 'Import',
        subtitle: 'Import',
      },
    },
    abort_alert: {
      title: 'Abort alert',
      description: 'Abort alert',
    },
  },
  incompatible_alert: {
    title: 'Incompatible alert',
    description: 'Incompatible alert',
    button: {
      update: 'Update',
      cancel: 'Cancel',
    },
  },
  import: {
    loading_title: 'Loading title',
    success_description: 'Success description',
  },
  replace_alert: {
    title: 'Replace alert',
    description: 'Replace alert',
    replace: 'Replace',
  },
  error: {
    version: {
      title: 'Version',
      subtitle: 'Version {{version}} {{maxSupportedVersion}}',
    },
  },
} as const;
