/*
 * Wraps the content of a device page in a centred `Screen` with the device's name, its header
 * buttons and an overlay of notices. The notices are stacked: network first, then battery, then
 * the orientation of an EnOcean switch. What remains of the props is passed on to `Screen` last,
 * so a caller can replace the title or the whole overlay.
 */
import { observerFC, VStack } from '@/design-system';
import { isEnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import type { Device } from '@/devices/model/Device';
import { isBatteryDevice } from '@/devices/parts/DeviceBattery';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { useIsDeviceScreenModal } from '@/ui/navigation/useRootRoute';
import { Screen, type ScreenProps } from '@/ui/screen/Screen';
import { BatteryDeviceSnackbar } from './BatteryDeviceSnackbar';
import { HeaderButtonsDeviceViewController } from './HeaderButtonsDeviceViewController';
import { OrientationSnackbar } from './OrientationSnackbar';

interface DeviceDetailScreenProps extends ScreenProps {
  device: Device;
  /**
   * Both toasts are on unless a caller passes false.
   */
  withNetworkToast?: boolean;
  withBatteryToast?: boolean;
}

/** The frame of switches, remotes and sensors. */
export const DeviceDetailScreen = observerFC<DeviceDetailScreenProps>(
  'DeviceDetailScreen',
  ({ device, withNetworkToast = true, withBatteryToast = true, ...screenProps }) => {
    // The caller's wish is not enough: a device without a battery gets no battery toast.
    const hasBatteryToast = withBatteryToast && isBatteryDevice(device);
    return (
      <Screen
        variant="center-aligned"
        title={device.nameLabel}
        headerRight={<HeaderButtonsDeviceViewController device={device} />}
        modal={useIsDeviceScreenModal()}
        ScreenOverlayContent={
          withNetworkToast || hasBatteryToast ? (
            <VStack>
              {withNetworkToast ? <NetworkToastViewController /> : null}
              {hasBatteryToast ? <BatteryDeviceSnackbar device={device} /> : null}
              {isEnoceanSwitch(device) ? <OrientationSnackbar device={device} /> : null}
            </VStack>
          ) : undefined
        }
        {...screenProps}
      />
    );
  },
);
