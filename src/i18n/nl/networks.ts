export default {
  loading: 'Netwerk configureren',
};
