/*
 * Fills the empty device list with one of three messages, picked from the scan state and the
 * adapter store. A running scan shows a single line of text. Otherwise there are a picture, a
 * title, some help and a button for a new search, worded either for Bluetooth being off or for
 * nothing found. The announcement makes the same choice, so that eye and ear get the same message.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, observerFC, Typography, useAnnouncement, useTheme, VStack } from '@/design-system';
import { ImagePlaceholderTitle } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { YieldingIllustration } from '@/ui/pictures/YieldingIllustration';
import { useBleAdapterStore, useScanStore } from '@/ui/stores/storeHooks';

interface DeviceScannerListPlaceholderProps {
  onRefresh: () => void;
  testID?: string;
}

/** As long as no new device is found: what goes on, or what may be the reason. */
export const DeviceScannerListPlaceholder = observerFC<DeviceScannerListPlaceholderProps>(
  'DeviceScannerListPlaceholder',
  ({ onRefresh, testID }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const { scanning, tip_description } = tk.network_add_device;
    const { isLocationEnabled } = useBleAdapterStore();
    // Without a scan task the state is undefined, which counts as neither scanning nor refused and
    // gives the text for nothing found.
    const state = useScanStore().scanTask?.scanState;
    const isScanning = state?.type === 'scanning';
    // iPhones don't tell until somebody searches.
    const isRefused = state?.type === 'idle' && state.reason === 'adapterError';
    // An adapter error while location is off isn't blamed on Bluetooth: it falls back to the
    // general text.
    const isBluetoothOff = isRefused && isLocationEnabled;
    const [title, help] = isBluetoothOff
      ? [tk.alert.no_ble.title, tk.alert.no_ble.message]
      : [scanning.empty_placeholder.description, tip_description];
    useAnnouncement(isScanning ? t(scanning.environment) : `${t(title)}\n${t(help)}`);
    return (
      <VStack
        flex={!isScanning}
        alignItems="center"
        spacing={spacing(3)}
        padding={spacing(3)}
        testID={testID}
      >
        {isScanning ? (
          <Typography align="center">{t(scanning.environment)}</Typography>
        ) : (
          <>
            <YieldingIllustration source={illustrations.empty.scan} />
            <ImagePlaceholderTitle>{t(title)}</ImagePlaceholderTitle>
            <Typography align="center">{t(help)}</Typography>
            <Button variant="filled" onPress={onRefresh}>
              {t(scanning.empty_placeholder.button)}
            </Button>
          </>
        )}
      </VStack>
    );
  },
);
