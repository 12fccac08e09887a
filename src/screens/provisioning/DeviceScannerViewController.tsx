/*
 * Lists what the scan store has found and offers a new search by pulling down. The rows, the
 * announcement of finds and the scan indicator feed on that same store, while a restart goes
 * through the provision store. An empty list shows the placeholder, whose button restarts the
 * search just as the pull does.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { IndeterminateProgressBar, isAndroid, observerFC, Typography, useTheme } from '@/design-system';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { useAnnounceFound } from '@/ui/lists/useAnnounceFound';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useProvisionStore, useScanStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { DeviceScannerListItemViewController } from './DeviceScannerListItemViewController';
import { DeviceScannerListPlaceholder } from './DeviceScannerListPlaceholder';

/** The devices that have been found so far. */
export const DeviceScannerViewController = observerFC('DeviceScannerViewController', () => {
  // Taken off the store and passed on as a bare function, so it has to work without being called
  // on the store.
  const { onRestartScan } = useProvisionStore();
  // A pull is refused while a scan runs. refreshing stays false throughout, so a running search is
  // shown by the bar on Android and by the header on iPhones, not by the pull's own spinner.
  const { scanStateType, scanUIController } = useScanStore();
  useAnnounceFound(scanUIController.dataList);
  return (
    <ScreenFlatCustomList
      testID={testIds.deviceScanner.list}
      data={scanUIController.dataList}
      removeClippedSubviews={false}
      ListHeaderComponent={isAndroid ? BluetoothScanIndicatorViewController : undefined}
      ListFooterComponent={SleepersHint}
      ListEmptyComponent={
        <DeviceScannerListPlaceholder testID={testIds.deviceScanner.empty} onRefresh={onRestartScan} />
      }
      refreshControl={
        <RefreshControl enabled={scanStateType !== 'scanning'} refreshing={false} onRefresh={onRestartScan} />
      }
      renderItem={({ item }) => (
        <DeviceScannerListItemViewController
          item={item}
          testID={testIds.deviceScanner.itemType(item.type || 'unknown')}
        />
      )}
    />
  );
});

/**
 * May stand below the list that uses it, as the constant is read on rendering, after the module
 * has been evaluated.
 */
const BluetoothScanIndicatorViewController = observerFC('BluetoothScanIndicatorViewController', () => (
  <IndeterminateProgressBar
    animating={useScanStore().scanStateType === 'scanning'}
    style={{ marginBottom: useTheme().spacing(1) }}
  />
));

/** Nobody finds a device with a battery before it is awake. */
function SleepersHint() {
  const { t } = useTranslation();
  return (
    <Typography
      variant="bodySmall"
      textColor="secondary"
      align="center"
      style={{ padding: useTheme().spacing(3) }}
    >
      {t(tk.network_add_device.asleep)}
    </Typography>
  );
}
