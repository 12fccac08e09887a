export default {
  title: 'Niečo nefunguje?',
  subtitle: 'Svetlo nesvieti, vypínač nič nerobí',
  description1: {
    text: `# Svetlo nesvieti
1: **Má prúd?** Pozrite sa, či nie je vypnutý obyčajný nástenný vypínač alebo zásuvka, a skontrolujte istič. Svetlo potrebuje prúd stále.
2: **Zapnite ho v aplikácii.** Ak teraz svieti, nič nie je pokazené: len bolo vypnuté alebo stlmené.
3: **Hlási aplikácia, že je nedostupné?** Choďte bližšie k svetlu. Ak to pomôže, je príliš ďaleko od ostatných zariadení, ako opisuje stránka **Dosah**.
4: **Hlási aplikácia, že je zapnuté?** Potom skontrolujte žiarovku alebo konektor svetla v boxe.

Stále nesvieti? Vypnite a znova zapnite jeho napájanie a pár sekúnd počkajte.

# Vypínač alebo ovládač nič nerobí
1: Prepnite do režimu nastavenia a otvorte kartu **Zariadenia**.
2: Otvorte vypínač alebo ovládač. Ak ešte nie je k ničomu pripojený, vyberte, čo má ovládať.
3: Otvorte jeho ponuku a ťuknite na **Skontrolovať batériu**.
4: Choďte s ním bližšie k svetlám a skúste to znova.

# Všetky zariadenia sú nedostupné
- Zapnite v telefóne Bluetooth a povoľte ho aplikácii.
- Skontrolujte, či má aspoň jedno trvalo napájané zariadenie nablízku prúd.
- Zatvorte aplikáciu a znova ju otvorte.

# Nové zariadenie nie je v zozname
Čo treba skontrolovať, sa dočítate na stránke **Pridanie zariadenia**. Zariadenie, ktoré sa už používalo, treba najprv resetovať, ako opisuje stránka **Resetovanie zariadenia**.`,
  },
};
