import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { illustrations } from '@/ui/pictures/illustrations';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { GroupListItemViewController } from '@/ui/switch-views/GroupListItemViewController';
import { testIds } from '@/ui/testIds';
import { useOpenGroup } from '../useOpenGroup';
import { ListTab } from './ListTab';
import { useOnPressAddGroup } from './useOnPressAddGroup';

export const TabGroups = observer(function TabGroupsScreen() {
  const { t } = useTranslation();
  const network = useActiveNetwork();
  const open = useOpenGroup();
  const addGroup = useOnPressAddGroup();
  const hasActuators = (network?.deviceStore.actuatorDevices.length ?? 0) > 0;
  const { group_empty_placeholder_title, group_empty_placeholder_title_no_devices } = tk.tab;
  return (
    <ListTab
      title={t(tk.home.tabs_title.groups)}
      items={network?.groupStore.listData ?? []}
      renderItem={(group) => <GroupListItemViewController group={group} onPressGroup={open} />}
      testID={testIds.group.container}
      isAddAvailable={hasActuators}
      hasHeaderButton
      addLabel={t(tk.home.fab_button.group)}
      addTestID={testIds.group.create}
      onAdd={() => addGroup()}
      empty={{
        image: illustrations.empty.groups,
        title: t(hasActuators ? group_empty_placeholder_title : group_empty_placeholder_title_no_devices),
        button: t(tk.group_management.new.title),
      }}
    />
  );
});
