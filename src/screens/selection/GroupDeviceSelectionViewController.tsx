import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Placeholder } from '@/ui/results/Placeholder';
import { ScreenRowList } from '@/ui/screen/ScreenRowList';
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
    <ScreenRowList
      testID={testIds.group.addDevice.deviceSelectionContainer}
      sections={group.uiSelectionSectionData}
      renderItem={(device) => <GroupDeviceWithLimitViewController device={device} />}
      empty={<Placeholder title={t(title)} description={t(description)} />}
    />
  );
});
