/*
 * Tells people that the device needs an update before it can be finished, and offers to install
 * it. The name and the version come from the device type, and the progress bar reads the update
 * task from the OTA store. Starting and closing are left to the caller: ProvisioningScreen passes
 * its update's start and its guarded close.
 */
import { getFirmwareVersion } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { BottomButton } from '@/ui/screen/BottomButton';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useOtaStore, useTranslationService } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { TaskProgressBarView } from '../ota/TaskProgressBarView';
import { UpdatePlaceholder } from './UpdatePlaceholder';

interface ProvisioningUpdateAvailableScreenViewProps {
  /**
   * Used for the name and for the firmware version from the catalogue, so both speak of the same
   * type. ProvisioningScreen puts in the generic type where the node has none.
   */
  deviceType: string;
  onPressUpdate: () => void;
  onCloseScreen: () => void;
  /**
   * Falls back to isIOS when left out, as ProvisioningScreen does.
   */
  modal?: boolean;
}

/** Offers the update without which the device can't be finished. */
export const ProvisioningUpdateAvailableScreenView = observerFC<ProvisioningUpdateAvailableScreenViewProps>(
  'ProvisioningUpdateAvailableScreenView',
  ({ deviceType, onPressUpdate, onCloseScreen, modal = isIOS }) => {
    const { t } = useTranslation();
    const deviceName = useTranslationService().getDeviceNameForType(deviceType);
    const { title, provisioning } = tk.device_update;
    return (
      <Screen
        title={t(title, { deviceName })}
        backButton="close"
        onPressBackButton={onCloseScreen}
        modal={modal}
        ScreenFooterComponent={
          <BottomButton justifyContent="center" testID={testIds.provision.updateNow} onPress={onPressUpdate}>
            {t(provisioning.button)}
          </BottomButton>
        }
      >
        <ScreenScrollView>
          <TaskProgressBarView task={useOtaStore().autoOtaTask} />
          <UpdatePlaceholder
            title={t(provisioning.title)}
            version={getFirmwareVersion(deviceType)}
            subtitle={t(provisioning.subtitle)}
          />
        </ScreenScrollView>
      </Screen>
    );
  },
);
