export default {
  zentrio: {
    title: 'Konfigurácia Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Vyberte, čo je zapojené',
      text: `# Čo je zapojené?
1. Otvorte box a ťuknite na **Pridať zariadenia**.
2. Vyberte, čo je zapojené do jednotlivých portov.
3. Ťuknite na **Ďalej**.`,
    },
  },
  wallswitch: {
    title: 'Konfigurácia nástenného vypínača',
    subtitle: 'Nástenný vypínač',
    description1: {
      title: 'Vyberte, čo ovláda',
      text: `# Čo má vypínač ovládať?
1. Otvorte vypínač a ťuknite na **Rýchle nastavenie**.
2. Vyberte skupinu alebo miestnosť.
3. Podržaním ľubovoľného tlačidla vypínač zobuďte.`,
    },
  },
  two_channel_interface: {
    title: 'Konfigurácia 2-kanálového rozhrania',
    subtitle: '2-kanálové rozhranie',
    description1: {
      title: 'Vyberte, čo ovláda',
      text: `# Čo majú vypínače ovládať?
1. Otvorte položku pre oba vstupy.
2. Ťuknite na **Rýchle nastavenie** a vyberte skupinu alebo miestnosť.`,
    },
  },
  four_channel_interface: {
    title: 'Konfigurácia 4-kanálového rozhrania',
    subtitle: '4-kanálové rozhranie',
    description1: {
      title: 'Vyberte, čo ovláda',
      text: `# Čo majú tlačidlá ovládať?
1. Otvorte rozhranie a ťuknite na **Rýchle nastavenie**.
2. Vyberte skupinu alebo miestnosť.
3. Podržaním tlačidla rozhranie zobuďte.`,
    },
  },
  remote: {
    title: 'Konfigurácia diaľkového ovládača',
    subtitle: 'Diaľkový ovládač',
    description1: {
      title: 'Vyberte, čo ovláda',
      text: `# Čo má ovládač ovládať?
1. Otvorte ovládač a vyberte kanál.
2. Ťuknite na **Pripojiť** a vyberte skupinu alebo miestnosť.
3. Podržaním ľubovoľného tlačidla ovládač zobuďte.`,
    },
  },
  sensors: {
    title: 'Konfigurácia senzorov',
    subtitle: 'Senzory',
    description1: {
      title: 'Vyberte, čo ovládajú',
      text: `# Čo má senzor ovládať?
1. Otvorte senzor a ťuknite na **Pripojiť**.
2. Vyberte skupinu, miestnosť alebo niektoré zariadenia.`,
    },
  },
  furniture_switch: {
    title: 'Konfigurácia nábytkového vypínača',
    subtitle: 'Nábytkový vypínač',
    description1: {
      title: 'Vyberte, čo ovláda',
      text: `# Čo má nábytkový vypínač ovládať?
1. Otvorte nábytkový vypínač a ťuknite na **Pripojiť**.
2. Vyberte skupinu alebo miestnosť.
3. Podržaním ľubovoľného tlačidla nábytkový vypínač zobuďte.`,
    },
  },
  motion_sensor: {
    title: 'Konfigurácia senzora pohybu',
    subtitle: 'Senzor pohybu',
    description1: {
      title: 'Vyberte, čo ovláda',
      text: `# Čo má senzor pohybu ovládať?
1. Otvorte senzor a ťuknite na **Pripojiť**.
2. Vyberte skupinu alebo miestnosť.
3. Zobuďte senzor pohybom ruky pred ním.`,
    },
  },
  enocean_switch: {
    title: 'Vypínač EnOcean',
    subtitle: 'Pridajte vypínač EnOcean',
    description1: {
      title: 'Spárujte vypínač',
      text: `Vypínače EnOcean nepotrebujú batériu: energia zo stlačenia tlačidla stačí na odoslanie signálu. Samy sa však do siete Mesh pripojiť nemôžu. Ich signál prijíma a posiela ďalej trvalo napájané zariadenie nablízku, napríklad box.

Vypínač pridáte v režime nastavenia na karte **Zariadenia**. Ťuknite na **Pridať zariadenie** alebo na znamienko plus a potom na **Pridať vypínač EnOcean**. Toto tlačidlo uvidíte, keď je v sieti zariadenie, ktoré môže signál prijímať. Vyberte vypínač, jeho názov a miestnosť a potom zariadenie, ktoré má jeho signál prijímať. Dajte vypínač blízko tohto zariadenia.

Teraz naskenujte QR kód na zadnej strane vypínača. Ak sa to nedá, ťuknite na **Nemáte QR kód? Použite tlačidlá** a stlačte tlačidlo tak, ako aplikácia ukazuje. Nakoniec stlačte zvýraznené tlačidlo, aby vypínač vedel, kde má hornú stranu.

Vypínač teraz nájdete v zozname zariadení. Otvorte ho a vyberte, čo majú jeho tlačidlá ovládať, rovnako ako pri nástennom vypínači.`,
    },
  },
  quendra: {
    title: 'Konfigurácia Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Vyberte, čo je zapojené',
      text: `# Čo je zapojené?
1. Otvorte box a ťuknite na **Pridať zariadenia**.
2. Vyberte, čo je zapojené do jednotlivých portov.
3. Ťuknite na **Ďalej**.`,
    },
  },
};
