/*
 * Runs a switch on two paths that both end in `onValueChange`. A touch is handled in worklets,
 * which change the shared `isOn` and `isPressed` at once and then call the owner on the React
 * Native thread. A click or an accessibility action goes through `flip`, which leaves the drawing
 * alone until the owner renders a new `value`. The derived values and animated styles read the two
 * shared values, so a press shows without a render.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector, useLongPressGesture } from 'react-native-gesture-handler';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useControlAccessibility } from '../accessibility/controlAccessibility';
import { pageScrolls } from '../gestures/pageScrolls';
import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import { useTheme } from '../theme/ThemeContext';
import { plainClick } from '../touchables/plainClick';
import type { SwitchProps } from './SwitchProps';
import { switchColors } from './switchColors';
import { thumbScale, thumbState } from './thumb';

export interface SwitchAndroidProps extends SwitchProps {
  /** Drawn in the thumb while the switch is on. */
  androidIcon?: IconKind;
  hitSlop?: number;
}

const ANIMATION_MS = 100;
const BOX_IN_MS = 50;
const BOX_OUT_MS = 100;
const RIPPLE_MS = 200;
const BORDER_WIDTH = 2;
/**
 * The track is 52 wide and the knob 32, so 20 brings the knob from the left end to the right one.
 */
const TRAVEL = 20;

const timing = { duration: ANIMATION_MS };
const rippleTiming = { duration: RIPPLE_MS };

/** A switch drawn as Material 3 has it. It shows a press at once and returns if its owner refuses. */
export function SwitchAndroid({
  value = false,
  onValueChange,
  disabled = false,
  androidIcon,
  hitSlop = 0,
  testID,
  'aria-label': label,
}: SwitchAndroidProps) {
  const theme = useTheme();
  const colors = switchColors(theme, disabled);
  const accessibility = useControlAccessibility({ role: 'switch', 'aria-checked': value, disabled, label });
  // The state that is drawn. Between a touch and the next render it may differ from `value`, which
  // stays the owner's.
  const isOn = useSharedValue(value);
  const isPressed = useSharedValue(false);

  // On purpose after every render: one with the old value is how an owner refuses.
  useEffect(() => {
    isOn.set(value);
  });

  // The gesture has its own `enabled`, but clicks and accessibility actions don't pass through it,
  // so `disabled` is checked here again.
  const flip = () => {
    if (!disabled) onValueChange?.(!value);
  };
  const press = useLongPressGesture(
    pageScrolls({
      minDuration: 0,
      enabled: !disabled,
      hitSlop,
      // A `minDuration` of 0 makes the press active without a wait, so the halo and the larger
      // thumb appear while the finger is still down.
      onActivate: () => {
        'worklet';
        isPressed.set(true);
      },
      onDeactivate: ({ canceled }) => {
        'worklet';
        // A canceled press neither flips the switch nor tells the owner; `onFinalize` still takes
        // the pressed look away.
        if (canceled) return;
        // Starts from the drawn state, not from `value`: from off, `isOn` becomes true and the
        // owner is told true. If the owner then renders with false, the effect above moves the
        // switch back, so a refusal needs a render.
        const flipped = !isOn.get();
        isOn.set(flipped);
        if (onValueChange) scheduleOnRN(onValueChange, flipped);
      },
      onFinalize: () => {
        'worklet';
        isPressed.set(false);
      },
    }),
  );

  // The track takes 50 ms to reach its colour for on and 100 ms to go back. While disabled it
  // changes without an animation.
  const track = useDerivedValue(() =>
    withTiming(isOn.get() ? 1 : 0, { duration: disabled ? 0 : isOn.get() ? BOX_IN_MS : BOX_OUT_MS }),
  );
  // Runs along the numbers of `THUMB_STATES`, so a change from 0 to 2 passes through the colour
  // that belongs to 1.
  const thumb = useDerivedValue(() => withTiming(thumbState(isOn.get(), isPressed.get()), timing));

  const trackStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(track.get(), [0, 1], colors.track),
  }));
  const outlineStyle = useAnimatedStyle(() => ({
    borderWidth: withTiming(isOn.get() ? 0 : BORDER_WIDTH, timing),
  }));
  const knobStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isOn.get() ? TRAVEL : 0, timing) }],
  }));
  const haloStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isPressed.get() ? 0.2 : 0, timing),
    transform: [{ scale: withTiming(isPressed.get() ? 1 : 0.7, rippleTiming) }],
  }));
  const thumbStyle = useAnimatedStyle(() => {
    // A press enlarges the thumb at once. After the release, the new size waits 100 ms, the time
    // the knob needs to travel: a thumb switched on by touch goes from 1 to 1.75, slides over, and
    // only then shrinks to 1.5.
    const scale = withTiming(thumbScale(isOn.get(), isPressed.get()), timing);
    return {
      backgroundColor: interpolateColor(thumb.get(), colors.thumbStates, colors.thumb),
      transform: [{ scale: isPressed.get() ? scale : withDelay(ANIMATION_MS, scale) }],
    };
  });
  const iconStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isOn.get() ? 1 : 0, timing),
    transform: [{ rotate: withTiming(isOn.get() ? '0deg' : '-20deg', timing) }],
  }));

  return (
    <GestureDetector gesture={press}>
      <Animated.View
        {...accessibility}
        tabIndex={accessibility.accessible && !disabled ? 0 : -1}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={flip}
        {...plainClick(flip)}
        testID={testID}
        style={[styles.track, trackStyle]}
      >
        <Animated.View style={[styles.outline, { borderColor: colors.outline }, outlineStyle]} />
        <Animated.View style={[styles.knob, knobStyle]}>
          <Animated.View style={[styles.halo, { backgroundColor: colors.halo }, haloStyle]} />
          <Animated.View style={[styles.thumb, thumbStyle]} />
          {androidIcon ? (
            <Animated.View style={[styles.icon, iconStyle]}>
              <CompatIcon kind={androidIcon} size={16} color={colors.icon} />
            </Animated.View>
          ) : null}
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}
SwitchAndroid.displayName = 'MaterialSwitch';

const styles = StyleSheet.create({
  track: { width: 52, height: 32, borderRadius: 16 },
  outline: { ...StyleSheet.absoluteFill, borderRadius: 16 },
  knob: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  halo: { position: 'absolute', width: 40, height: 40, borderRadius: 20 },
  thumb: { width: 16, height: 16, borderRadius: 8 },
  icon: { position: 'absolute' },
});
