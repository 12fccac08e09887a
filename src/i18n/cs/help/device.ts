export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Zentrio
Boxy Zentrio připojí do sítě světla ve vašem nábytku. Do portů boxu zapojíte světla a další zařízení a každé z nich pak ovládáte v aplikaci.

- Box přidejte jako každé jiné zařízení.
- Otevřete ho a klepněte na **Přidat zařízení**.
- U každého portu vyberte, co je do něj zapojené, a klepněte na **Další**.
- Některé boxy svá světla už znají a fungují hned.
- Box má 2, 4 nebo 6 portů pro světla a další zařízení.
- Každý box má vstup a výstup napájení.
- Box se 6 porty má navíc port senzoru.

Co box ještě umí:
- Předává zprávy dalším zařízením.
- Senzor v portu senzoru může ovládat libovolnou skupinu.
- Může přijímat signál EnOcean vypínače.
- Stavová LED ukazuje, co box právě dělá.
- Resetovacím tlačítkem box resetujete ručně.
- Zapojili jste něco jiného? Přepněte do režimu nastavení a otevřete kartu **Zařízení**. Otevřete box a jeho nabídku a klepněte na **Překonfigurovat**.

Kam box umístit, popisuje stránka **Správné umístění zařízení**.`,
    },
  },
  wallswitch: {
    title: 'Nástěnný vypínač',
    description1: {
      text: `# Nástěnný vypínač
Nástěnný vypínač je na baterii, takže ho můžete dát, kam chcete. Každé jeho tlačítko může ovládat místnost, skupinu nebo scénu.

# Připojte všechna tlačítka najednou
1: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
2: Otevřete vypínač a klepněte na **Rychlé nastavení**.
3: Vyberte skupinu, místnost nebo některá zařízení.
4: Až vás aplikace vyzve k probuzení vypínače, podržte jeho libovolné tlačítko.

# Připojte každé tlačítko zvlášť
1: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
2: Otevřete vypínač a klepněte na **Přizpůsobit**.
3: Klepněte na tlačítko na obrázku, pak na **Připojit** a vyberte, co má ovládat.
4: Vyberte, co se stane, když tlačítko stisknete, podržíte nebo stisknete dvakrát.
5: Klepněte na **Uložit** a vypínač probuďte.

# Připojte tlačítko k něčemu jinému
Klepněte na ikonu výměny v části **Ovládá**.

_Tip_: Reaguje vypínač pomalu? Otevřete jeho nabídku a klepněte na **Zkontrolovat baterii**.`,
    },
  },
  wallswitch_us: {
    title: 'Nástěnný vypínač US',
    description1: {
      text: `# Nástěnný vypínač US
Toto je nástěnný vypínač pro USA. Je na baterii. Každé jeho tlačítko může ovládat místnost, skupinu nebo scénu.

1: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
2: Otevřete vypínač a klepněte na **Rychlé nastavení**.
3: Vyberte skupinu, místnost nebo některá zařízení.
4: Až vás aplikace vyzve k probuzení vypínače, podržte jeho libovolné tlačítko.

Chcete-li připojit každé tlačítko zvlášť, klepněte místo **Rychlé nastavení** na **Přizpůsobit**.`,
    },
  },
  remote: {
    title: 'Dálkový ovladač',
    description1: {
      text: `# Dálkový ovladač
Ovladač má šest kanálů. Každý kanál ovládá vlastní skupinu nebo místnost.

