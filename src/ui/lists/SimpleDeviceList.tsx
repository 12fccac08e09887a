/*
 * Lists the peripherals of a scan below a progress bar that runs while scanning, and shows a
 * placeholder when there are none. The same devices go to a hook that announces new ones to screen
 * readers. Rows are observers of their own: each looks its peripheral up among the devices of this
 * home and picks its texts by the result.
 */
import type { ReactElement } from 'react';
import { getVendor } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { IndeterminateProgressBar, observerFC, useTheme, VStack } from '@/design-system';
import type { Peripheral } from '@/link/scan/Peripheral';
import { DeviceScannerListItem } from '../attention/DeviceScannerListItem';
import { ListItemDeviceIcon } from '../device-icons/ListItemDeviceButton';
import { Placeholder } from '../results/Placeholder';
import { ScreenFlatCustomList } from '../screen/ScreenFlatCustomList';
import type { ScreenFlatListProps } from '../screen/ScreenFlatList';
import { testIds } from '../testIds';
import { useAnnounceFound } from './useAnnounceFound';
import { useFindMember } from './useFindMember';

interface SimpleDeviceListProps extends Omit<ScreenFlatListProps<Peripheral>, 'data' | 'renderItem'> {
  /**
   * Copied into a new array at each render, so the list gets one that it may hold as mutable.
   */
  deviceList: readonly Peripheral[];
  isBleScanning: boolean;
  /**
   * Stands below the progress bar, inside the same header.
   */
  ListHeaderComponent?: ReactElement;
  /**
   * Does nothing if left out, so the rows can count on a handler.
   */
  onPressDevice?: (peripheral: Peripheral) => void;
  /**
   * Handed to the placeholder, and so of use only while the list is empty.
   */
  onPressPlaceholder?: () => void;
}

/** Devices that a scan has found, to choose one of them. */
export const SimpleDeviceList = observerFC<SimpleDeviceListProps>(
  'SimpleDeviceList',
  ({
    deviceList,
    isBleScanning,
    ListHeaderComponent,
    onPressDevice = () => {},
    onPressPlaceholder,
    ...listProps
  }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    useAnnounceFound(deviceList);
    const { title, description } = tk.group_management.device.list_empty;
    return (
      <ScreenFlatCustomList<Peripheral>
        data={[...deviceList]}
        ListHeaderComponent={
          <VStack paddingBottom={spacing(1)}>
            <IndeterminateProgressBar animating={isBleScanning} />
            {ListHeaderComponent}
          </VStack>
        }
        ListEmptyComponent={
          <Placeholder title={t(title)} description={t(description)} onPress={onPressPlaceholder} />
        }
        renderItem={({ item }) => <FoundDevice item={item} onPressDevice={onPressDevice} />}
        {...listProps}
      />
    );
  },
);

/**
 * Kept outside the component so that each render passes the same object.
 */
const darkIcons = { useLightIcons: false };

interface FoundDeviceProps {
  item: Peripheral;
  onPressDevice: (peripheral: Peripheral) => void;
}

/** A device of this home has its name and its room, another one the digits by which it differs from those like it. */
const FoundDevice = observerFC<FoundDeviceProps>('FoundDevice', ({ item, onPressDevice }) => {
  // An empty `type` gives the test id 'unknown'. Where the vendor or the digits are missing, the
  // filter drops them, so no lone dot is left in the second line.
  const { type, macBytes } = item;
  // The hook returns a lookup function, called at once with this item. For a stranger the result
  // is undefined, and `primary` is then left for `DeviceScannerListItem` to settle.
  const known = useFindMember()(item);
  return (
    <DeviceScannerListItem
      item={item}
      onPressDevice={onPressDevice}
      testID={testIds.deviceScanner.itemType(type || 'unknown')}
      leftDetail={<ListItemDeviceIcon inactive deviceType={type} iconProps={darkIcons} />}
      {...(known
        ? { primary: known.nameLabel, secondary: known.place.roomLabel }
        : { secondary: [getVendor(type), macBytes].filter(Boolean).join(' • ') })}
    />
  );
});
