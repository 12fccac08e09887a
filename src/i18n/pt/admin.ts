export default {
  settings: {
    kiosk: {
      title: 'com PIN',
    },
    pin: {
      entry: {
        error: 'PIN incorreto. Por favor, tente novamente.',
        mismatch: 'Os dois PINs são diferentes. Comece de novo.',
      },
      unlock: {
        title: 'Desbloquear',
        description: 'Digite o PIN para obter direitos de administrador',
      },
      lock: {
        title: {
          set: 'Defina o PIN',
          repeat: 'Repita o PIN',
        },
        description: {
          set: 'Crie um PIN. Ele será necessário para desbloquear o aplicativo.',
          repeat: 'Digite seu PIN novamente.',
        },
      },
    },
    info: {
      description:
        'O modo bloqueado protege sua rede contra alterações indesejadas e permite apenas controlar os dispositivos',
      header: 'Bloquear',
      activate: 'Ativar',
    },
  },
  alert: {
    title: 'Direitos ausentes',
    description: 'Deseja obter os direitos de desbloqueio?',
    button: {
      cancel: 'Cancelar',
      go_to_settings: 'Configurações',
    },
  },
};
