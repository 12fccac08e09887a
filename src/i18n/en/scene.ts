/**
 * Holds the English wording for making, saving and deleting a scene, as one nested object read by
 * key path. The step texts, the success title, the "Please wait" alert and the unreachable hint
 * under `loading` are shared, while `creating`, `updating` and `deleting` each bring the same
 * three keys: a title, a success subtitle and an unfinished note. The names in double braces,
 * `deviceCount` and `deviceName`, must match the values passed in, so translate around them and
 * leave them unchanged. `as const` makes the object readonly and gives the strings literal types,
 * at compile time only.
 */
export default {
  subtitle: 'Devices: {{deviceCount}}',
  management: {
    create: 'Create scene',
    name_placeholder: 'Scene name',
    settings_name: 'Adjust devices',
    loading: {
      step_1: 'Preparing the scene',
      step_2: 'Saving the scene to its devices',
      step_3: 'Finishing the scene',
      step_deleting: 'Removing the scene from its devices',
      success: {
        title: 'Mission completed!',
      },
      abort_alert: {
        title: 'Please wait',
        description:
          'The app is still updating your devices. Wait until this is finished and keep the app open.',
      },
      unreachable: {
        no_connection: 'Devices unreachable',
        info: "Some devices don't answer. Make sure that they have power and that you are close to them. The app keeps trying.",
      },
      creating: {
        title: 'Creating scene',
        success_subtitle: 'The scene is ready to use',
        unfinished: 'Not saved to all devices yet',
      },
      updating: {
        title: 'Saving scene',
        success_subtitle: 'The scene has been saved',
        unfinished: 'Changes not saved to all devices yet',
      },
      deleting: {
        title: 'Deleting scene',
        success_subtitle: 'The scene has been deleted',
        unfinished: 'Not removed from all devices yet',
      },
    },
    device: {
      limit: 'Scene limit reached',
    },
    task: {
      adding: 'Saving to {{deviceName}}',
      deleting: 'Removing from {{deviceName}}',
    },
  },
} as const;
