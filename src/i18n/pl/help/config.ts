export default {
  zentrio: {
    title: 'Konfiguracja Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Wybierz, co jest podłączone',
      text: `# Co jest podłączone?
1. Otwórz sterownik i wybierz **Dodaj urządzenia**.
2. Wybierz, co jest podłączone do każdego portu.
3. Wybierz **Dalej**.`,
    },
  },
  wallswitch: {
    title: 'Konfiguracja włącznika ściennego',
    subtitle: 'Włącznik ścienny',
    description1: {
      title: 'Wybierz, czym steruje',
      text: `# Czym ma sterować włącznik?
1. Otwórz włącznik i wybierz **Szybka konfiguracja**.
2. Wybierz grupę lub pomieszczenie.
3. Przytrzymaj dowolny przycisk, aby wybudzić włącznik.`,
    },
  },
  two_channel_interface: {
    title: 'Konfiguracja interfejsu 2-kanałowego',
    subtitle: 'Interfejs 2-kanałowy',
    description1: {
      title: 'Wybierz, czym steruje',
      text: `# Czym mają sterować włączniki?
1. Otwórz pozycję obu wejść.
2. Wybierz **Szybka konfiguracja**, a potem grupę lub pomieszczenie.`,
    },
  },
  four_channel_interface: {
    title: 'Konfiguracja interfejsu 4-kanałowego',
    subtitle: 'Interfejs 4-kanałowy',
    description1: {
      title: 'Wybierz, czym steruje',
      text: `# Czym mają sterować przyciski?
1. Otwórz interfejs i wybierz **Szybka konfiguracja**.
2. Wybierz grupę lub pomieszczenie.
3. Przytrzymaj przycisk, aby wybudzić interfejs.`,
    },
  },
  remote: {
    title: 'Konfiguracja pilota',
    subtitle: 'Pilot',
    description1: {
      title: 'Wybierz, czym steruje',
      text: `# Czym ma sterować pilot?
1. Otwórz pilota i wybierz kanał.
2. Wybierz **Połącz**, a potem grupę lub pomieszczenie.
3. Przytrzymaj dowolny przycisk, aby wybudzić pilota.`,
    },
  },
  sensors: {
    title: 'Konfiguracja czujników',
    subtitle: 'Czujniki',
    description1: {
      title: 'Wybierz, czym sterują',
      text: `# Czym ma sterować czujnik?
1. Otwórz czujnik i wybierz **Połącz**.
2. Wybierz grupę, pomieszczenie lub kilka urządzeń.`,
    },
  },
  furniture_switch: {
    title: 'Konfiguracja włącznika meblowego',
    subtitle: 'Włącznik meblowy',
    description1: {
      title: 'Wybierz, czym steruje',
      text: `# Czym ma sterować włącznik meblowy?
1. Otwórz włącznik meblowy i wybierz **Połącz**.
2. Wybierz grupę lub pomieszczenie.
3. Przytrzymaj dowolny przycisk, aby wybudzić włącznik meblowy.`,
    },
  },
  motion_sensor: {
    title: 'Konfiguracja czujnika ruchu',
    subtitle: 'Czujnik ruchu',
    description1: {
      title: 'Wybierz, czym steruje',
      text: `# Czym ma sterować czujnik ruchu?
1. Otwórz czujnik i wybierz **Połącz**.
2. Wybierz grupę lub pomieszczenie.
3. Porusz dłonią przed czujnikiem, aby go wybudzić.`,
    },
  },
  enocean_switch: {
    title: 'Włącznik EnOcean',
    subtitle: 'Dodaj włącznik EnOcean',
    description1: {
      title: 'Dodaj włącznik',
      text: `Włączniki EnOcean nie potrzebują baterii: naciśnięcie przycisku daje dość energii, aby wysłać sygnał. Same nie mogą jednak dołączyć do sieci mesh. Ich sygnał odbiera i przekazuje dalej pobliskie urządzenie ze stałym zasilaniem, na przykład sterownik.

Aby dodać włącznik, otwórz w trybie konfiguracji kartę **Urządzenia**. Wybierz **Dodaj urządzenie** lub znak plus, a potem **Dodaj włącznik EnOcean**. Ten przycisk pojawia się, gdy w sieci jest urządzenie, które może odbierać sygnał. Wybierz włącznik, jego nazwę i pomieszczenie, a potem urządzenie, które ma odbierać sygnał. Umieść włącznik blisko tego urządzenia.

Teraz zeskanuj kod QR z tyłu włącznika. Jeśli nie możesz tego zrobić, wybierz **Nie masz kodu QR? Użyj przycisków** i naciskaj przycisk tak, jak pokazuje aplikacja. Na koniec naciśnij wyróżniony przycisk, aby włącznik wiedział, gdzie ma górę.

Włącznik jest teraz na liście urządzeń. Otwórz go i wybierz, czym sterują jego przyciski, tak samo jak we włączniku ściennym.`,
    },
  },
  quendra: {
    title: 'Konfiguracja Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Wybierz, co jest podłączone',
      text: `# Co jest podłączone?
1. Otwórz sterownik i wybierz **Dodaj urządzenia**.
2. Wybierz, co jest podłączone do każdego portu.
3. Wybierz **Dalej**.`,
    },
  },
};
