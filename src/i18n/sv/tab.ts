/**
 * Swedish texts shown where a tab has nothing to list. Groups, scenes and schedules each have two
 * versions: with devices present the text invites the user to create the first entry, and without
 * devices it asks for a device first, because there would be nothing to put in. The \n separates
 * the statement from the call to action. The filtered text only says that no device of the chosen
 * kind exists, so it must not suggest that the network is empty.
 */
export default {
  group_empty_placeholder_title: 'Styr flera enheter på en gång.\nSkapa din första grupp!',
  scenes_empty_placeholder_title: 'Rätt stämning med ett tryck.\nSkapa din första scen!',
  schedules_empty_placeholder_title:
    'Låt lamporna tändas och släckas av sig själva.\nSkapa ditt första schema!',
  schedules_empty_placeholder_title_no_devices:
    'Det finns inga enheter för ett schema än.\nLägg först till en lampa.',
  dashboard_empty_placeholder_title: 'Det finns inga enheter än.\nLägg till din första!',
  group_empty_placeholder_title_no_devices:
    'Det finns inget att lägga i en grupp än.\nLägg först till en lampa eller en annan enhet.',
  scenes_empty_placeholder_title_no_devices:
    'Det finns inga enheter för en scen än.\nLägg först till en lampa.',
  devices_empty_filtered_placeholder_title: 'Inga enheter av den här sorten',
};
