export default {
  qr: {
    loading_title: 'Baixando a rede',
    success_description: 'Sua rede foi baixada e está pronta para usar',
    permissions: {
      title: 'Acesso à câmera',
      description: 'O aplicativo precisa da câmera para escanear o código QR de uma rede.',
      description_extension: 'Você pode mudar isso quando quiser nas configurações do telefone.',
    },
    scanner: {
      title: 'Escanear código QR da rede',
      invalid_url: 'Este código QR não contém uma rede. Tente outro.',
    },
    error: {
      download: {
        title: 'Falha no download',
        subtitle: 'Não foi possível baixar a rede. Verifique sua conexão com a internet e tente novamente.',
      },
      import: {
        title: 'Falha na importação',
        subtitle: 'A rede não foi importada. Verifique o arquivo ou o código QR e tente novamente.',
      },
    },
    abort_alert: {
      title: 'Aguarde',
      description:
        'Se você parar agora, a rede pode ficar inutilizável. Aguarde até a importação terminar e mantenha o aplicativo aberto.',
    },
  },
  incompatible_alert: {
    title: 'Rede não suportada',
    description:
      'Esta rede foi criada com uma versão mais recente do aplicativo. Atualize o aplicativo para usá-la.',
    button: {
      update: 'Atualizar aplicativo',
      cancel: 'Cancelar',
    },
  },
  import: {
    loading_title: 'Importando a rede',
    unlock_description: 'O aplicativo está bloqueado. Digite seu PIN para importar a rede.',
    success_description: 'Sua rede foi importada e está pronta para usar',
    left_out:
      'Uma parte não pôde ser lida e está faltando. Os dispositivos desta lista precisam ser resetados antes de serem adicionados de novo:',
  },
  replace_alert: {
    title: 'Substituir a rede?',
    description:
      'Esta rede já está no seu telefone. Se você a substituir, todas as alterações feitas neste telefone serão perdidas.',
    missing:
      'Esta rede já está no seu telefone, e somente ele conhece: {{names}}.\nSe você combinar as duas, isto será mantido e todo o resto ficará como na nova rede. Se você substituir a rede, isto será perdido e os dispositivos desta lista precisarão ser resetados antes de serem adicionados de novo.',
    returning:
      'Excluído no seu telefone, mas ainda na nova rede: {{names}}.\nSe você substituir a rede, isto voltará. Se você combinar as duas, isto continuará excluído.',
    ending:
      'Será perdido de qualquer forma, porque precisa de uma cena que foi excluída na nova rede: {{names}}.',
    clash:
      '{{here}} e {{there}} têm o mesmo endereço e sempre reagiriam juntos. Escolha Cancelar, exclua {{here}} neste telefone e abra o arquivo novamente.',
    left: 'De acordo com a nova rede, estes dispositivos foram excluídos ou adicionados de novo: {{names}}.\nSe isso não for verdade, escolha Cancelar. Caso contrário, seu telefone não poderá mais controlá-los.',
    replace: 'Substituir',
    combine: 'Combinar',
  },
  error: {
    stranger: {
      title: 'Esta é outra rede',
      subtitle:
        'Ela se apresenta como {{name}}, mas as chaves não correspondem aos seus dispositivos. {{name}} continua como está.',
    },
    version: {
      title: 'Versão não suportada',
      subtitle: `Esta rede foi criada com uma versão mais recente do aplicativo. Atualize o aplicativo e importe a rede novamente.

Versão da rede: {{version}}
Versão mais alta suportada: {{maxSupportedVersion}}`,
    },
  },
};
