import { getOtaNotSupported } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isIOS, Typography, VStack } from '@/design-system';
import { hasNewestFirmware } from '@/mesh/nodes/firmwareNeeds';
import { useIsDeviceUpdateAvailable } from '@/screens/device/frame/useIsDeviceUpdateAvailable';
import { SnackbarViewContainer } from '@/ui/feedback/SnackbarViewContainer';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ImagePlaceholderContainer } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { YieldingIllustration } from '@/ui/pictures/YieldingIllustration';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useOtaStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

const { update_available, up_to_date, version_unknown } = tk.device_settings.information;

const states = {
  outdated: { text: update_available, illustration: illustrations.update.available },
  unknown: { text: version_unknown, illustration: illustrations.problem },
  upToDate: { text: up_to_date, illustration: illustrations.update.upToDate },
  /** Nobody can update it here: its version says enough. */
  old: undefined,
};

/** Whether the device is up to date. Who only operates a home is told, too, but not offered the update. */
export const DeviceInformationScreen = devicePage('DeviceInformationScreen', ({ device }) => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const otaStore = useOtaStore();
  const isUpdateOffered = useIsDeviceUpdateAvailable();
  const { title, firmware, bootloader } = tk.device_settings.information;
  const { type, firmwareVersion, bootloaderVersion, needsUpdate } = device;
  const update = () => {
    if (otaStore.updateNode(device.node)) navigate('DeviceUpdateLoadingScreen', { deviceId: device.id });
  };
  const isUnknown = !firmwareVersion && !getOtaNotSupported(type);
  const isNewest = hasNewestFirmware(type, firmwareVersion);
  const state = states[needsUpdate ? 'outdated' : isUnknown ? 'unknown' : isNewest ? 'upToDate' : 'old'];
  const firmwareText = firmwareVersion && t(firmware, { version: firmwareVersion });
  return (
    <Screen
      variant="center-aligned"
      title={t(title)}
      backButton="done"
      modal={isIOS}
      testID={testIds.device.information.container}
    >
      <SnackbarViewContainer>
        <ScreenScrollView testID={testIds.device.information.scrollview}>
          <ImagePlaceholderContainer>
            {state ? <YieldingIllustration source={state.illustration} /> : null}
            <Typography variant="headlineSmall" role="heading" align="center" preventWrapSingleWord>
              {state ? t(state.text) : firmwareText}
            </Typography>
            <VStack alignItems="center">
              {state && firmwareText ? (
                <Typography textColor="secondary" align="center">
                  {firmwareText}
                </Typography>
              ) : null}
              {bootloaderVersion ? (
                <Typography textColor="secondary" align="center">
                  {t(bootloader, { version: bootloaderVersion })}
                </Typography>
              ) : null}
            </VStack>
            {isUpdateOffered ? (
              <Button variant="filled" onPress={update}>
                {t(tk.common.update)}
              </Button>
            ) : null}
          </ImagePlaceholderContainer>
        </ScreenScrollView>
      </SnackbarViewContainer>
    </Screen>
  );
});
