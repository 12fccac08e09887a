/**
 * Supplies the Turkish progress text shown while a network is being configured.
 */
export default {
  loading: 'Ağ yapılandırılıyor',
};
