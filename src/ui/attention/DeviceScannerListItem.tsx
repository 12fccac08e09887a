import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { observerFC } from '@/design-system';
import type { Peripheral } from '@/link/scan/Peripheral';
import { ListItem, type ListItemProps } from '../lists/ListItem';
import { useEnv } from '../stores/storeHooks';
import { StrengthIcon } from './StrengthIcon';

interface DeviceScannerListItemProps extends Partial<ListItemProps<Peripheral>> {
  item: Peripheral;
  onPressDevice: (peripheral: Peripheral) => void;
}

/** A device that was found and belongs to no network yet. */
export const DeviceScannerListItem = observerFC<DeviceScannerListItemProps>(
  'DeviceScannerListItem',
  ({ item, onPressDevice, ...rowProps }) => {
    const { isDev } = useEnv();
    const { id, type, name, displayName } = item;
    const facts = deviceFormatter.getVendorEntry(type);
    const maker = id.startsWith('DEMO') ? 'Demo Device' : (facts?.vendor ?? 'Unknown');
    return (
      <ListItem
        primary={displayName}
        secondary={isDev ? `${maker} - ${name}` : maker}
        onPress={facts?.joinsWithController ? null : onPressDevice}
        data={item}
        rightDetail={<StrengthIcon strengthIcon={item.displaySignalStrengthIcon} />}
        {...rowProps}
      />
    );
  },
);
