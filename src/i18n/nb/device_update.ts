export default {
  title: 'Oppdater enhet',
  search: 'Søker etter enheten',
  successful: 'Oppdateringen er fullført',
  failure: 'Oppdateringen mislyktes',
  location: 'Gå til enheten',
  time: 'Vent på oppdateringen',
  procedure_overview: 'Slik gjør du det',
  search_hint: 'Vent til den er koblet til',
  successful_hint: 'Kos deg med den oppdaterte enheten!',
  failure_hint: 'Enheten ble ikke oppdatert. Prøv igjen.',
  toast_progress: 'Oppdaterer...',
  location_hint: 'Enheten din er her: ',
  time_hint:
    'Dette tar omtrent to minutter. Imens kan enheten slå seg av og på, og den reagerer ikke. Hold appen åpen.',
  news: {
    title: 'Nyheter',
    hint: 'Versjon {{to}} erstatter {{from}} og gjør enheten mer pålitelig. Innstillingene blir som de er.',
  },
  prepare: {
    title: 'Forbered enheten',
    hint: 'Enheten settes automatisk i oppdateringsmodus',
  },
  found: {
    title: 'Enhet funnet',
    hint: 'Hold deg i nærheten av enheten',
    unknown_name: 'Ukjent enhet',
  },
  execute: {
    title: 'Oppdater firmware',
    bootloader: 'Oppdater basisfirmware',
    hint: 'Vent til firmwaren er oppdatert',
    bootloader_hint: 'Vent til basisfirmwaren er oppdatert',
  },
  placeholder: {
    title: 'Ingen enheter funnet',
    description: 'Det er ingen enheter i nærheten.',
  },
  complete_multiple: {
    room: 'Ferdig!',
    button: 'Ferdig',
    room_hint: '{{room}} er oppdatert',
    battery: {
      devices: 'Batteridrevne enheter',
      devices_hint: '{{done}} av {{total}} oppdatert',
    },
    power: {
      devices: 'Nettdrevne enheter',
    },
  },
  fast: {
    successful: 'Allerede oppdatert',
    successful_hint: 'Enheten har den nyeste firmwaren',
  },
  restore: {
    config: 'Gjenopprett konfigurasjonen',
    config_hint: 'Enheten får tilbake den forrige konfigurasjonen',
  },
  migrate: {
    config: 'Oppdater konfigurasjonen',
    config_hint: 'Konfigurasjonen tilpasses den nye firmwaren',
  },
  total: {
    title: 'Gjeldende trinn',
    progress: 'Samlet fremdrift: {{percent}}',
    label: 'Oppdaterte enheter: {{done}} av {{total}}',
    update: {
      prepare_step: 'Forbered enheten',
      bootloader_step: 'Oppdater basisfirmware',
      firmware_step: 'Oppdater firmware',
    },
  },
  battery_label: {
    title: 'Batteridrevne enheter',
    description: 'Hold enheten våken: Hold inne en av knappene til oppdateringen er ferdig.',
  },
  button: {
    start: 'Start oppdatering',
  },
  provisioning: {
    title: 'Oppdatering kreves',
    subtitle: 'Oppdater enheten nå, så den virker godt og pålitelig i nettverket ditt.',
    button: 'Oppdater enheten',
  },
  settings: {
    title: 'Enheter i oppdateringsmodus',
  },
  loading: {
    title: 'Oppdaterer enheten',
    step1: 'Kobler til enheten',
    step2: 'Oppdaterer enheten',
    step3: 'Kontrollerer oppdateringen',
  },
  success: {
    title: 'Oppdateringen er ferdig!',
    description: 'Enheten er oppdatert',
  },
};
