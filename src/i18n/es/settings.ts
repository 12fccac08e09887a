/**
 * Holds the Spanish wording of the settings area, from the menu entries to the mode switch, the
 * theme choice and the editing of presets. The texts under mode.switch.to are keyed by the mode
 * being entered, not the one being left, and share one confirm label; the locked mode has a name
 * but no switch question there. The progress texts under presets follow the same pattern as those
 * for scenes, but with updating as the sole operation. Several entries read alike, such as the two
 * "Acerca de" labels, yet each has its own key, so changing one leaves the other as it was. No
 * string here takes a runtime value.
 */
export default {
  lock: 'Bloquear',
  share: 'Compartir',
  disconnect: 'Salir',
  about_title: 'Acerca de la app',
  unlock: 'Desbloquear',
  connect: 'Conectar',
  section: {
    about: 'Acerca de',
  },
  item: {
    rooms: 'Habitaciones',
    expert: 'Ajustes para expertos',
    about: 'Acerca de',
    demo: 'Modo de demostración',
    debug: 'Registros de depuración',
    network: 'Red',
    terms: 'Condiciones de uso',
    feedback: 'Opinión',
    privacy: 'Privacidad',
    help: 'Ayuda y manual',
    power_settings: 'Después de un corte de luz',
    firmware_updates: 'Actualizaciones de firmware',
    add_device: 'Añadir dispositivo',
    whats_new: '¿Qué hay de nuevo?',
    version: 'Versión',
    theme: 'Tema',
    network_settings: 'Ajustes de la red',
    appearance: 'Apariencia',
  },
  mode: {
    control: 'Modo de control',
    setup: 'Modo de instalación',
    locked: 'Modo bloqueado',
    switch: {
      confirm: 'Cambiar',
      to: {
        setup: {
          title: '¿Pasar al modo de instalación?',
          description:
            'El modo de instalación está pensado para profesionales. En él se añaden y configuran los dispositivos.',
        },
        control: {
          title: '¿Pasar al modo de control?',
          description: 'Puedes volver al modo de instalación cuando quieras.',
        },
      },
    },
  },
  theme: {
    system: 'Como el teléfono',
    light: 'Claro',
    dark: 'Oscuro',
  },
  appearance: {
    device_details: {
      title: 'Detalles del dispositivo',
      default: 'Estándar',
      extended: 'Ampliados',
    },
  },
  presets: {
    title: 'Ambientes',
    description: 'Editar los ambientes de esta red',
    light_settings: {
      title: 'Ajustes de la luz',
      brightness: 'Brillo',
      temperature: 'Temperatura de color',
      color: 'Color',
      save: 'Guardar en todos los dispositivos',
    },
    progress: {
      success: {
        title: '¡Misión cumplida!',
        subtitle: 'El ambiente se ha guardado',
      },
      abort_alert: {
        title: 'Espera, por favor',
        description:
          'El ambiente todavía se está guardando en tus dispositivos. Espera a que termine y mantén la app abierta.',
      },
      unreachable: {
        no_connection: 'Dispositivos sin conexión',
        info: 'Algunos dispositivos no responden. Comprueba que tengan corriente y acércate a ellos. La app lo sigue intentando.',
      },
      updating: {
        title: 'Guardando ambiente',
      },
    },
  },
};
