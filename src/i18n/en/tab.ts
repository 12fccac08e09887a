/**
 * Provides the English hints for lists that have nothing to show. Groups, scenes and schedules
 * each have two variants: the plain key invites the user to create the first entry, and the one
 * ending in `_no_devices` asks for a device first, because there would be nothing to put into the
 * entry. The dashboard has a single hint, and the filtered device list has a text for a filter
 * without matches. The `\n` is a real line break inside the string, so the place showing it needs
 * room for two lines.
 */
export default {
  group_empty_placeholder_title: 'Control several devices at once.\nCreate your first group!',
  scenes_empty_placeholder_title: 'Set the right mood with one tap.\nCreate your first scene!',
  schedules_empty_placeholder_title:
    'Let your lights turn on and off by themselves.\nCreate your first schedule!',
  schedules_empty_placeholder_title_no_devices:
    'There are no devices for a schedule yet.\nAdd a light first.',
  dashboard_empty_placeholder_title: 'There are no devices yet.\nAdd your first one!',
  group_empty_placeholder_title_no_devices:
    "There's nothing to put into a group yet.\nAdd a light or another device first.",
  scenes_empty_placeholder_title_no_devices: 'There are no devices for a scene yet.\nAdd a light first.',
  devices_empty_filtered_placeholder_title: 'No devices of this kind',
} as const;
