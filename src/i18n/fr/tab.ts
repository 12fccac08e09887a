/**
 * Holds the French texts shown where a tab has nothing to list. Groups, scenes and schedules come
 * in two variants: the plain key invites the user to create a first entry, while the one ending in
 * no_devices asks for a light or device to be added first, because there would be nothing to put
 * into the entry. The \n splits the statement from the call to action, and only the filtered
 * device text does without one.
 */
export default {
  group_empty_placeholder_title: 'Commandez plusieurs appareils à la fois.\nCréez votre premier groupe !',
  scenes_empty_placeholder_title: "La bonne ambiance d'un simple toucher.\nCréez votre première scène !",
  schedules_empty_placeholder_title:
    "Laissez vos lumières s'allumer et s'éteindre toutes seules.\nCréez votre premier programme !",
  schedules_empty_placeholder_title_no_devices:
    "Il n'y a pas encore d'appareils pour un programme.\nAjoutez d'abord une lumière.",
  dashboard_empty_placeholder_title: "Il n'y a pas encore d'appareils.\nAjoutez le premier !",
  group_empty_placeholder_title_no_devices:
    "Il n'y a encore rien à mettre dans un groupe.\nAjoutez d'abord une lumière ou un autre appareil.",
  scenes_empty_placeholder_title_no_devices:
    "Il n'y a pas encore d'appareils pour une scène.\nAjoutez d'abord une lumière.",
  devices_empty_filtered_placeholder_title: 'Aucun appareil de ce type',
};
