export default {
  loading: 'Konfigurowanie sieci',
};
