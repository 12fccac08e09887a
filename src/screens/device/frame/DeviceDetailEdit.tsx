/*
 * Lists the firmware and bootloader versions of the selected device and offers a button that
 * starts its update. It renders nothing without an active network or for a device that isn't real.
 * The button hands the device to the OTA store and then opens the update page.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, createViewStyle, HStack, observerFC, Paragraph, VStack } from '@/design-system';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import {
  useActiveNetwork,
  useDeviceSelection,
  useIsNetworkConnected,
  useOtaStore,
} from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

const column = createViewStyle({ flex: 1 });
const wide = createViewStyle({ alignSelf: 'stretch' });

/** The versions of the page's device, and its update if there is one. */
export const DeviceDetailEdit = observerFC('DeviceDetailEdit', () => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const otaStore = useOtaStore();
  const isConnected = useIsNetworkConnected();
  const hasNetwork = useActiveNetwork() !== null;
  const device = useDeviceSelection();
  if (!hasNetwork || !device?.isRealDevice) return null;
  const { firmware, bootloader, upgrade } = tk.device_settings;
  // `OTAScreen` gets no parameters, so the device has to be in the store before the page opens.
  const update = () => {
    otaStore.loadDevice(device);
    navigate('OTAScreen');
  };
  // The button needs a connection, but the versions are shown without one. An empty or unknown
  // version leaves out its paragraph.
  return (
    <VStack spacing={24} padding={16} style={wide}>
      {device.needsUpdate && isConnected ? (
        <Button variant="filled" testID={testIds.device.updateButton} onPress={update}>
          {t(upgrade.title)}
        </Button>
      ) : null}
      <HStack spacing={16}>
        {device.firmwareVersion ? (
          <Paragraph title={t(firmware)} text={device.firmwareVersion} style={column} />
        ) : null}
        {device.bootloaderVersion ? (
          <Paragraph title={t(bootloader)} text={device.bootloaderVersion} style={column} />
        ) : null}
      </HStack>
    </VStack>
  );
});
