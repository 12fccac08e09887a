/*
 * Turns a device into a card row: its name, a line about its state, and an icon with controls of
 * its own. The row hands the device back when pressed, while the look follows the output and the
 * type of the device.
 */
import { isPushlockType } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { DeviceIconViewController } from '../device-icons/DeviceIconViewController';
import type { DeviceTypeIconProps } from '../device-icons/DeviceTypeIcon';
import { CARD_TILE_STYLE } from '../layout/rowLayout';
import { testIds } from '../testIds';
import { CardListItem, type CardListItemProps } from './CardListItem';
import { useDeviceStateLabel } from './useDeviceStateLabel';

export interface DeviceListItemViewControllerProps extends Partial<CardListItemProps<Device>> {
  device: Device;
  iconProps?: DeviceTypeIconProps;
  /**
   * Without it the row does not react to presses, unless an onPress among the row props takes its
   * place.
   */
  onPressDevice?: (device: Device) => void;
}

/** The row of a device, whose icon switches it. */
export const DeviceListItemViewController = observerFC<DeviceListItemViewControllerProps>(
  'DeviceListItemVC',
  ({ device, disabled = false, iconProps, secondary, onPressDevice, ...rowProps }) => {
    const { t } = useTranslation();
    // Read for every device, even where the label goes unused, since a hook may not depend on a
    // condition.
    const state = useDeviceStateLabel(device);
    // Being unreachable hides the state. A secondary text from the caller goes before both, and a
    // device that cannot be controlled from the home screen shows neither.
    const known = device.reach.isUnreachable ? t(tk.device_settings.controls.unreachable) : state;
    return (
      <CardListItem
        data={device}
        primary={device.nameLabel}
        secondary={secondary ?? (device.isControllableFromHomeScreen ? known : undefined)}
        inactive={!device.output.looksOn}
        variant={isPushlockType(device.type) ? 'tertiary' : 'primary'}
        disabled={disabled}
        leftDetail={
          <DeviceIconViewController
            device={device}
            iconProps={iconProps}
            style={CARD_TILE_STYLE}
            testID={testIds.home.itemIcon}
          />
        }
        onPress={onPressDevice}
        {...rowProps}
      />
    );
  },
);