![Ovládací prvky ovladače](local://img1)

1: **Prostřední tlačítko:** krátký stisk skupinu zapne, dlouhý ji vypne.
2: **Ovládací kolečko:** zjasňuje a tlumí světla a mění teplotu bílé i barvu.
3: **Tlačítka A, B a C:** aktivují vaše scény a předvolby.

# Připojte kanál
1: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
2: Otevřete ovladač a vyberte kanál 1 až 6.
3: Klepněte na **Připojit** a vyberte skupinu, místnost nebo některá zařízení.
4: Až vás aplikace vyzve k probuzení ovladače, podržte jeho libovolné tlačítko.

# Vyberte scény pro tlačítka
![Kanály a tlačítka scén na ovladači](local://img2)
1: Kanály 1 až 6
2: Tlačítka scén A, B a C

Otevřete kanál a klepněte na **Tlačítko A**, **Tlačítko B** nebo **Tlačítko C**. Vyberte scénu nebo předvolbu a klepněte na **Uložit** nebo **Hotovo**. Každý kanál má vlastní scény.

# Resetujte ovladač
![Resetovací tlačítko ovladače](local://img3)

Nejlepší je ovladač smazat v aplikaci, když jste připojení k síti. Pokud to nejde, použijte resetovací tlačítko podle návodu.`,
    },
  },
  remote_eco: {
    title: 'Dálkový ovladač Eco',
    description1: {
      text: `# Dálkový ovladač Eco
Ovladač Eco ovládá jednu skupinu nebo jednu místnost.

![Ovladač Eco](local://img1)

- **Ovládací kolečko:** zjasňuje a tlumí světla a mění teplotu bílé i barvu.
- **Tlačítka 1 až 4:** aktivují vaše scény a předvolby.

# Připojte ovladač
1: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
2: Otevřete ovladač a klepněte na **Připojit**.
3: Vyberte skupinu, místnost nebo některá zařízení.
4: Až vás aplikace vyzve k probuzení ovladače, podržte jeho libovolné tlačítko.

# Vyberte scény pro tlačítka
Otevřete ovladač a klepněte na některé tlačítko. Vyberte scénu nebo předvolbu a klepněte na **Uložit** nebo **Hotovo**.`,
    },
  },
  furniture_switch: {
    title: 'Nábytkový vypínač',
    description1: {
      text: `# Nábytkový vypínač
Nábytkový vypínač je malý vypínač do vašeho nábytku. Je na baterii a ovládá jednu skupinu nebo jednu místnost.

1: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
2: Otevřete vypínač a klepněte na **Připojit**.
3: Vyberte skupinu, místnost nebo některá zařízení.
4: Až vás aplikace vyzve k probuzení vypínače, podržte jeho libovolné tlačítko.

Teď můžete světla zapínat, vypínat a stmívat a měnit jejich teplotu bílé i barvu.

Má vypínač ovládat něco jiného? Klepněte na ikonu výměny v části **Ovládá**.`,
    },
  },
  two_channel_interface: {
    title: '2kanálové rozhraní (80-230V)',
    description1: {
      text: `# 2kanálové rozhraní (80-230V)
Rozhraní připojí do sítě obyčejné nástěnné vypínače. Má dva vstupy pro vypínače a jeden výstup pro lampu. V aplikaci se jmenuje **2kanálový vypínač**.

**Varování:** toto zařízení se připojuje k síťovému napětí. Instalaci svěřte kvalifikovanému elektrikáři.

1: Přidejte rozhraní jako každé jiné zařízení. V seznamu zařízení ho pak najdete dvakrát: položka se žárovkou je lampa na výstupu, položka s vypínačem zastupuje oba vstupy.
2: Otevřete položku s vypínačem.
3: Klepněte na **Rychlé nastavení** a vyberte skupinu nebo místnost, kterou mají vypínače ovládat.

Chcete-li dát každému vstupu vlastní úkol, klepněte na **Přizpůsobit**.`,
    },
  },
  four_channel_interface: {
    title: '4kanálové rozhraní (baterie)',
    description1: {
      text: `# 4kanálové rozhraní (baterie)
Rozhraní připojí do sítě až čtyři obyčejná tlačítka. Je na baterii. V aplikaci se jmenuje **4kanálový vypínač**.

1: Připojte tlačítka podle návodu k rozhraní.
2: Přidejte rozhraní jako každé jiné zařízení. Držte přitom některé tlačítko, aby neusnulo.
3: Otevřete ho a klepněte na **Rychlé nastavení**, pokud mají všechna tlačítka ovládat jednu skupinu nebo místnost. Klepnutím na **Přizpůsobit** připojíte každé tlačítko zvlášť.`,
    },
  },
  motion_sensor: {
    title: 'Pohybový senzor',
    description1: {
      text: `# Pohybový senzor
Nábytkový senzor světla při pohybu zapne, a když už u nich nikdo není, zase je vypne. Existuje na baterii i se síťovým napájením.

1: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
2: Otevřete senzor a klepněte na **Připojit**.
3: Vyberte skupinu, místnost nebo některá zařízení.
4: U senzoru na baterii: až vás aplikace vyzve k jeho probuzení, pohybujte před ním rukou.

# Nastavte, jak má reagovat
Přepněte do režimu nastavení a otevřete kartu **Zařízení**. Otevřete senzor a klepněte na **Nastavení**:

- **Práh jasu:** senzor reaguje, jen když je dost šero.
- **Zpoždění vypnutí:** jak dlouho světla svítí po posledním pohybu.
- **Doba zhasínání:** jak pomalu světla zhasnou.
- **Zpoždění zapnutí:** jak dlouho senzor čeká, než světla zapne.

Chcete v noci jemnější světlo? Klepněte na **Při zjištění pohybu**, vyberte předvolbu a klepněte na **Připojit**.`,
    },
  },
  zentrio_sensors: {
    title: 'Senzory Zentrio',
    description1: {
      text: `# Senzory Zentrio
Některé boxy mají port senzoru pro vypínač, stmívač nebo pohybový senzor v nábytku.

1: Zapojte senzor do portu senzoru na boxu.
2: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
3: Otevřete box a jeho nabídku a klepněte na **Překonfigurovat**.
4: Zapněte **Port senzoru** a klepněte na **Další**.
5: Otevřete senzor, který je teď v seznamu zařízení, a klepněte na **Připojit**.
6: Vyberte, co má ovládat. Může to být libovolná skupina nebo místnost, nejen světla tohoto boxu.`,
    },
  },
  modul_q: {
    title: 'Modul Q - stropní světlo',
    description1: {
      text: `# Modul Q - stropní světlo
Modul Q je stropní světlo Rozize s nastavitelnou bílou: volíte mezi teplým a studeným světlem.

- **Jas:** otevřete světlo a táhněte prstem po kruhu.
- **Odstín bílé:** otevřete světlo a klepněte na **Teplota barvy**.
- **Po výpadku proudu:** otevřete nabídku světla, klepněte na **Nastavení** a vyberte, jak se má zapnout.

**Varování:** toto světlo se připojuje k síťovému napětí. Instalaci svěřte kvalifikovanému elektrikáři.`,
    },
  },
  cubic: {
    title: 'Cubic - stropní světlo',
    description1: {
      text: `# Cubic - stropní světlo
Cubic je stropní světlo Rozize s nastavitelnou bílou: volíte mezi teplým a studeným světlem.

- **Jas:** otevřete světlo a táhněte prstem po kruhu.
- **Odstín bílé:** otevřete světlo a klepněte na **Teplota barvy**.
- **Po výpadku proudu:** otevřete nabídku světla, klepněte na **Nastavení** a vyberte, jak se má zapnout.

**Varování:** toto světlo se připojuje k síťovému napětí. Instalaci svěřte kvalifikovanému elektrikáři.`,
    },
  },
  q_four: {
    title: 'Q Four - stropní světlo',
    description1: {
      text: `# Q Four - stropní světlo
Q Four je stropní světlo Rozize s nastavitelnou bílou: volíte mezi teplým a studeným světlem.

- **Jas:** otevřete světlo a táhněte prstem po kruhu.
- **Odstín bílé:** otevřete světlo a klepněte na **Teplota barvy**.
- **Po výpadku proudu:** otevřete nabídku světla, klepněte na **Nastavení** a vyberte, jak se má zapnout.

**Varování:** toto světlo se připojuje k síťovému napětí. Instalaci svěřte kvalifikovanému elektrikáři.`,
    },
  },
  zen: {
    title: 'ZEN - světlo na podlahu',
    description1: {
      text: `# ZEN - světlo na podlahu
ZEN je světlo Rozize, které stojí na podlaze. Má nastavitelnou bílou: volíte mezi teplým a studeným světlem.

- **Jas:** otevřete světlo a táhněte prstem po kruhu.
- **Odstín bílé:** otevřete světlo a klepněte na **Teplota barvy**.
- **Po výpadku proudu:** otevřete nabídku světla, klepněte na **Nastavení** a vyberte, jak se má zapnout.

_Tip_: Vypínejte světlo v aplikaci nebo vypínačem přidaným v aplikaci a nechte ho zapojené. Bez proudu nemůže předávat zprávy dalším zařízením.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Lighting Pad Lounge od Rozize má dvě světla, jedno svítí dolů a druhé nahoru, a ke každému senzor. V aplikaci je najdete, když Lighting Pad otevřete:

- **Světlo dolů** a **Světlo nahoru:** nastavte jas a odstín bílé každého světla.
- **Senzor dole** a **Senzor nahoře:** zpočátku ovládají vlastní světla Lighting Padu.

# Ať senzor ovládá něco jiného
1: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
2: Otevřete senzor.
3: Klepněte na ikonu výměny v části **Ovládá**.
4: Vyberte skupinu, místnost nebo některá zařízení.

Pokud senzory nepotřebujete, klepněte na stránce Lighting Padu na **Vypnout senzory**.`,
    },
  },
  gateway: {
    title: 'Brána a Amazon Alexa',
    description1: {
      text: `# Gateway & Amazon Alexa
Linvo Mesh gateway připojí vaši síť k internetu. Zařízení pak můžete ovládat hlasem s Amazon Alexa.

# Nastavte bránu
1: Přidejte bránu jako každé jiné zařízení.
2: Připojte ji k routeru síťovým kabelem.
3: Přepněte do režimu ovládání. Na domovské stránce klepněte v části **Nastavte bránu** na **Začít s nastavením** a postupujte podle pokynů. Potřebujete účet Linvo Cloud, který si můžete cestou vytvořit.

# Použijte místo kabelu WiFi
V režimu nastavení otevřete nastavení aplikace a klepněte na **Expertní nastavení**. Zapněte **Aktivovat expertní nastavení** a pak **Povolit připojení přes WiFi**. Při nastavování brány se teď objeví tlačítko **Použít WiFi**.

# Propojte Alexu
1: Nainstalujte aplikaci Alexa a přihlaste se účtem Amazon.
2: Přepněte do režimu ovládání. Otevřete nastavení a klepněte na **Brána**.
3: Klepněte na **Propojit Alexa Skill**.
4: Povolte Alexe ovládat vaše zařízení.
5: Nechte Alexu vyhledat nová zařízení.

Teď můžete Alexu požádat například o rozsvícení v kuchyni.`,
    },
  },
  ledvance_socket: {
    title: 'Zásuvka Ledvance',
    description1: {
      text: `# Zásuvka Ledvance
S touto zásuvkou zapnete a vypnete v aplikaci libovolnou lampu nebo spotřebič.

1: Zapojte zásuvku a přidejte ji jako každé jiné zařízení.
2: Otevřete stránku zásuvky a tlačítkem ji zapněte nebo vypněte.

Zásuvku můžete dát do místností a skupin spolu se zařízeními Orvanta, do scén ale ne.`,
    },
  },
  jung_wallswitch: {
    title: 'Nástěnný vypínač JUNG HOME',
    description1: {
      text: `# Nástěnný vypínač JUNG HOME
_Poznámka_: Výrobky JUNG HOME nevyrábí ORVANTA. ORVANTA nemá vliv na jejich hardware ani firmware. Jejich firmware se aktualizuje jen v aplikaci Jung.

**Varování:** tento výrobek se připojuje k síťovému napětí. Instalaci svěřte kvalifikovanému elektrikáři.

## Nastavte vypínač
1: Přidejte vypínač jako každé jiné zařízení. Pokud není v seznamu, nejdřív ho odeberte z aplikace Jung a resetujte.
2: Otevřete vypínač. Pokud obrázek neodpovídá, klepněte na **Změnit rozložení** a vyberte svá tlačítka nebo kolébky.
3: Klepnutím na **Rychlé nastavení** připojíte všechna tlačítka najednou, klepnutím na **Přizpůsobit** každé zvlášť.

## Dobré vědět
Vypínač zná dvě gesta: stisk a podržení.`,
    },
  },
  jung_socket: {
    title: 'Zásuvka JUNG HOME SCHUKO',
    description1: {
      text: `# Zásuvka JUNG HOME SCHUKO
_Poznámka_: Výrobky JUNG HOME nevyrábí ORVANTA. ORVANTA nemá vliv na jejich hardware ani firmware. Jejich firmware se aktualizuje jen v aplikaci Jung.

**Varování:** tento výrobek se připojuje k síťovému napětí. Instalaci svěřte kvalifikovanému elektrikáři.

## Nastavte zásuvku
1: Přidejte zásuvku jako každé jiné zařízení. Pokud není v seznamu, nejdřív ji odeberte z aplikace Jung a resetujte.
2: Otevřete stránku zásuvky. Pokud aplikace hlásí, že ještě není nakonfigurovaná, klepněte na **Konfigurovat**.
3: Tlačítkem zásuvku zapněte nebo vypněte.

## Dobré vědět
Zásuvku můžete dát do místností a skupin, ale ne do scén. Její plány se musí opakovat alespoň jeden den v týdnu.`,
    },
  },
  steinel_devices: {
    title: 'Zařízení Steinel',
    description1: {
      text: `# Zařízení Steinel
Světla a pohybové senzory Steinel s Bluetooth Mesh můžete používat spolu s ostatními zařízeními. Přidejte je jako každé jiné zařízení.

- **Světla:** otevřete stránku světla a zapněte, vypněte nebo ztlumte ho.
- **Světla se senzorem:** světlo a jeho senzor jsou v seznamu dvě samostatná zařízení.
- **Senzory:** otevřete stránku senzoru, klepněte na **Připojit** a vyberte, co ovládá.

**Varování:** tato zařízení se připojují k elektrické síti. Instalaci svěřte kvalifikovanému elektrikáři.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# EnOcean vypínač
EnOcean vypínač nepotřebuje baterii. Jeho signál přijímá a předává dál trvale napájené zařízení poblíž.`,
    },
  },
};
