/*
 * Draws an iPhone-like switch in browsers from a pressable track and a round thumb. What is drawn
 * follows `value` alone: a press only hands the opposite value to `onValueChange`, and the colour
 * and the thumb start to move once the owner renders again with it. An owner that keeps the old
 * value therefore sees no movement at all.
 */
import { StyleSheet, type SwitchProps } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { TouchableWithoutFeedback } from '../touchables/TouchableWithoutFeedback';

// An iPhone draws the track of a switch that is off in this colour, whatever `trackColor` says.
const OFF = 'rgba(120, 120, 128, 0.28)';

/** Looks like the switch of an iPhone. */
export function PhoneSwitch({
  value = false,
  onValueChange,
  disabled = false,
  thumbColor,
  trackColor,
  testID,
  accessible,
  accessibilityLabel,
}: SwitchProps) {
  const track = useAnimatedStyle(() => ({
    backgroundColor: withTiming(value ? String(trackColor?.true) : OFF),
  }));
  // The track is 51 wide and has a padding of 2 on both sides, which leaves 47 for a thumb of 27:
  // 20 takes it from one end to the other.
  const thumb = useAnimatedStyle(() => ({ transform: [{ translateX: withTiming(value ? 20 : 0) }] }));
  return (
    <TouchableWithoutFeedback
      accessible={accessible}
      role="switch"
      aria-checked={value}
      aria-label={accessibilityLabel}
      enabled={!disabled}
      onPress={() => onValueChange?.(!value)}
      testID={testID}
      style={[styles.target, disabled && styles.disabled]}
    >
      <Animated.View style={[styles.track, track]}>
        <Animated.View style={[styles.thumb, { backgroundColor: thumbColor }, thumb]} />
      </Animated.View>
    </TouchableWithoutFeedback>
  );
}

const styles = StyleSheet.create({
  target: { borderRadius: 16 },
  track: { width: 51, height: 31, borderRadius: 16, padding: 2 },
  thumb: { width: 27, height: 27, borderRadius: 14, boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.2)' },
  disabled: { opacity: 0.5 },
});
