import { observerFC, useDrawnColors } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import {
  DeviceListItemViewController,
  type DeviceListItemViewControllerProps,
} from '@/ui/lists/DeviceListItemViewController';
import { ListItemCheckbox } from '@/ui/lists/ListItemCheckbox';

interface DeviceCheckListItemProps extends Omit<DeviceListItemViewControllerProps, 'onPress'> {
  device: Device;
  isSelected: boolean;
  onToggle: () => void;
  /** Why the device can't take more. */
  limitText?: string;
  /** A member of what is edited has its place already. */
  isMember?: boolean;
}

/** A device to tick. One that is full can only be ticked where it is a member. */
export const DeviceCheckListItem = observerFC<DeviceCheckListItemProps>(
  'DeviceCheckListItem',
  ({ device, isSelected, onToggle, limitText, isMember = false, ...rowProps }) => {
    const tokens = useDrawnColors();
    const isDisabled = limitText !== undefined && !isMember;
    return (
      <DeviceListItemViewController
        device={device}
        chooses
        disabled={isDisabled}
        rightDetail={isDisabled ? null : <ListItemCheckbox value={isSelected} onPress={onToggle} />}
        onPress={onToggle}
        {...(limitText !== undefined && {
          secondary: limitText,
          secondaryProps: { style: { color: tokens['md.sys.color.error'] } },
        })}
        {...rowProps}
      />
    );
  },
);
