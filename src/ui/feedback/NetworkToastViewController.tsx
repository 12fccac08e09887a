/*
 * Turns the state of the active network and of the phone into at most one message. networkStatus
 * picks the case and settles which one comes first; the switch gives it words and an action, such
 * as cancelling a connection attempt or starting one. When the phone lacks something, the toast
 * for system requirements takes over and works out by itself what that is.
 */
import { GENERIC_TYPE } from '@/catalogue/genericType';
import { getLocalizedDeviceDefaultName } from '@/catalogue/typeName';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { ConnectionState } from '@/link/connection/ConnectionState';
import { useStores } from '../stores/StoreContext';
import { useActiveNetwork } from '../stores/storeHooks';
import { testIds } from '../testIds';
import { networkStatus } from './networkStatus';
import { SnackBarWrapped } from './SnackBarWrapped';
import { ToastSystemRequirementsViewController } from './ToastSystemRequirementsViewController';

/** Says why the network cannot be used right now, and offers what helps. */
export const NetworkToastViewController = observerFC('NetworkToastViewController', () => {
  const { t } = useTranslation();
  const { bleAdapterStore, permissionsStore } = useStores();
  const network = useActiveNetwork();
  // The hooks stand above this return, since React needs them called in the same order in each
  // render.
  if (!network) return null;

  // Read during render, so that the observer draws again when one of them changes.
  const { isAdapterEnabled, isLocationEnabled } = bleAdapterStore;
  const { isBleMeshPermissionsGranted } = permissionsStore;
  const { alert } = tk;
  const connecting = (label: string) => (
    <SnackBarWrapped
      loading
      testID={testIds.bluetoothIndicator.connecting}
      label={label}
      action={{ label: t(alert.cancel), onPress: () => network.link.disconnect() }}
    />
  );
  // Falls back to a general wording when there is no task, when it is not connecting, or when the
  // type is the generic one.
  const nameOfPeripheral = (state?: ConnectionState) => {
    const type = state?.type === 'connecting' ? state.peripheral.type : GENERIC_TYPE;
    return type === GENERIC_TYPE
      ? t(alert.network.connecting_default)
      : getLocalizedDeviceDefaultName(type, t);
  };

  switch (networkStatus(network, { isAdapterEnabled, isLocationEnabled, isBleMeshPermissionsGranted })) {
    case 'resetting':
      return (
        <SnackBarWrapped
          loading
          label={`${t(alert.network.resetting)} ${network.deviceStore.removal.resetDeviceName ?? ''}...`}
        />
      );
    case 'requirement':
      return <ToastSystemRequirementsViewController />;
    case 'scanning':
      return connecting(t(alert.network.searching));
    case 'connecting':
      return connecting(
        `${t(alert.network.connecting)} ${nameOfPeripheral(network.link.uiConnectionTask?.connectionState)}...`,
      );
    case 'disconnected':
      return (
        <SnackBarWrapped
          testID={testIds.bluetoothIndicator.reconnect}
          label={t(alert.network.title)}
          action={{
            label: t(alert.network.reconnect),
            testID: testIds.bluetoothIndicator.tryReconnect,
            onPress: () => network.link.connect(),
          }}
        />
      );
    // Nothing to tell: the network is connected, or it has no devices and no requirement is in the
    // way.
    default:
      return null;
  }
});
