/*
 * Turns a number into text inside a derived value and hands that to ReText, so the label keeps up
 * with a drag without a React render for each step. A labelTransformer replaces the percentage
 * entirely and receives the value unscaled.
 */
import { useDerivedValue } from 'react-native-reanimated';
import { aroundPercent } from '@/core/translation/percent';
import { useTranslation } from '@/core/translation/translations';
import { createTextStyle, ReText, typographyStyleForVariant, useTheme } from '@/design-system';
import { ControlLabel, type ControlLabelProps } from './ControlLabel';
import type { ReadableValue } from './ReadableValue';

export interface SliderLabelProps extends Omit<ControlLabelProps, 'title' | 'children'> {
  sharedValue: ReadableValue<number>;
  label?: string;
  /** A worklet. Without it the value is shown in per cent. */
  labelTransformer?: (value: number) => string;
}

export const labelText = createTextStyle({ textAlign: 'center' });

/** A box whose text follows a value while it moves. */
export function SliderLabel({ sharedValue, label, labelTransformer, ...labelProps }: SliderLabelProps) {
  const theme = useTheme();
  // Fetched while rendering, so that the worklet below has only strings to join: 0.456 becomes 46
  // between the two parts.
  const [before, after] = aroundPercent(useTranslation().t);
  const text = useDerivedValue(() => {
    const value = sharedValue.get();
    return labelTransformer ? labelTransformer(value) : before + Math.round(value * 100) + after;
  });
  return (
    <ControlLabel title={label} {...labelProps}>
      <ReText
        text={text}
        numberOfLines={1}
        style={[typographyStyleForVariant(theme, 'bodyMedium', 'center', 'primary'), labelText]}
      />
    </ControlLabel>
  );
}
