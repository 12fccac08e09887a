import { isPushlockType } from '@/catalogue/typePredicates';
import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { DeviceIconViewController } from '../device-icons/DeviceIconViewController';
import type { DeviceTypeIconProps } from '../device-icons/DeviceTypeIcon';
import { testIds } from '../testIds';
import { ListItem, type ListItemProps } from './ListItem';
import { useDeviceStateLabel } from './useDeviceStateLabel';

export interface DeviceListItemViewControllerProps extends Partial<ListItemProps<Device>> {
  device: Device;
  iconProps?: DeviceTypeIconProps;
  onPressDevice?: (device: Device) => void;
}

/** The row of a device, whose icon switches it. */
export const DeviceListItemViewController = observerFC<DeviceListItemViewControllerProps>(
  'DeviceListItemVC',
  ({ device, disabled = false, iconProps, secondary, onPressDevice, ...rowProps }) => {
    const state = useDeviceStateLabel(device);
    return (
      <ListItem
        data={device}
        primary={device.nameLabel}
        secondary={secondary ?? (device.isControllableFromHomeScreen ? state : undefined)}
        inactive={!device.output.isDeviceOn}
        variant={isPushlockType(device.type) ? 'tertiary' : 'primary'}
        disabled={disabled}
        leftDetail={
          <DeviceIconViewController device={device} iconProps={iconProps} testID={testIds.home.itemIcon} />
        }
        onPress={onPressDevice}
        {...rowProps}
      />
    );
  },
);
