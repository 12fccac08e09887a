/**
 * Czech wording for tabs that have nothing to show. Groups, scenes and schedules each have two
 * variants: one invites the user to create the first entry, and the _no_devices one asks for a
 * device first, since there would be nothing to put in it. Each \n separates the statement from
 * the call to action.
 */
export default {
  group_empty_placeholder_title: 'Ovládejte několik zařízení najednou.\nVytvořte první skupinu!',
  scenes_empty_placeholder_title: 'Nastavte atmosféru jedním klepnutím.\nVytvořte první scénu!',
  schedules_empty_placeholder_title: 'Ať se světla zapínají a vypínají sama.\nVytvořte první plán!',
  schedules_empty_placeholder_title_no_devices:
    'Pro plán tu zatím nejsou žádná zařízení.\nNejdřív přidejte světlo.',
  dashboard_empty_placeholder_title: 'Zatím tu nejsou žádná zařízení.\nPřidejte první!',
  group_empty_placeholder_title_no_devices:
    'Do skupiny zatím není co dát.\nNejdřív přidejte světlo nebo jiné zařízení.',
  scenes_empty_placeholder_title_no_devices:
    'Pro scénu tu zatím nejsou žádná zařízení.\nNejdřív přidejte světlo.',
  devices_empty_filtered_placeholder_title: 'Žádná zařízení tohoto druhu',
};
