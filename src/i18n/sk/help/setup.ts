export default {
  device_placement: {
    title: 'Správne umiestnenie zariadenia',
    description1: {
      text: `# Správne umiestnenie zariadenia
Vaše zariadenia spolu komunikujú rádiovo. Ako dobre, to závisí od ich umiestnenia.

- Dajte každé zariadenie blízko ďalšieho trvalo napájaného: do tej istej alebo susednej miestnosti.
- V ceste by nemal byť kov, zrkadlá ani hrubý betón. Neinštalujte zariadenie do zatvorenej kovovej skrine.
- Držte zariadenia ďalej od WiFi routerov a mikrovlnných rúr.
- Je niektorá miestnosť ďaleko od ostatných? Dajte na pol cesty trvalo napájané zariadenie. Pošle správy ďalej.

_Tip_: Skôr než zariadenie napevno pripevníte, pridajte ho do siete a vyskúšajte na jeho budúcom mieste.

# Keď zariadenie odpovedá pomaly
Trochu ho posuňte alebo medzi toto a najbližšie zariadenie pridajte ďalšie, trvalo napájané. Viac sa dočítate na stránke **Dosah**.`,
    },
  },
  setup_order: {
    title: 'Poradie pri nastavovaní',
    description1: {
      text: `# Poradie pri nastavovaní
Najrýchlejšie to ide takto:

1: Vytvorte sieť a vyberte jej miestnosti.
2: Pridajte všetky trvalo napájané zariadenia, napríklad svetlá a boxy. Sieť bude väčšia a spoľahlivejšia.
3: Otvorte boxy a vyberte, ktoré zariadenia sú zapojené.
4: Vytvorte skupiny pre svetlá, ktoré k sebe patria.
5: Pridajte vypínače, diaľkové ovládače a senzory a vyberte, čo majú ovládať.
6: Vytvorte scény pre svoje obľúbené nálady.
7: Otvorte **Prehľad** a prejdite si, čo ešte zostáva.
8: Ťuknite na **Dokončiť inštaláciu** a sieť zdieľajte alebo ju sami používajte.`,
    },
  },
  setup_mode: {
    title: 'Režim nastavenia',
    description1: {
      text: `# Režim nastavenia
Aplikácia má dva režimy. Prepínate medzi nimi navrchu v nastaveniach.

**Režim nastavenia** slúži na budovanie siete: pridávate zariadenia, dávate ich do miestností a skupín a vyberáte, čo majú vypínače ovládať. Prehľad ukazuje, čo ešte zostáva.

**Režim ovládania** je na každý deň: na domovskej stránke máte obľúbené položky a miestnosti a plány zapínajú a vypínajú svetlá samy.

Prepnúť môžete kedykoľvek. Zariadenia a nastavenia zostanú, ako sú.`,
    },
  },
  network_create: {
    title: 'Vytvorenie/import siete Mesh',
    description1: {
      text: `# Vytvorte sieť
1: Otvorte nastavenia a ťuknite na **Opustiť**. Uvidíte všetky svoje siete.
2: Ťuknite na **Pridať sieť** alebo na znamienko plus a potom na **Vytvoriť sieť**.
3: Sieť pomenujte.
4: Vyberte miestnosti, ktoré potrebujete. Ďalšie môžete pridať neskôr.
5: Ťuknite na **Vytvoriť sieť** alebo **Vytvoriť**.

# Importujte sieť
1: Otvorte nastavenia a ťuknite na **Opustiť**. Uvidíte všetky svoje siete.
2: Ťuknite na **Pridať sieť** alebo na znamienko plus.
3: Máte súbor? Ťuknite na **Importovať sieť** a vyberte súbor .linvo. Máte QR kód? Ťuknite na **Naskenovať QR kód**.

Môžete tiež ťuknúť na súbor .linvo v správach a otvoriť ho v tejto aplikácii.`,
    },
  },
  room: {
    title: 'Vytvorenie miestnosti',
    description1: {
      text: `# Vytvorenie miestnosti
V miestnostiach máte zariadenia prehľadne a všetky svetlá v miestnosti môžete ovládať naraz.

1: Otvorte nastavenia a prepnite do režimu nastavenia.
2: Ťuknite na **Nastavenia siete** a potom na **Miestnosti**.
3: Ťuknite na **Pridať miestnosť** alebo na znamienko plus.
4: Zadajte názov a vyberte symbol.
5: Ťuknite na **Vytvoriť miestnosť** alebo **Hotovo**.

Miestnosť môžete vytvoriť aj pri pridávaní zariadenia.

# Zmeňte alebo vymažte miestnosť
Otvorte miestnosť. V ponuke navrchu ju môžete premenovať, presunúť jej zariadenia alebo ju vymazať. Aspoň jedna miestnosť v sieti vždy zostane.`,
    },
  },
  led_status: {
    title: 'Stavová LED zariadenia',
    description1: {
      text: `# Stavová LED zariadenia
Mnohé zariadenia majú malú LED, ktorá ukazuje, čo práve robia.

- **LED pravidelne bliká:** zariadenie čaká na pridanie do siete.
- **LED nebliká:** zariadenie už možno patrí do nejakej siete alebo nemá napájanie.

Ostatné signály sa pri jednotlivých zariadeniach líšia. Nájdete ich v návode k zariadeniu.

# Ktoré zariadenie to je?
Vidíte pri pridávaní v zozname viac zariadení? Ťuknite na ikonu na začiatku riadka. Zariadenie sa vám ukáže, napríklad blikaním. Ďalším ťuknutím na ikonu ho zastavíte.`,
    },
  },
  device_add: {
    title: 'Pridanie zariadenia',
    description1: {
      text: `# Pridanie zariadenia
1: Zapnite napájanie zariadenia a zostaňte blízko neho.
2: Prepnite do režimu nastavenia, otvorte kartu **Zariadenia** a ťuknite na **Pridať zariadenie** alebo na znamienko plus.
3: Počkajte, kým sa zariadenie objaví v zozname, a ťuknite naň.
4: Pomenujte ho a vyberte mu miestnosť.
5: Ťuknite na **Pridať do siete** alebo **Pridať** a počkajte na dokončenie. Nechajte aplikáciu otvorenú.

Pri zariadeniach s batériou: keď vás aplikácia vyzve, aby ste zariadenie zobudili, podržte ľubovoľné tlačidlo.

# Zariadenie nie je v zozname?
- Skontrolujte, či má napájanie a či je zapnuté Bluetooth.
- Choďte bližšie a ťuknite na **Hľadať znova**.
- Už sa zariadenie používalo? Možno ešte patrí do inej siete. Najprv ho resetujte podľa stránky **Resetovanie zariadenia**.

# Pridanie zlyhalo?
Ťuknite na **Skúsiť znova**. Ak to nepomôže, resetujte zariadenie a začnite odznova.`,
    },
  },
  device_configure: {
    title: 'Konfigurácia zariadenia',
    description1: {
      text: `# Konfigurácia zariadenia
Väčšina svetiel funguje hneď po pridaní. Niektoré zariadenia potrebujú vedieť viac. Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.

- **Boxy:** otvorte box a ťuknite na **Pridať zariadenia**. Vyberte, čo je zapojené do jednotlivých portov.
- **Nástenné vypínače:** otvorte vypínač a ťuknite na **Rýchle nastavenie**. Vyberte, čo má ovládať.
- **Diaľkové ovládače a senzory:** otvorte zariadenie a ťuknite na **Pripojiť**. Vyberte, čo má ovládať.
- **Brána:** postupujte podľa stránky **Brána a Amazon Alexa**.

Ktoré senzory ešte nie sú pripojené, vidíte na karte **Prehľad**.

# Neskoršie zmeny
Otvorte zariadenie a ponuku navrchu. Tam ho môžete premenovať, presunúť do inej miestnosti, otvoriť jeho nastavenia alebo pri boxe ťuknúť na **Zmeniť konfiguráciu**.`,
    },
  },
  device_reset: {
    title: 'Resetovanie zariadenia',
    description1: {
      text: `# Resetovanie zariadenia
Zariadenie môže patriť len do jednej siete. Skôr než ho pridáte do inej, resetujte ho.

# Zariadenie je vo vašej sieti
1: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
2: Otvorte zariadenie a ponuku navrchu.
3: Ťuknite na **Vymazať** a potvrďte to.

Aplikácia zariadenie odoberie a resetuje. Bez pripojenia k sieti môžete zariadenie iba zabudnúť. Resetovať ho potom musíte sami.

# Zariadenie je v inej sieti
1: Otvorte nastavenia a prepnite do režimu nastavenia.
2: Ťuknite na **Expertné nastavenia** a potom na **Resetovať zariadenia v aplikácii**.
3: Vypnite a znova zapnite napájanie zariadenia.
4: Počkajte, kým bude v zozname aspoň tri sekundy, a ťuknite naň.

Pri zariadeniach s batériou: držte ľubovoľné tlačidlo, kým sa zariadenie neresetuje.

# Ručný reset
Mnohé zariadenia majú resetovacie tlačidlo. Kde je a ako dlho ho držať, nájdete v návode k zariadeniu.`,
    },
  },
  device_ota: {
    title: 'Aktualizácia firmvéru zariadení',
    description1: {
      text: `# Aktualizácia firmvéru zariadení
Aktualizácie prinášajú nové funkcie a väčšiu spoľahlivosť. Sú súčasťou aplikácie, takže nemusíte nič sťahovať.

1: Prepnite do režimu nastavenia, otvorte **Prehľad** a ťuknite na **Aktualizujte firmvér**.
2: Vyberte miestnosť, choďte do nej a ťuknite na **Som tu**.
3: Ťuknite na zariadenie, ktoré chcete aktualizovať. Zostaňte blízko neho a nechajte aplikáciu otvorenú.

Jedno zariadenie aktualizujete z jeho ponuky: ťuknite na **Nastavenia**, **Verzia firmvéru** a potom na **Aktualizovať**.

Pri zariadeniach s batériou: držte niektoré tlačidlo, kým sa aktualizácia nedokončí.

# Aktualizácia zlyhala?
Najprv to skúste znova. Ak zariadenie už neodpovedá, prepnite ho do režimu aktualizácie:

1: V režime nastavenia otvorte nastavenia a ťuknite na **Expertné nastavenia** a potom na **Režim aktualizácie v aplikácii**.
2: Vypnite a znova zapnite napájanie zariadenia.
3: Počkajte, kým bude v zozname aspoň tri sekundy, a ťuknite naň.
4: Otvorí sa zoznam **Zariadenia v režime aktualizácie**. Ťuknite v ňom na zariadenie a aktualizujte ho.`,
    },
  },
  migration: {
    title: 'Migrácia z aplikácie 1.x na 2.x',
    description1: {
      text: `# Migrácia z aplikácie 1.x na 2.x
V sieťach z prvej aplikácie treba aktualizovať všetky zariadenia. Aplikácia to robí miestnosť po miestnosti.

1: Zdieľajte sieť zo starej aplikácie a importujte ju do tejto.
2: Prepnite do režimu nastavenia, otvorte **Prehľad** a ťuknite na **Aktualizujte firmvér**.
3: Vyberte miestnosť, choďte do nej a ťuknite na **Som tu**.
4: Ťuknite na **Aktualizovať všetko** alebo na jedno zariadenie po druhom. Aplikácia vám povie, kedy treba zobudiť vypínač.

Pri každom zariadení aplikácia načíta nastavenia, resetuje ho, aktualizuje firmvér a nastavenia čo najúplnejšie obnoví. Pri jednom zariadení to trvá najviac dve minúty.

**Dôležité:** keď už začnete, nepoužívajte pre túto sieť starú aplikáciu. Zatvorte ju na všetkých telefónoch.

# Ak sa niečo nepodarí
- Zostaňte blízko zariadenia a skúste to znova.
- Ak sa to pri niektorom zariadení stále nedarí, resetujte ho, znova ho pridajte a nastavte.

# Ešte sa na to nechystáte?
Zariadenia môžete touto aplikáciou ovládať aj tak. Ak chcete v sieti niečo zmeniť, najprv dokončite migráciu.`,
    },
  },
  compatibility: {
    title: 'Kompatibilita',
    description1: {
      text: `# Kompatibilita
Aplikácia funguje so zariadeniami Orvanta pre Linvo Mesh a s vybranými zariadeniami iných výrobcov:

- **Jung:** nástenné vypínače, zásuvky a senzory pohybu JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, svetlá LSC a R One
- **Steinel:** svetlá a senzory s Bluetooth Mesh
- **Ledvance:** zásuvka s Bluetooth Mesh
- **Kesseboehmer:** výklopné kovanie Plindo
- **EnOcean:** Bluetooth vypínače s jednou alebo dvoma kolískami

Ktoré telefóny môžete použiť, sa dočítate na stránke **Podporované operačné systémy**.`,
    },
  },
};
