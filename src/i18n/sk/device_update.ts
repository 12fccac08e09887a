export default {
  title: 'Aktualizácia zariadenia',
  search: 'Hľadanie zariadenia',
  successful: 'Aktualizácia sa podarila',
  failure: 'Aktualizácia zlyhala',
  location: 'Choďte k zariadeniu',
  time: 'Počkajte na aktualizáciu',
  procedure_overview: 'Ako to prebieha',
  search_hint: 'Počkajte, kým sa pripojí',
  successful_hint: 'Tešte sa z aktualizovaného zariadenia!',
  failure_hint: 'Zariadenie sa neaktualizovalo. Skúste to, prosím, znova.',
  toast_progress: 'Aktualizácia...',
  location_hint: 'Kde zariadenie nájdete: ',
  time_hint:
    'Trvá to asi dve minúty. Zariadenie sa zatiaľ môže vypínať a zapínať a nereaguje. Nechajte aplikáciu otvorenú.',
  news: {
    title: 'Čo je nové',
    hint: 'Verzia {{to}} nahradí verziu {{from}} a zariadenie bude spoľahlivejšie. Jeho nastavenia zostanú zachované.',
  },
  prepare: {
    title: 'Príprava zariadenia',
    hint: 'Zariadenie sa samo prepne do režimu aktualizácie',
  },
  found: {
    title: 'Zariadenie sa našlo',
    hint: 'Zostaňte, prosím, blízko zariadenia',
    unknown_name: 'Neznáme zariadenie',
  },
  execute: {
    title: 'Aktualizácia firmvéru',
    bootloader: 'Aktualizácia základného firmvéru',
    hint: 'Počkajte, kým sa firmvér aktualizuje',
    bootloader_hint: 'Počkajte, kým sa základný firmvér aktualizuje',
  },
  placeholder: {
    title: 'Nenašli sa žiadne zariadenia',
    description: 'Vo vašej blízkosti nie sú žiadne zariadenia.',
  },
  complete_multiple: {
    room: 'Hotovo!',
    button: 'Hotovo',
    room_hint: 'Všetko aktuálne: {{room}}',
    battery: {
      devices: 'Zariadenia na batérie',
      devices_hint: 'Aktualizované: {{done}} z {{total}}',
    },
    power: {
      devices: 'Trvalo napájané zariadenia',
    },
  },
  fast: {
    successful: 'Už je aktuálne',
    successful_hint: 'Zariadenie má najnovší firmvér',
  },
  restore: {
    config: 'Obnovenie konfigurácie',
    config_hint: 'Zariadenie dostane späť svoju predchádzajúcu konfiguráciu',
  },
  migrate: {
    config: 'Aktualizácia konfigurácie',
    config_hint: 'Konfigurácia sa prispôsobí novému firmvéru',
  },
  total: {
    title: 'Aktuálny krok',
    progress: 'Celkový priebeh: {{percent}}',
    label: 'Aktualizované zariadenia: {{done}} z {{total}}',
    update: {
      prepare_step: 'Príprava zariadenia',
      bootloader_step: 'Aktualizácia základného firmvéru',
      firmware_step: 'Aktualizácia firmvéru',
    },
  },
  battery_label: {
    title: 'Zariadenia na batérie',
    description: 'Nenechajte zariadenie zaspať: držte niektoré jeho tlačidlo, kým sa aktualizácia nedokončí.',
  },
  button: {
    start: 'Spustiť aktualizáciu',
  },
  provisioning: {
    title: 'Potrebná je aktualizácia',
    subtitle: 'Aktualizujte zariadenie hneď, aby vo vašej sieti fungovalo dobre a spoľahlivo.',
    button: 'Aktualizovať zariadenie',
  },
  settings: {
    title: 'Zariadenia v režime aktualizácie',
  },
  loading: {
    title: 'Aktualizácia zariadenia',
    step1: 'Pripájanie k zariadeniu',
    step2: 'Aktualizácia zariadenia',
    step3: 'Kontrola aktualizácie',
  },
  success: {
    title: 'Aktualizácia je dokončená!',
    description: 'Zariadenie sa úspešne aktualizovalo',
  },
};
