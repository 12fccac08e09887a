import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Placeholder } from '@/ui/results/Placeholder';
import { renderSectionHeader } from '@/ui/screen/renderSectionHeader';
import { ScreenSectionCustomList } from '@/ui/screen/ScreenSectionCustomList';
import { useGroupSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { GroupDeviceWithLimitViewController } from './GroupDeviceWithLimitViewController';

/** The devices of the network, room by room, to tick those that belong to the group. */
export const GroupDeviceSelectionViewController = observer(function GroupDeviceSelectionViewController() {
  const { t } = useTranslation();
  const group = useGroupSelection();
  if (!group) return null;
  const { title, description } = tk.group_management.add_device.list.empty;
  return (
    <ScreenSectionCustomList
      testID={testIds.group.addDevice.deviceSelectionContainer}
      sections={group.uiSelectionSectionData}
      renderSectionHeader={renderSectionHeader}
      renderItem={({ item }) => <GroupDeviceWithLimitViewController device={item} />}
      ListEmptyComponent={<Placeholder title={t(title)} description={t(description)} />}
    />
  );
});
