/**
 * Turkish texts for a device's publishing settings: the group that receives its state changes, and
 * how often and how far apart a message is repeated. The interval text already ends in ms, so
 * {{retransmitInterval}} has to be a bare number of milliseconds: 50 is shown as "50 ms".
 */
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
      title: 'Yayın yeniden iletim ayarları',
      count: 'Yayın yeniden iletim sayısı: {{retransmitCount}}',
      interval: 'Yayın yeniden iletim aralığı: {{retransmitInterval}} ms',
    },
  },
};
