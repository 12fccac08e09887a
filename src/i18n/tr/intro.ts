export default {
  skip: 'Atla',
  title: {
    screen0: "Linvo Mesh'e hoş geldiniz",
    screen1: 'Işıklarınızı ve mobilyalarınızı telefonunuzdan kontrol edin',
    screen2: 'Her an için doğru atmosfer',
  },
};
