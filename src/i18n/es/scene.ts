/**
 * Supplies the Spanish texts for creating, saving and deleting a scene. The loading branch splits
 * them in two: step labels, the wait alert and the unreachable notice are shared, while creating,
 * updating and deleting each bring the same three keys, so a screen can pick the branch by
 * operation and read the rest unchanged. Tokens in double braces are filled in at runtime and must
 * keep their names. The subtitle puts the number after a label, so 1 gives "Dispositivos: 1" and
 * needs no singular form.
 */
export default {
  subtitle: 'Dispositivos: {{deviceCount}}',
  management: {
    create: 'Crear escena',
    name_placeholder: 'Nombre de la escena',
    settings_name: 'Ajustar dispositivos',
    loading: {
      step_1: 'Preparando la escena',
      step_2: 'Guardando la escena en sus dispositivos',
      step_3: 'Terminando la escena',
      step_deleting: 'Quitando la escena de sus dispositivos',
      success: {
        title: '¡Misión cumplida!',
      },
      abort_alert: {
        title: 'Espera, por favor',
        description:
          'La app aún está actualizando tus dispositivos. Espera a que termine y mantén la app abierta.',
      },
      unreachable: {
        no_connection: 'Dispositivos sin conexión',
        info: 'Algunos dispositivos no responden. Comprueba que tengan corriente y acércate a ellos. La app lo sigue intentando.',
      },
      creating: {
        title: 'Creando escena',
        success_subtitle: 'La escena está lista para usar',
        unfinished: 'Aún no guardada en todos los dispositivos',
      },
      updating: {
        title: 'Guardando escena',
        success_subtitle: 'La escena se ha guardado',
        unfinished: 'Cambios aún no guardados en todos los dispositivos',
      },
      deleting: {
        title: 'Eliminando escena',
        success_subtitle: 'La escena se ha eliminado',
        unfinished: 'Aún no eliminada de todos los dispositivos',
      },
    },
    device: {
      limit: 'Límite de escenas alcanzado',
    },
    task: {
      adding: 'Guardando en {{deviceName}}',
      deleting: 'Quitando de {{deviceName}}',
    },
  },
};
