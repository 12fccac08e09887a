import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, VStack } from '@/design-system';
import { BatteryAwaitAttentionScreenView } from '@/ui/attention/BatteryAwaitAttentionScreenView';
import { BatteryView } from '@/ui/attention/BatteryView';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';

/** Asks a device how its battery is, which takes until somebody wakes the device. */
export const BatteryLevelCheckScreen = devicePage('BatteryLevelCheckScreen', ({ device }) => {
  const { t } = useTranslation();
  const { battery } = device;
  // Something else may keep the device busy, and end before it has told how its battery is.
  const [hasAnswered, setAnswered] = useState(battery === null);
  useFocusEffect(
    useCallback(() => {
      if (!battery) return;
      setAnswered(false);
      battery.checkBatteryStatus(() => setAnswered(true));
      return () => battery.stopCheckBatteryStatus();
    }, [battery]),
  );
  if (!hasAnswered) {
    return (
      <BatteryAwaitAttentionScreenView
        isMember
        showConnectionToast
        deviceType={device.type}
        deviceName={device.nameLabel}
      />
    );
  }
  const isLow = device.hasBatteryWarning;
  return (
    <Screen
      variant="center-aligned"
      title={t(tk.device_settings.check.battery.status.title)}
      modal={isIOS}
      ScreenOverlayContent={
        <VStack>
          <NetworkToastViewController />
          {isLow ? <SnackBarWrapped label={t(tk.device_settings.battery_powered.warning)} /> : null}
        </VStack>
      }
    >
      <ScreenScrollView>
        <BatteryView warning={isLow} />
      </ScreenScrollView>
    </Screen>
  );
});
