/*
 * Lays out the kinds of device that a box can take as a wrapping grid of buttons. The first
 * entries get wide cells with large icons, the others narrow cells with small ones. A press hands
 * the whole entry back to the caller, and this code keeps no selection of its own.
 */
import type { DimensionValue } from 'react-native';
import { createViewStyle, HStack, observerFC } from '@/design-system';
import type { SelectionEntry } from '@/devices/box/SelectionEntry';
import { DeviceTypeIcon } from '@/ui/device-icons/DeviceTypeIcon';
import { ConfigurationDeviceButton } from '@/ui/slots/ConfigurationDeviceButton';
import { useTranslationService } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

interface DeviceConfigDeviceProps {
  entry: SelectionEntry;
  width: DimensionValue;
  iconSize: number;
  onPress: (entry: SelectionEntry) => void;
}

const cell = createViewStyle({ padding: 8 });

/** A kind of device that can be plugged in. */
export const DeviceConfigDevice = observerFC<DeviceConfigDeviceProps>(
  'DeviceConfigDevice',
  ({ entry, width, iconSize, onPress }) => (
    <ConfigurationDeviceButton
      label={useTranslationService().getDeviceNameForType(entry.type)}
      available={entry.available}
      onPress={() => onPress(entry)}
      testID={testIds.device.configActuator}
      style={[cell, { width }]}
    >
      <DeviceTypeIcon deviceType={entry.type} size={iconSize} />
    </ConfigurationDeviceButton>
  ),
);

/**
 * The order of the devices decides their size, so the caller has to put the prominent ones first.
 * Types must not repeat, since they serve as keys.
 */
interface DeviceConfigDeviceSelectionViewProps {
  devices: readonly SelectionEntry[];
  /** How many come first, in a row of their own: the lights, as a rule. */
  rowLength?: number;
  onPressDevice: (entry: SelectionEntry) => void;
}

/**
 * Wrapping makes the rows. With five entries and the default length, the first three take a third
 * of the width each and fill a row, and the other two take a quarter each on the next, which has
 * room for four.
 */
const grid = createViewStyle({ flexWrap: 'wrap', paddingHorizontal: 8 });

/** What can be plugged into a box. */
export const DeviceConfigDeviceSelectionView = ({
  devices,
  rowLength = 3,
  onPressDevice,
}: DeviceConfigDeviceSelectionViewProps) => (
  <HStack alignItems="flex-start" style={grid}>
    {devices.map((entry, index) => (
      <DeviceConfigDevice
        key={entry.type}
        entry={entry}
        onPress={onPressDevice}
        {...(index < rowLength ? { width: `${100 / 3}%`, iconSize: 36 } : { width: '25%', iconSize: 24 })}
      />
    ))}
  </HStack>
);
