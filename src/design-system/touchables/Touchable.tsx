import { type ComponentProps, type ReactNode, type Ref, useRef } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { Touchable as GestureTouchable } from 'react-native-gesture-handler';
import { ControlTarget } from '../accessibility/controlAccessibility';
import { useTheme } from '../theme/ThemeContext';
import { isAndroid } from '../utilities/platform';
import { GestureState, type GestureStateEvent } from './GestureState';
import { keepClickHere } from './keepClickHere';
import { plainClick } from './plainClick';
import { startRipple } from './startRipple';
import type { TouchableAccessibility } from './touchableAccessibility';
import { useTargetAccessibility } from './useTargetAccessibility';
import { type TouchView, useTouchView } from './useTouchView';

export interface TouchableProps extends TouchableAccessibility, Pick<ViewProps, 'onLayout' | 'testID'> {
  children?: ReactNode;
  onPress?: () => void;
  onLongPress?: () => void;
  /**
   * Told every step of a touch. A finger that leaves is "cancelled"; "end" follows at once if that was a press.
   */
  onHandlerStateChange?: (event: GestureStateEvent) => void;
  enabled?: boolean;
  /** Also while it is disabled, a touch target around it doesn't get its presses. */
  keepsPresses?: boolean;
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
  hitSlop?: ComponentProps<typeof GestureTouchable>['hitSlop'];
  style?: StyleProp<ViewStyle>;
  ref?: Ref<TouchView>;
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
  keepsPresses = false,
  rippleColor,
  rippleRadius,
  borderless,
  foreground = true,
  underlayColor = 'black',
  activeOpacity,
  hitSlop,
  style,
  ref,
  testID,
  onLayout,
  accessible = Boolean(onPress || onLongPress),
  ...aria
}: TouchableProps) {
  const { tokens } = useTheme();
  const color = enabled ? (rippleColor ?? tokens['md.custom.color.on-surface.ripple']) : 'transparent';
  const { view, attach } = useTouchView(ref);
  const endRipple = useRef<() => void>(null);
  const { target, accessibility } = useTargetAccessibility({ accessible, enabled, ...aria });
  const report = (state: GestureState) => onHandlerStateChange?.({ nativeEvent: { state } });
  const takesPresses = enabled || keepsPresses;
  const press = () => {
    if (!enabled) return;
    report(GestureState.end);
    onPress?.();
  };
  return (
    <GestureTouchable
      {...accessibility}
      {...plainClick(takesPresses ? press : undefined)}
      ref={attach}
      testID={testID}
      onLayout={onLayout}
      style={style}
      disabled={!takesPresses}
      androidRipple={{ color, radius: rippleRadius ?? undefined, borderless, foreground }}
      underlayColor={isAndroid ? 'transparent' : underlayColor}
      activeUnderlayOpacity={enabled ? activeOpacity : 0}
      hitSlop={hitSlop}
      onPressIn={({ x, y }) => {
        if (!enabled) return;
        endRipple.current = startRipple(view.current, { x, y, color, radius: rippleRadius });
        report(GestureState.began);
      }}
      onPressOut={() => {
        endRipple.current?.();
        report(GestureState.cancelled);
      }}
      onPress={() => {
        keepClickHere(view.current);
        press();
      }}
      onLongPress={enabled ? onLongPress : undefined}
    >
      <ControlTarget value={target}>{children}</ControlTarget>
    </GestureTouchable>
  );
}
