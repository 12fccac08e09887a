export default {
  title: 'Conexión más rápida disponible',
  hint: 'Actualiza los ajustes de conexión de tus dispositivos para que respondan más rápido y con más fiabilidad.',
  button: 'Optimizar la red',
};
