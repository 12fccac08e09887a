export default {
  title: 'Uppdatera enhet',
  search: 'Söker efter enheten',
  successful: 'Uppdateringen lyckades',
  failure: 'Uppdateringen misslyckades',
  location: 'Gå till enheten',
  time: 'Vänta på uppdateringen',
  procedure_overview: 'Så fungerar det',
  search_hint: 'Vänta tills den är ansluten',
  successful_hint: 'Mycket nöje med din uppdaterade enhet!',
  failure_hint: 'Enheten uppdaterades inte. Försök igen.',
  toast_progress: 'Uppdaterar...',
  location_hint: 'Din enhet finns här: ',
  time_hint:
    'Det tar ungefär två minuter. Under tiden kan enheten släckas och tändas, och den reagerar inte. Håll appen öppen.',
  news: {
    title: 'Nyheter',
    hint: 'Version {{to}} ersätter {{from}} och gör enheten mer tillförlitlig. Inställningarna behålls.',
  },
  prepare: {
    title: 'Förbered enheten',
    hint: 'Enheten går in i uppdateringsläge av sig själv',
  },
  found: {
    title: 'Enheten hittades',
    hint: 'Håll dig nära enheten',
    unknown_name: 'Okänd enhet',
  },
  execute: {
    title: 'Uppdatera firmware',
    bootloader: 'Uppdatera basfirmware',
    hint: 'Vänta tills firmwaren har uppdaterats',
    bootloader_hint: 'Vänta tills basfirmwaren har uppdaterats',
  },
  placeholder: {
    title: 'Inga enheter hittades',
    description: 'Det finns inga enheter i närheten.',
  },
  complete_multiple: {
    room: 'Klart!',
    button: 'Klar',
    room_hint: 'Allt är uppdaterat: {{room}}',
    battery: {
      devices: 'Batteridrivna enheter',
      devices_hint: '{{done}} av {{total}} uppdaterade',
    },
    power: {
      devices: 'Nätdrivna enheter',
    },
  },
  fast: {
    successful: 'Redan uppdaterad',
    successful_hint: 'Enheten har den senaste firmwaren',
  },
  restore: {
    config: 'Återställ konfigurationen',
    config_hint: 'Enheten får tillbaka sin tidigare konfiguration',
  },
  migrate: {
    config: 'Uppdatera konfigurationen',
    config_hint: 'Konfigurationen anpassas till den nya firmwaren',
  },
  total: {
    title: 'Aktuellt steg',
    progress: 'Totalt förlopp: {{percent}}',
    label: 'Uppdaterade enheter: {{done}} av {{total}}',
    update: {
      prepare_step: 'Förbered enheten',
      bootloader_step: 'Uppdatera basfirmware',
      firmware_step: 'Uppdatera firmware',
    },
  },
  battery_label: {
    title: 'Batteridrivna enheter',
    description: 'Håll enheten vaken: håll en av dess knappar intryckt tills uppdateringen är klar.',
  },
  button: {
    start: 'Starta uppdateringen',
  },
  provisioning: {
    title: 'Uppdatering krävs',
    subtitle: 'Uppdatera enheten nu så att den fungerar bra och tillförlitligt i ditt nätverk.',
    button: 'Uppdatera enheten',
  },
  settings: {
    title: 'Enheter i uppdateringsläge',
  },
  loading: {
    title: 'Uppdaterar enheten',
    step1: 'Ansluter till enheten',
    step2: 'Uppdaterar enheten',
    step3: 'Kontrollerar uppdateringen',
  },
  success: {
    title: 'Uppdateringen är klar!',
    description: 'Enheten har uppdaterats',
  },
};
