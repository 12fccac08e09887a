/*
 * Draws a found device as a row with its name, maker and signal strength, and reports a press on
 * it.
 */
import { getVendor, joinsWithController } from '@/catalogue/deviceTypes';
import { observerFC } from '@/design-system';
import type { Peripheral } from '@/link/scan/Peripheral';
import { CardListItem, type CardListItemProps } from '../lists/CardListItem';
import { useEnv } from '../stores/storeHooks';
import { StrengthIcon } from './StrengthIcon';

interface DeviceScannerListItemProps extends Partial<CardListItemProps<Peripheral>> {
  item: Peripheral;
  /**
   * Not called for types that join with a controller: their row gets null instead.
   */
  onPressDevice: (peripheral: Peripheral) => void;
}

/** A device that was found and belongs to no network yet. */
export const DeviceScannerListItem = observerFC<DeviceScannerListItemProps>(
  'DeviceScannerListItem',
  ({ item, onPressDevice, ...rowProps }) => {
    const { isDev } = useEnv();
    const { id, type, name, displayName } = item;
    // Ids that start with "DEMO" skip the look-up of the vendor by type. In development, the name
    // is added to the second line, as in "Demo Device - name".
    const maker = id.startsWith('DEMO') ? 'Demo Device' : getVendor(type);
    return (
      <CardListItem
        primary={displayName}
        secondary={isDev ? `${maker} - ${name}` : maker}
        inactive
        onPress={joinsWithController(type) ? null : onPressDevice}
        data={item}
        rightDetail={<StrengthIcon strengthIcon={item.displaySignalStrengthIcon} />}
        {...rowProps}
      />
    );
  },
);
