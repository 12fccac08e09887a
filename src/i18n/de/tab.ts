export default {
  group_empty_placeholder_title: 'Steuere mehrere Geräte auf einmal.\nErstelle deine erste Gruppe!',
  scenes_empty_placeholder_title: 'Die richtige Stimmung mit einem Fingertipp.\nErstelle deine erste Szene!',
  schedules_empty_placeholder_title:
    'Lass deine Leuchten von selbst an- und ausgehen.\nErstelle deinen ersten Zeitplan!',
  schedules_empty_placeholder_title_no_devices:
    'Für einen Zeitplan fehlen noch Geräte.\nFüge zuerst eine Leuchte hinzu.',
  dashboard_empty_placeholder_title: 'Noch keine Geräte.\nFüge dein erstes hinzu!',
  group_empty_placeholder_title_no_devices:
    'Für eine Gruppe fehlen noch Geräte.\nFüge zuerst eine Leuchte oder ein anderes Gerät hinzu.',
  scenes_empty_placeholder_title_no_devices:
    'Für eine Szene fehlen noch Geräte.\nFüge zuerst eine Leuchte hinzu.',
  devices_empty_filtered_placeholder_title: 'Keine Geräte dieser Art',
};
