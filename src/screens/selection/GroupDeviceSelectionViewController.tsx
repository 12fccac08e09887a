import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { Placeholder } from '@/ui/results/Placeholder';
import { ScreenRowList } from '@/ui/screen/ScreenRowList';
import { testIds } from '@/ui/testIds';
import { GroupDeviceWithLimitViewController } from './GroupDeviceWithLimitViewController';

interface GroupDeviceSelectionProps {
  group: Group;
  /** Instead of all devices that a group can have. */
  sections?: Group['draft']['uiSelectionSectionData'];
}

/** The devices of the network, room by room, to tick those that belong to the group. */
export const GroupDeviceSelectionViewController = observerFC<GroupDeviceSelectionProps>(
  'GroupDeviceSelectionVC',
  ({ group, sections = group.draft.uiSelectionSectionData }) => {
    const { t } = useTranslation();
    const { title, description } = tk.group_management.add_device.list.empty;
    return (
      <ScreenRowList
        testID={testIds.group.addDevice.deviceSelectionContainer}
        sections={sections}
        renderItem={(device) => <GroupDeviceWithLimitViewController group={group} device={device} />}
        empty={<Placeholder title={t(title)} description={t(description)} />}
      />
    );
  },
);
