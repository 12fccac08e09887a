/*
 * Draws a radio circle inside a touch target that carries the radio's role, checked state,
 * disabled state and label. One shared interaction value is created per button and handed to the
 * target. The circle itself receives only whether it is selected and enabled.
 */
import { useSharedValue } from 'react-native-reanimated';
import { useControlAccessibility } from '../accessibility/controlAccessibility';
import { InteractionState } from '../state-layer/InteractionState';
import { TouchableTarget, type TouchableTargetProps } from '../state-layer/TouchableTarget';
import { useTheme } from '../theme/ThemeContext';
import { getRippleColor } from '../utilities/getRippleColor';
import { RadioButtonCircle } from './RadioButtonCircle';

/**
 * `stateValue` is left out because the component supplies its own. Other target props are spread
 * last, so a caller's `rippleColor` replaces the one derived from `selected`.
 */
export interface RadioButtonCircleTouchableProps extends Omit<TouchableTargetProps, 'stateValue'> {
  selected?: boolean;
}

export function RadioButtonCircleTouchable({
  enabled = true,
  selected = false,
  'aria-label': label,
  ...targetProps
}: RadioButtonCircleTouchableProps) {
  const { tokens } = useTheme();
  const interaction = useSharedValue(InteractionState.default);
  const accessibility = useControlAccessibility({
    role: 'radio',
    'aria-checked': selected,
    disabled: !enabled,
    label,
  });
  return (
    <TouchableTarget
      stateValue={interaction}
      rippleColor={getRippleColor(tokens[selected ? 'md.sys.color.on-surface' : 'md.sys.color.primary'])}
      enabled={enabled}
      {...accessibility}
      {...targetProps}
    >
      <RadioButtonCircle selected={selected} enabled={enabled} />
    </TouchableTarget>
  );
}
RadioButtonCircleTouchable.displayName = 'RadioButtonCircleTouchable';
