/*
 * Draws a slider whose thumb stands at a shared fraction from 0 to 1, while the value itself
 * belongs to the owner. Drags and taps run as worklets: they turn the finger's x into a value,
 * store its fraction at once and then report to the owner on the React Native thread. Arrow keys
 * and screen reader steps start from the `value` prop instead and only report, so the thumb moves
 * when the owner renders the new value. An effect sets the fraction back to the prop after a
 * render, unless a drag is under way.
 */
import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import {
  GestureDetector,
  useCompetingGestures,
  usePanGesture,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { SpokenValue } from '../accessibility/spokenValue';
import { useSliderAccessibility } from '../accessibility/useSliderAccessibility';
import { Elevation } from '../elevation/Elevation';
import { pageScrolls } from '../gestures/pageScrolls';
import { useDrawnColors } from '../theme/drawnColors';
import { createViewStyle } from '../utilities/createStyle';
import { isIOS, selectAndroidOrIOS } from '../utilities/platform';
import { useOnLayoutSize } from '../utilities/useLayoutSize';
import { fractionOf, valueAt } from './sliderValue';

export interface BasicSliderProps {
  value?: number;
  minimumValue?: number;
  maximumValue?: number;
  /** 0 for any value. */
  step?: number;
  /** How far an arrow key moves the thumb, if not by one step. */
  keyStep?: number;
  /** For screen readers, where the slider's own numbers say nothing. */
  spokenValue?: Partial<SpokenValue>;
  /** Told every change while the thumb is dragged. */
  onValueChange?: (value: number) => void;
  /** Told the value at the end of a drag. */
  onSlidingComplete?: (value: number) => void;
  disabled?: boolean;
  thumbTintColor?: string;
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  hitSlop?: number | Partial<Record<'top' | 'bottom' | 'left' | 'right', number>>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  'aria-label'?: string;
}

const THUMB = selectAndroidOrIOS(20, 28);
/** Of the whole range, for each press of an arrow key on a slider without steps. */
const KEY_SHARE = 0.05;

const area = createViewStyle({ height: 40, justifyContent: 'center' });
/**
 * The margins of half a thumb make the track as long as the thumb's travel, so the filled part
 * ends under the thumb's middle.
 */
const track = createViewStyle({
  height: 4,
  borderRadius: 2,
  marginHorizontal: THUMB / 2,
  overflow: 'hidden',
});
const filled = createViewStyle({ height: 4 });
const thumb = createViewStyle({
  position: 'absolute',
  left: 0,
  width: THUMB,
  height: THUMB,
  borderRadius: THUMB / 2,
});

/** A slider over any range of numbers. */
export function BasicSlider({
  value = 0,
  minimumValue = 0,
  maximumValue = 1,
  step = 0,
  keyStep = step || (maximumValue - minimumValue) * KEY_SHARE,
  spokenValue,
  onValueChange,
  onSlidingComplete,
  disabled = false,
  thumbTintColor,
  minimumTrackTintColor,
  maximumTrackTintColor,
  hitSlop,
  style,
  testID,
  'aria-label': label,
}: BasicSliderProps) {
  const tokens = useDrawnColors();
  const range = { minimumValue, maximumValue, step };
  // A value outside the range is drawn at the nearer end.
  const ownFraction = fractionOf(value, range);
  const fraction = useSharedValue(ownFraction);
  const isDragged = useSharedValue(false);
  const { width, onLayout } = useOnLayoutSize();

  // On purpose after every render: one with the old value is how an owner refuses.
  useEffect(() => {
    // During a drag the finger leads. A render that still carries an older value would otherwise
    // pull the thumb back from under it.
    if (!isDragged.get()) fraction.set(ownFraction);
  });

  const change = (changed: number) => onValueChange?.(changed);
  const complete = (final: number) => onSlidingComplete?.(final);
  const moveTo = (x: number) => {
    'worklet';
    // Values are compared, not fractions, so on a slider with steps the owner hears nothing until
    // the finger reaches another step.
    const before = valueAt(fraction.get(), range);
    // Half a thumb is taken off to bring the thumb's middle under the finger. With a width of 320
    // and a thumb of 20, x = 160 gives 150 / 300 = 0.5.
    const after = valueAt((x - THUMB / 2) / (width.get() - THUMB), range);
    // Stores the place of the stepped value, not of the finger: from 0 to 100 in steps of 5, a
    // finger at 0.13 puts the thumb at 0.15.
    fraction.set(fractionOf(after, range));
    if (after !== before) scheduleOnRN(change, after);
  };
  const finish = () => {
    'worklet';
    // From here on the next render may place the thumb again, so an owner that keeps its old value
    // gets the thumb back there.
    isDragged.set(false);
    scheduleOnRN(complete, valueAt(fraction.get(), range));
  };
  const drag = usePanGesture(
    pageScrolls({
      enabled: !disabled,
      hitSlop,
      // A finger that moves up or down scrolls the page.
      activeOffsetX: [-4, 4],
      failOffsetY: [-12, 12],
      onActivate: () => {
        'worklet';
        // Set on activation, not on touch, so a finger that goes on to scroll the page never cuts
        // the thumb loose from the prop.
        isDragged.set(true);
      },
      onUpdate: ({ x }) => {
        'worklet';
        moveTo(x);
      },
      onDeactivate: finish,
    }),
  );
  // A tap is a whole drag in one: `onSlidingComplete` follows even if the value stays the same,
  // `onValueChange` only if it differs.
  const tap = useTapGesture(
    pageScrolls({
      enabled: !disabled,
      hitSlop,
      onActivate: ({ x }) => {
        'worklet';
        moveTo(x);
        finish();
      },
    }),
  );

  const stepBy = (steps: number) => {
    // Going through the fraction clamps and rounds the result: 98 plus a key step of 5 on a range
    // to 100 ends at 100.
    const next = valueAt(fractionOf(value + steps * keyStep, range), range);
    // At an end of the range a further key press reports nothing.
    if (next === value) return;
    change(next);
    complete(next);
  };

  const accessibility = useSliderAccessibility({
    label,
    value: {
      now: value,
      min: minimumValue,
      max: maximumValue,
      text: String(Number(value.toFixed(2))),
      ...spokenValue,
    },
    disabled,
    // Adding the two makes right and up both raise the value.
    onStep: (right, up) => stepBy(right + up),
  });

  const thumbPlace = useAnimatedStyle(() => ({
    transform: [{ translateX: fraction.get() * (width.get() - THUMB) }],
  }));
  // A share of the inset track. At 0.25 of a width of 320 with a thumb of 20, the fill is 75 long
  // after a margin of 10, and the thumb, moved by 75, has its middle at 85 as well.
  const filledPart = useAnimatedStyle(() => ({ width: `${100 * fraction.get()}%` }));
  const color = disabled
    ? tokens['md.custom.color.on-surface.content.disabled']
    : tokens['md.sys.color.primary'];
  const thumbColor = thumbTintColor ?? (isIOS ? 'white' : color);
  return (
    <GestureDetector gesture={useCompetingGestures(drag, tap)}>
      <View {...accessibility} testID={testID} onLayout={onLayout} style={[area, style]}>
        <View
          style={[
            track,
            { backgroundColor: maximumTrackTintColor ?? tokens['md.sys.color.surface-variant'] },
          ]}
        >
          <Animated.View style={[filled, { backgroundColor: minimumTrackTintColor ?? color }, filledPart]} />
        </View>
        <Animated.View style={[thumb, { backgroundColor: tokens['md.sys.color.background'] }, thumbPlace]}>
          <Elevation elevation={isIOS ? 3 : 1} style={[thumb, { backgroundColor: thumbColor }]} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
BasicSlider.displayName = 'BasicSlider';
