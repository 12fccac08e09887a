/**
 * Supplies the German hints shown on empty tabs. Groups, scenes and schedules each have two
 * variants: the plain one invites the user to create the first entry, the no_devices one asks for
 * a device first. The line feed separates the statement from the call to action.
 */
export default {
  group_empty_placeholder_title: 'Steuern Sie mehrere Geräte auf einmal.\nErstellen Sie Ihre erste Gruppe!',
  scenes_empty_placeholder_title:
    'Die richtige Stimmung mit einem Fingertipp.\nErstellen Sie Ihre erste Szene!',
  schedules_empty_placeholder_title:
    'Lassen Sie Ihre Leuchten von selbst an- und ausgehen.\nErstellen Sie Ihren ersten Zeitplan!',
  schedules_empty_placeholder_title_no_devices:
    'Für einen Zeitplan fehlen noch Geräte.\nFügen Sie zuerst eine Leuchte hinzu.',
  dashboard_empty_placeholder_title: 'Noch keine Geräte.\nFügen Sie Ihr erstes hinzu!',
  group_empty_placeholder_title_no_devices:
    'Für eine Gruppe fehlen noch Geräte.\nFügen Sie zuerst eine Leuchte oder ein anderes Gerät hinzu.',
  scenes_empty_placeholder_title_no_devices:
    'Für eine Szene fehlen noch Geräte.\nFügen Sie zuerst eine Leuchte hinzu.',
  devices_empty_filtered_placeholder_title: 'Keine Geräte dieser Art',
};
