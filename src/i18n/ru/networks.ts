/**
 * Provides the one Russian text shown while a network is being set up.
 */
export default {
  loading: 'Настройка сети',
};
