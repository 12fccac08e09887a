import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  isReportDue,
  type Point,
  type PolarPoint,
  pointAt,
  polarPoint,
  type SpokenValue,
  useSliderAccessibility,
} from '@/design-system';
import { THUMB_RADIUS } from './controlConstants';
import { PickerThumb } from './PickerThumb';
import type { ReadableValue } from './ReadableValue';
import { useEndOfTouch } from './useEndOfTouch';

export interface DiscPickerProps {
  size: number;
  /** Where the thumb stands, seen from the middle. */
  place: SharedValue<PolarPoint>;
  color: ReadableValue<string>;
  disabled: boolean;
  eventThrottle: number;
  onStart: () => void;
  onMove: (place: PolarPoint) => void;
  /** Told exactly once for each start. */
  onEnd: (place: PolarPoint) => void;
  /** Where the thumb goes with arrow keys. The gestures of a screen reader alone lead to every value by "right". */
  step: (place: PolarPoint, right: number, up: number) => PolarPoint;
  testID?: string;
  'aria-label': string;
  spokenValue: SpokenValue;
  /** The disc, which leaves room for half a thumb around it. */
  children: ReactNode;
}

/** A tap so near to the middle means the middle. */
const MIDDLE = 15;
/** A finger that moves further drags. */
const TAP_SLACK = 10;
/** A disc on which a finger picks a place. */
export function DiscPicker({
  size,
  place,
  color,
  disabled,
  eventThrottle,
  onStart,
  onMove,
  onEnd,
  step,
  testID,
  'aria-label': label,
  spokenValue,
  children,
}: DiscPickerProps) {
  const radius = size / 2 - THUMB_RADIUS;
  const lastReport = useSharedValue(0);
  const firstTouch = useSharedValue<Point>({ x: 0, y: 0 });
  const isTap = useSharedValue(false);
  const isHeld = useSharedValue(false);
  useEndOfTouch(isHeld, () => onEnd(place.get()));

  const follow = (touch: Point) => {
    'worklet';
    const { theta, distance } = polarPoint(touch, { x: size / 2, y: size / 2 });
    place.set({ theta, distance: Math.min(distance, radius) });
    if (isReportDue(eventThrottle > 0 ? 'whenDue' : 'always', lastReport, eventThrottle)) {
      scheduleOnRN(onMove, place.get());
    }
  };
  const touch = usePanGesture({
    enabled: !disabled,
    minDistance: 0,
    onBegin: ({ x, y }) => {
      'worklet';
      firstTouch.set({ x, y });
      isTap.set(true);
      isHeld.set(true);
      scheduleOnRN(onStart);
      follow({ x, y });
    },
    onUpdate: ({ x, y }) => {
      'worklet';
      const { x: startX, y: startY } = firstTouch.get();
      if (Math.hypot(x - startX, y - startY) > TAP_SLACK) isTap.set(false);
      follow({ x, y });
    },
    // Every way in which a touch can end comes by here.
    onFinalize: () => {
      'worklet';
      if (!isHeld.get()) return;
      isHeld.set(false);
      const { theta, distance } = place.get();
      if (isTap.get() && distance <= MIDDLE) place.set({ theta, distance: 0 });
      scheduleOnRN(onEnd, place.get());
    },
  });
  const stepBy = (right: number, up: number) => {
    const next = step(place.get(), right, up);
    place.set(next);
    onStart();
    onEnd(next);
  };

  const accessibility = useSliderAccessibility({ label, value: spokenValue, disabled, onStep: stepBy });

  const thumbPlace = useAnimatedStyle(() => {
    const { x, y } = pointAt(place.get(), { x: size / 2 - THUMB_RADIUS, y: size / 2 - THUMB_RADIUS });
    return {
      transform: [
        { translateX: x },
        { translateY: y },
        { scale: withTiming(isHeld.get() ? 1.125 : 1, { duration: 150 }) },
      ],
    };
  });
  return (
    <GestureDetector gesture={touch}>
      <View {...accessibility} testID={testID} style={{ width: size, height: size }}>
        <View style={styles.disc}>{children}</View>
        <Animated.View style={[styles.thumb, thumbPlace]}>
          <PickerThumb color={color} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  disc: { position: 'absolute', left: THUMB_RADIUS, top: THUMB_RADIUS },
  thumb: { position: 'absolute', left: 0, top: 0 },
});
