/*
 * Turns a found peripheral into a list row, and a press on it into the start of adding that
 * device. DeviceScannerListItem draws the row, while the icon, the disabled state and the press
 * are supplied here. A press leaves its results in the provision store, not in the route, so the
 * naming page reads the task and the proposed name from there.
 */
import type { ComponentProps } from 'react';
import { getLocalizedDeviceDefaultName } from '@/catalogue/typeName';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Peripheral } from '@/link/scan/Peripheral';
import { DeviceScannerListItem } from '@/ui/attention/DeviceScannerListItem';
import { useRootProvisioningNavigation } from '@/ui/navigation/useRootNavigation';
import { useBleAdapterStore, useDeviceStore, useProvisionStore } from '@/ui/stores/storeHooks';
import { PeripheralIconViewController } from './PeripheralIconViewController';

/**
 * onPressDevice is left out because the row props are spread last and would otherwise replace the
 * press set here.
 */
interface DeviceScannerListItemViewControllerProps
  extends Omit<ComponentProps<typeof DeviceScannerListItem>, 'onPressDevice'> {
  item: Peripheral;
}

/** A press chooses the device, with a name and a room to start from. */
export const DeviceScannerListItemViewController = observerFC<DeviceScannerListItemViewControllerProps>(
  'DeviceScannerListItemViewController',
  ({ item, ...rowProps }) => {
    const { t } = useTranslation();
    const { navigate } = useRootProvisioningNavigation();
    const provisionStore = useProvisionStore();
    const deviceStore = useDeviceStore();
    const { isBleAvailable } = useBleAdapterStore();
    const choose = ({ id, type, isProvisioned }: Peripheral) => {
      // Without a device store no unique name could be made, so the press does nothing then.
      if (isProvisioned || !deviceStore) return;
      provisionStore.onStopScan();
      provisionStore.loadProvisioningTask(item);
      // The type's default name is the starting point, and the device store turns it into the name
      // that gets proposed.
      provisionStore.proposePlace(deviceStore.getUniqueName(id, getLocalizedDeviceDefaultName(type, t)));
      navigate('ProvisioningNamingScreen');
    };
    return (
      <DeviceScannerListItem
        item={item}
        disabled={!isBleAvailable}
        leftDetail={<PeripheralIconViewController peripheral={item} />}
        onPressDevice={choose}
        {...rowProps}
      />
    );
  },
);
