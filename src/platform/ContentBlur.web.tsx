import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { ContentBlurProps } from './ContentBlur';

/**
 * Looks as on iPhones. The library's own form for browsers raises the colours behind it however weak it is, which shows
 * where there is nothing to blur.
 */
export function ContentBlur({ strength, dark }: ContentBlurProps) {
  const tone = dark ? 25 : 249;
  const blur = useAnimatedStyle(() => {
    const share = strength.get();
    const backdropFilter = `saturate(${100 + 80 * share}%) blur(${20 * share}px)`;
    return {
      backgroundColor: `rgba(${tone}, ${tone}, ${tone}, ${0.78 * share})`,
      backdropFilter,
      WebkitBackdropFilter: backdropFilter,
    };
  });
  return <Animated.View style={[StyleSheet.absoluteFill, blur]} />;
}
