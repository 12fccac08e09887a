export default {
  management: {
    title: 'Správa sietí',
    subtitle: 'Všetky vaše siete',
    description1: {
      title: 'Otvorenie, zdieľanie a zabudnutie sietí',
      text: `Všetky svoje siete uvidíte, keď otvoríte nastavenia a ťuknete na **Opustiť**. Tam ich môžete otvoriť, zdieľať, archivovať aj zabudnúť.`,
    },
  },
  share: {
    title: 'Zdieľanie siete',
    subtitle: 'Používajte sieť na viacerých telefónoch',
    description1: {
      title: 'Zdieľajte svoju sieť',
      text: `# Zdieľajte sieť
Zdieľajte sieť s každým, kto má ovládať vaše zariadenia.

1: Otvorte nastavenia a ťuknite na **Zdieľať**.
2: Vyberte, ako súbor poslať, napríklad správou alebo e-mailom.

# Otvorte zdieľanú sieť
Ťuknite na súbor v druhom telefóne a otvorte ho v tejto aplikácii.

## Ak to nefunguje
Súbor najprv uložte. Potom ho importujte podľa stránky **Vytvorenie/import siete Mesh**.

# Udržujte telefóny aktuálne
Zdieľaná sieť je kópia. Keď neskôr pridáte zariadenia alebo zmeníte skupiny, zdieľajte ju znova. Otvorte nový súbor v druhom telefóne. Aplikácia tam napíše, o čo prídete, ak ťuknete na **Nahradiť**, a čo zostane zachované, ak ťuknete na **Zlúčiť**. Ak toto tlačidlo nevidíte, ťuknite na **Nahradiť**.

# Skôr než vymeníte telefón
Záloha telefónu vaše siete neobsahuje. Najprv každú sieť zdieľajte a jej súbor otvorte v novom telefóne.`,
    },
  },
  backup: {
    title: 'Zálohovanie sietí',
    subtitle: 'Majte svoje siete v bezpečí',
    description1: {
      title: 'Súbory a cloud',
      text: `Sieť zdieľajte a jej súbor uložte na bezpečné miesto. Sieť s bránou sa ukladá aj do vášho účtu Linvo Cloud.`,
    },
  },
  range: {
    title: 'Dosah',
    subtitle: 'Kam až sieť dosiahne',
    description1: {
      title: 'Zväčšite svoju sieť',
      text: `Trvalo napájané zariadenia posielajú správy ďalej. Každé z nich sieť zväčšuje.`,
    },
  },
};
