export default {
  loading: 'Määritetään verkkoa',
};
