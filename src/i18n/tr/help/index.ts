import config from './config';
import device from './device';
import network from './network';
import setup from './setup';
import topics from './topics';
import trouble from './trouble';

export default {
  title: 'Yardım ve kullanım kılavuzu',
  general_title: 'Kurulum',
  network_title: 'Mesh işlevleri',
  devices_title: 'Mesh cihazları',
  groups_title: 'Gruplar',
  app_title: 'Linvo Mesh uygulaması',
  provisioning_title: 'Cihaz ekleme',
  faq_title: 'Sık sorulan sorular',
  related_title: 'Devamını okuyun',
  search: {
    placeholder: 'Yardımda ara',
    empty: {
      title: 'Hiçbir şey bulunamadı',
      description: 'Başka bir sözcük deneyin, örneğin "anahtar" veya "sıfırla".',
    },
  },
  trouble,
  setup,
  device,
  config,
  network,
  ...topics,
};
