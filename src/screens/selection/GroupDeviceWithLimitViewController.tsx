import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system/utilities/observerFC';
import type { Device } from '@/devices/model/Device';
import { useGroupSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { DeviceCheckListItem } from './DeviceCheckListItem';

/** A device that may belong to the group that is being edited. */
export const GroupDeviceWithLimitViewController = observerFC<{ device: Device }>(
  'GroupDeviceWithLimitVC',
  ({ device }) => {
    const { t } = useTranslation();
    const group = useGroupSelection();
    return (
      <DeviceCheckListItem
        device={device}
        isSelected={group ? device.draft.uiSelectedGroupId === group.id : false}
        isMember={group?.hasDevice(device)}
        limitText={device.place.isAtGroupLimit ? t(tk.group_management.device.limit) : undefined}
        onToggle={() => group && device.draft.onToggleGroupSelection(group.id)}
        testID={testIds.group.creation.device}
      />
    );
  },
);
