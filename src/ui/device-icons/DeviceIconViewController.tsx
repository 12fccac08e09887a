/*
 * Connects a device to its tile: it reads the type and the output of the device, derives from them
 * how the tile looks and whether it can be pressed, and passes a press on to the output. The tile
 * keeps no state of its own here, so what it shows after a press comes from the output again.
 */
import { isPermanentPowerType, isPushlockType } from '@/catalogue/deviceTypes';
import { observerFC } from '@/design-system';
import { isEnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import type { Device } from '@/devices/model/Device';
import { hsvToHex } from '../color/colorTexts';
import { useKeepsPresses } from '../lists/choosingRow';
import { useAppStore } from '../stores/storeHooks';
import type { DeviceTypeIconProps } from './DeviceTypeIcon';
import { ListItemDeviceButton } from './ListItemDeviceButton';
import type { ListItemLeadingButtonProps } from './ListItemLeadingButton';

interface DeviceIconViewControllerProps extends Pick<ListItemLeadingButtonProps, 'style' | 'testID'> {
  device: Device;
  disabled?: boolean;
  iconProps?: DeviceTypeIconProps;
}

/** Shows whether a device is on, and switches it. */
export const DeviceIconViewController = observerFC<DeviceIconViewControllerProps>(
  'DeviceIconVC',
  ({ device, disabled = false, iconProps, ...buttonProps }) => {
    const { deviceDetailExtended } = useAppStore();
    const keepsPresses = useKeepsPresses();
    const { type, isControllableFromHomeScreen } = device;
    // A device that cannot be controlled from the home screen shows its state only if its type has
    // permanent power. Otherwise its tile stays inactive even while the output looks on.
    const showsState = isControllableFromHomeScreen || isPermanentPowerType(type);
    // Being disabled takes away the press alone. It is not handed on to the tile, which therefore
    // keeps its full opacity and still shows the state.
    const isSwitch = isControllableFromHomeScreen && !disabled;
    // The hue is drawn at full value, so a dimmed lamp does not darken its tile.
    const showsHue = deviceDetailExtended && device.isHsl;
    return (
      <ListItemDeviceButton
        device={device}
        deviceType={type}
        enabled={isSwitch && device.isIconTouchEnabled}
        keepsPresses={isSwitch && keepsPresses}
        inactive={!(device.output.looksOn && showsState)}
        onPress={() => device.output.onPressUiToggleDevice()}
        role="switch"
        aria-label={device.nameLabel}
        aria-checked={device.output.looksOn}
        backgroundColor={isControllableFromHomeScreen ? undefined : 'transparent'}
        activeBackgroundColor={
          showsHue ? hsvToHex(device.output.uiHue, device.output.uiSaturation, 1) : undefined
        }
        variant={isPushlockType(type) ? 'tertiary' : 'primary'}
        isConfigured={isEnoceanSwitch(device) ? device.own.isTeachedIn : undefined}
        iconProps={iconProps}
        {...buttonProps}
      />
    );
  },
);
