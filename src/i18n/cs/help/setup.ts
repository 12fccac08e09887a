export default {
  device_placement: {
    title: 'Správné umístění zařízení',
    description1: {
      text: `# Správné umístění zařízení
Vaše zařízení spolu komunikují rádiově. Jak dobře, to záleží na jejich umístění.

- Dejte každé zařízení blízko dalšího trvale napájeného: do stejné nebo sousední místnosti.
- V cestě by neměl být kov, zrcadla ani silný beton. Neinstalujte zařízení do zavřené kovové skříně.
- Dodržujte odstup od WiFi routerů a mikrovlnných trub.
- Je některá místnost daleko od ostatních? Dejte na půl cesty trvale napájené zařízení. Předá zprávy dál.

_Tip_: Než zařízení napevno připevníte, přidejte ho do sítě a vyzkoušejte na jeho budoucím místě.

# Když zařízení odpovídá pomalu
Trochu ho posuňte, nebo mezi něj a další zařízení přidejte trvale napájené. Víc se dočtete na stránce **Dosah**.`,
    },
  },
  setup_order: {
    title: 'Pořadí při nastavování',
    description1: {
      text: `# Pořadí při nastavování
Nejrychlejší je tento postup:

1: Vytvořte síť a vyberte její místnosti.
2: Přidejte všechna trvale napájená zařízení, například světla a boxy. Síť bude větší a spolehlivější.
3: Otevřete boxy a vyberte, která zařízení jsou zapojená.
4: Vytvořte skupiny pro světla, která k sobě patří.
5: Přidejte vypínače, dálkové ovladače a senzory a vyberte, co mají ovládat.
6: Vytvořte scény pro své oblíbené nálady.
7: Otevřete **Přehled** a projděte, co ještě zbývá.
8: Klepněte na **Dokončit instalaci** a síť sdílejte, nebo ji sami používejte.`,
    },
  },
  setup_mode: {
    title: 'Režim nastavení',
    description1: {
      text: `# Režim nastavení
Aplikace má dva režimy. Přepínáte mezi nimi nahoře v nastavení.

**Režim nastavení** slouží k budování sítě: přidávejte zařízení, zařazujte je do místností a skupin a vybírejte, co ovládají vaše vypínače. Přehled ukazuje, co ještě zbývá.

**Režim ovládání** je na každý den: vaše oblíbené položky a místnosti jsou na úvodní stránce a plány samy zapínají a vypínají světla.

Přepnout můžete kdykoli. Vaše zařízení a nastavení zůstanou, jak jsou.`,
    },
  },
  network_create: {
    title: 'Vytvoření/import sítě Mesh',
    description1: {
      text: `# Vytvořte síť
1: Otevřete nastavení a klepněte na **Opustit**. Uvidíte všechny své sítě.
2: Klepněte na **Přidat síť** nebo na znaménko plus a pak na **Vytvořit síť**.
3: Síť pojmenujte.
4: Vyberte místnosti, které potřebujete. Další můžete přidat později.
5: Klepněte na **Vytvořit síť** nebo **Vytvořit**.

# Importujte síť
1: Otevřete nastavení a klepněte na **Opustit**. Uvidíte všechny své sítě.
2: Klepněte na **Přidat síť** nebo na znaménko plus.
3: Máte soubor? Klepněte na **Importovat síť** a vyberte soubor .linvo. Máte QR kód? Klepněte na **Naskenovat QR kód**.

Můžete také klepnout na soubor .linvo ve zprávách a otevřít ho v této aplikaci.`,
    },
  },
  room: {
    title: 'Vytvoření místnosti',
    description1: {
      text: `# Vytvoření místnosti
V místnostech máte zařízení přehledně a všechna světla v místnosti můžete ovládat najednou.

1: Otevřete nastavení a přepněte do režimu nastavení.
2: Klepněte na **Nastavení sítě** a pak na **Místnosti**.
3: Klepněte na **Přidat místnost** nebo na znaménko plus.
4: Zadejte název a vyberte symbol.
5: Klepněte na **Vytvořit místnost** nebo **Hotovo**.

Místnost můžete vytvořit i při přidávání zařízení.

# Změňte nebo smažte místnost
Otevřete místnost. V nabídce nahoře ji můžete přejmenovat, přesunout její zařízení nebo ji smazat. Alespoň jedna místnost v síti vždy zůstane.`,
    },
  },
  led_status: {
    title: 'Stavová LED zařízení',
    description1: {
      text: `# Stavová LED zařízení
Mnoho zařízení má malou LED, která ukazuje, co právě dělají.

- **LED pravidelně bliká:** zařízení čeká na přidání do sítě.
- **LED nebliká:** zařízení už možná patří do nějaké sítě, nebo nemá napájení.

Další signály se u jednotlivých zařízení liší. Najdete je v návodu k zařízení.

# Které zařízení to je?
Vidíte při přidávání v seznamu více zařízení? Klepněte na ikonu na začátku řádku. Zařízení se vám ukáže, například blikáním. Dalším klepnutím na ikonu ho zastavíte.`,
    },
  },
  device_add: {
    title: 'Přidání zařízení',
    description1: {
      text: `# Přidání zařízení
1: Zapněte napájení zařízení a zůstaňte blízko něj.
2: Přepněte do režimu nastavení, otevřete kartu **Zařízení** a klepněte na **Přidat zařízení** nebo na znaménko plus.
3: Počkejte, až se zařízení objeví v seznamu, a klepněte na něj.
4: Pojmenujte ho a vyberte mu místnost.
5: Klepněte na **Přidat do sítě** nebo **Přidat** a počkejte na dokončení. Nechte aplikaci otevřenou.

U zařízení na baterie: až vás aplikace vyzve k probuzení, podržte libovolné tlačítko.

# Zařízení není v seznamu?
- Zkontrolujte, že má napájení a že je zapnuté Bluetooth.
- Jděte blíž a klepněte na **Hledat znovu**.
- Používalo se už zařízení? Možná ještě patří do jiné sítě. Nejdřív ho resetujte podle stránky **Resetování zařízení**.

# Přidání se nezdařilo?
Klepněte na **Zkusit znovu**. Pokud to nepomůže, resetujte zařízení a začněte od začátku.`,
    },
  },
  device_configure: {
    title: 'Konfigurace zařízení',
    description1: {
      text: `# Konfigurace zařízení
Většina světel funguje hned po přidání. Některá zařízení potřebují vědět víc. Přepněte do režimu nastavení a otevřete kartu **Zařízení**.

- **Boxy:** otevřete box a klepněte na **Přidat zařízení**. Vyberte, co je zapojené do jednotlivých portů.
- **Nástěnné vypínače:** otevřete vypínač a klepněte na **Rychlé nastavení**. Vyberte, co má ovládat.
- **Dálkové ovladače a senzory:** otevřete zařízení a klepněte na **Připojit**. Vyberte, co má ovládat.
- **Brána:** postupujte podle stránky **Brána a Amazon Alexa**.

Které senzory ještě nejsou připojené, zjistíte na kartě **Přehled**.

# Pozdější změny
Otevřete zařízení a nabídku nahoře. Tam ho můžete přejmenovat, přesunout do jiné místnosti, otevřít jeho nastavení nebo u boxu klepnout na **Překonfigurovat**.`,
    },
  },
  device_reset: {
    title: 'Resetování zařízení',
    description1: {
      text: `# Resetování zařízení
Zařízení může patřit jen do jedné sítě. Než ho přidáte do jiné, resetujte ho.

# Zařízení je ve vaší síti
1: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
2: Otevřete zařízení a nabídku nahoře.
3: Klepněte na **Smazat** a potvrďte to.

Aplikace zařízení odebere a resetuje. Bez připojení k síti můžete zařízení jen zapomenout. Resetovat ho pak musíte sami.

# Zařízení je v jiné síti
1: Otevřete nastavení a přepněte do režimu nastavení.
2: Klepněte na **Expertní nastavení** a pak na **Resetovat zařízení v aplikaci**.
3: Vypněte a znovu zapněte napájení zařízení.
4: Počkejte, až bude v seznamu alespoň tři sekundy, a klepněte na něj.

U zařízení na baterie: držte libovolné tlačítko, dokud se zařízení neresetuje.

# Ruční reset
Mnoho zařízení má resetovací tlačítko. Kde je a jak dlouho ho držet, najdete v návodu k zařízení.`,
    },
  },
  device_ota: {
    title: 'Aktualizace firmwaru zařízení',
    description1: {
      text: `# Aktualizace firmwaru zařízení
Aktualizace přinášejí nové funkce a větší spolehlivost. Jsou součástí aplikace, takže nemusíte nic stahovat.

1: Přepněte do režimu nastavení, otevřete **Přehled** a klepněte na **Aktualizujte firmware**.
2: Vyberte místnost, jděte do ní a klepněte na **Jsem tady**.
3: Klepněte na zařízení, které chcete aktualizovat. Zůstaňte blízko něj a nechte aplikaci otevřenou.

Jednotlivé zařízení aktualizujete z jeho nabídky: klepněte na **Nastavení**, **Verze firmwaru** a pak na **Aktualizovat**.

U zařízení na baterie: držte některé tlačítko, dokud se aktualizace nedokončí.

# Aktualizace se nezdařila?
Nejdřív to zkuste znovu. Pokud zařízení už neodpovídá, přepněte ho do režimu aktualizace:

1: V režimu nastavení otevřete nastavení a klepněte na **Expertní nastavení** a pak na **Režim aktualizace v aplikaci**.
2: Vypněte a znovu zapněte napájení zařízení.
3: Počkejte, až bude v seznamu alespoň tři sekundy, a klepněte na něj.
4: Otevře se seznam **Zařízení v režimu aktualizace**. Klepněte v něm na zařízení a aktualizujte ho.`,
    },
  },
  migration: {
    title: 'Migrace z aplikace 1.x na 2.x',
    description1: {
      text: `# Migrace z aplikace 1.x na 2.x
U sítí z první aplikace je třeba aktualizovat všechna zařízení. Aplikace to dělá místnost po místnosti.

1: Nasdílejte síť ze staré aplikace a importujte ji do této.
2: Přepněte do režimu nastavení, otevřete **Přehled** a klepněte na **Aktualizujte firmware**.
3: Vyberte místnost, jděte do ní a klepněte na **Jsem tady**.
4: Klepněte na **Aktualizovat vše**, nebo na jedno zařízení po druhém. Aplikace vám řekne, kdy je třeba probudit vypínač.

U každého zařízení aplikace načte nastavení, resetuje ho, aktualizuje firmware a nastavení co nejúplněji obnoví. U jednoho zařízení to trvá až dvě minuty.

**Důležité:** jakmile začnete, už pro tuto síť starou aplikaci nepoužívejte. Zavřete ji ve všech telefonech.

# Když se něco nepovede
- Zůstaňte blízko zařízení a zkuste to znovu.
- Pokud se to u některého zařízení stále nedaří, resetujte ho, znovu ho přidejte a nastavte.

# Ještě se na to nechystáte?
Zařízení můžete touto aplikací ovládat i tak. Chcete-li v síti něco měnit, nejdřív migraci dokončete.`,
    },
  },
  compatibility: {
    title: 'Kompatibilita',
    description1: {
      text: `# Kompatibilita
Aplikace funguje se zařízeními Orvanta pro Linvo Mesh a s vybranými zařízeními dalších výrobců:

- **Jung:** nástěnné vypínače, zásuvky a pohybové senzory JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, světla LSC a R One
- **Steinel:** světla a senzory s Bluetooth Mesh
- **Ledvance:** zásuvka s Bluetooth Mesh
- **Kesseboehmer:** výklopné kování Plindo
- **EnOcean:** Bluetooth vypínače s jednou nebo dvěma kolébkami

Které telefony můžete použít, se dočtete na stránce **Podporované operační systémy**.`,
    },
  },
};
