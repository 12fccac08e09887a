export default {
  header: 'Após falta de energia',
  configured: 'Dispositivos configurados',
  failed: 'Dispositivos com falha',
  not_supported: 'Este dispositivo não tem configurações para falta de energia.',
  not_supported_short: 'Não suportado',
  turn: {
    off: {
      title: 'Desligado',
      description: 'As luzes ficam desligadas',
    },
    on: {
      title: 'Ligado',
      description: 'As luzes ligam',
    },
  },
  alert: {
    title: 'Alterar também as luzes que você já tem?',
    description: 'Em uma rede grande, isso pode demorar um pouco.',
    later: 'Mais tarde',
    now: 'Agora',
  },
  remember: {
    title: 'Último estado',
    description: 'As luzes voltam ao último estado',
  },
  default: {
    title: 'Estado personalizado',
    subtitle: 'As luzes ligam como você as ajustou',
    button: 'Definir para todos os dispositivos',
    update: 'Toque em Usar ajustes atuais para que a luz ligue como está ajustada agora',
    button_update: 'Usar ajustes atuais',
    description: {
      title: 'Estado personalizado',
      description:
        'Você também pode definir como uma luz liga. Faça isso para cada luz: abra a página da luz e depois as configurações dela.',
    },
  },
  info: {
    title: 'Padrão após falta de energia',
    description:
      'Esta configuração vale para os dispositivos que você adicionar a partir de agora. Para alterar os que você já tem, toque em Definir para todos os dispositivos.',
  },
  process: {
    title: 'Atualizando o comportamento após falta de energia',
    done: 'Comportamento após falta de energia atualizado',
    info: 'A configuração agora vale para todos os dispositivos da sua rede',
    info_without:
      'A configuração agora vale para todos os dispositivos compatíveis. Sem alteração: {{names}}',
    description: 'Configurando {{deviceName}}',
  },
};
