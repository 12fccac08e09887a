/*
 * Puts a `Touchable` in a round, centred box and translates its gesture states into `press` or
 * `default` on a shared value, the kind that `StateLayer` draws from.
 */
import type { SharedValue } from 'react-native-reanimated';
import { useTheme } from '../theme/ThemeContext';
import { type GestureStateEvent, isHeld } from '../touchables/GestureState';
import { Touchable, type TouchableProps } from '../touchables/Touchable';
import { InteractionState } from './InteractionState';

export interface TouchableTargetProps extends TouchableProps {
  size?: number;
  /** Told when a press begins and ends. */
  stateValue: SharedValue<InteractionState>;
}

/** A round touch target around a small control. */
export function TouchableTarget({
  size = 48,
  rippleRadius = 20,
  stateValue,
  ...touchableProps
}: TouchableTargetProps) {
  const { tokens } = useTheme();
  // Whatever `isHeld` does not count as held writes `default`, which also replaces a hover or
  // focus set elsewhere.
  const followPress = ({ nativeEvent: { state } }: GestureStateEvent) =>
    stateValue.set(isHeld(state) ? InteractionState.press : InteractionState.default);
  // The caller's props come last, so a `style` or `onHandlerStateChange` among them replaces the
  // one given here.
  return (
    <Touchable
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: size,
        height: size,
        borderRadius: tokens['md.sys.shape.corner.full'],
      }}
      onHandlerStateChange={followPress}
      rippleRadius={rippleRadius}
      underlayColor="transparent"
      {...touchableProps}
    />
  );
}
