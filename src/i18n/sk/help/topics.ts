import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Miestnosti',
    description1: {
      text: `# Miestnosti
Každé zariadenie patrí do jednej miestnosti. V režime ovládania nájdete miestnosti na domovskej stránke: ťuknutím na ikonu miestnosti zapnete alebo vypnete všetky jej svetlá. Keď miestnosť otvoríte, môžete ich stmievať.

# Presuňte zariadenie do inej miestnosti
1: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
2: Otvorte zariadenie a ponuku navrchu.
3: Ťuknite na **Presunúť do inej miestnosti** a vyberte miestnosť.

Ak chcete presunúť viac zariadení naraz, v režime nastavenia otvorte nastavenia aplikácie. Ťuknite na **Nastavenia siete** a potom na **Miestnosti**. Otvorte miestnosť a v jej ponuke zvoľte **Presunúť zariadenia**.

Ako miestnosť pridať, sa dočítate na stránke **Vytvorenie miestnosti**.

# Obľúbené
Na domovskej stránke máte svoje obľúbené skupiny, scény a zariadenia. Ak chcete niečo pridať, prepnite do režimu ovládania, otvorte to a ťuknite navrchu na hviezdičku. Ďalším ťuknutím na hviezdičku to zase odoberiete.`,
    },
  },
  groups: {
    title: 'Skupiny',
    description1: {
      text: `# Skupiny
V skupine ovládate viac zariadení naraz, aj keď sú v rôznych miestnostiach. Jedno zariadenie môže patriť do viacerých skupín.

1: Otvorte kartu **Skupiny** a ťuknite na **Vytvoriť skupinu** alebo na znamienko plus.
2: Vyberte zariadenia.
3: Dajte skupine názov a symbol.
4: Ťuknite na **Vytvoriť skupinu** alebo **Pridať** a počkajte, kým sa skupina uloží do svojich zariadení.

# Zmeňte skupinu
Otvorte skupinu a jej ponuku. **Premenovať** zmení názov a symbol, **Upraviť** zariadenia.

# Niektoré zariadenie sa nedá vybrať?
Každé zariadenie má miesto len pre určitý počet skupín. Najprv ho odoberte z inej skupiny.`,
    },
  },
  scenes: {
    title: 'Scény',
    description1: {
      text: `# Scény
Scéna si pamätá, ako ste svetlá nastavili. Stačí jedno ťuknutie a všetko je, ako má byť.

1: Otvorte kartu **Scény** a ťuknite na **Vytvoriť scénu** alebo na znamienko plus.
2: Vyberte zariadenia.
3: Každé zariadenie nastavte podľa svojich predstáv.
4: Dajte scéne názov a symbol a ťuknite na **Vytvoriť scénu** alebo **Ďalej**.

Scény môžete aktivovať aj tlačidlami vypínačov a diaľkových ovládačov, podľa plánu alebo hlasom.

# Predvoľby
Každá sieť má štyri predvoľby pre všetky svetlá: **Jasne**, **Tlmene**, **Noc** a **Útulne**. Upravíte ich v nastaveniach: ťuknite na **Nastavenia siete** a potom na **Predvoľby**.`,
    },
  },
  scheduling: {
    title: 'Časové riadenie',
    description1: {
      text: `# Časové riadenie
S plánom sa zariadenia zapínajú a vypínajú samy.

1: Prepnite do režimu ovládania a otvorte kartu **Plány**.
2: Ťuknite na **Vytvoriť plán** alebo na znamienko plus a zadajte názov.
3: Vyberte miestnosť, skupinu, scénu alebo všetky zariadenia.
4: Vyberte, čo sa má stať a kedy. Môžete nastaviť aj koniec.
5: Vyberte dni, v ktoré sa má plán opakovať, a ťuknite na **Vytvoriť** alebo **Uložiť**.

Plán je uložený vo vašich zariadeniach. Funguje, aj keď je telefón vypnutý alebo nie je doma.

# Dobré vedieť
- Bez dní opakovania prebehne plán iba raz.
- Zariadenia Jung potrebujú aspoň jeden deň opakovania.
- Po výpadku prúdu otvorte aplikáciu a pripojte sa k sieti, aby zariadenia opäť poznali správny čas.
- Aspoň raz za pol roka otvorte aplikáciu doma. Zariadenia poznajú iba najbližšiu zmenu na letný alebo zimný čas.`,
    },
  },
  poweroff_behaviour: {
    title: 'Správanie po výpadku prúdu',
    description1: {
      text: `# Správanie po výpadku prúdu
Vy rozhodujete, čo svetlá urobia, keď sa prúd vráti:

- **Vypnuté:** svetlá zostanú vypnuté.
- **Posledný stav:** svetlá svietia ako predtým.
- **Vlastný stav:** každé svetlo sa zapne s jasom a farbou, ktoré ste mu nastavili.

# Pre všetky svetlá
Otvorte nastavenia a ťuknite na **Nastavenia siete** a potom na **Správanie po výpadku prúdu**. Voľba platí pre svetlá, ktoré ešte len pridáte. Existujúce svetlá zmeníte ťuknutím na **Nastaviť pre všetky zariadenia**.

# Pre jedno svetlo
1: Nastavte svetlu jas a farbu, s ktorými sa má zapnúť.
2: Otvorte jeho ponuku, ťuknite na **Nastavenia** a potom na **Správanie po výpadku prúdu**.
3: Zvoľte **Vlastný stav** a ťuknite na **Použiť aktuálne nastavenia**.`,
    },
  },
  lock_mode: {
    title: 'Zamknutie aplikácie',
    description1: {
      text: `# Zamknutie aplikácie
Zamknite aplikáciu a chráňte sieť pred nechcenými zmenami, napríklad od detí alebo hostí. Zariadenia môže ovládať každý, ale nikto nemôže nič pridať, zmeniť ani vymazať.

1: Prepnite do režimu ovládania a otvorte nastavenia.
2: Ťuknite na **Zamknúť** a potom na **Aktivovať**.
3: Zadajte štvormiestny PIN a na potvrdenie ho zopakujte.

# Odomknite aplikáciu
Otvorte nastavenia, ťuknite na **Odomknúť** a zadajte PIN. Tým sa PIN zároveň zruší, takže nabudúce si zvolíte nový.

**Dôležité:** PIN si dobre zapamätajte. Aplikácia vám ho nemôže ukázať.

**Zabudli ste PIN?** Odstráňte aplikáciu a nainštalujte ju znova. Tým sa z tohto telefónu odstránia aj vaše siete, preto sa najprv uistite, že ich má iný telefón alebo cloud.`,
    },
  },
  network_management: {
    title: 'Správa sietí',
    description1: {
      text: `# Správa sietí
Môžete mať viac sietí, napríklad doma a v kancelárii. Aplikácia ovláda vždy jednu z nich.

Všetky svoje siete uvidíte, keď otvoríte nastavenia a ťuknete na **Opustiť**. Potom ťuknite na sieť:

- **Pripojiť** ju otvorí. Predtým zvoľte režim nastavenia alebo režim ovládania.
- **Zdieľať** ju pošle niekomu inému.
- **Archivovať** ju presunie medzi archivované siete. Ak ju chcete znova používať, ťuknite na **Obnoviť z archívu**.
- **Zabudnúť** ju odoberie z tohto telefónu. Zariadenia fungujú ďalej, ale tento telefón ich už nemôže ovládať.

**Dôležité:** bez súboru je zabudnutá sieť nenávratne preč a všetky zariadenia musíte resetovať a pridať znova. Najprv sieť zdieľajte a súbor uložte na bezpečné miesto.

# Siete v cloude
Sieť s bránou sa ukladá aj do vášho účtu Linvo Cloud. Ak ju chcete načítať do iného telefónu, otvorte v ňom nastavenia a ťuknite navrchu na symbol účtu. Prihláste sa, ťuknite na **Synchronizované siete** a potom na symbol stiahnutia vedľa siete.

Ak v tom telefóne ešte nie je žiadna sieť, najprv v ňom vytvorte novú. Neskôr ju môžete odobrať pomocou **Zabudnúť**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Vývojári majú k sieťam vo svojom účte Linvo Cloud prístup cez webové API. Jeho adresa je ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
Obsah čoskoro doplníme.`,
    },
  },
  app20: {
    title: 'Novinky aplikácie 2.0',
    description1: {
      text: `# Novinky aplikácie 2.0
Verzia 2 je od základu nová aplikácia:

- **Režim nastavenia a režim ovládania:** jeden na budovanie siete, druhý na každý deň.
- **Domovská stránka:** obľúbené položky a miestnosti na jednom mieste.
- **Scény** môžu obsahovať zariadenia zo všetkých miestností.
- **Plány** zariadenia samy zapínajú a vypínajú.
- **Linvo Cloud:** ovládajte zariadenia hlasom s Amazon Alexa.
- **Tmavý a svetlý motív:** vyberte si alebo ho nechajte riadiť telefónom.

Máte sieť z prvej aplikácie? Ako ju preniesť, ukazuje stránka **Migrácia z aplikácie 1.x na 2.x**.`,
    },
  },
  mesh_network: {
    title: 'Čo je „sieť Mesh“?',
    description1: {
      text: `# Čo je sieť Mesh?
V sieti Mesh si zariadenia môžu navzájom posielať správy. Telefónu stačí dosiahnuť jedno z nich a správa si cestu domácnosťou nájde.

- **Bez internetu:** zariadenia spolu komunikujú cez Bluetooth.
- **Veľký dosah:** každé trvalo napájané zariadenie sieť zväčšuje.
- **Spoľahlivosť:** keď jedno zariadenie vypadne, správy idú inou cestou.
- **Bezpečnosť:** všetky správy sú šifrované. Zariadenia môžu ovládať iba telefóny s vašou sieťou.`,
    },
  },
  network_range: {
    title: 'Dosah',
    description1: {
      text: `# Dosah
Kam až zariadenie dosiahne, závisí od vašej domácnosti. Steny, stropy a kov signál zoslabujú, voľný priestor nie.

Trvalo napájané zariadenia posielajú správy ďalej. Každé ďalšie sieť zväčšuje.

# Keď je zariadenie nedostupné
- Skontrolujte, či majú všetky trvalo napájané zariadenia prúd. Nezhasínajte svetlá tým, že im vypnete prúd. Použite aplikáciu alebo vypínač pridaný v aplikácii.
- Pridajte medzi toto a najbližšie zariadenie ďalšie, trvalo napájané.
- Choďte s telefónom bližšie k zariadeniam.

Ďalšie tipy nájdete na stránke **Správne umiestnenie zariadenia**.`,
    },
  },
  supported_langauges: {
    title: 'Podporované jazyky',
    description1: {
      text: `# Podporované jazyky
Aplikácia hovorí týmito jazykmi:

- Čeština
- Dansk
- Deutsch
- English
- Español
- Français
- Italiano
- Nederlands
- Norsk
- Polski
- Português
- Română
- Slovenčina
- Suomi
- Svenska
- Türkçe
- Русский
- 日本語
- 한국어
- 简体中文
- 繁體中文

Riadi sa jazykom telefónu. Ak ho ešte nevie, použije ďalší jazyk zo zoznamu v telefóne, inak angličtinu.

Ak chcete jazyk zmeniť, zmeňte ho v nastaveniach telefónu a aplikáciu znova spustite.`,
    },
  },
  supported_os: {
    title: 'Podporované operačné systémy',
    description1: {
      text: `# Podporované operačné systémy
- **Android:** verzia 7 alebo novšia
- **iPhone a iPad:** iOS alebo iPadOS 16.4 alebo novší

Telefón alebo tablet musí mať Bluetooth. Najlepšie spojenie získate s aktuálnym systémom.

# Prečo sa Android pýta na polohu?
Do verzie Android 11 potrebujú aplikácie na vyhľadanie zariadení Bluetooth prístup k polohe. Táto aplikácia polohu na nič iné nepoužíva.`,
    },
  },
  mainspowered_devices: {
    title: 'Trvalo napájané zariadenia',
    description1: {
      text: `# Trvalo napájané zariadenia
Svetlá, boxy, zásuvky a brána sú stále napájané. Majú dve úlohy: svoju vlastnú a posielanie správ ďalším zariadeniam. Čím viac ich máte, tým lepšie sieť funguje.

Nevypínajte im prúd, aby ste zhasli. Použite aplikáciu, vypínač alebo senzor. Zariadenie bez prúdu

- sa nedá ovládať,
- neposiela správy ďalej,
- nespustí plán.

**Varovanie:** inštaláciu zariadení, ktoré sa pripájajú na sieťové napätie, zverte kvalifikovanému elektrikárovi.`,
    },
  },
  batteypowered_devices: {
    title: 'Zariadenia na batérie',
    description1: {
      text: `# Zariadenia na batérie
Nástenné vypínače, diaľkové ovládače a niektoré senzory fungujú na batérie. Aby šetrili energiu, väčšinu času spia a zobudia sa, len keď ich použijete. Správy ďalej neposielajú.

# Zobuďte zariadenie
Keď meníte nastavenia zariadenia, aplikácia vás vyzve, aby ste ho zobudili:

- **Vypínače a diaľkové ovládače:** držte ľubovoľné tlačidlo, kým sa zariadenie nepripojí.
- **Senzory:** pohybujte pred senzorom rukou.

# Skontrolujte batériu
Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**. Otvorte zariadenie a jeho ponuku a ťuknite na **Skontrolovať batériu**. Keď batéria dochádza, upozorní vás aplikácia aj na domovskej stránke.`,
    },
  },
  group_management: {
    title: 'Správa skupín',
    description1: {
      text: `Na karte **Skupiny** vytvoríte skupinu a zmeníte jej zariadenia.`,
    },
  },
  reset_update: {
    title: 'Reset a aktualizácia',
    subtitle: 'Resetujte alebo aktualizujte zariadenia',
    description1: {
      title: 'Resetujte alebo aktualizujte zariadenie',
      text: `Zariadenie resetujete tak, že ho v aplikácii vymažete. Ak chcete zariadenia aktualizovať, otvorte **Prehľad** a ťuknite na **Aktualizujte firmvér**.`,
    },
  },
  time_based_functionality: {
    title: 'Plány',
    subtitle: 'Zariadenia, ktoré sa zapínajú a vypínajú samy',
    description1: {
      title: 'Vytvorte plán',
      text: `Na karte **Plány** v režime ovládania určíte, kedy sa majú zariadenia zapnúť a vypnúť.`,
    },
  },
  supported: {
    langauges: {
      title: 'Jazyky',
      subtitle: 'Jazyky aplikácie',
      description1: {
        title: 'Zmeňte jazyk',
        text: `Aplikácia hovorí jazykom telefónu alebo po anglicky, ak tento jazyk nevie.`,
      },
    },
    devices: {
      title: 'Zariadenia',
      subtitle: 'Zariadenia, ktoré s aplikáciou fungujú',
      description1: {
        title: 'Podporované zariadenia',
        text: `Aplikácia funguje so zariadeniami Orvanta pre Linvo Mesh a s vybranými zariadeniami iných výrobcov.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Sieť Mesh',
      subtitle: 'Ako spolu zariadenia komunikujú',
      description1: {
        title: 'Čo je sieť Mesh?',
        text: `V sieti Mesh si zariadenia posielajú správy. Telefónu stačí dosiahnuť jedno z nich.`,
      },
    },
    provisioning: {
      title: 'Pridávanie zariadení',
      subtitle: 'Ako sa zariadenie pripojí do siete',
      description1: {
        title: 'Čo sa deje pri pridávaní zariadenia?',
        text: `Pri pridaní dostane zariadenie kľúče vašej siete. Odvtedy počúva iba ju.`,
      },
    },
  },
};
