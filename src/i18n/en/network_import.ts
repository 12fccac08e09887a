export default {
  qr: {
    loading_title: 'Downloading network',
    success_description: 'Your network has been downloaded and is ready to use',
    permissions: {
      title: 'Camera access',
      description: 'The app needs your camera to scan the QR code of a network.',
      description_extension: 'You can change this at any time in the settings of your phone.',
    },
    scanner: {
      title: 'Scan network QR code',
      invalid_url: "This QR code doesn't hold a network. Please try another one.",
    },
    error: {
      download: {
        title: 'Download failed',
        subtitle: 'The network could not be downloaded. Check your internet connection and try again.',
      },
      import: {
        title: 'Import failed',
        subtitle: 'The network was not imported. Check the file or the QR code and try again.',
      },
    },
    abort_alert: {
      title: 'Please wait',
      description:
        'If you stop now, the network may become unusable. Wait until the import is finished and keep the app open.',
    },
  },
  incompatible_alert: {
    title: 'Network not supported',
    description: 'This network was made with a newer version of the app. Update the app to use it.',
    button: {
      update: 'Update app',
      cancel: 'Cancel',
    },
  },
  import: {
    loading_title: 'Importing network',
    unlock_description: 'The app is locked. Enter your PIN to import the network.',
    success_description: 'Your network has been imported and is ready to use',
    left_out:
      'Some of it could not be read and is missing. Devices in this list have to be reset before you can add them again:',
  },
  replace_alert: {
    title: 'Replace network?',
    description:
      'This network is on your phone already. If you replace it, all changes that you have made on this phone are lost.',
    missing:
      'This network is on your phone already, and only your phone knows: {{names}}.\nIf you combine both, this stays, and everything else is taken from the new network. If you replace the network, this is lost, and devices in this list have to be reset before you can add them again.',
    returning:
      'Deleted on your phone, but not in the new network: {{names}}.\nIf you replace the network, this comes back. If you combine both, it stays deleted.',
    ending: 'Lost in any case, because it needs a scene that was deleted in the new network: {{names}}.',
    clash:
      '{{here}} and {{there}} have the same address and would always act together. Choose Cancel, delete {{here}} on this phone, then open the file again.',
    left: "The new network says that these devices have been deleted or added again: {{names}}.\nIf that isn't true, choose Cancel, or your phone can no longer control them.",
    replace: 'Replace',
    combine: 'Combine',
  },
  error: {
    stranger: {
      title: 'This is another network',
      subtitle: "It says that it is {{name}}, but its keys don't fit your devices. {{name}} stays as it is.",
    },
    version: {
      title: 'Version not supported',
      subtitle: `This network was made with a newer version of the app. Update the app, then import it again.

Version of the network: {{version}}
Highest supported version: {{maxSupportedVersion}}`,
    },
  },
} as const;
