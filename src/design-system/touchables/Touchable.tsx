import { type ComponentRef, type ReactNode, type Ref, useMemo, useRef, useState } from 'react';
import type { StyleProp, View, ViewProps, ViewStyle } from 'react-native';
import { RectButton, type RectButtonProps } from 'react-native-gesture-handler';
import { type ControlState, ControlTarget } from '../accessibility/controlAccessibility';
import { useTheme } from '../theme/ThemeContext';
import { isAndroid } from '../utilities/platform';
import { GestureState, type GestureStateEvent } from './GestureState';
import { Ripple, type RippleHandle } from './Ripple';
import { type TouchableAccessibility, touchableAccessibility } from './touchableAccessibility';

export interface TouchableProps extends TouchableAccessibility, Pick<ViewProps, 'onLayout' | 'testID'> {
  children?: ReactNode;
  onPress?: () => void;
  onLongPress?: () => void;
  /** Told every step of a press. */
  onHandlerStateChange?: (event: GestureStateEvent) => void;
  enabled?: boolean;
  /** The press feedback on Android. */
  rippleColor?: string;
  /** Limits the ripple to a circle in the middle. */
  rippleRadius?: number | null;
  /** Lets the ripple reach beyond the touch target. */
  borderless?: boolean;
  /** Whether the ripple lies over the content or below it. */
  foreground?: boolean;
  /** The press feedback on iOS: a layer of this colour and opacity below the content. */
  underlayColor?: string;
  activeOpacity?: number;
  hitSlop?: RectButtonProps['hitSlop'];
  /** Gestures that must have failed before a press counts. */
  waitFor?: RectButtonProps['requireToFail'];
  /** Keeps other gestures from ending a press. */
  disallowInterruption?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ComponentRef<typeof View>>;
}

/**
 * The one touch target: whatever a person presses is built on it. Of nested ones only the innermost enabled
 * one reacts.
 */
export function Touchable({
  children,
  onPress,
  onLongPress,
  onHandlerStateChange,
  enabled = true,
  rippleColor,
  rippleRadius,
  borderless,
  foreground = true,
  underlayColor,
  activeOpacity,
  hitSlop,
  waitFor,
  disallowInterruption,
  style,
  ref,
  testID,
  onLayout,
  accessible = Boolean(onPress || onLongPress),
  role,
  'aria-checked': checked,
  'aria-disabled': disabled = !enabled,
  ...aria
}: TouchableProps) {
  const theme = useTheme();
  const ripple = useRef<RippleHandle>(null);
  const color = rippleColor ?? theme.tokens['md.custom.color.on-surface.ripple'];
  const [control, speakFor] = useState<ControlState>();
  const target = useMemo(() => (accessible ? { enabled, speakFor } : undefined), [accessible, enabled]);
  const report = (state: GestureState) => onHandlerStateChange?.({ nativeEvent: { state } });
  return (
    <RectButton
      {...touchableAccessibility({
        ...aria,
        role: role ?? control?.role,
        'aria-checked': checked ?? control?.['aria-checked'],
        'aria-disabled': disabled,
        accessible,
      })}
      ref={ref as RectButtonProps['ref']}
      testID={testID}
      onLayout={onLayout}
      style={style}
      enabled={enabled}
      rippleColor={color}
      rippleRadius={rippleRadius}
      borderless={borderless}
      foreground={foreground}
      underlayColor={isAndroid ? 'transparent' : underlayColor}
      activeOpacity={activeOpacity}
      hitSlop={hitSlop}
      requireToFail={waitFor}
      disallowInterruption={disallowInterruption}
      onPress={(isInside) => isInside && onPress?.()}
      onLongPress={onLongPress}
      onBegin={({ x, y }) => {
        ripple.current?.start(x, y);
        report(GestureState.began);
      }}
      onActivate={() => report(GestureState.active)}
      onFinalize={({ canceled, pointerInside }) => {
        ripple.current?.end();
        report(canceled || !pointerInside ? GestureState.cancelled : GestureState.end);
      }}
    >
      <ControlTarget value={target}>{children}</ControlTarget>
      <Ripple ref={ripple} color={color} radius={rippleRadius} cornersOf={style} />
    </RectButton>
  );
}
