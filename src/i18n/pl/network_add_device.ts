export default {
  title: 'Dodaj urządzenie',
  tip: 'Wskazówka',
  tip_description:
    'Aplikacja znajduje tylko urządzenia, które mają zasilanie i nie należą jeszcze do żadnej sieci. Twoje urządzenie było już używane? Najpierw je zresetuj.',
  asleep:
    'Brakuje włącznika lub czujnika? Naciśnij jego przycisk albo porusz przed nim dłonią, aby go wybudzić.',
  scanning: {
    environment: 'Szukanie urządzeń w pobliżu...',
    empty: 'Nie znaleziono nowych urządzeń',
    empty_placeholder: {
      description: 'Nie znaleziono urządzeń',
      button: 'Szukaj ponownie',
    },
  },
};
