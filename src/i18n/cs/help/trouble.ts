export default {
  title: 'Něco nefunguje?',
  subtitle: 'Světlo nesvítí, vypínač nic nedělá',
  description1: {
    text: `# Světlo nesvítí
1: **Má proud?** Podívejte se, jestli není vypnutý obyčejný nástěnný vypínač nebo zásuvka, a zkontrolujte jistič. Světlo potřebuje proud stále.
2: **Zapněte ho v aplikaci.** Pokud teď svítí, nic není rozbité: jen bylo vypnuté nebo ztlumené.
3: **Hlásí aplikace, že je nedostupné?** Jděte blíž ke světlu. Pokud to pomůže, je moc daleko od ostatních zařízení, jak popisuje stránka **Dosah**.
4: **Hlásí aplikace, že je zapnuté?** Pak zkontrolujte žárovku nebo konektor světla v boxu.

Pořád nesvítí? Vypněte a znovu zapněte jeho napájení a pár sekund počkejte.

# Vypínač nebo ovladač nic nedělá
1: Přepněte do režimu nastavení a otevřete kartu **Zařízení**.
2: Otevřete vypínač nebo ovladač. Pokud ještě není k ničemu připojený, vyberte, co má ovládat.
3: Otevřete jeho nabídku a klepněte na **Zkontrolovat baterii**.
4: Jděte s ním blíž ke světlům a zkuste to znovu.

# Všechna zařízení jsou nedostupná
- Zapněte v telefonu Bluetooth a povolte ho aplikaci.
- Zkontrolujte, že alespoň jedno trvale napájené zařízení poblíž má proud.
- Zavřete aplikaci a znovu ji otevřete.

# Nové zařízení není v seznamu
Co zkontrolovat, se dočtete na stránce **Přidání zařízení**. Zařízení, které se už používalo, je třeba nejdřív resetovat, jak popisuje stránka **Resetování zařízení**.`,
  },
};
