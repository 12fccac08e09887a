export default {
  title: 'Apparaat bijwerken',
  search: 'Apparaat zoeken',
  successful: 'Update geslaagd',
  failure: 'Update mislukt',
  location: 'Ga naar het apparaat',
  time: 'Wacht op de update',
  procedure_overview: 'Zo werkt het',
  search_hint: 'Wacht tot het verbonden is',
  successful_hint: 'Veel plezier met je bijgewerkte apparaat!',
  failure_hint: 'Het apparaat is niet bijgewerkt. Probeer het opnieuw.',
  toast_progress: 'Bijwerken...',
  location_hint: 'Je apparaat is hier: ',
  time_hint:
    'Dit duurt ongeveer twee minuten. Intussen kan het apparaat uit- en weer aangaan en reageert het niet. Houd de app open.',
  news: {
    title: 'Wat is er nieuw',
    hint: 'Versie {{to}} vervangt {{from}} en maakt het apparaat betrouwbaarder. De instellingen blijven zoals ze zijn.',
  },
  prepare: {
    title: 'Apparaat voorbereiden',
    hint: 'Het apparaat gaat vanzelf in de updatemodus',
  },
  found: {
    title: 'Apparaat gevonden',
    hint: 'Blijf in de buurt van het apparaat',
    unknown_name: 'Onbekend apparaat',
  },
  execute: {
    title: 'Firmware bijwerken',
    bootloader: 'Basisfirmware bijwerken',
    hint: 'Wacht tot de firmware is bijgewerkt',
    bootloader_hint: 'Wacht tot de basisfirmware is bijgewerkt',
  },
  placeholder: {
    title: 'Geen apparaten gevonden',
    description: 'Er zijn geen apparaten bij je in de buurt.',
  },
  complete_multiple: {
    room: 'Klaar!',
    button: 'Gereed',
    room_hint: '{{room}} is bijgewerkt',
    battery: {
      devices: 'Apparaten op batterijen',
      devices_hint: '{{done}} van {{total}} bijgewerkt',
    },
    power: {
      devices: 'Apparaten op netstroom',
    },
  },
  fast: {
    successful: 'Al bijgewerkt',
    successful_hint: 'Het apparaat heeft de nieuwste firmware',
  },
  restore: {
    config: 'Configuratie terugzetten',
    config_hint: 'Het apparaat krijgt zijn vorige configuratie terug',
  },
  migrate: {
    config: 'Configuratie bijwerken',
    config_hint: 'De configuratie wordt aan de nieuwe firmware aangepast',
  },
  total: {
    title: 'Huidige stap',
    progress: 'Totale voortgang: {{percent}}',
    label: 'Bijgewerkte apparaten: {{done}} van {{total}}',
    update: {
      prepare_step: 'Apparaat voorbereiden',
      bootloader_step: 'Basisfirmware bijwerken',
      firmware_step: 'Firmware bijwerken',
    },
  },
  battery_label: {
    title: 'Apparaten op batterijen',
    description: 'Houd het apparaat wakker: houd een van de knoppen ingedrukt tot de update klaar is.',
  },
  button: {
    start: 'Update starten',
  },
  provisioning: {
    title: 'Update nodig',
    subtitle: 'Werk het apparaat nu bij, zodat het goed en betrouwbaar werkt in je netwerk.',
    button: 'Apparaat bijwerken',
  },
  settings: {
    title: 'Apparaten in de updatemodus',
  },
  loading: {
    title: 'Apparaat bijwerken',
    step1: 'Verbinden met het apparaat',
    step2: 'Apparaat bijwerken',
    step3: 'Update controleren',
  },
  success: {
    title: 'Update voltooid!',
    description: 'Het apparaat is bijgewerkt',
  },
};
