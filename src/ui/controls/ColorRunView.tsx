import { useState } from 'react';
import { useTranslation } from '@/core/translation/translations';
import { ChipSelection, Typography, useTheme, VStack } from '@/design-system';
import { tk } from '@/i18n/tk';
import { ColorEffectSpeed } from '@/mesh/lights/ColorEffectSpeed';
import { ColorRunButton, secondsMap } from './ColorRunButton';

interface ColorRunViewProps {
  /** Told again when the speed changes during a run. */
  onStart: (speed: ColorEffectSpeed) => void;
  onStop: () => void;
  enabled?: boolean;
}

const texts = tk.device_settings.color_effects;
const speeds = [ColorEffectSpeed.slow, ColorEffectSpeed.default, ColorEffectSpeed.fast];

/** Lets a light run through the colours. Nobody can ask a light whether it does, so the panel opens stopped. */
export function ColorRunView({ onStart, onStop, enabled = true }: ColorRunViewProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const [speed, setSpeed] = useState<ColorEffectSpeed>(ColorEffectSpeed.default);
  const [isOn, setOn] = useState(false);
  return (
    <VStack spacing={spacing(2)} alignItems="center">
      <VStack paddingTop={spacing(7)} spacing={spacing(6)} alignItems="center">
        <ColorRunButton
          isOn={isOn}
          speed={speed}
          enabled={enabled}
          aria-label={t(isOn ? texts.stop_button : texts.start_button)}
          onPress={(shallRun) => {
            setOn(shallRun);
            if (shallRun) onStart(speed);
            else onStop();
          }}
        />
        <Typography variant="labelLarge">
          {t(texts.speed.time_label, { seconds: secondsMap[speed] })}
        </Typography>
        <ChipSelection
          selectable={speeds.map((value) => ({ value, label: t(texts.speed[value]) }))}
          selected={speed}
          onSelect={(chosen) => {
            setSpeed(chosen);
            if (isOn) onStart(chosen);
          }}
        />
      </VStack>
      <Typography variant="titleSmall" align="center">
        {t(texts.speed.description)}
      </Typography>
    </VStack>
  );
}
