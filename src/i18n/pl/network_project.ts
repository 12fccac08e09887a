export default {
  export: {
    title: 'Zakończ instalację',
    share: {
      headline: 'Udostępnij sieć',
      description: 'Wyślij sieć innym, aby też mogli jej używać',
    },
    control: {
      headline: 'Przejdź w tryb sterowania',
      description: 'Zostań w tej sieci, aby ją przetestować i samemu jej używać',
    },
    leave: {
      headline: 'Opuść sieć',
      description: 'Otwórz inną sieć lub utwórz nową',
    },
  },
  empty: {
    title: 'Nie ma tu jeszcze urządzeń.\nDodaj pierwsze!',
    add: 'Dodaj urządzenie',
  },
};
