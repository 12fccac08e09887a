/**
 * Japanese label for the time while a network is being set up.
 */
export default {
  loading: 'ネットワークを設定中',
};
