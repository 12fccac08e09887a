/*
 * Runs a slider that keeps the thumb's place itself, in points: `value` only seeds it, and later
 * values of the prop do not move the thumb. A drag notes the place at touch and works out each new
 * one from there in worklets, while reports to the owner are thinned out and sent to the React
 * Native thread as a fraction of the thumb's travel. Key steps move the same shared position.
 * Fill, thumb and labels all read that position, and `reported` keeps the last fraction told for
 * screen readers.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSliderAccessibility } from '../accessibility/useSliderAccessibility';
import { AnimatedElevation } from '../elevation/AnimatedElevation';
import { pageScrolls } from '../gestures/pageScrolls';
import { isReportDue, sliderReports } from '../gestures/reportRules';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';
import { useOnLayoutSize } from '../utilities/useLayoutSize';
import { dragFraction, dragPosition, THUMB_WIDTH } from './dragPosition';
import { Grip, SliderLabels } from './SliderLabels';

export interface SliderProps {
  /** Where the thumb starts, in points from the left end. */
  value?: number;
  /** Told how far along the track the thumb is, 0 to 1. */
  onValueChange?: (fraction: number) => void;
  onSlidingComplete?: () => void;
  /** The least time in milliseconds between two reports during a drag. */
  eventThrottle?: number;
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  /** When the thumb's place is written beside it. */
  labelVariant?: 'always' | 'on-press' | 'never';
  disableShadows?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the clipping box and to both bars, so a height or radius given here changes them
   * together.
   */
  trackStyle?: StyleProp<ViewStyle>;
  thumbStyle?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

/** For each press of an arrow key, in points. */
const KEY_STEP = 10;

const outer = createViewStyle({ height: 80, justifyContent: 'center' });
const container = createViewStyle({ height: 40, justifyContent: 'center', overflow: 'hidden' });
/**
 * Hides the part of the filled bar that is pushed out past the left end.
 */
const clipped = createViewStyle({ overflow: 'hidden' });
const bar = createViewStyle({ height: 40, width: '100%' });
const backgroundBar = createViewStyle({ position: 'absolute' });
const thumb = createViewStyle({
  position: 'absolute',
  height: 40,
  width: THUMB_WIDTH,
  backgroundColor: 'white',
  borderWidth: 0,
  borderColor: 'white',
});

/** A broad track to drag along, with the thumb's place written on it. */
export function Slider({
  value = 0,
  onValueChange,
  onSlidingComplete,
  eventThrottle = 200,
  minimumTrackTintColor,
  maximumTrackTintColor,
  labelVariant = 'always',
  disableShadows = false,
  style,
  trackStyle,
  thumbStyle,
  'aria-label': label,
}: SliderProps) {
  const { tokens } = useTheme();
  const resting = tokens['md.sys.elevation.level2'];
  const pressed = tokens['md.sys.elevation.level4'];
  const corners = { borderRadius: selectAndroidOrIOS(tokens['md.sys.shape.corner.medium'], 14) };

  const position = useSharedValue(value);
  const dragStart = useSharedValue(value);
  const lastReport = useSharedValue(0);
  const grip = useSharedValue(Grip.none);
  const elevation = useSharedValue(resting);
  const { width, onLayout } = useOnLayoutSize();

  const [reported, setReported] = useState(0);
  // The state is set as well, since the spoken percentage is worked out in render and would not
  // follow the shared position by itself.
  const tell = (fraction: number) => {
    setReported(fraction);
    onValueChange?.(fraction);
  };
  const complete = () => onSlidingComplete?.();
  // Moves the thumb on each call but reports only when one is due, so throttling never makes the
  // thumb lag. From 100, moved by 50 on a track of 300, the thumb stands at 150 and the report is
  // 150 / 280, about 0.54.
  const follow = (moment: 'touch' | 'move' | 'release', translation: number) => {
    'worklet';
    position.set(dragPosition(dragStart.get(), translation, width.get()));
    if (isReportDue(sliderReports[moment], lastReport, eventThrottle)) {
      scheduleOnRN(tell, dragFraction(position.get(), width.get()));
    }
  };
  const drag = usePanGesture(
    pageScrolls({
      hitSlop: { horizontal: 40, vertical: 20 },
      onBegin: () => {
        'worklet';
        // Has to precede `follow`, which adds the translation to this start. With the start of an
        // earlier drag the thumb would jump back there on touch.
        dragStart.set(position.get());
        grip.set(Grip.touch);
        elevation.set(withTiming(pressed));
        follow('touch', 0);
      },
      onUpdate: ({ translationX }) => {
        'worklet';
        grip.set(Grip.drag);
        // `translationX` counts from the beginning of the gesture, not from the last event, so
        // `dragStart` stays as it is during the drag.
        follow('move', translationX);
      },
      onDeactivate: ({ translationX, canceled }) => {
        'worklet';
        // A cancelled drag sends neither a release report nor `onSlidingComplete`. The thumb stays
        // where the last move left it.
        if (canceled) return;
        follow('release', translationX);
        scheduleOnRN(complete);
      },
      // Runs also when a touch ends without having become a drag, so the thumb comes down again in
      // either case.
      onFinalize: () => {
        'worklet';
        grip.set(Grip.none);
        elevation.set(withTiming(resting));
      },
    }),
  );
  const stepBy = (steps: number) => {
    // Each step is 10 points and stops at the ends: from 275 on a track of 300, one step right
    // leads to 280, which is reported as 1.
    const next = dragPosition(position.get(), steps * KEY_STEP, width.get());
    position.set(next);
    // Key presses report at once, without the throttle, and each counts as a finished slide.
    tell(dragFraction(next, width.get()));
    complete();
  };

  const percent = Math.round(100 * reported);
  const accessibility = useSliderAccessibility({
    label,
    value: { now: percent, min: 0, max: 100, text: `${percent}%` },
    onStep: (right, up) => stepBy(right + up),
  });

  // The filled bar is as wide as the track and is shifted left until its right edge lies under the
  // thumb's middle. At 150 on a track of 300 the shift is 150 + 10 - 300 = -140, which leaves 160
  // points in view.
  const filledPart = useAnimatedStyle(() => ({
    transform: [{ translateX: position.get() + THUMB_WIDTH / 2 - width.get() }],
  }));
  const thumbPlace = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() }] }));
  // Two different components, so switching `disableShadows` mounts the thumb anew.
  const Thumb = disableShadows ? Animated.View : AnimatedElevation;
  return (
    <View style={outer}>
      <Animated.View onLayout={onLayout} style={[container, corners, style]}>
        <View style={[clipped, trackStyle]}>
          <View
            style={[
              bar,
              backgroundBar,
              trackStyle,
              { backgroundColor: maximumTrackTintColor ?? tokens['md.sys.color.surface-variant'] },
            ]}
          />
          <Animated.View
            style={[
              bar,
              trackStyle,
              { backgroundColor: minimumTrackTintColor ?? tokens['md.sys.color.primary'] },
              filledPart,
            ]}
          />
        </View>
        {labelVariant === 'never' ? null : (
          <SliderLabels
            position={position}
            trackWidth={width}
            grip={grip}
            onlyWhileHeld={labelVariant === 'on-press'}
          />
        )}
      </Animated.View>
      <GestureDetector gesture={drag}>
        <Thumb elevation={elevation} {...accessibility} style={[thumb, corners, thumbPlace, thumbStyle]} />
      </GestureDetector>
    </View>
  );
}
Slider.displayName = 'Slider';
