export default {
  group_empty_placeholder_title: 'Steruj kilkoma urządzeniami naraz.\nUtwórz pierwszą grupę!',
  scenes_empty_placeholder_title: 'Ustaw nastrój jednym dotknięciem.\nUtwórz pierwszą scenę!',
  schedules_empty_placeholder_title: 'Niech światła same się włączają i wyłączają.\nUtwórz pierwszy plan!',
  schedules_empty_placeholder_title_no_devices: 'Nie ma jeszcze urządzeń do planu.\nNajpierw dodaj światło.',
  dashboard_empty_placeholder_title: 'Nie ma tu jeszcze urządzeń.\nDodaj pierwsze!',
  group_empty_placeholder_title_no_devices:
    'Nie ma jeszcze czego dodać do grupy.\nNajpierw dodaj światło lub inne urządzenie.',
  scenes_empty_placeholder_title_no_devices: 'Nie ma jeszcze urządzeń do sceny.\nNajpierw dodaj światło.',
  devices_empty_filtered_placeholder_title: 'Brak urządzeń tego rodzaju',
};
