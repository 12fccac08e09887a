export default {
  title: 'Tilføjer {{deviceName}}',
  error_retry_button: 'Prøv igen',
  connection_error: {
    title: 'Forbindelsesfejl',
    instructions: `Kontroller følgende:
- Er telefonen tæt på enheden? Hold den stille.
- Har enheden strøm?
- Kører den på batteri? Tryk på en af dens knapper for at vække den.
- Blinker dens LED regelmæssigt?`,
  },
  configuration_error: {
    title: 'Konfigurationsfejl',
    instructions: 'Opsætningen kunne ikke afsluttes. Prøv igen. Hvis det ikke hjælper, så nulstil enheden.',
    unconfigured: 'Enhedens opsætning blev ikke færdig. Prøv igen, eller slet enheden.',
  },
  v3: {
    naming: {
      placeholder: 'Navn på {{deviceDefaultName}}',
      unique_warning_label: 'Der findes allerede en enhed med dette navn',
    },
    room: {
      title: 'Vælg et rum',
      button: 'Føj til netværk',
    },
  },
  device: {
    notification_complete: 'Enhed tilføjet',
  },
  loading: {
    step_1: 'Forbinder til enheden',
    step_2: 'Henter oplysninger om enheden',
    step_3: 'Konfigurerer enheden',
    abort_alert: {
      title: 'Vent',
      description:
        'Hvis du stopper nu, kan enheden blive ubrugelig. Vent, indtil det er færdigt, og hold appen åben.',
    },
  },
  provisioning_error: {
    title: 'Enheden blev ikke tilføjet',
    instructions:
      'Enheden kunne ikke føjes til dit netværk. Hold telefonen tæt på den, og prøv igen. Hvis det ikke hjælper, så nulstil enheden.',
  },
  returning: {
    title: 'Er det din enhed?',
    description:
      '{{deviceName}} ser ud til at være tilbage, men med en ny identitet. Svar kun ja, hvis ingen andre i nærheden er ved at sætte en enhed op lige nu: Den får nøglerne til dit netværk. Dit svar gælder for alle enheder, der kommer tilbage nu.',
    own: 'Ja, den er min',
    foreign: 'Nej',
    waiting: 'Venter på dit svar',
    waiting_hint: 'Enheden er måske tilbage. Sig, om den er din, så appen kan fortsætte.',
  },
};
