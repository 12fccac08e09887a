export default {
  group_empty_placeholder_title: 'Ohjaa montaa laitetta yhtä aikaa.\nLuo ensimmäinen ryhmäsi!',
  scenes_empty_placeholder_title: 'Sopiva tunnelma yhdellä napautuksella.\nLuo ensimmäinen tilanteesi!',
  schedules_empty_placeholder_title: 'Anna valojen syttyä ja sammua itsestään.\nLuo ensimmäinen ajastuksesi!',
  schedules_empty_placeholder_title_no_devices: 'Ajastukseen ei ole vielä laitteita.\nLisää ensin valo.',
  dashboard_empty_placeholder_title: 'Laitteita ei vielä ole.\nLisää ensimmäinen!',
  group_empty_placeholder_title_no_devices:
    'Ryhmään ei ole vielä mitään lisättävää.\nLisää ensin valo tai muu laite.',
  scenes_empty_placeholder_title_no_devices: 'Tilanteeseen ei ole vielä laitteita.\nLisää ensin valo.',
  devices_empty_filtered_placeholder_title: 'Ei tällaisia laitteita',
};
