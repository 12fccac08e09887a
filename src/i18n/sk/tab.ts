/**
 * Slovak texts for empty tabs. Groups, scenes and schedules each have two variants: the plain one
 * invites the user to create the first item, and the `_no_devices` one asks for a device first,
 * because there is nothing yet to put in it. The filtered text is for a device list emptied by its
 * filter.
 */
export default {
  group_empty_placeholder_title: 'Ovládajte viac zariadení naraz.\nVytvorte prvú skupinu!',
  scenes_empty_placeholder_title: 'Nastavte náladu jedným ťuknutím.\nVytvorte prvú scénu!',
  schedules_empty_placeholder_title: 'Nech sa svetlá zapínajú a vypínajú samy.\nVytvorte prvý plán!',
  schedules_empty_placeholder_title_no_devices:
    'Pre plán tu zatiaľ nie sú žiadne zariadenia.\nNajprv pridajte svetlo.',
  dashboard_empty_placeholder_title: 'Zatiaľ tu nie sú žiadne zariadenia.\nPridajte prvé!',
  group_empty_placeholder_title_no_devices:
    'Do skupiny zatiaľ nie je čo dať.\nNajprv pridajte svetlo alebo iné zariadenie.',
  scenes_empty_placeholder_title_no_devices:
    'Pre scénu tu zatiaľ nie sú žiadne zariadenia.\nNajprv pridajte svetlo.',
  devices_empty_filtered_placeholder_title: 'Žiadne zariadenia tohto druhu',
};
