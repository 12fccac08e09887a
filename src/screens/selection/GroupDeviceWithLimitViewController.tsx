/*
 * Joins a group's draft to one row with a checkbox. The tick follows the draft's selection, but
 * membership comes from the group itself: a full device that is a member can thus be unticked and
 * ticked again before the draft is saved, though its row still shows the limit text.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { Group } from '@/network/groups/Group';
import { testIds } from '@/ui/testIds';
import { DeviceCheckListItem } from './DeviceCheckListItem';

/** A device that may belong to the group that is being edited. */
export const GroupDeviceWithLimitViewController = observerFC<{ group: Group; device: Device }>(
  'GroupDeviceWithLimitVC',
  ({ group, device }) => {
    const { t } = useTranslation();
    return (
      <DeviceCheckListItem
        device={device}
        isSelected={group.draft.selection.has(device)}
        isMember={group.members.has(device)}
        limitText={device.place.isAtGroupLimit ? t(tk.group_management.device.limit) : undefined}
        onToggle={() => group.draft.selection.toggle(device)}
        testID={testIds.group.creation.device}
      />
    );
  },
);
