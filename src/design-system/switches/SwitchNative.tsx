/*
 * Hands the platform's switch its colours and accessibility props, and keeps no state of its own.
 * The colours are picked per platform, on Android from the plain theme tokens and elsewhere partly
 * from the drawn colours. The remaining props are spread last, so a caller's `thumbColor` or
 * `trackColor` replaces the one chosen here.
 */
import type { SwitchProps as PhoneSwitchProps } from 'react-native';
import { useControlAccessibility } from '../accessibility/controlAccessibility';
import { useDrawnColors } from '../theme/drawnColors';
import { useTheme } from '../theme/ThemeContext';
import { selectAndroidOrIOS } from '../utilities/platform';
import { PhoneSwitch } from './PhoneSwitch';

export interface SwitchNativeProps extends Omit<PhoneSwitchProps, 'hitSlop'> {
  /**
   * One number for all four sides, spread into an object below; 0 counts as none.
   */
  hitSlop?: number;
}

/** The phone's own switch in the colours of the theme. */
export function SwitchNative({
  value = false,
  disabled = false,
  hitSlop,
  'aria-label': label,
  ...switchProps
}: SwitchNativeProps) {
  const { tokens } = useTheme();
  const drawn = useDrawnColors();
  // Only `accessible` and the label are passed on from this.
  const accessibility = useControlAccessibility({ role: 'switch', 'aria-checked': value, disabled, label });
  return (
    <PhoneSwitch
      value={value}
      disabled={disabled}
      thumbColor={tokens[selectAndroidOrIOS('md.sys.color.on-primary', 'md.ref.palette.neutral100')]}
      trackColor={{
        true: selectAndroidOrIOS(tokens, drawn)['md.sys.color.primary'],
        false: tokens[selectAndroidOrIOS('md.sys.color.surface-variant', 'md.sys.color.on-surface-variant')],
      }}
      hitSlop={hitSlop ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop } : undefined}
      accessible={accessibility.accessible}
      accessibilityLabel={accessibility['aria-label']}
      {...switchProps}
    />
  );
}
SwitchNative.displayName = 'SwitchNative';
