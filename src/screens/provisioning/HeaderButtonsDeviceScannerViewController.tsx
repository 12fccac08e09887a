/*
 * Puts one control in the header: a button for a new scan or, on iPhones, a spinner in its place
 * while a scan runs. Elsewhere the button stays during a scan and is merely disabled. It is
 * disabled without Bluetooth, too.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  AppBarButtonContainer,
  appBarButtonWidth,
  isIOS,
  observerFC,
  ProgressIndicator,
} from '@/design-system';
import { useBleAdapterStore, useProvisionStore, useScanStore } from '@/ui/stores/storeHooks';
import { RefreshScanButton } from './RefreshScanButton';

/** Starts the search again. While it runs, iPhones show that here. */
export const HeaderButtonsDeviceScannerViewController = observerFC(
  'HeaderButtonsDeviceScannerViewController',
  () => {
    const { t } = useTranslation();
    const provisionStore = useProvisionStore();
    const isScanning = useScanStore().scanStateType === 'scanning';
    const { isBleAvailable } = useBleAdapterStore();
    // The spinner's container is given the width of an app bar button, to keep the room that the
    // button takes.
    if (isIOS && isScanning) {
      return (
        <AppBarButtonContainer justifyContent="center" style={{ width: appBarButtonWidth }}>
          <ProgressIndicator size="small" />
        </AppBarButtonContainer>
      );
    }
    return (
      <RefreshScanButton
        aria-label={t(tk.network_add_device.scanning.empty_placeholder.button)}
        disabled={isScanning || !isBleAvailable}
        onPress={provisionStore.onRestartScan}
      />
    );
  },
);
