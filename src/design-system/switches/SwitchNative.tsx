import type { SwitchProps as PhoneSwitchProps } from 'react-native';
import { useControlLabel } from '../accessibility/ControlLabel';
import { useTheme } from '../theme/ThemeContext';
import { selectAndroidOrIOS } from '../utilities/platform';
import { PhoneSwitch } from './PhoneSwitch';

export interface SwitchNativeProps extends Omit<PhoneSwitchProps, 'hitSlop'> {
  hitSlop?: number;
}

/** The phone's own switch in the colours of the theme. */
export function SwitchNative({ hitSlop, 'aria-label': label, ...switchProps }: SwitchNativeProps) {
  const { tokens } = useTheme();
  return (
    <PhoneSwitch
      thumbColor={tokens[selectAndroidOrIOS('md.sys.color.on-primary', 'md.ref.palette.neutral100')]}
      trackColor={{
        true: tokens['md.sys.color.primary'],
        false: tokens[selectAndroidOrIOS('md.sys.color.surface-variant', 'md.sys.color.on-surface-variant')],
      }}
      hitSlop={hitSlop ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop } : undefined}
      aria-label={useControlLabel(label)}
      {...switchProps}
    />
  );
}
SwitchNative.displayName = 'SwitchNative';
