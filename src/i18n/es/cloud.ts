export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud conecta tu red a Internet por medio del Linvo Mesh Gateway: guarda copias de tus redes y usa asistentes de voz.',
    login_button: 'Iniciar sesión',
    register_button: 'Registrarse',
  },
  account: {
    email: 'Email',
    password: 'Password',
    logout: 'Logout',
    delete: {
      default: 'Eliminar cuenta',
      info: 'Deleting your account will delete all uploaded networks.\n Are you sure you want to continue.',
    },
  },
  login: {
    or_social: 'o',
    forgot_password: 'Forgot password?',
    email: {
      title: 'Correo electrónico',
      placeholder: 'Correo electrónico',
      invalid: 'La dirección de correo no es válida',
    },
    with: {
      google: 'Iniciar sesión con Google',
      apple: 'Iniciar sesión con Apple',
    },
    password: {
      title: 'Contraseña',
      login_button: 'Iniciar sesión',
    },
    error: {
      title: 'Failed to login.',
      network: 'Could not reach the linvo-mesh cloud server.',
      internal: 'There was an error logging into the  linvo-mesh cloud server.\nPlease try again later.',
      invalid_credentials: 'Wrong username or password.',
    },
  },
  registration: {
    terms: '<l>Accepto los términos de condiciones</l>',
    privacy: '<l>Accepto los términos de privacidad</l>',
    title: 'Registration',
    info: 'Create a Linvo Mesh Cloud account in order to control your devices with a Linvo Mesh Gateway',
    register: 'Register',
    or_social: 'o',
    terms_title: 'Registrarse',
    already_have_account: 'If you already have an account, log in instead.',
    login_instead: 'Login instead',
    error_title: 'Registration failed',
    with: {
      google: 'Registrarse con Google',
      apple: 'Registrarse con Apple',
    },
    form_error: {
      already_registered: 'An account with this Email is already registered',
      not_a_valid_email: 'The provided address is not a valid email address',
      password: {
        too_short: 'The password is too short (min. 8 characters).',
        found_in_breach: 'The password has been found in a data breach and is not allowed.',
        too_similar: 'La contraseña se parece demasiado a la dirección de correo.',
      },
    },
  },
  overview: {
    title: 'Cuenta Linvo Cloud',
    account_settings: 'Ajustes de la cuenta',
    backup_and_sync: 'Redes sincronizadas',
    connected_services: 'Servicios conectados',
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
    title: 'Copia y sincronización',
    none: 'Aún no has subido ninguna red a tu cuenta.',
    no_networks: 'Aún no has subido ninguna red a tu cuenta.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Servicios conectados',
      no_linked: 'No hay servicios vinculados a tu cuenta.',
    },
  },
  service: {
    linked: '{{client}} está vinculado',
    linked_alexa: 'Crea rutinas y controla tus dispositivos y escenas con la voz.',
    not: {
      linked: '{{client}} no está vinculado',
      linked_alexa:
        'Conecta tus dispositivos con el asistente virtual Amazon Alexa. Crea rutinas y controla tus dispositivos con la voz.\n\nNecesitas una cuenta de Amazon y la app Alexa.',
    },
    button: {
      linked: 'Desactivar {{client}}',
      not_linked: 'Vincular {{client}}',
    },
  },
  network_state: {
    uploading: 'Subiendo...',
    downloading: 'Descargando...',
    deleting: 'Eliminando la red...',
    update: {
      title: 'Guardar los cambios',
      info: 'La red de este teléfono es más reciente que la de la nube.',
      upload: 'Subir a la nube',
    },
    download: 'Descargar al teléfono',
  },
  password_update: {
    title: 'Cambiar contraseña',
    current_password: 'Contraseña actual',
    new_password: 'Contraseña nueva',
    updated: 'Contraseña cambiada',
    update: 'Cambiar',
    error: 'Usuario o contraseña incorrectos',
  },
  verification: {
    title: 'Verificación de la cuenta',
    code: 'Código',
    verify: 'Verificar',
    hint: 'Hemos enviado un código a tu correo. Introduce el código o abre el enlace del mensaje.',
  },
  failure: {
    offline: 'No se puede acceder a Linvo Mesh Cloud. Comprueba tu conexión a Internet e inténtalo de nuevo.',
    other: 'No ha funcionado. Inténtalo más tarde.',
    session_ended: 'Vuelve a iniciar sesión.',
    duplicate: 'Esta red ya está en tu teléfono.',
  },
};
