import { isPushlockType } from '@/catalogue/typePredicates';
import { observerFC } from '@/design-system/utilities/observerFC';
import type { Device } from '@/devices/model/Device';
import { DeviceIconViewController } from '../device-icons/DeviceIconViewController';
import type { DeviceTypeIconProps } from '../device-icons/DeviceTypeIcon';
import { testIds } from '../testIds';
import { ListItem, type ListItemProps } from './ListItem';
import { useDeviceStateLabel } from './useDeviceStateLabel';

export interface DeviceListItemViewControllerProps extends Partial<ListItemProps<Device>> {
  device?: Device | null;
  iconProps?: DeviceTypeIconProps;
  onPressDevice?: (device: Device) => void;
}

/** The row of a device, with a tile that switches it. */
export const DeviceListItemViewController = observerFC<DeviceListItemViewControllerProps>(
  'DeviceListItemVC',
  ({ device, ...rowProps }) => (device ? <DeviceRow device={device} {...rowProps} /> : null),
);

const DeviceRow = observerFC<DeviceListItemViewControllerProps & { device: Device }>(
  'DeviceRow',
  ({ device, disabled = false, iconProps, secondary, onPressDevice, ...rowProps }) => {
    const stateLabel = useDeviceStateLabel(device);
    return (
      <ListItem
        primary={device.nameLabel}
        secondary={secondary ?? (device.isControllableFromHomeScreen ? stateLabel : undefined)}
        leftDetail={
          <DeviceIconViewController device={device} iconProps={iconProps} testID={testIds.home.itemIcon} />
        }
        inactive={!device.isDeviceOn}
        variant={isPushlockType(device.type) ? 'tertiary' : 'primary'}
        enabled={!disabled}
        disabled={disabled}
        data={device}
        onPress={onPressDevice}
        {...rowProps}
      />
    );
  },
);
