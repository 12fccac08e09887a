/**
 * Supplies the Norwegian texts for tabs that have nothing to list. Groups, scenes and schedules
 * each have two variants: the plain key invites the user to create the first one, while the
 * `_no_devices` key asks for a light or device first, since there is nothing yet to put in. The
 * `\n` splits state or benefit from the next step; only the filtered device text is a single line.
 */
export default {
  group_empty_placeholder_title: 'Styr flere enheter samtidig.\nOpprett din første gruppe!',
  scenes_empty_placeholder_title: 'Riktig stemning med ett trykk.\nOpprett din første scene!',
  schedules_empty_placeholder_title: 'La lysene slå seg på og av av seg selv.\nOpprett din første tidsplan!',
  schedules_empty_placeholder_title_no_devices:
    'Det er ingen enheter til en tidsplan ennå.\nLegg til et lys først.',
  dashboard_empty_placeholder_title: 'Det er ingen enheter ennå.\nLegg til den første!',
  group_empty_placeholder_title_no_devices:
    'Det er ingenting å legge i en gruppe ennå.\nLegg til et lys eller en annen enhet først.',
  scenes_empty_placeholder_title_no_devices:
    'Det er ingen enheter til en scene ennå.\nLegg til et lys først.',
  devices_empty_filtered_placeholder_title: 'Ingen enheter av denne typen',
};
