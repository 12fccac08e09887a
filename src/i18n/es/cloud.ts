/**
 * Covers the Spanish texts of the cloud account: signing in, registering, consent for other
 * applications, linked services and syncing networks. The `l` tags around the two consent
 * sentences in `registration` must stay as a pair, since they mark a span for whatever renders the
 * text. `service` is split by link state, and `client` takes the service name, so "Amazon Alexa"
 * gives "Vincular Amazon Alexa". In `network_state.update`, `info` is for a phone copy newer than
 * the cloud, `outdated` for a cloud copy changed by another phone. The minimum of 8 characters is
 * written into `too_short`, so a different limit needs a new text.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Orvanta Linvo Cloud conecta tu red a Internet por medio del Linvo Mesh Gateway: guarda copias de tus redes y usa asistentes de voz.',
    login_button: 'Iniciar sesión',
    register_button: 'Registrarse',
  },
  account: {
    email: 'Correo electrónico',
    password: 'Contraseña',
    logout: 'Cerrar sesión',
    delete: {
      default: 'Eliminar cuenta',
      info: 'Al eliminar tu cuenta se eliminan también todas las redes subidas.\n¿Seguro que quieres continuar?',
    },
  },
  login: {
    or_social: 'o',
    forgot_password: '¿Has olvidado la contraseña?',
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
      title: 'No se ha podido iniciar sesión.',
      network: 'No se puede acceder al servidor de Linvo Mesh Cloud.',
      internal: 'Se ha producido un error al iniciar sesión en Linvo Mesh Cloud.\nInténtalo más tarde.',
      invalid_credentials: 'Usuario o contraseña incorrectos.',
    },
  },
  registration: {
    terms: '<l>Acepto los términos y condiciones</l>',
    privacy: '<l>Acepto la política de privacidad</l>',
    title: 'Registro',
    info: 'Crea una cuenta de Linvo Mesh Cloud para controlar tus dispositivos con un Linvo Mesh Gateway',
    register: 'Registrarse',
    or_social: 'o',
    terms_title: 'Registrarse',
    already_have_account: 'Si ya tienes una cuenta, inicia sesión.',
    login_instead: 'Iniciar sesión',
    error_title: 'No se ha podido crear la cuenta',
    with: {
      google: 'Registrarse con Google',
      apple: 'Registrarse con Apple',
    },
    form_error: {
      already_registered: 'Ya existe una cuenta con este correo electrónico',
      not_a_valid_email: 'La dirección de correo no es válida',
      password: {
        too_short: 'La contraseña es demasiado corta (mín. 8 caracteres).',
        found_in_breach: 'Esta contraseña aparece en una filtración de datos y no se admite.',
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
      title: 'Autenticación de la cuenta',
    },
    consent: {
      title: 'Permiso para vincular la cuenta',
      info: 'Hola: la aplicación {{application}} quiere acceder a Linvo Mesh Cloud en tu nombre y necesita tu permiso para:',
      allow: 'Permitir',
      deny: 'Denegar',
      permissions: {
        offline: 'Renovar el acceso cuando caduque.',
        read: 'Leer el estado de tus dispositivos.',
        write: 'Cambiar el estado de tus dispositivos.',
        unknown: 'Permiso desconocido.',
      },
    },
    link: {
      title: 'Vinculación de la cuenta',
      failed: 'No se ha podido vincular',
      success: 'Cuenta vinculada',
      back: 'Volver',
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
      outdated:
        'Otro teléfono ha cambiado esta red en la nube. Descarga los cambios o vuelve a subir tu red para sustituirlos.',
    },
    delete: {
      title: '¿Eliminar {{name}} de la nube?',
      gateway:
        'El gateway de esta red perderá la conexión con la nube y el control por voz dejará de funcionar.',
      text: 'Esta versión de la red no está en este teléfono. Se eliminará para siempre.',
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
    failed: 'No se ha podido verificar la cuenta',
    title: 'Verificación de la cuenta',
    code: 'Código',
    verify: 'Verificar',
    hint: 'Hemos enviado un código a tu correo. Introduce el código o abre el enlace del mensaje.',
  },
  failure: {
    offline: 'No se puede acceder a Linvo Mesh Cloud. Comprueba tu conexión a Internet e inténtalo de nuevo.',
    other: 'No ha funcionado. Inténtalo más tarde.',
    session_ended: 'Vuelve a iniciar sesión.',
  },
};
