export default {
  title: 'Dostępne szybsze połączenie',
  hint: 'Zaktualizuj ustawienia połączenia, aby urządzenia reagowały szybciej i pewniej.',
  button: 'Optymalizuj sieć',
};
