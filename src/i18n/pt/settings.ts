export default {
  lock: 'Bloquear',
  share: 'Compartilhar',
  disconnect: 'Sair',
  about_title: 'Sobre o aplicativo',
  unlock: 'Desbloquear',
  connect: 'Conectar',
  section: {
    about: 'Sobre',
  },
  item: {
    rooms: 'Cômodos',
    expert: 'Configurações de especialista',
    about: 'Sobre',
    demo: 'Modo de demonstração',
    debug: 'Registros de depuração',
    network: 'Rede',
    terms: 'Termos de uso',
    feedback: 'Opinião',
    privacy: 'Privacidade',
    help: 'Ajuda e manual',
    power_settings: 'Após falta de energia',
    firmware_updates: 'Atualizações de firmware',
    add_device: 'Adicionar dispositivo',
    whats_new: 'Histórico de versões',
    version: 'Versão',
    theme: 'Tema',
    network_settings: 'Configurações da rede',
    appearance: 'Aparência',
  },
  mode: {
    control: 'Modo de controle',
    setup: 'Modo de instalação',
    locked: 'Modo bloqueado',
    switch: {
      confirm: 'Mudar',
      to: {
        setup: {
          title: 'Mudar para o modo de instalação?',
          description:
            'O modo de instalação é feito para profissionais. Nele você adiciona e configura dispositivos.',
        },
        control: {
          title: 'Mudar para o modo de controle?',
          description: 'Você pode voltar ao modo de instalação quando quiser.',
        },
      },
    },
  },
  theme: {
    system: 'Igual ao telefone',
    light: 'Claro',
    dark: 'Escuro',
  },
  appearance: {
    device_details: {
      title: 'Detalhes do dispositivo',
      default: 'Padrão',
      extended: 'Ampliados',
    },
  },
  presets: {
    title: 'Predefinições',
    description: 'Editar as predefinições desta rede',
    light_settings: {
      title: 'Ajustes da luz',
      brightness: 'Brilho',
      temperature: 'Temperatura de cor',
      color: 'Cor',
      save: 'Salvar em todos os dispositivos',
    },
    progress: {
      success: {
        title: 'Missão cumprida!',
        subtitle: 'A predefinição foi salva',
      },
      abort_alert: {
        title: 'Aguarde',
        description:
          'A predefinição ainda está sendo salva nos dispositivos. Aguarde até terminar e mantenha o aplicativo aberto.',
      },
      unreachable: {
        no_connection: 'Dispositivos inacessíveis',
        info: 'Alguns dispositivos não respondem. Verifique se eles têm energia e chegue mais perto. O aplicativo continua tentando.',
      },
      updating: {
        title: 'Salvando predefinição',
      },
    },
  },
};
