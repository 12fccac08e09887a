/**
 * Supplies the Romanian messages for empty tabs. Groups, scenes and schedules each have two
 * variants: the plain key invites the user to create the first item, and the one ending in
 * _no_devices asks for a device first, since there would be nothing to put in it. Most messages
 * use a line break to set the invitation on its own line.
 */
export default {
  group_empty_placeholder_title: 'Controlează mai multe dispozitive deodată.\nCreează primul grup!',
  scenes_empty_placeholder_title: 'Atmosfera potrivită dintr-o atingere.\nCreează prima scenă!',
  schedules_empty_placeholder_title:
    'Lasă luminile să se aprindă și să se stingă singure.\nCreează primul program!',
  schedules_empty_placeholder_title_no_devices:
    'Încă nu există dispozitive pentru un program.\nAdaugă întâi o lumină.',
  dashboard_empty_placeholder_title: 'Încă nu există dispozitive.\nAdaugă-l pe primul!',
  group_empty_placeholder_title_no_devices:
    'Încă nu ai ce pune într-un grup.\nAdaugă întâi o lumină sau alt dispozitiv.',
  scenes_empty_placeholder_title_no_devices:
    'Încă nu există dispozitive pentru o scenă.\nAdaugă întâi o lumină.',
  devices_empty_filtered_placeholder_title: 'Niciun dispozitiv de acest fel',
};
