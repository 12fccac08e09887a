import { useMemo } from 'react';
import { useTheme } from '@/design-system';
import { interpolateColor } from '../color/colorTexts';
import { useCustomTokens } from '../color/useCustomTokens';

/** "#" and six hexadecimal digits each. */
export type TemperatureColors = readonly [warm: string, neutral: string, cold: string];

export function useTemperatureColors(): TemperatureColors {
  const { tokens } = useTheme();
  const custom = useCustomTokens();
  return useMemo(
    () => [
      custom['md.custom.color.warm'],
      tokens['md.ref.palette.neutral100'],
      custom['md.custom.color.cold'],
    ],
    [custom, tokens],
  );
}

/** The colour that stands for a temperature, 0 for the warmest to 1 for the coldest. */
export function getTemperatureColor([warm, neutral, cold]: TemperatureColors, value: number): string {
  'worklet';
  return value <= 0.5
    ? interpolateColor(warm, neutral, value / 0.5)
    : interpolateColor(neutral, cold, (value - 0.5) / 0.5);
}
