/**
 * Supplies the English texts for locking the app with a PIN and unlocking it again. Locking asks
 * for the PIN twice through set and repeat, and mismatch sends the user back to the start.
 * Unlocking asks once, with error inviting a retry. The alert offers a way to the settings when
 * rights are missing.
 */
export default {
  settings: {
    kiosk: {
      title: 'with PIN',
    },
    pin: {
      entry: {
        error: 'Wrong PIN. Please retry.',
        mismatch: 'The two PINs are different. Please start again.',
      },
      unlock: {
        title: 'Unlock',
        description: 'Input PIN to unlock administrator rights',
      },
      lock: {
        title: {
          set: 'Set PIN',
          repeat: 'Repeat PIN',
        },
        description: {
          set: 'Create a PIN that will be required to unlock the app again.',
          repeat: 'Re-enter your PIN.',
        },
      },
    },
    info: {
      description:
        'Locked mode protects your network from unwanted changes and only offers functions to control your devices',
      header: 'Lock',
      activate: 'Activate',
    },
  },
  alert: {
    title: 'Missing rights',
    description: 'Do you want to gain unlock rights?',
    button: {
      cancel: 'Cancel',
      go_to_settings: 'Settings',
    },
  },
} as const;
