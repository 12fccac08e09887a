/**
 * Provides the Spanish messages for empty lists. Most pair a statement with a prompt, split by \n,
 * so the view has to render line breaks. Keys ending in no_devices ask for a device first, because
 * a group, scene or schedule has nothing to act on without one.
 */
export default {
  group_empty_placeholder_title: 'Controla varios dispositivos a la vez.\n¡Crea tu primer grupo!',
  scenes_empty_placeholder_title: 'El ambiente perfecto con un toque.\n¡Crea tu primera escena!',
  schedules_empty_placeholder_title:
    'Deja que tus luces se enciendan y se apaguen solas.\n¡Crea tu primer programa!',
  schedules_empty_placeholder_title_no_devices:
    'Aún no hay dispositivos para un programa.\nAñade primero una luz.',
  dashboard_empty_placeholder_title: 'Aún no hay dispositivos.\n¡Añade el primero!',
  group_empty_placeholder_title_no_devices:
    'Aún no hay nada que poner en un grupo.\nAñade primero una luz u otro dispositivo.',
  scenes_empty_placeholder_title_no_devices:
    'Aún no hay dispositivos para una escena.\nAñade primero una luz.',
  devices_empty_filtered_placeholder_title: 'No hay dispositivos de este tipo',
};
