/**
 * Carries the Czech texts for firmware updates, covering a single device as well as a whole batch,
 * from searching and preparing through bootloader and firmware to restoring or migrating the
 * configuration. Slots are matched by name, so a sentence may reorder them, as the news hint does
 * by putting the new version before the old one. Batch progress with done 3 and total 8 reads
 * "Aktualizovaná zařízení: 3 z 8". The overall progress text has no percent sign of its own, so
 * the inserted value must bring it. The location hint ends in a space so that text appended to it
 * doesn't run into the colon.
 */
export default {
  title: 'Aktualizace: {{deviceName}}',
  search: 'Hledání zařízení',
  successful: 'Aktualizace proběhla úspěšně',
  failure: 'Aktualizace se nezdařila',
  location: 'Přejděte k zařízení',
  time: 'Počkejte na aktualizaci',
  procedure_overview: 'Jak to probíhá',
  search_hint: 'Počkejte, až se připojí',
  successful_hint: 'Užijte si aktualizované zařízení!',
  failure_hint: 'Zařízení nebylo aktualizováno. Zkuste to prosím znovu.',
  toast_progress: 'Aktualizace...',
  location_hint: 'Kde zařízení najdete: ',
  time_hint:
    'Trvá to asi dvě minuty. Zařízení se přitom může vypínat a zapínat a nereaguje. Nechte aplikaci otevřenou.',
  news: {
    title: 'Co je nového',
    hint: 'Verze {{to}} nahradí verzi {{from}} a zařízení bude spolehlivější. Jeho nastavení zůstanou zachována.',
  },
  prepare: {
    title: 'Příprava zařízení',
    hint: 'Zařízení se samo přepne do režimu aktualizace',
  },
  found: {
    title: 'Zařízení nalezeno',
    hint: 'Zůstaňte prosím blízko zařízení',
    unknown_name: 'Neznámé zařízení',
  },
  execute: {
    title: 'Aktualizace firmwaru',
    bootloader: 'Aktualizace bootloaderu',
    hint: 'Počkejte, až se firmware aktualizuje',
    bootloader_hint: 'Počkejte, až se bootloader aktualizuje',
  },
  placeholder: {
    title: 'Žádná zařízení nenalezena',
    description: 'Ve vaší blízkosti nejsou žádná zařízení.',
  },
  complete_multiple: {
    room: 'Hotovo!',
    button: 'Hotovo',
    room_hint: 'Vše aktuální: {{room}}',
    battery: {
      devices: 'Zařízení na baterie',
      devices_hint: 'Aktualizováno {{done}} z {{total}}',
    },
    power: {
      devices: 'Trvale napájená zařízení',
    },
  },
  fast: {
    successful: 'Už je aktuální',
    successful_hint: 'Zařízení má nejnovější firmware',
  },
  restore: {
    config: 'Obnovení konfigurace',
    config_hint: 'Zařízení dostane zpět svou původní konfiguraci',
  },
  migrate: {
    config: 'Aktualizace konfigurace',
    config_hint: 'Konfigurace se přizpůsobí novému firmwaru',
  },
  total: {
    title: 'Aktuální krok',
    progress: 'Celkový průběh: {{percent}}',
    label: 'Aktualizovaná zařízení: {{done}} z {{total}}',
    update: {
      prepare_step: 'Příprava zařízení',
      bootloader_step: 'Aktualizace bootloaderu',
      firmware_step: 'Aktualizace firmwaru',
    },
  },
  battery_label: {
    title: 'Zařízení na baterie',
    description: 'Nenechte zařízení usnout: držte některé jeho tlačítko, dokud se aktualizace nedokončí.',
  },
  button: {
    start: 'Spustit aktualizaci',
  },
  provisioning: {
    title: 'Je nutná aktualizace',
    subtitle: 'Aktualizujte zařízení hned, aby ve vaší síti fungovalo dobře a spolehlivě.',
    button: 'Aktualizovat zařízení',
  },
  settings: {
    title: 'Zařízení v režimu aktualizace',
  },
  loading: {
    title: 'Aktualizace zařízení',
    step1: 'Připojování k zařízení',
    step2: 'Aktualizace zařízení',
    step3: 'Kontrola aktualizace',
  },
  success: {
    title: 'Aktualizace dokončena!',
    description: 'Zařízení bylo úspěšně aktualizováno',
  },
};
