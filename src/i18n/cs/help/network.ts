export default {
  management: {
    title: 'Správa sítí',
    subtitle: 'Všechny vaše sítě',
    description1: {
      title: 'Otevření, sdílení a zapomenutí sítě',
      text: `Všechny své sítě uvidíte, když otevřete nastavení a klepnete na **Opustit**. Tam je můžete otevřít, sdílet, archivovat i zapomenout.`,
    },
  },
  share: {
    title: 'Sdílení sítě',
    subtitle: 'Používejte síť na více telefonech',
    description1: {
      title: 'Sdílejte svou síť',
      text: `# Sdílejte síť
Sdílejte síť s každým, kdo má ovládat vaše zařízení.

1: Otevřete nastavení a klepněte na **Sdílet**.
2: Vyberte, jak soubor poslat, například zprávou nebo e-mailem.

# Otevřete sdílenou síť
Klepněte na soubor v druhém telefonu a otevřete ho v této aplikaci.

## Pokud to nefunguje
Soubor nejdřív uložte. Potom ho importujte podle stránky **Vytvoření/import sítě Mesh**.

# Udržujte telefony aktuální
Sdílená síť je kopie. Když později přidáte zařízení nebo změníte skupiny, sdílejte ji znovu. Otevřete nový soubor v druhém telefonu. Aplikace tam napíše, o co přijdete, když klepnete na **Nahradit**, a co zůstane zachováno, když klepnete na **Sloučit**. Pokud tam toto tlačítko není, klepněte na **Nahradit**.

# Než vyměníte telefon
Záloha telefonu vaše sítě neobsahuje. Nejdřív každou síť sdílejte a její soubor otevřete v novém telefonu.`,
    },
  },
  backup: {
    title: 'Zálohování sítí',
    subtitle: 'Mějte své sítě v bezpečí',
    description1: {
      title: 'Soubory a cloud',
      text: `Síť nasdílejte a její soubor uložte na bezpečné místo. Síť s bránou se ukládá i do vašeho účtu Linvo Cloud.`,
    },
  },
  range: {
    title: 'Dosah',
    subtitle: 'Jak daleko síť dosáhne',
    description1: {
      title: 'Zvětšete svou síť',
      text: `Trvale napájená zařízení předávají zprávy dál. Každé z nich síť zvětšuje.`,
    },
  },
};
