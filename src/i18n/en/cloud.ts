/**
 * Supplies the English texts for the cloud account: login, registration, account linking, voice
 * services and network sync. The l tag pair in the two consent labels marks the words to be
 * linked, so a translation must keep both tags. In network_state.update, info means the phone
 * holds the newer copy, while outdated means another phone changed the cloud copy and uploading
 * again would replace those changes. Deleting warns separately about losing the gateway connection
 * and about a version that is not on this phone. The password message states a minimum of 8
 * characters, which must stay in step with the rule actually enforced.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud opens up new possibilities to connect your network to the internet to backup your networks and connect it to voice assistants with the help of the Linvo Mesh Gateway.',
    login_button: 'Login',
    register_button: 'Register',
  },
  account: {
    email: 'Email',
    password: 'Password',
    logout: 'Logout',
    delete: {
      default: 'Delete account',
      info: 'Deleting your account will delete all uploaded networks.\nAre you sure you want to continue?',
    },
  },
  login: {
    or_social: 'or',
    forgot_password: 'Forgot password?',
    email: {
      title: 'Email',
      placeholder: 'Email',
      invalid: 'Not a valid email address',
    },
    with: {
      google: 'Sign in with Google',
      apple: 'Sign in with Apple',
    },
    password: {
      title: 'Password',
      login_button: 'Login',
    },
    error: {
      title: 'Failed to login.',
      network: 'Could not reach the linvo-mesh cloud server.',
      internal: 'There was an error logging in to the Linvo Mesh Cloud server.\nPlease try again later.',
      invalid_credentials: 'Wrong username or password.',
    },
  },
  registration: {
    terms: 'I accept the <l>Terms and Conditions</l>',
    privacy: 'I accept the <l>Privacy Policy</l>',
    title: 'Registration',
    info: 'Create a Linvo Mesh Cloud account in order to control your devices with a Linvo Mesh Gateway',
    register: 'Register',
    or_social: 'or',
    terms_title: 'Register',
    already_have_account: 'If you already have an account, log in instead.',
    login_instead: 'Login instead',
    error_title: 'Registration failed',
    with: {
      google: 'Sign up with Google',
      apple: 'Sign up with Apple',
    },
    form_error: {
      already_registered: 'An account with this Email is already registered',
      not_a_valid_email: 'The provided address is not a valid email address',
      password: {
        too_short: 'The password is too short (min. 8 characters).',
        found_in_breach: 'The password has been found in a data breach and is not allowed.',
        too_similar: 'The password is too similar to the email address.',
      },
    },
  },
  overview: {
    title: 'Linvo Cloud Account',
    account_settings: 'Account settings',
    backup_and_sync: 'Synced networks',
    connected_services: 'Connected services',
  },
  oauth: {
    auth: {
      title: 'Account Authentication',
    },
    consent: {
      title: 'Account Linking Consent',
      info: 'Hi, application {{application}} wants to access the Linvo Mesh Cloud on your behalf and requires you to grant access to:',
      allow: 'Allow',
      deny: 'Deny',
      permissions: {
        offline: 'Renew access after expiry.',
        read: 'Read the state of your devices.',
        write: 'Change the state of your devices.',
        unknown: 'Unknown permission.',
      },
    },
    link: {
      title: 'Account Linking Status',
      failed: 'Linking failed',
      success: 'Account successfully linked',
      back: 'Go back',
    },
  },
  backup_settings: {
    title: 'Backup & sync',
    none: 'No networks uploaded to your account yet.',
    no_networks: 'No networks uploaded to your account yet.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Connected services',
      no_linked: 'There are no services linked to your account.',
    },
  },
  service: {
    linked: '{{client}} is linked',
    linked_alexa: 'Create automations and control your devices and scenes with voice commands.',
    not: {
      linked: '{{client}} is not linked',
      linked_alexa:
        'Connect your devices with the virtual assistant Amazon Alexa. Create automations and control your devices with voice commands.\n\nThis requires an account with Amazon and the installation of the Alexa app.',
    },
    button: {
      linked: 'Deactivate {{client}}',
      not_linked: 'Link {{client}}',
    },
  },
  network_state: {
    uploading: 'Uploading...',
    downloading: 'Downloading...',
    deleting: 'Deleting network...',
    update: {
      title: 'Back up changes',
      info: 'This local version of your cloud network is newer than the uploaded one.',
      upload: 'Upload to cloud',
      outdated:
        'Another phone has changed this network in the cloud. Download its changes, or upload again to replace them.',
    },
    delete: {
      title: 'Delete {{name}} from the cloud?',
      gateway:
        'The gateway of this network loses its connection to the cloud, and voice control stops working.',
      text: "This version of the network isn't on this phone. It will be deleted for good.",
    },
    download: 'Download to phone',
  },
  password_update: {
    title: 'Change password',
    current_password: 'Current password',
    new_password: 'New password',
    updated: 'Successfully updated',
    update: 'Update',
    error: 'Username or password wrong',
  },
  verification: {
    failed: 'Failed to verify account',
    title: 'Account verification',
    code: 'Code',
    verify: 'Verify',
    hint: 'We have sent a code to your email address. Enter the code, or open the link in the email.',
  },
  failure: {
    offline: "Linvo Mesh Cloud can't be reached. Check your internet connection and try again.",
    other: "That didn't work. Please try again later.",
    session_ended: 'Please log in again.',
  },
} as const;
