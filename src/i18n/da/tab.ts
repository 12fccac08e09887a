/**
 * Danish texts for empty tabs. Groups, scenes and schedules come in pairs: the plain key invites
 * the user to create the first one, and the key ending in _no_devices asks for a device first,
 * since there is nothing yet to put in it. Keep both halves when renaming.
 */
export default {
  group_empty_placeholder_title: 'Styr flere enheder på én gang. Opret din første gruppe!',
  scenes_empty_placeholder_title: 'Den rette stemning med ét tryk. Opret dit første scenarie!',
  schedules_empty_placeholder_title:
    'Lad dine lamper tænde og slukke af sig selv. Opret din første tidsplan!',
  schedules_empty_placeholder_title_no_devices:
    'Der er ingen enheder til en tidsplan endnu. Tilføj først en lampe.',
  dashboard_empty_placeholder_title: 'Der er ingen enheder endnu. Tilføj din første!',
  group_empty_placeholder_title_no_devices:
    'Der er ikke noget at samle i en gruppe endnu. Tilføj først en lampe eller en anden enhed.',
  scenes_empty_placeholder_title_no_devices:
    'Der er ingen enheder til et scenarie endnu. Tilføj først en lampe.',
  devices_empty_filtered_placeholder_title: 'Ingen enheder af denne slags',
};
