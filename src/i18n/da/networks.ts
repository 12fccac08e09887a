export default {
  loading: 'Konfigurerer netværk',
};
