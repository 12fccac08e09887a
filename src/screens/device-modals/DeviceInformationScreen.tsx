import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isIOS, Typography, VStack } from '@/design-system';
import { useIsDeviceUpdateAvailable } from '@/screens/device/frame/useIsDeviceUpdateAvailable';
import { useUpdateDevice } from '@/screens/ota/useUpdateDevice';
import { SnackbarViewContainer } from '@/ui/feedback/SnackbarViewContainer';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { Illustration } from '@/ui/pictures/Illustration';
import { ImagePlaceholderContainer } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { testIds } from '@/ui/testIds';

/** Whether the device is up to date. */
export const DeviceInformationScreen = devicePage('DeviceInformationScreen', ({ device }) => {
  const { t } = useTranslation();
  const update = useUpdateDevice();
  const isUpdateAvailable = useIsDeviceUpdateAvailable();
  const { title, update_available, up_to_date, firmware, bootloader } = tk.device_settings.information;
  const { firmwareVersion, bootloaderVersion } = device;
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
            <Illustration source={illustrations.update[isUpdateAvailable ? 'available' : 'upToDate']} />
            <Typography variant="headlineSmall" role="heading" align="center" preventWrapSingleWord>
              {t(isUpdateAvailable ? update_available : up_to_date)}
            </Typography>
            <VStack alignItems="center">
              {firmwareVersion ? (
                <Typography textColor="secondary">{t(firmware, { version: firmwareVersion })}</Typography>
              ) : null}
              {bootloaderVersion ? (
                <Typography textColor="secondary">{t(bootloader, { version: bootloaderVersion })}</Typography>
              ) : null}
            </VStack>
            {isUpdateAvailable ? (
              <Button variant="filled" onPress={() => update(device)}>
                {t(tk.common.update)}
              </Button>
            ) : null}
          </ImagePlaceholderContainer>
        </ScreenScrollView>
      </SnackbarViewContainer>
    </Screen>
  );
});
