/*
 * Hosts the search for new devices and ties it to the life of the page. Without the permissions it
 * shows the page for missing permissions and starts no scan. With them, gaining focus resets the
 * provision store and, if Bluetooth is available, starts a scan. Losing focus calls
 * onLeaveScanning, and unmounting calls onLeaveProvisioning. The found devices are drawn by
 * DeviceScannerViewController, which reads them from the scan store.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { ToastSystemRequirementsViewController } from '@/ui/feedback/ToastSystemRequirementsViewController';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { BleMissingPermissionsScreenView } from '@/ui/permissions/BleMissingPermissionsScreenView';
import { useBlePermissionsCheck } from '@/ui/permissions/useBlePermissionsCheck';
import { BottomButton } from '@/ui/screen/BottomButton';
import { Screen } from '@/ui/screen/Screen';
import { useLogger } from '@/ui/screen/useLogger';
import {
  useBleAdapterStore,
  useDeviceStore,
  useIsNetworkConnected,
  useProvisionStore,
} from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { DeviceScannerViewController } from './DeviceScannerViewController';
import { HeaderButtonsDeviceScannerViewController } from './HeaderButtonsDeviceScannerViewController';

/** New devices close by. One of them is chosen to be added. */
export const DeviceScannerScreen = observer(function DeviceScannerScreen() {
  const { t } = useTranslation();
  const logger = useLogger('DeviceScannerScreen');
  const { navigate } = useRootNavigation();
  const provisionStore = useProvisionStore();
  const { isBleAvailable } = useBleAdapterStore();
  const isPermitted = useBlePermissionsCheck();
  const isConnected = useIsNetworkConnected();
  // Having no device store counts as having no proxies, and the footer button stays away.
  const takesEnocean = Boolean(useDeviceStore()?.enoceanProxies.length);

  // Stands before the effect that starts the scan, since effects run in the order they are
  // declared: the other way round, the reset would follow the start.
  useFocusEffect(
    useCallback(() => {
      if (!isPermitted) return;
      provisionStore.resetState();
      return provisionStore.onLeaveScanning;
    }, [isPermitted, provisionStore]),
  );
  // Nobody who has just turned Bluetooth on should have to ask for a search, too.
  useFocusEffect(
    useCallback(() => {
      // isBleAvailable is a dependency here but not above, so Bluetooth coming on while the page
      // has focus starts a scan without another reset.
      if (isPermitted && isBleAvailable) provisionStore.onRestartScan();
    }, [isPermitted, isBleAvailable, provisionStore]),
  );
  // Tied to the mount, not to the focus: a page opened on top sets off the cleanup above, but not
  // this one.
  useEffect(
    () => () => {
      logger.debug('Leaving DeviceScannerScreen');
      provisionStore.onLeaveProvisioning();
    },
    [logger, provisionStore],
  );

  // Comes after the hooks, because React needs them called in the same order on every render.
  if (!isPermitted) return <BleMissingPermissionsScreenView />;
  return (
    <Screen
      title={t(tk.network_add_device.title)}
      backButton="close"
      modal={isIOS}
      headerRight={<HeaderButtonsDeviceScannerViewController />}
      ScreenOverlayContent={<ToastSystemRequirementsViewController />}
      ScreenFooterComponent={
        takesEnocean ? (
          <BottomButton
            variant="text"
            justifyContent="center"
            icon="ui/add"
            testID={testIds.enocean.add_button}
            disabled={!isConnected}
            onPress={() => navigate('RootEnoceanConfigScreen', { screen: 'EnoceanSwitchSelectionScreen' })}
          >
            {t(tk.enocean.add_button)}
          </BottomButton>
        ) : undefined
      }
    >
      <DeviceScannerViewController />
    </Screen>
  );
});
