/*
 * Joins the run button, the time for all colours and the chips for the speed. Whether a run is on
 * comes from the run prop alone; the state kept here is just the speed for the next start. Both a
 * start and a change of speed during a run go out through onStart.
 */
import { useState } from 'react';
import { useTranslation } from '@/core/translation/translations';
import { ChipSelection, Typography, useTheme, VStack } from '@/design-system';
import { tk } from '@/i18n/tk';
import { ColorEffectSpeed } from '@/mesh/lights/ColorEffectSpeed';
import { ColorRunButton, secondsMap } from './ColorRunButton';

interface ColorRunViewProps {
  /** How fast the colours run; null if they don't. */
  run: ColorEffectSpeed | null;
  /** Told again when the speed changes during a run. */
  onStart: (speed: ColorEffectSpeed) => void;
  onStop: () => void;
  enabled?: boolean;
}

const texts = tk.device_settings.color_effects;
const speeds = [ColorEffectSpeed.slow, ColorEffectSpeed.default, ColorEffectSpeed.fast];

/** Lets a light run through the colours. */
export function ColorRunView({ run, onStart, onStop, enabled = true }: ColorRunViewProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const [chosen, setChosen] = useState<ColorEffectSpeed>(run ?? ColorEffectSpeed.default);
  // A running speed goes before the chosen one: if run is "fast" and chosen is "slow", chip and
  // text show fast, with 16 seconds.
  const speed = run ?? chosen;
  const isOn = run !== null;
  return (
    <VStack spacing={spacing(2)}>
      <VStack paddingTop={spacing(7)} spacing={spacing(6)} alignItems="center">
        <ColorRunButton
          isOn={isOn}
          speed={speed}
          enabled={enabled}
          aria-label={t(isOn ? texts.stop_button : texts.start_button)}
          onPress={(shallRun) => {
            // Remembers the speed of the run, so that the chip stays where it is when run becomes
            // null after a stop.
            setChosen(speed);
            if (shallRun) onStart(speed);
            else onStop();
          }}
        />
        <Typography variant="labelLarge" align="center">
          {t(texts.speed.time_label, { seconds: secondsMap[speed] })}
        </Typography>
        <ChipSelection
          selectable={speeds.map((value) => ({ value, label: t(texts.speed[value]) }))}
          selected={speed}
          onSelect={(selected) => {
            setChosen(selected);
            // During a run the chip moves only when run itself brings the new speed.
            if (isOn) onStart(selected);
          }}
        />
      </VStack>
      <Typography variant="titleSmall" align="center">
        {t(texts.speed.description)}
      </Typography>
    </VStack>
  );
}
