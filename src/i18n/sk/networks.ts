/**
 * Slovak text shown while a network is being configured.
 */
export default {
  loading: 'Konfigurácia siete',
};
