import { CompatIcon, HStack, observerFC, useDrawnColors } from '@/design-system';
import { isEnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import type { Device } from '@/devices/model/Device';
import { DeviceListItemViewController } from '@/ui/lists/DeviceListItemViewController';
import { TrailingCell } from '@/ui/lists/TrailingCell';
import { useOpenDevice } from '@/ui/navigation/useOpenDevice';
import { testIds } from '@/ui/testIds';

const lightIcons = { useLightIcons: true };

/** A device on the devices tab: with its battery and its connection, or with what is left to set up. */
export const HomeListItemViewController = observerFC<{ device: Device }>('HomeListItemVC', ({ device }) => {
  const open = useOpenDevice();
  const tokens = useDrawnColors();
  const isSetUp = device.node.setupComplete;
  const isTaughtIn = !isEnoceanSwitch(device) || device.own.isTeachedIn;
  return (
    <DeviceListItemViewController
      device={device}
      testID={testIds.device.deviceItem(device.type)}
      iconProps={lightIcons}
      // In place of its room it says that it is not taught in yet.
      secondary={isTaughtIn ? undefined : device.place.roomLabel}
      onPressDevice={open}
      rightDetail={
        isSetUp ? (
          <HStack alignItems="center">
            <DeviceBatteryIndicatorViewController device={device} />
            <DeviceConnectionViewController device={device} />
          </HStack>
        ) : (
          <TrailingCell>
            <CompatIcon kind="ui/error" color={tokens['md.sys.color.error']} />
          </TrailingCell>
        )
      }
    />
  );
});

const DeviceBatteryIndicatorViewController = observerFC<{ device: Device }>(
  'DeviceBatteryIndicatorVC',
  ({ device }) => {
    const tokens = useDrawnColors();
    return device.hasBatteryWarning ? (
      <CompatIcon kind="ui/batteryAlert" color={tokens['md.sys.color.error']} />
    ) : null;
  },
);

const DeviceConnectionViewController = observerFC<{ device: Device }>('DeviceConnectionVC', ({ device }) => {
  const tokens = useDrawnColors();
  return device.reach.isConnected ? (
    <CompatIcon kind="ui/bluetoothConnectedSmall" color={tokens['md.sys.color.on-surface-variant']} />
  ) : null;
});
