export default {
  title: 'Daha hızlı bağlantı mümkün',
  hint: 'Daha hızlı ve güvenilir tepki vermeleri için cihazlarınızın bağlantı ayarlarını güncelleyin.',
  button: 'Ağı optimize et',
};
