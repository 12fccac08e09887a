export default {
  naming_button_next: 'Neste',
  edition_success: 'Gruppen er lagret',
  image_selection_title: 'Velg et bilde',
  device_count: 'Enheter: {{deviceCount}}',
  settings_controls: {
    on: 'På',
    off: 'Av',
  },
  creation: {
    success: 'Gruppen er klar til bruk',
    success_title: 'Fullført!',
    loading_abort_alert_description:
      'Gruppen lagres fortsatt på enhetene. Vent til det er ferdig, og hold appen åpen.',
    unreachable: {
      no_connection: 'Utilgjengelige enheter',
      info: 'Noen enheter svarer ikke. Sjekk at de har strøm, og gå nærmere.',
    },
  },
  deletion: {
    title: 'Sletter gruppen',
    success: 'Gruppen er slettet',
    success_title: 'Fullført!',
    loading_abort_alert_description:
      'Gruppen fjernes fortsatt fra enhetene. Vent til det er ferdig, og hold appen åpen.',
    progress: {
      prepare: 'Forbereder',
      remove: {
        devices: 'Fjerner enhetene fra gruppen',
        group: 'Sletter gruppen',
      },
    },
  },
  problems: {
    processing: 'Noen enheter gikk glipp av en endring',
  },
  existing: {
    title: 'Gruppen finnes allerede',
    description: 'Du har en gruppe med nøyaktig disse enhetene. Vil du bruke den?',
    create: 'Opprett ny gruppe',
    connect: 'Bruk denne gruppen',
  },
};
