export default {
  header: 'Configurações avançadas',
  publish: {
    none_description: 'Sem grupo',
    state: {
      header: 'Publicar mudanças de estado',
      description: 'Para o grupo:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Configurações de retransmissão',
      count: 'Contagem de retransmissões de publicação: {{retransmitCount}}',
      interval: 'Publicar intervalo de retransmissão: {{retransmitInterval}}ms',
    },
  },
};
