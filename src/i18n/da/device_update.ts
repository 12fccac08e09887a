/**
 * Supplies the Danish text for updating device firmware, from searching and preparing to the
 * result, for one device or several. Several strings depend on values filled in by name: news.hint
 * puts {{to}} before {{from}}, so swapping them would announce the old version as the new one, and
 * {{done}} of 2 with {{total}} of 5 gives "2 af 5 opdateret". total.progress has no percent sign
 * of its own, so the {{percent}} value has to bring it. location_hint ends in a space on purpose
 * of layout: text joined after it would otherwise touch the colon. Firmware and bootloader have
 * separate titles and hints under execute, so each phase needs its own pair.
 */
export default {
  title: 'Opdater {{deviceName}}',
  search: 'Søger efter enheden',
  successful: 'Opdatering gennemført',
  failure: 'Opdatering mislykkedes',
  location: 'Gå hen til enheden',
  time: 'Vent på opdateringen',
  procedure_overview: 'Sådan gør du',
  search_hint: 'Vent, indtil den er forbundet',
  successful_hint: 'God fornøjelse med din opdaterede enhed!',
  failure_hint: 'Enheden blev ikke opdateret. Prøv igen.',
  toast_progress: 'Opdaterer...',
  location_hint: 'Din enhed er her: ',
  time_hint:
    'Det tager cirka to minutter. Imens kan enheden slukke og tænde, og den reagerer ikke. Hold appen åben.',
  news: {
    title: 'Nyheder',
    hint: 'Version {{to}} erstatter {{from}} og gør enheden mere pålidelig. Dens indstillinger bliver, som de er.',
  },
  prepare: {
    title: 'Forbered enheden',
    hint: 'Enheden sættes automatisk i opdateringstilstand',
  },
  found: {
    title: 'Enhed fundet',
    hint: 'Bliv i nærheden af enheden',
    unknown_name: 'Ukendt enhed',
  },
  execute: {
    title: 'Opdater firmware',
    bootloader: 'Opdater basisfirmware',
    hint: 'Vent, indtil firmwaren er opdateret',
    bootloader_hint: 'Vent, indtil basisfirmwaren er opdateret',
  },
  placeholder: {
    title: 'Ingen enheder fundet',
    description: 'Der er ingen enheder i nærheden.',
  },
  complete_multiple: {
    room: 'Færdig!',
    button: 'Færdig',
    room_hint: '{{room}} er opdateret',
    battery: {
      devices: 'Batteridrevne enheder',
      devices_hint: '{{done}} af {{total}} opdateret',
    },
    power: {
      devices: 'Netdrevne enheder',
    },
  },
  fast: {
    successful: 'Allerede opdateret',
    successful_hint: 'Enheden har den nyeste firmware',
  },
  restore: {
    config: 'Gendan konfigurationen',
    config_hint: 'Enheden får sin tidligere konfiguration tilbage',
  },
  migrate: {
    config: 'Opdater konfigurationen',
    config_hint: 'Konfigurationen tilpasses den nye firmware',
  },
  total: {
    title: 'Aktuelt trin',
    progress: 'Samlet status: {{percent}}',
    label: 'Opdaterede enheder: {{done}} af {{total}}',
    update: {
      prepare_step: 'Forbered enheden',
      bootloader_step: 'Opdater basisfirmware',
      firmware_step: 'Opdater firmware',
    },
  },
  battery_label: {
    title: 'Batteridrevne enheder',
    description: 'Hold enheden vågen: Hold en af dens knapper nede, indtil opdateringen er færdig.',
  },
  button: {
    start: 'Start opdatering',
  },
  provisioning: {
    title: 'Opdatering nødvendig',
    subtitle: 'Opdater enheden nu, så den fungerer godt og pålideligt i dit netværk.',
    button: 'Opdater enhed',
  },
  settings: {
    title: 'Enheder i opdateringstilstand',
  },
  loading: {
    title: 'Opdaterer enhed',
    step1: 'Forbinder til enheden',
    step2: 'Opdaterer enheden',
    step3: 'Kontrollerer opdateringen',
  },
  success: {
    title: 'Opdatering gennemført!',
    description: 'Enheden er opdateret',
  },
};
