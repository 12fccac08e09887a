/*
 * Hands each scanned text to the switch's commission method and turns the outcome into a message
 * or a step forward. Success opens the orientation page, while a failure leaves the scanner
 * running for another try. A ref lets one attempt run at a time, and the message state feeds the
 * snack bar. Without a readable code or a camera permission, the teach-in page is the other way.
 */
import { useRef, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isIOS, VStack } from '@/design-system';
import { NoSwitchCodeError } from '@/devices/families/enocean/EnoceanTeachIn';
import type { TextKey } from '@/i18n/TextKey';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { useEnoceanNavigation } from '@/ui/navigation/useRootNavigation';
import { ScannerScreen } from '@/ui/scanner/ScannerScreen';
import { BottomButton } from '@/ui/screen/BottomButton';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { HeaderButtonsDeviceViewController } from '../device/frame/HeaderButtonsDeviceViewController';
import { enoceanSwitchPage } from './enoceanSwitchPage';

const { scan } = tk.enocean;

/** Reads the code of the switch, with which the box knows it. */
export const EnoceanScanQRScreen = enoceanSwitchPage('EnoceanScanQRScreen', ({ device }) => {
  const { t } = useTranslation();
  const { navigate, isFocused } = useEnoceanNavigation();
  const isConnected = useIsNetworkConnected() ?? false;
  // A ref changes at once, a state only with the next render. Two scans that arrive in between
  // would both get past a state.
  const isTeaching = useRef(false);
  const [message, setMessage] = useState<TextKey | null>(null);
  const params = { deviceId: device.id };

  const teach = async (text: string) => {
    // The camera tells a code again and again, so that none is lost here.
    if (isTeaching.current || !isConnected) return;
    isTeaching.current = true;
    setMessage(scan.teaching);
    try {
      await device.own.commission(text);
      setMessage(null);
      // The user may have gone to another page during the wait. Navigating then would pull them
      // away from it.
      if (isFocused()) navigate('EnoceanOrientationScreen', params);
    } catch (error) {
      // Only NoSwitchCodeError blames the code itself; every other failure is shown as a missing
      // answer. The text stays until the next attempt or until the user turns to the buttons.
      setMessage(error instanceof NoSwitchCodeError ? scan.wrong_code : scan.no_answer);
    }
    // Reached after success and failure alike, as the catch lets no error of commission through.
    // Without it the page would ignore all later codes.
    isTeaching.current = false;
  };
  // A plain press handler that calls no hooks, in spite of its prefix. It clears the message, so
  // that an old failure doesn't greet whoever comes back.
  const useButtons = () => {
    setMessage(null);
    navigate('EnoceanTeachInScreen', params);
  };
  return (
    <ScannerScreen
      title={t(scan.title)}
      backButton="close"
      modal={isIOS}
      description={t(scan.instructions)}
      onScan={(text) => void teach(text)}
      headerRight={<HeaderButtonsDeviceViewController device={device} />}
      ScreenFooterComponent={
        <BottomButton variant="text" justifyContent="center" onPress={useButtons}>
          {t(scan.teach_in_instead)}
        </BottomButton>
      }
      ScreenOverlayContent={
        <VStack>
          <NetworkToastViewController />
          {message && isConnected ? (
            <SnackBarWrapped label={t(message)} loading={message === scan.teaching} />
          ) : null}
        </VStack>
      }
      ContinueWithoutPermissionButton={
        <Button variant="text" onPress={useButtons}>
          {t(scan.teach_in_instead)}
        </Button>
      }
    />
  );
});
