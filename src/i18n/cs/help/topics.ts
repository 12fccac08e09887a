import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Místnosti',
    description1: {
      text: `# Místnosti
Každé zařízení patří do jedné místnosti. V režimu ovládání najdete místnosti na domovské stránce: klepnutím na ikonu místnosti zapnete nebo vypnete všechna její světla, a když místnost otevřete, můžete je stmívat.

# Přesuňte zařízení do jiné místnosti
1: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
2: Otevřete zařízení a nabídku nahoře.
3: Klepněte na **Přesunout do jiné místnosti** a vyberte místnost.

Chcete-li přesunout více zařízení najednou, v režimu nastavení otevřete nastavení aplikace. Klepněte na **Nastavení sítě** a pak na **Místnosti**. Otevřete místnost a v její nabídce zvolte **Přesunout zařízení**.

Jak místnost přidat, popisuje stránka **Vytvoření místnosti**.

# Oblíbené
Na domovské stránce máte své oblíbené skupiny, scény a zařízení. Chcete-li něco přidat, přepněte do režimu ovládání, otevřete to a klepněte nahoře na hvězdičku. Dalším klepnutím na hvězdičku to zase odeberete.`,
    },
  },
  groups: {
    title: 'Skupiny',
    description1: {
      text: `# Skupiny
Ve skupině ovládáte několik zařízení najednou, i když jsou v různých místnostech. Jedno zařízení může patřit do více skupin.

1: Otevřete kartu **Skupiny** a klepněte na **Vytvořit skupinu** nebo na znaménko plus.
2: Vyberte zařízení.
3: Dejte skupině název a symbol.
4: Klepněte na **Vytvořit skupinu** nebo **Přidat** a počkejte, až se skupina uloží do svých zařízení.

# Změňte skupinu
Otevřete skupinu a její nabídku. **Přejmenovat** změní název a symbol, **Upravit** zařízení.

# Některé zařízení nejde vybrat?
Každé zařízení má místo jen pro určitý počet skupin. Nejdřív ho odeberte z jiné skupiny.`,
    },
  },
  scenes: {
    title: 'Scény',
    description1: {
      text: `# Scény
Scéna si pamatuje, jak jste světla nastavili. Stačí jedno klepnutí a všechno je, jak má být.

1: Otevřete kartu **Scény** a klepněte na **Vytvořit scénu** nebo na znaménko plus.
2: Vyberte zařízení.
3: Každé zařízení nastavte podle svých představ.
4: Dejte scéně název a symbol a klepněte na **Vytvořit scénu** nebo **Další**.

Scény můžete aktivovat také tlačítky vypínačů a dálkových ovladačů, podle plánu nebo hlasem.

# Předvolby
Každá síť má čtyři předvolby pro všechna světla: **Jasně**, **Tlumeně**, **Noc** a **Útulně**. Upravíte je v nastavení: klepněte na **Nastavení sítě** a pak na **Předvolby**.`,
    },
  },
  scheduling: {
    title: 'Časové řízení',
    description1: {
      text: `# Časové řízení
S plánem se zařízení zapínají a vypínají sama.

1: Přepněte do režimu ovládání a otevřete kartu **Plány**.
2: Klepněte na **Vytvořit plán** nebo na znaménko plus a zadejte název.
3: Vyberte místnost, skupinu, scénu nebo všechna zařízení.
4: Vyberte, co se má stát a kdy. Můžete nastavit i konec.
5: Vyberte dny, kdy se má plán opakovat, a klepněte na **Vytvořit** nebo **Uložit**.

Plán je uložený ve vašich zařízeních. Funguje, i když je telefon vypnutý nebo není doma.

# Dobré vědět
- Bez dnů opakování proběhne plán jen jednou.
- Zařízení Jung potřebují alespoň jeden den opakování.
- Po výpadku proudu otevřete aplikaci a připojte se k síti, aby zařízení zase znala správný čas.
- Alespoň jednou za půl roku otevřete aplikaci doma. Zařízení znají jen nejbližší změnu na letní nebo zimní čas.`,
    },
  },
  poweroff_behaviour: {
    title: 'Chování po výpadku proudu',
    description1: {
      text: `# Chování po výpadku proudu
Vy rozhodujete, co světla udělají, když se proud vrátí:

- **Vypnuto:** světla zůstanou vypnutá.
- **Poslední stav:** světla svítí jako předtím.
- **Vlastní stav:** každé světlo se zapne s jasem a barvou, které jste mu nastavili.

# Pro všechna světla
Otevřete nastavení a klepněte na **Nastavení sítě** a pak na **Chování po výpadku proudu**. Volba platí pro světla, která teprve přidáte. Stávající světla změníte klepnutím na **Nastavit pro všechna zařízení**.

# Pro jedno světlo
1: Nastavte světlu jas a barvu, se kterými se má zapnout.
2: Otevřete jeho nabídku, klepněte na **Nastavení** a pak na **Chování po výpadku proudu**.
3: Zvolte **Vlastní stav** a klepněte na **Použít aktuální nastavení**.`,
    },
  },
  lock_mode: {
    title: 'Zamknutí aplikace',
    description1: {
      text: `# Zamknutí aplikace
Zamkněte aplikaci a chraňte síť před nechtěnými změnami, například od dětí nebo hostů. Zařízení může ovládat každý, ale nikdo nemůže nic přidat, změnit ani smazat.

1: Přepněte do režimu ovládání a otevřete nastavení.
2: Klepněte na **Zamknout** a pak na **Aktivovat**.
3: Zadejte čtyřmístný PIN a pro potvrzení ho zopakujte.

# Odemkněte aplikaci
Otevřete nastavení, klepněte na **Odemknout** a zadejte PIN. Tím se PIN zároveň zruší, takže příště zvolíte nový.

**Důležité:** PIN si dobře zapamatujte. Aplikace vám ho nemůže ukázat.

**Zapomněli jste PIN?** Smažte aplikaci a nainstalujte ji znovu. Tím se z tohoto telefonu smažou i vaše sítě, proto se nejdřív ujistěte, že je má jiný telefon nebo cloud.`,
    },
  },
  network_management: {
    title: 'Správa sítí',
    description1: {
      text: `# Správa sítí
Můžete mít několik sítí, například doma a v kanceláři. Aplikace ovládá vždy jednu z nich.

Všechny své sítě uvidíte, když otevřete nastavení a klepnete na **Opustit**. Potom klepněte na síť:

- **Připojit** ji otevře. Předtím zvolte režim nastavení nebo režim ovládání.
- **Sdílet** ji pošle někomu dalšímu.
- **Archivovat** ji přesune mezi archivované sítě. Chcete-li ji znovu používat, klepněte na **Obnovit z archivu**.
- **Zapomenout** ji odebere z tohoto telefonu. Zařízení fungují dál, ale tento telefon už je nemůže ovládat.

**Důležité:** bez souboru je zapomenutá síť nenávratně pryč a všechna zařízení musíte resetovat a přidat znovu. Nejdřív síť nasdílejte a soubor uložte na bezpečné místo.

# Sítě v cloudu
Síť s bránou se ukládá i do vašeho účtu Linvo Cloud. Chcete-li ji načíst do jiného telefonu, otevřete v něm nastavení a klepněte nahoře na symbol účtu. Přihlaste se, klepněte na **Synchronizované sítě** a pak na symbol stažení vedle sítě.

Pokud v tom telefonu ještě není žádná síť, nejdřív v něm vytvořte novou. Později ji můžete odebrat pomocí **Zapomenout**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Vývojáři mají k sítím ve svém účtu Linvo Cloud přístup přes webové API (${cloudUrl}/api/core).`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
Obsah brzy doplníme.`,
    },
  },
  app20: {
    title: 'Novinky aplikace 2.0',
    description1: {
      text: `# Novinky aplikace 2.0
Verze 2 je od základu nová aplikace:

- **Režim nastavení a režim ovládání:** jeden pro budování sítě, druhý pro každý den.
- **Domovská stránka:** oblíbené položky a místnosti na jednom místě.
- **Scény** mohou zahrnovat zařízení ze všech místností.
- **Plány** zařízení samy zapínají a vypínají.
- **Linvo Cloud:** ovládejte zařízení hlasem s Amazon Alexa.
- **Tmavý a světlý motiv:** vyberte si, nebo ho nechte řídit telefonem.

Máte síť z první aplikace? Jak ji převést, ukazuje stránka **Migrace z aplikace 1.x na 2.x**.`,
    },
  },
  mesh_network: {
    title: 'Co je „síť Mesh“?',
    description1: {
      text: `# Co je síť Mesh?
V síti Mesh si zařízení mohou navzájem předávat zprávy. Telefon potřebuje dosáhnout jen na jedno z nich a zpráva si cestu domácností najde.

- **Bez internetu:** zařízení spolu komunikují přes Bluetooth.
- **Velký dosah:** každé trvale napájené zařízení síť zvětšuje.
- **Spolehlivost:** když jedno zařízení vypadne, zprávy jdou jinudy.
- **Bezpečí:** všechny zprávy jsou šifrované. Zařízení mohou ovládat jen telefony s vaší sítí.`,
    },
  },
  network_range: {
    title: 'Dosah',
    description1: {
      text: `# Dosah
Jak daleko zařízení dosáhne, záleží na vaší domácnosti. Zdi, stropy a kov signál zeslabují, volný prostor ne.

Trvale napájená zařízení předávají zprávy dál. Každé další síť zvětšuje.

# Když je zařízení nedostupné
- Zkontrolujte, že všechna trvale napájená zařízení mají proud. Nezhasínejte světla tím, že jim vypnete proud. Použijte aplikaci nebo vypínač přidaný v aplikaci.
- Přidejte mezi něj a další zařízení trvale napájené.
- Jděte s telefonem blíž k zařízením.

Další tipy najdete na stránce **Správné umístění zařízení**.`,
    },
  },
  supported_langauges: {
    title: 'Podporované jazyky',
    description1: {
      text: `# Podporované jazyky
Aplikace mluví těmito jazyky:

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

Řídí se jazykem telefonu. Pokud ho ještě neumí, použije další jazyk ze seznamu v telefonu, jinak angličtinu.

Chcete-li jazyk změnit, změňte ho v nastavení telefonu a aplikaci znovu spusťte.`,
    },
  },
  supported_os: {
    title: 'Podporované operační systémy',
    description1: {
      text: `# Podporované operační systémy
- **Android:** verze 7 nebo novější
- **iPhone a iPad:** iOS nebo iPadOS 16.4 nebo novější

Telefon nebo tablet musí mít Bluetooth. Nejlepší spojení získáte s aktuálním systémem.

# Proč se Android ptá na polohu?
Do verze Android 11 potřebují aplikace k nalezení zařízení Bluetooth přístup k poloze. Tato aplikace polohu k ničemu jinému nepoužívá.`,
    },
  },
  mainspowered_devices: {
    title: 'Trvale napájená zařízení',
    description1: {
      text: `# Trvale napájená zařízení
Světla, boxy, zásuvky a brána jsou stále napájené. Mají dva úkoly: svůj vlastní a předávání zpráv dalším zařízením. Čím víc jich máte, tím lépe síť funguje.

Nevypínejte jim proud, abyste zhasli. Použijte aplikaci, vypínač nebo senzor. Zařízení bez proudu

- nejde ovládat,
- nepředává zprávy,
- nespustí plán.

**Varování:** instalaci zařízení, která se připojují k síťovému napětí, svěřte kvalifikovanému elektrikáři.`,
    },
  },
  batteypowered_devices: {
    title: 'Zařízení na baterie',
    description1: {
      text: `# Zařízení na baterie
Nástěnné vypínače, dálkové ovladače a některé senzory fungují na baterie. Aby šetřily energii, většinu času spí a probudí se, jen když je použijete. Zprávy dál nepředávají.

# Probuďte zařízení
Když měníte nastavení zařízení, aplikace vás vyzve k jeho probuzení:

- **Vypínače a dálkové ovladače:** držte libovolné tlačítko, dokud se zařízení nepřipojí.
- **Senzory:** pohybujte před senzorem rukou.

# Zkontrolujte baterii
Přepněte do režimu nastavení a otevřete kartu **Zařízení**. Otevřete zařízení a jeho nabídku a klepněte na **Zkontrolovat baterii**. Když baterie dochází, upozorní vás aplikace také na domovské stránce.`,
    },
  },
  group_management: {
    title: 'Správa skupin',
    description1: {
      text: `Na kartě **Skupiny** vytvoříte skupinu a změníte její zařízení.`,
    },
  },
  reset_update: {
    title: 'Reset a aktualizace',
    subtitle: 'Resetujte nebo aktualizujte svá zařízení',
    description1: {
      title: 'Resetujte nebo aktualizujte zařízení',
      text: `Zařízení resetujete tak, že ho v aplikaci smažete. Aktualizovat zařízení můžete na kartě **Přehled**: klepněte na **Aktualizujte firmware**.`,
    },
  },
  time_based_functionality: {
    title: 'Plány',
    subtitle: 'Zařízení, která se zapínají a vypínají sama',
    description1: {
      title: 'Vytvořte plán',
      text: `Na kartě **Plány** v režimu ovládání určíte, kdy se mají zařízení zapnout a vypnout.`,
    },
  },
  supported: {
    langauges: {
      title: 'Jazyky',
      subtitle: 'Jazyky aplikace',
      description1: {
        title: 'Změňte jazyk',
        text: `Aplikace mluví jazykem telefonu, nebo anglicky, pokud tento jazyk neumí.`,
      },
    },
    devices: {
      title: 'Zařízení',
      subtitle: 'Zařízení, která s aplikací fungují',
      description1: {
        title: 'Podporovaná zařízení',
        text: `Aplikace funguje se zařízeními Orvanta pro Linvo Mesh a s vybranými zařízeními dalších výrobců.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Síť Mesh',
      subtitle: 'Jak spolu zařízení komunikují',
      description1: {
        title: 'Co je síť Mesh?',
        text: `V síti Mesh si zařízení předávají zprávy. Telefon potřebuje dosáhnout jen na jedno z nich.`,
      },
    },
    provisioning: {
      title: 'Přidávání zařízení',
      subtitle: 'Jak se zařízení připojí k síti',
      description1: {
        title: 'Co se děje při přidávání zařízení?',
        text: `Při přidání dostane zařízení klíče vaší sítě. Od té chvíle poslouchá jen ji.`,
      },
    },
  },
};
