/**
 * Holds the one German text shown while a network is being configured.
 */
export default {
  loading: 'Netzwerk wird konfiguriert',
};
