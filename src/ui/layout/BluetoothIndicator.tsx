import { useEffect } from 'react';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { CompatIcon } from '@/design-system';

const breath = { duration: 900, easing: Easing.bezier(0.4, 0, 0.2, 1) };

/** A Bluetooth sign that fades in and out while the phone is busy with it. */
export function BluetoothIndicator() {
  const opacity = useSharedValue(0);
  useEffect(() => {
    // Whoever has removed animations would never see it.
    opacity.set(withRepeat(withTiming(1, breath), -1, true, undefined, ReduceMotion.Never));
  }, [opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={fading}>
      <CompatIcon kind="modules/bluetooth" size={16} />
    </Animated.View>
  );
}
