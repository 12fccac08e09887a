/*
 * Shows an error with one button, which takes up the interrupted set-up again. The press goes
 * through useWithAdminPermissionsCallback and then one of two ways: a plan left on the device's
 * box is configured directly, and without one the provision store tries again while the
 * provisioning screen opens.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, useTheme, VStack } from '@/design-system';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { illustrations } from '@/ui/pictures/illustrations';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useProvisionStore } from '@/ui/stores/storeHooks';
import { useConfigureDevice } from '../device-config/useConfigureDevice';
import { DeviceDetailScreenWithAppBar } from './frame/DeviceDetailScreenWithAppBar';

/** The page of a device whose set-up was interrupted. */
export const UnconfiguredDeviceScreen = devicePage('UnconfiguredDeviceScreen', ({ device }) => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { navigate } = useRootNavigation();
  const provisionStore = useProvisionStore();
  const configure = useConfigureDevice();
  const { title, unconfigured } = tk.provisioning.configuration_error;
  const retry = useWithAdminPermissionsCallback(() => {
    // Read at the press and not while drawing, so the choice rests on what the box holds at that
    // moment.
    const { unfinishedPlan } = device.box;
    // A leftover plan ends the callback here. The store's retry and the change of screen below are
    // for a device without one.
    if (unfinishedPlan) return configure(device, unfinishedPlan);
    // This takes the node and not the device. It isn't awaited, so the provisioning screen opens
    // without waiting for an outcome.
    provisionStore.retryAutoBindAndConfiguration(device.node);
    navigate('RootProvisioningScreen', { screen: 'ProvisioningScreen' });
  });
  return (
    <DeviceDetailScreenWithAppBar device={device}>
      <ScreenScrollView>
        <VStack flex alignItems="center" spacing={spacing(3)} padding={spacing(3)}>
          <ErrorPlaceholder
            illustration={illustrations.failure}
            title={t(title)}
            subtitle={t(unconfigured)}
          />
          <Button variant="filled" onPress={retry}>
            {t(tk.provisioning.error_retry_button)}
          </Button>
        </VStack>
      </ScreenScrollView>
    </DeviceDetailScreenWithAppBar>
  );
});
