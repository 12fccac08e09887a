export default {
  zentrio: {
    title: 'Konfigurera Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Välj vad som är inkopplat',
      text: `# Vad är inkopplat?
1. Öppna boxen och tryck på **Lägg till enheter**.
2. Välj vad som är inkopplat i varje port.
3. Tryck på **Nästa**.`,
    },
  },
  wallswitch: {
    title: 'Konfigurera väggbrytaren',
    subtitle: 'Väggbrytare',
    description1: {
      title: 'Välj vad den styr',
      text: `# Vad ska brytaren styra?
1. Öppna brytaren och tryck på **Snabbinstallation**.
2. Välj en grupp eller ett rum.
3. Håll valfri knapp intryckt för att väcka brytaren.`,
    },
  },
  two_channel_interface: {
    title: 'Konfigurera 2-kanalsgränssnittet',
    subtitle: '2-kanalsgränssnitt',
    description1: {
      title: 'Välj vad det styr',
      text: `# Vad ska dina brytare styra?
1. Öppna posten för de två ingångarna.
2. Tryck på **Snabbinstallation** och välj en grupp eller ett rum.`,
    },
  },
  four_channel_interface: {
    title: 'Konfigurera 4-kanalsgränssnittet',
    subtitle: '4-kanalsgränssnitt',
    description1: {
      title: 'Välj vad det styr',
      text: `# Vad ska dina tryckknappar styra?
1. Öppna gränssnittet och tryck på **Snabbinstallation**.
2. Välj en grupp eller ett rum.
3. Håll en tryckknapp intryckt för att väcka gränssnittet.`,
    },
  },
  remote: {
    title: 'Konfigurera fjärrkontrollen',
    subtitle: 'Fjärrkontroll',
    description1: {
      title: 'Välj vad den styr',
      text: `# Vad ska fjärrkontrollen styra?
1. Öppna fjärrkontrollen och välj en kanal.
2. Tryck på **Anslut** och välj en grupp eller ett rum.
3. Håll valfri knapp intryckt för att väcka fjärrkontrollen.`,
    },
  },
  sensors: {
    title: 'Konfigurera sensorer',
    subtitle: 'Sensorer',
    description1: {
      title: 'Välj vad de styr',
      text: `# Vad ska sensorn styra?
1. Öppna sensorn och tryck på **Anslut**.
2. Välj en grupp, ett rum eller några enheter.`,
    },
  },
  furniture_switch: {
    title: 'Konfigurera möbelbrytaren',
    subtitle: 'Möbelbrytare',
    description1: {
      title: 'Välj vad den styr',
      text: `# Vad ska möbelbrytaren styra?
1. Öppna möbelbrytaren och tryck på **Anslut**.
2. Välj en grupp eller ett rum.
3. Håll valfri knapp intryckt för att väcka möbelbrytaren.`,
    },
  },
  motion_sensor: {
    title: 'Konfigurera rörelsesensorn',
    subtitle: 'Rörelsesensor',
    description1: {
      title: 'Välj vad den styr',
      text: `# Vad ska rörelsesensorn styra?
1. Öppna sensorn och tryck på **Anslut**.
2. Välj en grupp eller ett rum.
3. Rör handen framför sensorn för att väcka den.`,
    },
  },
  enocean_switch: {
    title: 'EnOcean-brytare',
    subtitle: 'Lägg till en EnOcean-brytare',
    description1: {
      title: 'Lär in brytaren',
      text: `EnOcean-brytare behöver inget batteri: ett knapptryck ger tillräckligt med energi för att skicka en signal. De kan inte själva gå med i Mesh-nätverket. En nätdriven enhet i närheten, till exempel en box, tar emot deras signal och skickar den vidare.

Öppna fliken **Enheter** i installationsläget för att lägga till en brytare. Tryck på **Lägg till enhet** eller plustecknet och sedan på **Lägg till EnOcean-brytare**. Du ser knappen så snart nätverket har en enhet som kan ta emot signalen. Välj brytaren, dess namn och rum, och sedan enheten som ska ta emot signalen. Lägg brytaren nära den enheten.

Skanna nu QR-koden på brytarens baksida. Om det inte går trycker du på **Ingen QR-kod? Använd knapparna** och trycker på knappen som det visas där. Tryck till sist på den markerade knappen så att brytaren vet vad som är upp.

Brytaren finns nu i din enhetslista. Öppna den och välj vad dess knappar styr, precis som med en väggbrytare.`,
    },
  },
  quendra: {
    title: 'Konfigurera Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Välj vad som är inkopplat',
      text: `# Vad är inkopplat?
1. Öppna boxen och tryck på **Lägg till enheter**.
2. Välj vad som är inkopplat i varje port.
3. Tryck på **Nästa**.`,
    },
  },
};
