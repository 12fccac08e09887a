/**
 * Swedish texts for scenes and for the progress of storing them on devices. Creating, updating and
 * deleting share the step, waiting and unreachable texts, while each has its own title, success
 * line and wording for a result that has not reached every device. Deletion also has its own step
 * text, since the saving text would say the opposite. The subtitle puts the count after a colon,
 * so it needs no singular or plural form: a deviceCount of 1 gives "Enheter: 1" and 5 gives
 * "Enheter: 5".
 */
export default {
  subtitle: 'Enheter: {{deviceCount}}',
  management: {
    create: 'Skapa scen',
    name_placeholder: 'Scenens namn',
    settings_name: 'Ställ in enheter',
    loading: {
      step_1: 'Förbereder scenen',
      step_2: 'Sparar scenen på dess enheter',
      step_3: 'Slutför scenen',
      step_deleting: 'Tar bort scenen från dess enheter',
      success: {
        title: 'Uppdrag slutfört!',
      },
      abort_alert: {
        title: 'Vänta',
        description:
          'Appen uppdaterar fortfarande dina enheter. Vänta tills det är klart och håll appen öppen.',
      },
      unreachable: {
        no_connection: 'Enheter går inte att nå',
        info: 'Vissa enheter svarar inte. Kontrollera att de har ström och gå närmare. Appen fortsätter att försöka.',
      },
      creating: {
        title: 'Skapar scenen',
        success_subtitle: 'Scenen är redo att användas',
        unfinished: 'Inte sparad på alla enheter än',
      },
      updating: {
        title: 'Sparar scenen',
        success_subtitle: 'Scenen har sparats',
        unfinished: 'Ändringarna är inte sparade på alla enheter än',
      },
      deleting: {
        title: 'Tar bort scenen',
        success_subtitle: 'Scenen har tagits bort',
        unfinished: 'Inte borttagen från alla enheter än',
      },
    },
    device: {
      limit: 'Gränsen för scener är nådd',
    },
    task: {
      adding: 'Sparar på {{deviceName}}',
      deleting: 'Tar bort från {{deviceName}}',
    },
  },
};
