/**
 * Swedish text for the wait while a network is being configured.
 */
export default {
  loading: 'Konfigurerar nätverket',
};
