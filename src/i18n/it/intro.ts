export default {
  skip: 'Salta',
  title: {
    screen0: 'Ti diamo il benvenuto in Linvo Mesh',
    screen1: 'Controlla luci e mobili dal telefono',
    screen2: "L'atmosfera giusta per ogni momento",
  },
};
