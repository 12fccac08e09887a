export default {
  subtitle: 'Enheter: {{deviceCount}}',
  management: {
    create: 'Opprett scene',
    name_placeholder: 'Navn på scenen',
    settings_name: 'Still inn enheter',
    loading: {
      step_1: 'Forbereder scenen',
      step_2: 'Lagrer scenen på enhetene',
      step_3: 'Fullfører scenen',
      step_deleting: 'Fjerner scenen fra enhetene',
      success: {
        title: 'Fullført!',
      },
      abort_alert: {
        title: 'Vennligst vent',
        description: 'Appen oppdaterer fortsatt enhetene dine. Vent til det er ferdig, og hold appen åpen.',
      },
      unreachable: {
        no_connection: 'Utilgjengelige enheter',
        info: 'Noen enheter svarer ikke. Sjekk at de har strøm, og gå nærmere. Appen fortsetter å prøve.',
      },
      creating: {
        title: 'Oppretter scenen',
        success_subtitle: 'Scenen er klar til bruk',
        unfinished: 'Ikke lagret på alle enheter ennå',
      },
      updating: {
        title: 'Lagrer scenen',
        success_subtitle: 'Scenen er lagret',
        unfinished: 'Endringene er ikke lagret på alle enheter ennå',
      },
      deleting: {
        title: 'Sletter scenen',
        success_subtitle: 'Scenen er slettet',
        unfinished: 'Ikke fjernet fra alle enheter ennå',
      },
    },
    device: {
      limit: 'Grensen for scener er nådd',
    },
    task: {
      adding: 'Lagrer på {{deviceName}}',
      deleting: 'Fjerner fra {{deviceName}}',
    },
  },
};
