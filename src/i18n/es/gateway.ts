export default {
  fully_configured: 'Tu gateway está conectado a la nube',
  network_configuration: {
    title: 'Conectar a Internet',
    info: 'Conecta el gateway a tu router con un cable Ethernet',
    use_wifi: 'Usar WiFi',
  },
  cloud: {
    settings_button: 'Ajustes de la nube',
    connect: {
      info: 'Conecta tu gateway a la nube para tener una copia segura de tu red y controlarla con la voz por medio de Alexa',
      button: 'Conectar a la nube',
    },
  },
  link: {
    alexa: 'Vincular skill de Alexa',
    alexa_info:
      'Controla tus dispositivos con la voz y en rutinas de Alexa. Necesitas una cuenta de Amazon y la app Alexa.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Otra red',
    },
    password: {
      title: 'Contraseña de WiFi',
      placeholder: 'Contraseña',
      button_connect: 'Conectar',
    },
    custom: {
      title: 'Otra red',
      ssid_placeholder: 'Nombre de la red',
    },
    connection: {
      title: 'Conectando al WiFi',
      info: 'Tu gateway se está conectando a la red WiFi',
    },
    timeout: {
      title: 'Sin conexión a la red WiFi',
      subtitle: 'Comprueba la contraseña de la red e inténtalo de nuevo.',
      retry: 'Reintentar',
    },
  },
  not_logged_in: {
    title: 'Conectar a la nube',
    info: '¡Ya casi está!\nConecta tu gateway a Linvo Cloud para tener copias seguras y control por voz.',
    button: 'Conectar a la nube',
  },
  elsewhere:
    'Si este gateway está conectado a otra cuenta, esa cuenta lo perderá cuando lo conectes a la tuya.',
  configuring: {
    title: 'Conectando a la nube',
    info: 'Tu gateway se está conectando a la nube',
  },
  configuration_success: {
    title: '¡Misión cumplida!',
    info: 'Tu gateway está configurado y listo para usar',
  },
  mqtt: {
    saved: { title: 'Guardado', description: 'Los ajustes de MQTT se han guardado' },
    menu: 'Configurar MQTT',
    title: 'Ajustes de MQTT',
    delete_settings: 'Eliminar ajustes',
    delete: {
      title: '¿Eliminar los ajustes de MQTT?',
      text: 'La app olvida estos ajustes y certificados. El gateway los sigue usando hasta que guardes otros nuevos.',
    },
    incomplete_login: 'Introduce el usuario y su contraseña',
    too_long: 'Este texto es demasiado largo para el gateway',
    url: 'URL de MQTT',
    root_topic: 'Topic raíz',
    client_id: 'ID de cliente',
    auth: 'Autenticación',
    username: 'Usuario',
    password: 'Contraseña',
    server_certificate: 'Certificado del servidor',
    upload_server_certificate: 'Subir certificado del servidor',
    client_certificate: 'Certificado del cliente',
    upload_client_certificate: 'Subir certificado del cliente',
    client_key: 'Clave del cliente',
    upload_client_key: 'Subir clave del cliente',
    upload: {
      progress: 'Subiendo archivo',
      success: {
        title: 'Archivo subido',
        description: 'El gateway ha recibido el archivo',
      },
      error: {
        title: 'Error al subir',
        description: 'El gateway no recibió el archivo. Inténtalo de nuevo.',
        unfit:
          'El gateway no puede usar este archivo. Elige un certificado o una clave en formato PEM, sin contraseña.',
        retry_button: 'Reintentar',
      },
    },
  },
};
