export default {
  skip: 'Pomiń',
  title: {
    screen0: 'Witaj w Linvo Mesh',
    screen1: 'Steruj światłami i meblami z telefonu',
    screen2: 'Dobry nastrój na każdą chwilę',
  },
};
