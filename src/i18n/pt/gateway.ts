export default {
  fully_configured: 'Seu gateway está conectado à nuvem',
  network_configuration: {
    title: 'Conectar à internet',
    info: 'Conecte o gateway ao roteador com um cabo Ethernet',
    use_wifi: 'Usar WiFi',
  },
  cloud: {
    settings_button: 'Configurações da nuvem',
    connect: {
      info: 'Conecte seu gateway à nuvem para ter um backup seguro da sua rede e controlá-la por voz com a Alexa',
      button: 'Conectar à nuvem',
    },
  },
  link: {
    alexa: 'Vincular skill da Alexa',
    alexa_info:
      'Controle seus dispositivos por voz e nas rotinas da Alexa. Você precisa de uma conta da Amazon e do aplicativo Alexa.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Outra rede',
    },
    password: {
      title: 'Senha do WiFi',
      placeholder: 'Senha',
      button_connect: 'Conectar',
    },
    custom: {
      title: 'Outra rede',
      ssid_placeholder: 'Nome da rede',
    },
    connection: {
      title: 'Conectando ao WiFi',
      info: 'Seu gateway está se conectando à rede WiFi',
    },
    timeout: {
      title: 'Sem conexão com a rede WiFi',
      subtitle: 'Verifique a senha da rede e tente novamente.',
      retry: 'Tentar novamente',
    },
  },
  not_logged_in: {
    title: 'Conectar à nuvem',
    info: 'Quase pronto!\nConecte seu gateway ao Linvo Cloud para ter backups seguros e controle por voz.',
    button: 'Conectar à nuvem',
  },
  elsewhere: 'Se este gateway estiver conectado a outra conta, ela o perderá quando você o conectar à sua.',
  configuring: {
    title: 'Conectando à nuvem',
    info: 'Seu gateway está sendo conectado à nuvem',
  },
  configuration_success: {
    title: 'Missão cumprida!',
    info: 'Seu gateway está configurado e pronto para usar',
  },
  mqtt: {
    saved: { title: 'Salvo', description: 'As configurações de MQTT foram salvas' },
    menu: 'Configurar MQTT',
    title: 'Configurações de MQTT',
    delete_settings: 'Excluir configurações',
    delete: {
      title: 'Excluir as configurações de MQTT?',
      text: 'O aplicativo esquece estas configurações e certificados. O gateway continua a usá-los até você salvar novos.',
    },
    incomplete_login: 'Digite o usuário e a senha dele',
    too_long: 'Este texto é longo demais para o gateway',
    url: 'URL do MQTT',
    root_topic: 'Tópico raiz',
    client_id: 'ID do cliente',
    auth: 'Autenticação',
    username: 'Usuário',
    password: 'Senha',
    server_certificate: 'Certificado do servidor',
    upload_server_certificate: 'Enviar certificado do servidor',
    client_certificate: 'Certificado do cliente',
    upload_client_certificate: 'Enviar certificado do cliente',
    client_key: 'Chave do cliente',
    upload_client_key: 'Enviar chave do cliente',
    upload: {
      progress: 'Enviando arquivo',
      success: {
        title: 'Arquivo enviado',
        description: 'O gateway recebeu o arquivo',
      },
      error: {
        title: 'Falha no envio',
        description: 'O gateway não recebeu o arquivo. Tente novamente.',
        unfit:
          'O gateway não consegue usar este arquivo. Escolha um certificado ou uma chave no formato PEM, sem senha.',
        retry_button: 'Tentar novamente',
      },
    },
  },
};
