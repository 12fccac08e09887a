/*
 * Blurs what lies behind its parent, with a strength read from a shared value, so the blur can
 * animate without a React render for each step.
 */
import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';

export interface ContentBlurProps {
  /** 0 to 1. */
  strength: SharedValue<number>;
  dark: boolean;
}

const AnimatedBlurView = Animated.createAnimatedComponent(BlurView);

/** Fills its parent, and blurs what lies behind that. */
export function ContentBlur({ strength, dark }: ContentBlurProps) {
  // A strength of 0.5 gives an intensity of 50.
  const blur = useAnimatedProps(() => ({ intensity: 100 * strength.get() }));
  return (
    <AnimatedBlurView
      animatedProps={blur}
      tint={dark ? 'dark' : 'extraLight'}
      style={StyleSheet.absoluteFill}
    />
  );
}
