/**
 * Czech label, meaning "network configuration", for the loading state of networks.
 */
export default {
  loading: 'Konfigurace sítě',
};
