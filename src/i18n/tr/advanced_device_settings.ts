export default {
  header: 'Gelişmiş Ayarlar',
  publish: {
    none_description: 'Grup yok',
    state: {
      header: 'Durum değişikliklerini yayınla',
      description: 'Şu gruba:',
    },
  },
  remote: {
    publish_retransmissions: {
      title: 'Publish retransmission settings',
      count: 'Yayın yeniden iletim sayısı: {{retransmitCount}}',
      interval: 'Publish retransmission interval: {{retransmitInterval}}ms',
    },
  },
};
