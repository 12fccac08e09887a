/*
 * Lays a coloured veil over a control, its opacity following a shared interaction state. The
 * numbers of `InteractionState` serve as places in the list of opacities, so the enum, the list
 * and the input range of the interpolation must keep the same order and length. The veil takes no
 * touches itself.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '../theme/ThemeContext';
import { fromTokens } from '../tokens/fromTokens';
import type { InteractionState } from './InteractionState';

export interface StateLayerProps {
  stateColor: string;
  state: SharedValue<InteractionState>;
  style?: StyleProp<ViewStyle>;
}

/** For each `InteractionState`. */
const opacitiesFromTokens = fromTokens((tokens) => [
  0,
  tokens['md.sys.state.hover.state-layer-opacity'],
  tokens['md.sys.state.focus.state-layer-opacity'],
  tokens['md.sys.state.pressed.state-layer-opacity'],
  tokens['md.sys.state.dragged.state-layer-opacity'],
]);

const timing = { duration: 80, easing: Easing.inOut(Easing.ease) };

/** A veil over a control that shows what a person is doing with it. */
export function StateLayer({ stateColor, state, style }: StateLayerProps) {
  const { tokens } = useTheme();
  const opacities = opacitiesFromTokens(tokens);
  // The timing eases the opacity, not the state, so going from hover to press does not pass
  // through the opacity of focus.
  const veil = useAnimatedStyle(() => ({
    opacity: withTiming(interpolate(state.get(), [0, 1, 2, 3, 4], opacities, 'clamp'), timing),
  }));
  return (
    <Animated.View
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, { backgroundColor: stateColor }, veil, style]}
    />
  );
}
