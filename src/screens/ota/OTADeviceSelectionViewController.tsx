import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Peripheral } from '@/link/scan/Peripheral';
import { SimpleDeviceList } from '@/ui/lists/SimpleDeviceList';
import { useRootOTANavigation } from '@/ui/navigation/useRootNavigation';
import { Placeholder } from '@/ui/results/Placeholder';
import { useLogger } from '@/ui/screen/useLogger';
import { useOtaStore } from '@/ui/stores/storeHooks';

/** A press on a device sends it its firmware. */
export const OTADeviceSelectionViewController = observerFC('OTADeviceSelectionViewController', () => {
  const { t } = useTranslation();
  const logger = useLogger('OTADeviceSelection');
  const { navigate } = useRootOTANavigation();
  const otaStore = useOtaStore();
  const { dataList, scanTask } = otaStore.otaScanner;
  const { title, description } = tk.device_update.placeholder;
  const update = (peripheral: Peripheral) => {
    try {
      otaStore.onPressSelectOtaPeripheral(peripheral);
    } catch (error) {
      logger.warn('no update for this device', error);
      return;
    }
    navigate('OTALoadingScreen');
  };
  return (
    <SimpleDeviceList
      deviceList={dataList}
      isBleScanning={scanTask?.scanState.type === 'scanning'}
      onPressDevice={update}
      ListEmptyComponent={<Placeholder title={t(title)} description={t(description)} />}
    />
  );
});
