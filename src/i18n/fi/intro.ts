export default {
  skip: 'Ohita',
  title: {
    screen0: 'Tervetuloa Linvo Meshiin',
    screen1: 'Ohjaa valoja ja kalusteita puhelimella',
    screen2: 'Sopiva tunnelma joka hetkeen',
  },
};
