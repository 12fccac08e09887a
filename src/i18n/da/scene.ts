/**
 * Danish texts for creating, saving and deleting scenes, which are stored on the devices
 * themselves. The creating, updating and deleting groups have the same three keys, so one progress
 * view can switch between them by name, while the success title, the wait alert and the
 * unreachable notice are shared. Saving has three numbered steps and removal has step_deleting.
 * The subtitle puts the count after a label, so it needs no plural form: 1 gives 'Enheder: 1'.
 */
export default {
  subtitle: 'Enheder: {{deviceCount}}',
  management: {
    create: 'Opret scenarie',
    name_placeholder: 'Scenariets navn',
    settings_name: 'Indstil enheder',
    loading: {
      step_1: 'Forbereder scenariet',
      step_2: 'Gemmer scenariet på dets enheder',
      step_3: 'Afslutter scenariet',
      step_deleting: 'Fjerner scenariet fra dets enheder',
      success: {
        title: 'Udført!',
      },
      abort_alert: {
        title: 'Vent',
        description:
          'Appen er stadig ved at opdatere dine enheder. Vent, indtil det er færdigt, og hold appen åben.',
      },
      unreachable: {
        no_connection: 'Enheder kan ikke nås',
        info: 'Nogle enheder svarer ikke. Kontroller, at de har strøm, og gå tættere på. Appen bliver ved med at prøve.',
      },
      creating: {
        title: 'Opretter scenarie',
        success_subtitle: 'Scenariet er klar til brug',
        unfinished: 'Ikke gemt på alle enheder endnu',
      },
      updating: {
        title: 'Gemmer scenarie',
        success_subtitle: 'Scenariet er gemt',
        unfinished: 'Ændringerne er ikke gemt på alle enheder endnu',
      },
      deleting: {
        title: 'Sletter scenarie',
        success_subtitle: 'Scenariet er slettet',
        unfinished: 'Ikke fjernet fra alle enheder endnu',
      },
    },
    device: {
      limit: 'Grænsen for scenarier er nået',
    },
    task: {
      adding: 'Gemmer på {{deviceName}}',
      deleting: 'Fjerner fra {{deviceName}}',
    },
  },
};
