export default {
  loading: 'Konfigurerer nettverket',
};
