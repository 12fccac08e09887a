export default {
  zentrio: {
    title: 'Zentrio configureren',
    subtitle: 'Zentrio',
    description1: {
      title: 'Kiezen wat is aangesloten',
      text: `# Wat is er aangesloten?
1. Open de box en tik op **Apparaten toevoegen**.
2. Kies wat op elke poort is aangesloten.
3. Tik op **Volgende**.`,
    },
  },
  wallswitch: {
    title: 'Wandschakelaar configureren',
    subtitle: 'Wandschakelaar',
    description1: {
      title: 'Kiezen wat hij bedient',
      text: `# Wat moet de schakelaar bedienen?
1. Open de schakelaar en tik op **Snel instellen**.
2. Kies een groep of een kamer.
3. Houd een willekeurige knop ingedrukt om de schakelaar wakker te maken.`,
    },
  },
  two_channel_interface: {
    title: '2-kanaalsinterface configureren',
    subtitle: '2-kanaalsinterface',
    description1: {
      title: 'Kiezen wat hij bedient',
      text: `# Wat moeten je schakelaars bedienen?
1. Open de regel van de twee ingangen.
2. Tik op **Snel instellen** en kies een groep of een kamer.`,
    },
  },
  four_channel_interface: {
    title: '4-kanaalsinterface configureren',
    subtitle: '4-kanaalsinterface',
    description1: {
      title: 'Kiezen wat hij bedient',
      text: `# Wat moeten je drukknoppen bedienen?
1. Open de interface en tik op **Snel instellen**.
2. Kies een groep of een kamer.
3. Houd een drukknop ingedrukt om de interface wakker te maken.`,
    },
  },
  remote: {
    title: 'Afstandsbediening configureren',
    subtitle: 'Afstandsbediening',
    description1: {
      title: 'Kiezen wat hij bedient',
      text: `# Wat moet de afstandsbediening bedienen?
1. Open de afstandsbediening en kies een kanaal.
2. Tik op **Verbinden** en kies een groep of een kamer.
3. Houd een willekeurige knop ingedrukt om de afstandsbediening wakker te maken.`,
    },
  },
  sensors: {
    title: 'Sensoren configureren',
    subtitle: 'Sensoren',
    description1: {
      title: 'Kiezen wat ze bedienen',
      text: `# Wat moet de sensor bedienen?
1. Open de sensor en tik op **Verbinden**.
2. Kies een groep, een kamer of een paar apparaten.`,
    },
  },
  furniture_switch: {
    title: 'Meubelschakelaar configureren',
    subtitle: 'Meubelschakelaar',
    description1: {
      title: 'Kiezen wat hij bedient',
      text: `# Wat moet de meubelschakelaar bedienen?
1. Open de meubelschakelaar en tik op **Verbinden**.
2. Kies een groep of een kamer.
3. Houd een willekeurige knop ingedrukt om de meubelschakelaar wakker te maken.`,
    },
  },
  motion_sensor: {
    title: 'Bewegingssensor configureren',
    subtitle: 'Bewegingssensor',
    description1: {
      title: 'Kiezen wat hij bedient',
      text: `# Wat moet de bewegingssensor bedienen?
1. Open de sensor en tik op **Verbinden**.
2. Kies een groep of een kamer.
3. Beweeg je hand voor de sensor om hem wakker te maken.`,
    },
  },
  enocean_switch: {
    title: 'EnOcean-schakelaar',
    subtitle: 'Een EnOcean-schakelaar toevoegen',
    description1: {
      title: 'De schakelaar aanleren',
      text: `EnOcean-schakelaars hebben geen batterij nodig: een druk op de knop levert genoeg energie voor een signaal. Ze kunnen zelf niet deelnemen aan het Mesh-netwerk. Een apparaat op netstroom in de buurt, zoals een box, ontvangt hun signaal en stuurt het door.

Open het tabblad **Apparaten** in de installatiemodus om een schakelaar toe te voegen. Tik op **Apparaat toevoegen** of het plusteken en dan op **EnOcean-schakelaar toevoegen**. Je ziet deze knop zodra je netwerk een apparaat heeft dat het signaal kan ontvangen. Kies je schakelaar, zijn naam en zijn kamer, en daarna het apparaat dat zijn signaal moet ontvangen. Leg de schakelaar dicht bij dit apparaat.

Scan nu de QR-code op de achterkant van de schakelaar. Lukt dat niet? Tik dan op **Geen QR-code? Gebruik de knoppen** en druk op de knop zoals daar staat. Druk tot slot op de gemarkeerde knop, zodat de schakelaar weet wat boven is.

De schakelaar staat nu in je apparatenlijst. Open hem en kies wat zijn knoppen bedienen, net als bij een wandschakelaar.`,
    },
  },
  quendra: {
    title: 'Quendra configureren',
    subtitle: 'Quendra',
    description1: {
      title: 'Kiezen wat is aangesloten',
      text: `# Wat is er aangesloten?
1. Open de box en tik op **Apparaten toevoegen**.
2. Kies wat op elke poort is aangesloten.
3. Tik op **Volgende**.`,
    },
  },
};
