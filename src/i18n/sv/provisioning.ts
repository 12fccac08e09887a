/**
 * Swedish texts for adding a device, from connecting through naming and choosing a room to the
 * result. The failures are kept apart because the advice differs: no connection gives a checklist
 * of distance, power and LED, a device that was not added calls for another try close by, and an
 * unfinished setup may also end in removing the device. The checklist is a template literal, so
 * its line breaks and dashes are shown as typed. The question about a returning device must keep
 * its warning: a yes hands over the network keys and covers every device coming back at that
 * moment.
 */
export default {
  title: 'Lägg till enhet',
  error_retry_button: 'Försök igen',
  connection_error: {
    title: 'Anslutningsfel',
    instructions: `Kontrollera följande:
- Är telefonen nära enheten? Håll den still.
- Har enheten ström?
- Drivs den med batteri? Tryck på en av dess knappar för att väcka den.
- Blinkar dess lysdiod regelbundet?`,
  },
  configuration_error: {
    title: 'Konfigurationsfel',
    instructions:
      'Installationen kunde inte slutföras. Försök igen. Om det inte hjälper återställer du enheten.',
    unconfigured: 'Enhetens installation slutfördes inte. Försök igen eller ta bort enheten.',
  },
  v3: {
    naming: {
      placeholder: 'Namn på {{deviceDefaultName}}',
      unique_warning_label: 'Det finns redan en enhet med det här namnet',
    },
    room: {
      title: 'Välj ett rum',
      button: 'Lägg till i nätverket',
    },
  },
  device: {
    notification_complete: 'Enheten har lagts till',
  },
  loading: {
    step_1: 'Ansluter till enheten',
    step_2: 'Hämtar enhetsinformation',
    step_3: 'Konfigurerar enheten',
    abort_alert: {
      title: 'Vänta',
      description:
        'Om du avbryter nu kan enheten bli obrukbar. Vänta tills det är klart och håll appen öppen.',
    },
  },
  provisioning_error: {
    title: 'Enheten lades inte till',
    instructions:
      'Enheten kunde inte läggas till i ditt nätverk. Håll telefonen nära den och försök igen. Om det inte hjälper återställer du enheten.',
  },
  returning: {
    title: 'Är det här din enhet?',
    description:
      '{{deviceName}} verkar vara tillbaka, men med en ny identitet. Svara ja endast om ingen annan i närheten installerar en enhet just nu: den får nycklarna till ditt nätverk. Ditt svar gäller för alla enheter som kommer tillbaka nu.',
    own: 'Ja, den är min',
    foreign: 'Nej',
    waiting: 'Väntar på ditt svar',
    waiting_hint: 'Enheten kanske är tillbaka. Säg om den är din, så att appen kan fortsätta.',
  },
};
