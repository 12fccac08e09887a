export default {
  zentrio: {
    title: 'Konfigurace Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Vyberte, co je zapojené',
      text: `# Co je zapojené?
1. Otevřete box a klepněte na **Přidat zařízení**.
2. Vyberte, co je zapojené do jednotlivých portů.
3. Klepněte na **Další**.`,
    },
  },
  wallswitch: {
    title: 'Konfigurace nástěnného vypínače',
    subtitle: 'Nástěnný vypínač',
    description1: {
      title: 'Vyberte, co ovládá',
      text: `# Co má vypínač ovládat?
1. Otevřete vypínač a klepněte na **Rychlé nastavení**.
2. Vyberte skupinu nebo místnost.
3. Podržením libovolného tlačítka vypínač probuďte.`,
    },
  },
  two_channel_interface: {
    title: 'Konfigurace 2kanálového rozhraní',
    subtitle: '2kanálové rozhraní',
    description1: {
      title: 'Vyberte, co ovládá',
      text: `# Co mají vypínače ovládat?
1. Otevřete položku obou vstupů.
2. Klepněte na **Rychlé nastavení** a vyberte skupinu nebo místnost.`,
    },
  },
  four_channel_interface: {
    title: 'Konfigurace 4kanálového rozhraní',
    subtitle: '4kanálové rozhraní',
    description1: {
      title: 'Vyberte, co ovládá',
      text: `# Co mají tlačítka ovládat?
1. Otevřete rozhraní a klepněte na **Rychlé nastavení**.
2. Vyberte skupinu nebo místnost.
3. Podržením tlačítka rozhraní probuďte.`,
    },
  },
  remote: {
    title: 'Konfigurace dálkového ovladače',
    subtitle: 'Dálkový ovladač',
    description1: {
      title: 'Vyberte, co ovládá',
      text: `# Co má ovladač ovládat?
1. Otevřete ovladač a vyberte kanál.
2. Klepněte na **Připojit** a vyberte skupinu nebo místnost.
3. Podržením libovolného tlačítka ovladač probuďte.`,
    },
  },
  sensors: {
    title: 'Konfigurace senzorů',
    subtitle: 'Senzory',
    description1: {
      title: 'Vyberte, co ovládají',
      text: `# Co má senzor ovládat?
1. Otevřete senzor a klepněte na **Připojit**.
2. Vyberte skupinu, místnost nebo některá zařízení.`,
    },
  },
  furniture_switch: {
    title: 'Konfigurace nábytkového vypínače',
    subtitle: 'Nábytkový vypínač',
    description1: {
      title: 'Vyberte, co ovládá',
      text: `# Co má nábytkový vypínač ovládat?
1. Otevřete nábytkový vypínač a klepněte na **Připojit**.
2. Vyberte skupinu nebo místnost.
3. Podržením libovolného tlačítka nábytkový vypínač probuďte.`,
    },
  },
  motion_sensor: {
    title: 'Konfigurace pohybového senzoru',
    subtitle: 'Pohybový senzor',
    description1: {
      title: 'Vyberte, co ovládá',
      text: `# Co má pohybový senzor ovládat?
1. Otevřete senzor a klepněte na **Připojit**.
2. Vyberte skupinu nebo místnost.
3. Pohybem ruky před senzorem ho probuďte.`,
    },
  },
  enocean_switch: {
    title: 'EnOcean vypínač',
    subtitle: 'Přidejte EnOcean vypínač',
    description1: {
      title: 'Přidejte vypínač',
      text: `EnOcean vypínače nepotřebují baterii: energie ze stisku tlačítka stačí na odeslání signálu. Samy se ale k síti Mesh připojit nemohou. Jejich signál přijímá a předává dál trvale napájené zařízení poblíž, například box.

Vypínač přidáte v režimu nastavení na kartě **Zařízení**. Klepněte na **Přidat zařízení** nebo na znaménko plus a pak na **Přidat EnOcean vypínač**. Toto tlačítko uvidíte, jakmile je v síti zařízení, které může signál přijímat. Vyberte vypínač, jeho název a místnost a potom zařízení, které má přijímat jeho signál. Dejte vypínač blízko tohoto zařízení.

Teď naskenujte QR kód na zadní straně vypínače. Pokud to nejde, klepněte na **Nemáte QR kód? Použijte tlačítka** a stiskněte tlačítko tak, jak aplikace ukazuje. Nakonec stiskněte zvýrazněné tlačítko, aby vypínač věděl, kde má horní stranu.

Vypínač teď najdete v seznamu zařízení. Otevřete ho a vyberte, co mají jeho tlačítka ovládat, stejně jako u nástěnného vypínače.`,
    },
  },
  quendra: {
    title: 'Konfigurace Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Vyberte, co je zapojené',
      text: `# Co je zapojené?
1. Otevřete box a klepněte na **Přidat zařízení**.
2. Vyberte, co je zapojené do jednotlivých portů.
3. Klepněte na **Další**.`,
    },
  },
};
