/**
 * Contains the Spanish texts for locking the app with a PIN and for the alert shown when rights
 * are missing. Setting a PIN takes two entries, so `lock` has a `set` and a `repeat` form for both
 * title and description, and `entry.mismatch` covers two entries that differ. `entry.error` is the
 * separate case of a wrong PIN. Without `as const` the values have the plain type `string`, so
 * changing the wording leaves the exported type as it is.
 */
export default {
  settings: {
    kiosk: {
      title: 'con PIN',
    },
    pin: {
      entry: {
        error: 'PIN incorrecto. Inténtalo de nuevo.',
        mismatch: 'Los dos PIN son diferentes. Vuelve a empezar.',
      },
      unlock: {
        title: 'Desbloquear',
        description: 'Introduce el PIN para obtener derechos de administrador',
      },
      lock: {
        title: {
          set: 'Establecer PIN',
          repeat: 'Repetir PIN',
        },
        description: {
          set: 'Crea un PIN. Lo necesitarás para volver a desbloquear la app.',
          repeat: 'Introduce el PIN otra vez.',
        },
      },
    },
    info: {
      description:
        'El modo bloqueado protege tu red de cambios no deseados y solo permite controlar tus dispositivos',
      header: 'Bloquear',
      activate: 'Activar',
    },
  },
  alert: {
    title: 'Faltan derechos',
    description: '¿Quieres conseguir derechos de desbloqueo?',
    button: {
      cancel: 'Cancelar',
      go_to_settings: 'Ajustes',
    },
  },
};
