import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { ToastSystemRequirementsViewController } from '@/ui/feedback/ToastSystemRequirementsViewController';
import { BleMissingPermissionsScreenView } from '@/ui/permissions/BleMissingPermissionsScreenView';
import { useBlePermissionsCheck } from '@/ui/permissions/useBlePermissionsCheck';
import { Screen } from '@/ui/screen/Screen';
import { useBleAdapterStore, useOtaStore } from '@/ui/stores/storeHooks';
import { OTADeviceSelectionViewController } from './OTADeviceSelectionViewController';

/** The devices close by that wait for firmware, whatever network they belong to. */
export const OTASelectionScreen = observer(function OTASelectionScreen() {
  const { t } = useTranslation();
  const otaStore = useOtaStore();
  const { isBleAvailable } = useBleAdapterStore();
  const isPermitted = useBlePermissionsCheck();
  useFocusEffect(
    useCallback(() => {
      if (isPermitted && isBleAvailable) otaStore.onPressStartSearch();
      return otaStore.onPressCancelSearch;
    }, [isPermitted, isBleAvailable, otaStore]),
  );
  if (!isPermitted) return <BleMissingPermissionsScreenView />;
  return (
    <Screen
      title={t(tk.device_update.settings.title)}
      modal={isIOS}
      ScreenOverlayContent={<ToastSystemRequirementsViewController />}
    >
      <OTADeviceSelectionViewController />
    </Screen>
  );
});
