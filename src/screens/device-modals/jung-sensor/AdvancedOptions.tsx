import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Typography, useTheme, VStack } from '@/design-system';
import type { JungDetectorControls } from '@/devices/families/jung/JungDetectorControls';
import type { TextKey } from '@/i18n/TextKey';
import { AsyncButton } from '@/ui/buttons/AsyncButton';
import { useAlert } from '@/ui/screen/useAlert';

const { testMode, alarmMode } = tk.device_settings.jung_sensor.advanced;

/** Modes that begin and end at once, whatever is saved. */
export function AdvancedOptions({ detector }: { detector: JungDetectorControls }) {
  const { spacing } = useTheme();
  return (
    <VStack spacing={spacing(2)} padding={spacing(2)}>
      <SensorMode texts={testMode} onSwitch={detector.setTestEnabled} />
      <SensorMode texts={alarmMode} onSwitch={detector.setAlarmEnabled} />
    </VStack>
  );
}

interface SensorModeProps {
  texts: Record<'activate' | 'stop' | 'description', TextKey>;
  onSwitch: JungDetectorControls['setTestEnabled'];
}

function SensorMode({ texts, onSwitch }: SensorModeProps) {
  const { t } = useTranslation();
  const alert = useAlert();
  const [isActive, setActive] = useState(false);
  return (
    <VStack spacing={8}>
      <AsyncButton
        variant="filled"
        onPress={async () => {
          try {
            await onSwitch(!isActive);
            setActive(!isActive);
          } catch {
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
