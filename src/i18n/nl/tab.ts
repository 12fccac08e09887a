/**
 * Supplies the Dutch texts shown where a tab has nothing to list. Groups, scenes and schedules
 * each have two variants: the plain one invites the user to create a first item, and the one
 * ending in no_devices sends them to add a lamp or device first, since there is nothing to put in
 * a group, scene or schedule yet. The \n separates the statement from the call to action and has
 * to survive translation, otherwise both sentences run together on one line.
 */
export default {
  group_empty_placeholder_title: 'Bedien meerdere apparaten tegelijk.\nMaak je eerste groep!',
  scenes_empty_placeholder_title: 'De juiste sfeer met één tik.\nMaak je eerste scène!',
  schedules_empty_placeholder_title: 'Laat je lampen vanzelf aan- en uitgaan.\nMaak je eerste schema!',
  schedules_empty_placeholder_title_no_devices:
    'Er zijn nog geen apparaten voor een schema.\nVoeg eerst een lamp toe.',
  dashboard_empty_placeholder_title: 'Er zijn nog geen apparaten.\nVoeg je eerste toe!',
  group_empty_placeholder_title_no_devices:
    'Er is nog niets om in een groep te zetten.\nVoeg eerst een lamp of een ander apparaat toe.',
  scenes_empty_placeholder_title_no_devices:
    'Er zijn nog geen apparaten voor een scène.\nVoeg eerst een lamp toe.',
  devices_empty_filtered_placeholder_title: 'Geen apparaten van deze soort',
};
