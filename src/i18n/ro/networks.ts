/**
 * Supplies the single Romanian text shown while a network is being set up.
 */
export default {
  loading: 'Se configurează rețeaua',
};
