/*
 * Shows two buttons that switch a detector's test mode and alarm mode directly, apart from the
 * settings draft. Opening asks the detector for its modes, and the buttons then follow
 * detector.sensorSettings. A press asks for the opposite of the mode shown.
 */
import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, Typography, useTheme, VStack } from '@/design-system';
import type { JungDetectorControls } from '@/devices/families/jung/JungDetectorControls';
import type { TextKey } from '@/i18n/TextKey';
import { AsyncButton } from '@/ui/buttons/AsyncButton';
import { useAlert } from '@/ui/screen/useAlert';
import { useLogger } from '@/ui/screen/useLogger';

const { testMode, alarmMode } = tk.device_settings.jung_sensor.advanced;

interface AdvancedOptionsProps {
  detector: JungDetectorControls;
}

/** Modes that begin and end at once, whatever is saved. */
export const AdvancedOptions = observerFC<AdvancedOptionsProps>('AdvancedOptions', ({ detector }) => {
  const { spacing } = useTheme();
  const logger = useLogger('AdvancedOptions');
  useEffect(() => {
    // Asks again if another detector is passed in. A failure is logged at debug level without an
    // alert, and the buttons go on showing what sensorSettings holds.
    detector.askModes().catch((error) => logger.debug('the detector does not tell its modes', error));
  }, [detector, logger]);
  const { presenceTestEnabled, presenceAlarmEnabled } = detector.sensorSettings;
  return (
    <VStack spacing={spacing(2)} padding={spacing(2)}>
      <SensorMode texts={testMode} isActive={presenceTestEnabled} onSwitch={detector.setTestEnabled} />
      <SensorMode texts={alarmMode} isActive={presenceAlarmEnabled} onSwitch={detector.setAlarmEnabled} />
    </VStack>
  );
});

interface SensorModeProps {
  texts: Record<'activate' | 'stop' | 'description', TextKey>;
  isActive: boolean;
  /**
   * Typed after one setter but also given setAlarmEnabled, so the two must keep matching
   * signatures.
   */
  onSwitch: JungDetectorControls['setTestEnabled'];
}

/**
 * Keeps no mode of its own: label and description change when a new isActive comes in, not on the
 * press itself.
 */
function SensorMode({ texts, isActive, onSwitch }: SensorModeProps) {
  const { t } = useTranslation();
  const alert = useAlert();
  return (
    <VStack spacing={8}>
      <AsyncButton
        variant="filled"
        onPress={async () => {
          try {
            // The await is what lets a rejected switch reach the catch below; without it the alert
            // would not appear.
            await onSwitch(!isActive);
          } catch {
            // The error ends here, so AsyncButton sees the press complete normally.
            alert({ title: t(tk.device.remote.error_alert_label) });
          }
        }}
      >
        {t(isActive ? texts.stop : texts.activate)}
      </AsyncButton>
      {isActive ? null : (
        <Typography variant="bodySmall" textColor="secondary">
          {t(texts.description)}
        </Typography>
      )}
    </VStack>
  );
}
