export default {
  skip: 'Omitir',
  title: {
    screen0: 'Te damos la bienvenida a Linvo Mesh',
    screen1: 'Controla tus luces y muebles desde el teléfono',
    screen2: 'El ambiente perfecto para cada momento',
  },
};
