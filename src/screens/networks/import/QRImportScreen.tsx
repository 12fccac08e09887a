/*
 * Checks each scanned text and either starts processing it or reports it as invalid. The scanner
 * stays open after an invalid code, so the user can simply try another.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { ScannerScreen } from '@/ui/scanner/ScannerScreen';
import { useNetworkStore } from '@/ui/stores/storeHooks';

/** Reads the code of a network that an installer has prepared. */
export const QRImportScreen = observer(function QRImportScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  const networkStore = useNetworkStore();
  const [isInvalid, setIsInvalid] = useState(false);
  const { title, invalid_url } = tk.network_import.qr.scanner;

  const scan = (text: string) => {
    // While one code is being processed, further scans are dropped before they can start a second
    // import or open the loading page again.
    if (networkStore.imports.uiIsProcessing) return;
    const isLink = networkStore.imports.validateQrCode(text);
    // Set on both outcomes: a wrong code shows the message, and a valid one after it takes the
    // message away.
    setIsInvalid(!isLink);
    if (!isLink) return;
    // The result isn't used here. The loading page follows the process through the statuses in the
    // store.
    networkStore.imports.processQrCode(text);
    navigate('QRScannerLoadingScreen');
  };
  return (
    <ScannerScreen
      title={t(title)}
      backButton="close"
      modal={isIOS}
      onScan={scan}
      ScreenOverlayContent={
        isInvalid ? (
          <SnackBarWrapped
            label={t(invalid_url)}
            action={{ label: t(tk.alert.dismiss), onPress: () => setIsInvalid(false) }}
          />
        ) : null
      }
    />
  );
});
