/**
 * Supplies the Portuguese texts for the cloud account, from sign-in and registration through
 * consent, linked services and network sync. Double braces mark values filled in at display time:
 * with client "Alexa", service.button.not_linked reads "Vincular Alexa". Keep those names
 * untranslated, and keep the <l> pairs around the terms and privacy texts. Button keys name the
 * current state, not the action, so button.linked says "Desativar". The eight-character password
 * minimum is fixed text and must follow any change to the rule. In network_state.update, info
 * covers a newer phone copy, while outdated covers a cloud copy changed by another phone, where
 * uploading overwrites those changes.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'O Orvanta Linvo Cloud conecta sua rede à internet com a ajuda do Linvo Mesh Gateway: faça backup das suas redes e use assistentes de voz.',
    login_button: 'Login',
    register_button: 'Registro',
  },
  account: {
    email: 'E-mail',
    password: 'Senha',
    logout: 'Sair',
    delete: {
      default: 'Excluir conta',
      info: 'Ao excluir sua conta, todas as redes enviadas também são excluídas. Tem certeza de que deseja continuar?',
    },
  },
  login: {
    or_social: 'ou',
    forgot_password: 'Esqueceu a senha?',
    email: {
      title: 'E-mail',
      placeholder: 'E-mail',
      invalid: 'Endereço de e-mail inválido',
    },
    with: {
      google: 'Entre com o Google',
      apple: 'Entre com a Apple',
    },
    password: {
      title: 'Senha',
      login_button: 'Login',
    },
    error: {
      title: 'Falha no login.',
      network: 'Não foi possível acessar o servidor de nuvem Linvo-Mesh.',
      internal:
        'Ocorreu um erro ao entrar no servidor de nuvem Linvo-Mesh. Por favor, tente novamente mais tarde.',
      invalid_credentials: 'Usuário ou senha incorretos.',
    },
  },
  registration: {
    terms: '<l>Eu aceito os termos e condições</l>',
    privacy: '<l>Eu aceito a política de privacidade</l>',
    title: 'Cadastro',
    info: 'Crie uma conta no Linvo Mesh Cloud para controlar seus dispositivos com um Linvo Mesh Gateway',
    register: 'Registro',
    or_social: 'ou',
    terms_title: 'Registro',
    already_have_account: 'Se você já possui uma conta, faça login.',
    login_instead: 'Fazer login',
    error_title: 'Falha no cadastro',
    with: {
      google: 'Cadastre-se com o Google',
      apple: 'Cadastre-se com a Apple',
    },
    form_error: {
      already_registered: 'Já existe uma conta com este e-mail',
      not_a_valid_email: 'O endereço informado não é um e-mail válido',
      password: {
        too_short: 'A senha é muito curta (mín. 8 caracteres).',
        found_in_breach: 'A senha foi encontrada em um vazamento de dados e não é permitida.',
        too_similar: 'A senha é muito parecida com o endereço de e-mail.',
      },
    },
  },
  overview: {
    title: 'Conectar conta na nuvem',
    account_settings: 'Configurações da conta',
    backup_and_sync: 'Redes sincronizadas',
    connected_services: 'Serviços conectados',
  },
  oauth: {
    auth: {
      title: 'Autenticação da conta',
    },
    consent: {
      title: 'Consentimento para vincular a conta',
      info: 'Olá, o aplicativo {{application}} deseja acessar o Linvo Mesh Cloud em seu nome e requer que você conceda acesso a:',
      allow: 'Permitir',
      deny: 'Recusar',
      permissions: {
        offline: 'Renovar o acesso quando expirar.',
        read: 'Ler o estado dos seus dispositivos.',
        write: 'Alterar o estado dos seus dispositivos.',
        unknown: 'Permissão desconhecida.',
      },
    },
    link: {
      title: 'Estado da vinculação da conta',
      failed: 'Falha ao vincular',
      success: 'Conta vinculada',
      back: 'Volte',
    },
  },
  backup_settings: {
    title: 'Backup e sincronização',
    none: 'Nenhuma rede foi enviada para sua conta ainda.',
    no_networks: 'Nenhuma rede foi enviada para sua conta ainda.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Serviços conectados',
      no_linked: 'Não há serviços vinculados à sua conta.',
    },
  },
  service: {
    linked: '{{client}} está vinculado',
    linked_alexa: 'Crie rotinas e controle seus dispositivos e cenas por voz.',
    not: {
      linked: '{{client}} não está vinculado',
      linked_alexa:
        'Conecte seus dispositivos à assistente virtual Amazon Alexa. Crie rotinas e controle seus dispositivos por voz. Para isso, você precisa de uma conta da Amazon e do aplicativo Alexa.',
    },
    button: {
      linked: 'Desativar {{client}}',
      not_linked: 'Vincular {{client}}',
    },
  },
  network_state: {
    uploading: 'A carregar...',
    downloading: 'Baixando...',
    deleting: 'Excluindo a rede...',
    update: {
      title: 'Salvar as alterações',
      info: 'A rede deste telefone é mais recente que a da nuvem.',
      upload: 'Carregar para a nuvem',
      outdated:
        'Outro telefone alterou esta rede na nuvem. Baixe as alterações ou envie sua rede novamente para substituí-las.',
    },
    delete: {
      title: 'Excluir {{name}} da nuvem?',
      gateway:
        'O gateway desta rede perderá a conexão com a nuvem, e o controle por voz deixará de funcionar.',
      text: 'Esta versão da rede não está neste telefone. Ela será excluída para sempre.',
    },
    download: 'Baixar para o telefone',
  },
  password_update: {
    title: 'Alterar senha',
    current_password: 'Senha atual',
    new_password: 'Nova senha',
    updated: 'Senha alterada',
    update: 'Alterar',
    error: 'Usuário ou senha incorretos',
  },
  verification: {
    failed: 'Não foi possível verificar a conta',
    title: 'Verificação da conta',
    code: 'Código',
    verify: 'Verificar',
    hint: 'Enviamos um código para seu e-mail. Digite o código ou abra o link da mensagem.',
  },
  failure: {
    offline:
      'Não foi possível acessar o Linvo Mesh Cloud. Verifique sua conexão com a internet e tente novamente.',
    other: 'Não funcionou. Tente novamente mais tarde.',
    session_ended: 'Faça login novamente.',
  },
};
