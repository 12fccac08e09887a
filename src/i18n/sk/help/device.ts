export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Všeobecné informácie
Boxy Zentrio pripoja do siete svetlá vo vašom nábytku. Do portov boxu zapojíte svetlá a ďalšie zariadenia a každé z nich ovládate v aplikácii.

1: Pridajte box ako každé iné zariadenie.
2: Otvorte ho a ťuknite na **Pridať zariadenia**.
3: Pri každom porte vyberte, čo je doň zapojené, a ťuknite na **Ďalej**.

Niektoré boxy svoje svetlá už poznajú a fungujú hneď.

# Box so 6 portmi
![Box so 6 portmi](local://img1)
1: Vstup napájania
2: Výstup napájania
3: Porty pre svetlá a ďalšie zariadenia
4: Port senzora

# Box so 4 portmi
![Box so 4 portmi](local://img2)
1: Vstup napájania
2: Výstup napájania
3: Porty pre svetlá a ďalšie zariadenia

# Box s 2 portmi
![Box s 2 portmi](local://img3)
1: Vstup napájania
2: Výstup napájania
3: Porty pre svetlá a ďalšie zariadenia

# Funkcie boxu
![Resetovacie tlačidlo a stavová LED](local://img4)
1: Resetovacie tlačidlo
2: Stavová LED

- Box posiela správy ďalším zariadeniam.
- Senzor v porte senzora môže ovládať ľubovoľnú skupinu.
- S boxom môžete spárovať vypínač EnOcean.
- Zapojili ste niečo iné? Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**. Otvorte box a jeho ponuku a ťuknite na **Zmeniť konfiguráciu**.

Kam box umiestniť, sa dočítate na stránke **Správne umiestnenie zariadenia**.`,
    },
  },
  wallswitch: {
    title: 'Nástenný vypínač',
    description1: {
      text: `# Nástenný vypínač
Nástenný vypínač má batériu, takže ho môžete dať, kam chcete. Každé jeho tlačidlo môže ovládať miestnosť, skupinu alebo scénu.

# Pripojte všetky tlačidlá naraz
1: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
2: Otvorte vypínač a ťuknite na **Rýchle nastavenie**.
3: Vyberte skupinu, miestnosť alebo niektoré zariadenia.
4: Keď vás aplikácia vyzve, aby ste vypínač zobudili, podržte jeho ľubovoľné tlačidlo.

# Pripojte každé tlačidlo zvlášť
1: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
2: Otvorte vypínač a ťuknite na **Prispôsobiť**.
3: Ťuknite na tlačidlo na obrázku, potom na **Pripojiť** a vyberte, čo má ovládať.
4: Vyberte, čo sa stane, keď tlačidlo stlačíte, podržíte alebo stlačíte dvakrát.
5: Ťuknite na **Uložiť** a zobuďte vypínač.

# Pripojte tlačidlo k niečomu inému
Ťuknite na ikonu výmeny v časti **Ovláda**.

_Tip_: Reaguje vypínač pomaly? Otvorte jeho ponuku a ťuknite na **Skontrolovať batériu**.`,
    },
  },
  wallswitch_us: {
    title: 'Nástenný vypínač US',
    description1: {
      text: `# Nástenný vypínač US
Toto je nástenný vypínač pre USA. Má batériu. Každé jeho tlačidlo môže ovládať miestnosť, skupinu alebo scénu.

1: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
2: Otvorte vypínač a ťuknite na **Rýchle nastavenie**.
3: Vyberte skupinu, miestnosť alebo niektoré zariadenia.
4: Keď vás aplikácia vyzve, aby ste vypínač zobudili, podržte jeho ľubovoľné tlačidlo.

Ak chcete pripojiť každé tlačidlo zvlášť, ťuknite namiesto **Rýchle nastavenie** na **Prispôsobiť**.`,
    },
  },
  remote: {
    title: 'Diaľkový ovládač',
    description1: {
      text: `# Diaľkový ovládač
Ovládač má šesť kanálov. Každý kanál ovláda vlastnú skupinu alebo miestnosť.

![Ovládacie prvky ovládača](local://img1)

1: **Stredné tlačidlo:** krátke stlačenie skupinu zapne, dlhé ju vypne.
2: **Ovládacie koliesko:** zjasňuje a stmieva svetlá a mení odtieň bielej aj farbu.
3: **Tlačidlá A, B a C:** aktivujú vaše scény a predvoľby.

# Pripojte kanál
1: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
2: Otvorte ovládač a vyberte kanál 1 až 6.
3: Ťuknite na **Pripojiť** a vyberte skupinu, miestnosť alebo niektoré zariadenia.
4: Keď vás aplikácia vyzve, aby ste ovládač zobudili, podržte jeho ľubovoľné tlačidlo.

# Vyberte scény pre tlačidlá
![Kanály a tlačidlá scén na ovládači](local://img2)
1: Kanály 1 až 6
2: Tlačidlá scén A, B a C

Otvorte kanál a ťuknite na **Tlačidlo A**, **Tlačidlo B** alebo **Tlačidlo C**. Vyberte scénu alebo predvoľbu a ťuknite na **Uložiť** alebo **Hotovo**. Každý kanál má vlastné scény.

# Resetujte ovládač
![Resetovacie tlačidlo ovládača](local://img3)

Najlepšie je vymazať ovládač v aplikácii, keď ste pripojení k svojej sieti. Ak sa to nedá, použite resetovacie tlačidlo podľa návodu.`,
    },
  },
  remote_eco: {
    title: 'Diaľkový ovládač Eco',
    description1: {
      text: `# Diaľkový ovládač Eco
Ovládač Eco ovláda jednu skupinu alebo jednu miestnosť.

![Ovládač Eco](local://img1)

- **Ovládacie koliesko:** zjasňuje a stmieva svetlá a mení odtieň bielej aj farbu.
- **Tlačidlá 1 až 4:** aktivujú vaše scény a predvoľby.

# Pripojte ovládač
1: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
2: Otvorte ovládač a ťuknite na **Pripojiť**.
3: Vyberte skupinu, miestnosť alebo niektoré zariadenia.
4: Keď vás aplikácia vyzve, aby ste ovládač zobudili, podržte jeho ľubovoľné tlačidlo.

# Vyberte scény pre tlačidlá
Otvorte ovládač a ťuknite na niektoré tlačidlo. Vyberte scénu alebo predvoľbu a ťuknite na **Uložiť** alebo **Hotovo**.`,
    },
  },
  furniture_switch: {
    title: 'Nábytkový vypínač',
    description1: {
      text: `# Nábytkový vypínač
Nábytkový vypínač je malý vypínač do vášho nábytku. Má batériu a ovláda jednu skupinu alebo jednu miestnosť.

1: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
2: Otvorte vypínač a ťuknite na **Pripojiť**.
3: Vyberte skupinu, miestnosť alebo niektoré zariadenia.
4: Keď vás aplikácia vyzve, aby ste vypínač zobudili, podržte jeho ľubovoľné tlačidlo.

Teraz môžete svetlá zapínať, vypínať a stmievať a meniť ich odtieň bielej aj farbu.

Má vypínač ovládať niečo iné? Ťuknite na ikonu výmeny v časti **Ovláda**.`,
    },
  },
  two_channel_interface: {
    title: '2-kanálové rozhranie (80-230V)',
    description1: {
      text: `# 2-kanálové rozhranie (80-230V)
Rozhranie pripojí do siete obyčajné nástenné vypínače. Má dva vstupy pre vypínače a jeden výstup pre lampu. V aplikácii sa volá **2-kanál. vypínač**.

**Varovanie:** toto zariadenie sa pripája na sieťové napätie. Inštaláciu zverte kvalifikovanému elektrikárovi.

1: Pridajte rozhranie ako každé iné zariadenie. V zozname zariadení ho potom nájdete dvakrát: položka so žiarovkou je lampa na výstupe, položka s vypínačom zastupuje oba vstupy.
2: Otvorte položku s vypínačom.
3: Ťuknite na **Rýchle nastavenie** a vyberte skupinu alebo miestnosť, ktorú majú vypínače ovládať.

Ak chcete dať každému vstupu vlastnú úlohu, ťuknite na **Prispôsobiť**.`,
    },
  },
  four_channel_interface: {
    title: '4-kanálové rozhranie (batéria)',
    description1: {
      text: `# 4-kanálové rozhranie (batéria)
Rozhranie pripojí do siete až štyri obyčajné tlačidlá. Má batériu. V aplikácii sa volá **4-kanál. vypínač**.

1: Pripojte tlačidlá podľa návodu k rozhraniu.
2: Pridajte rozhranie ako každé iné zariadenie. Držte pritom niektoré tlačidlo, aby nezaspalo.
3: Otvorte ho a ťuknite na **Rýchle nastavenie**, ak majú všetky tlačidlá ovládať jednu skupinu alebo miestnosť. Ťuknutím na **Prispôsobiť** pripojíte každé tlačidlo zvlášť.`,
    },
  },
  motion_sensor: {
    title: 'Senzor pohybu',
    description1: {
      text: `# Senzor pohybu
Nábytkový senzor svetlá pri pohybe zapne, a keď tam už nikto nie je, zase ich vypne. Je k dispozícii s batériou aj so sieťovým napájaním.

1: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
2: Otvorte senzor a ťuknite na **Pripojiť**.
3: Vyberte skupinu, miestnosť alebo niektoré zariadenia.
4: Pri senzore s batériou: keď vás aplikácia vyzve, aby ste ho zobudili, pohybujte pred ním rukou.

# Nastavte, ako má reagovať
Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**. Otvorte senzor a ťuknite na **Nastavenia**:

- **Prah jasu:** senzor reaguje, len keď je dosť šero.
- **Oneskorenie vypnutia:** ako dlho svetlá svietia po poslednom pohybe.
- **Čas zhasínania:** ako pomaly svetlá zhasnú.
- **Oneskorenie zapnutia:** ako dlho senzor čaká, kým svetlá zapne.

Chcete v noci jemnejšie svetlo? Ťuknite na **Pri zistení pohybu**, vyberte predvoľbu a ťuknite na **Pripojiť**.`,
    },
  },
  zentrio_sensors: {
    title: 'Senzory Zentrio',
    description1: {
      text: `# Senzory Zentrio
Niektoré boxy majú port senzora pre vypínač, stmievač alebo senzor pohybu v nábytku.

1: Zapojte senzor do portu senzora na boxe.
2: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
3: Otvorte box a jeho ponuku a ťuknite na **Zmeniť konfiguráciu**.
4: Zapnite **Port senzora** a ťuknite na **Ďalej**.
5: Otvorte senzor, ktorý je teraz v zozname zariadení, a ťuknite na **Pripojiť**.
6: Vyberte, čo má ovládať. Môže to byť ľubovoľná skupina alebo miestnosť, nielen svetlá tohto boxu.`,
    },
  },
  modul_q: {
    title: 'Modul Q - stropné svetlo',
    description1: {
      text: `# Modul Q - stropné svetlo
Modul Q je stropné svetlo Rozize s nastaviteľnou bielou: vyberáte medzi teplým a studeným svetlom.

- **Jas:** otvorte svetlo a ťahajte prstom po kruhu.
- **Odtieň bielej:** otvorte svetlo a ťuknite na **Farebná teplota**.
- **Po výpadku prúdu:** otvorte ponuku svetla, ťuknite na **Nastavenia** a vyberte, ako sa má zapnúť.

**Varovanie:** toto svetlo sa pripája na sieťové napätie. Inštaláciu zverte kvalifikovanému elektrikárovi.`,
    },
  },
  cubic: {
    title: 'Cubic - stropné svetlo',
    description1: {
      text: `# Cubic - stropné svetlo
Cubic je stropné svetlo Rozize s nastaviteľnou bielou: vyberáte medzi teplým a studeným svetlom.

- **Jas:** otvorte svetlo a ťahajte prstom po kruhu.
- **Odtieň bielej:** otvorte svetlo a ťuknite na **Farebná teplota**.
- **Po výpadku prúdu:** otvorte ponuku svetla, ťuknite na **Nastavenia** a vyberte, ako sa má zapnúť.

**Varovanie:** toto svetlo sa pripája na sieťové napätie. Inštaláciu zverte kvalifikovanému elektrikárovi.`,
    },
  },
  q_four: {
    title: 'Q Four - stropné svetlo',
    description1: {
      text: `# Q Four - stropné svetlo
Q Four je stropné svetlo Rozize s nastaviteľnou bielou: vyberáte medzi teplým a studeným svetlom.

- **Jas:** otvorte svetlo a ťahajte prstom po kruhu.
- **Odtieň bielej:** otvorte svetlo a ťuknite na **Farebná teplota**.
- **Po výpadku prúdu:** otvorte ponuku svetla, ťuknite na **Nastavenia** a vyberte, ako sa má zapnúť.

**Varovanie:** toto svetlo sa pripája na sieťové napätie. Inštaláciu zverte kvalifikovanému elektrikárovi.`,
    },
  },
  zen: {
    title: 'ZEN - svetlo na podlahu',
    description1: {
      text: `# ZEN - svetlo na podlahu
ZEN je svetlo Rozize, ktoré stojí na podlahe. Má nastaviteľnú bielu: vyberáte medzi teplým a studeným svetlom.

- **Jas:** otvorte svetlo a ťahajte prstom po kruhu.
- **Odtieň bielej:** otvorte svetlo a ťuknite na **Farebná teplota**.
- **Po výpadku prúdu:** otvorte ponuku svetla, ťuknite na **Nastavenia** a vyberte, ako sa má zapnúť.

_Tip_: Vypínajte svetlo v aplikácii alebo vypínačom pridaným v aplikácii a nechajte ho zapojené. Bez prúdu nemôže posielať správy ďalším zariadeniam.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Lighting Pad Lounge od Rozize má dve svetlá, jedno svieti nadol a druhé nahor, a ku každému senzor. V aplikácii ich nájdete, keď toto svietidlo otvoríte:

- **Svetlo nadol** a **Svetlo nahor:** nastavte jas a odtieň bielej každého svetla.
- **Senzor dole** a **Senzor hore:** spočiatku ovládajú vlastné svetlá svietidla.

# Nech senzor ovláda niečo iné
1: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
2: Otvorte senzor.
3: Ťuknite na ikonu výmeny v časti **Ovláda**.
4: Vyberte skupinu, miestnosť alebo niektoré zariadenia.

Ak senzory nepotrebujete, ťuknite na stránke svietidla na **Vypnúť senzory**.`,
    },
  },
  gateway: {
    title: 'Brána a Amazon Alexa',
    description1: {
      text: `# Brána a Amazon Alexa
Brána Linvo Mesh Gateway pripojí vašu sieť k internetu. Zariadenia potom môžete ovládať hlasom s Amazon Alexa.

# Nastavte bránu
1: Pridajte bránu ako každé iné zariadenie.
2: Pripojte ju k routeru sieťovým káblom.
3: Prepnite do režimu ovládania. Na domovskej stránke ťuknite v časti **Nastavte bránu** na **Začať nastavenie** a postupujte podľa pokynov. Potrebujete účet Linvo Cloud, ktorý si môžete pritom vytvoriť.

# Použite WiFi namiesto kábla
V režime nastavenia otvorte nastavenia a ťuknite na **Expertné nastavenia**. Zapnite **Aktivovať expertné nastavenia** a potom **Povoliť pripojenie cez WiFi**. Pri nastavovaní brány sa teraz objaví tlačidlo **Použiť WiFi**.

# Prepojte Alexu
1: Nainštalujte aplikáciu Alexa a prihláste sa účtom Amazon.
2: Prepnite do režimu ovládania. Otvorte nastavenia a ťuknite na **Brána**.
3: Ťuknite na **Prepojiť Alexa Skill**.
4: Povoľte Alexe ovládať vaše zariadenia.
5: Nechajte Alexu vyhľadať nové zariadenia.

Teraz môžete Alexu požiadať napríklad o rozsvietenie v kuchyni.`,
    },
  },
  ledvance_socket: {
    title: 'Zásuvka Ledvance',
    description1: {
      text: `# Zásuvka Ledvance
S touto zásuvkou zapnete a vypnete v aplikácii ľubovoľnú lampu alebo spotrebič.

1: Zapojte zásuvku a pridajte ju ako každé iné zariadenie.
2: Otvorte stránku zásuvky a tlačidlom ju zapnite alebo vypnite.

Zásuvku môžete dať do miestností a skupín spolu so zariadeniami Orvanta, do scén však nie.`,
    },
  },
  jung_wallswitch: {
    title: 'Nástenný vypínač JUNG HOME',
    description1: {
      text: `# Nástenný vypínač JUNG HOME
_Poznámka_: Výrobky JUNG HOME nevyrába ORVANTA. ORVANTA nemá vplyv na ich hardvér ani firmvér. Ich firmvér sa aktualizuje iba v aplikácii Jung.

**Varovanie:** tento výrobok sa pripája na sieťové napätie. Inštaláciu zverte kvalifikovanému elektrikárovi.

## Nastavte vypínač
1: Pridajte vypínač ako každé iné zariadenie. Ak nie je v zozname, najprv ho odoberte z aplikácie Jung a resetujte.
2: Otvorte vypínač. Ak obrázok nezodpovedá, ťuknite na **Zmeniť rozloženie** a vyberte svoje tlačidlá alebo kolísky.
3: Ťuknutím na **Rýchle nastavenie** pripojíte všetky tlačidlá naraz, ťuknutím na **Prispôsobiť** každé zvlášť.

## Dobré vedieť
Vypínač pozná dve gestá: stlačenie a podržanie.`,
    },
  },
  jung_socket: {
    title: 'Zásuvka JUNG HOME SCHUKO',
    description1: {
      text: `# Zásuvka JUNG HOME SCHUKO
_Poznámka_: Výrobky JUNG HOME nevyrába ORVANTA. ORVANTA nemá vplyv na ich hardvér ani firmvér. Ich firmvér sa aktualizuje iba v aplikácii Jung.

**Varovanie:** tento výrobok sa pripája na sieťové napätie. Inštaláciu zverte kvalifikovanému elektrikárovi.

## Nastavte zásuvku
1: Pridajte zásuvku ako každé iné zariadenie. Ak nie je v zozname, najprv ju odoberte z aplikácie Jung a resetujte.
2: Otvorte stránku zásuvky. Ak aplikácia hlási, že ešte nie je nakonfigurovaná, ťuknite na **Konfigurovať**.
3: Tlačidlom zásuvku zapnite alebo vypnite.

## Dobré vedieť
Zásuvku môžete dať do miestností a skupín, ale nie do scén. Jej plány sa musia opakovať aspoň jeden deň v týždni.`,
    },
  },
  steinel_devices: {
    title: 'Zariadenia Steinel',
    description1: {
      text: `# Zariadenia Steinel
Svetlá a senzory pohybu Steinel s Bluetooth Mesh môžete používať spolu s ostatnými zariadeniami. Pridajte ich ako každé iné zariadenie.

- **Svetlá:** otvorte svetlo, zapnite ho, vypnite alebo stmievajte.
- **Svetlá so senzorom:** svetlo a jeho senzor sú v zozname ako samostatné zariadenia.
- **Senzory:** otvorte senzor, ťuknite na **Pripojiť** a vyberte, čo má ovládať.

**Varovanie:** tieto zariadenia sa pripájajú na sieťové napätie. Inštaláciu zverte kvalifikovanému elektrikárovi.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# Vypínač EnOcean
Vypínač EnOcean nepotrebuje batériu. Jeho signál prijíma a posiela ďalej trvalo napájané zariadenie nablízku.`,
    },
  },
};
