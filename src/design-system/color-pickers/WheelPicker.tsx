/*
 * Lets people choose a hue and a saturation on a round wheel. Drags and accessibility steps both
 * end in moveTo, which turns a point into a colour and that colour back into a place, so the thumb
 * and its dot agree. A new value goes the other way, from colour to place, and is not reported.
 * The gesture callbacks run on the JavaScript thread, so they can use a ref and call the owner
 * directly.
 */
import Color from 'color';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useRestingValue } from '../accessibility/useRestingValue';
import { useSliderAccessibility } from '../accessibility/useSliderAccessibility';
import { ColorWheel } from '../color-wheel/ColorWheel';
import { getThumbPosition, polar2Color } from '../color-wheel/wheelColors';
import { type Point, polarPoint } from '../geometry/circle';
import { colorWheelReports, isReportDue } from '../gestures/reportRules';
import { createViewStyle } from '../utilities/createStyle';

export interface WheelPickerProps {
  width: number;
  /** A colour to move the thumb to. */
  value?: string;
  /** The least time in milliseconds between two reports. */
  eventThrottle?: number;
  /** Told the hue and the saturation, both from 0 to 1. */
  onValueChange?: (hue: number, saturation: number) => void;
  'aria-label'?: string;
}

const THUMB_RADIUS = 20;
const DOT_RADIUS = 16;
/** In points, for each press of an arrow key. */
const KEY_STEP = 8;

/**
 * The wheel is inset by the thumb's radius, which leaves room for the thumb at the rim.
 */
const wheelPlace = createViewStyle({ position: 'absolute', left: THUMB_RADIUS, top: THUMB_RADIUS });
/**
 * The negative left and top put the thumb's middle on the origin, so a translation by a point
 * centres it there.
 */
const thumb = createViewStyle({
  position: 'absolute',
  left: -THUMB_RADIUS,
  top: -THUMB_RADIUS,
  width: 2 * THUMB_RADIUS,
  height: 2 * THUMB_RADIUS,
  borderRadius: THUMB_RADIUS,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'white',
  boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.3), 0px 2px 6px rgba(0, 0, 0, 0.15)',
});
const dot = createViewStyle({ width: 2 * DOT_RADIUS, height: 2 * DOT_RADIUS, borderRadius: DOT_RADIUS });

export function WheelPicker({
  width,
  value,
  eventThrottle = 200,
  onValueChange,
  'aria-label': label,
}: WheelPickerProps) {
  // A width of 300 gives a radius of 130 around a middle of 150.
  const radius = width / 2 - THUMB_RADIUS;
  const middle = width / 2;
  // The centre has saturation 0, which matches the white the dot starts with.
  const place = useSharedValue<Point>({ x: middle, y: middle });
  const color = useSharedValue('white');
  const lastReport = useRef(0);

  useEffect(() => {
    if (!value) return;
    const { h = 0, s = 0 } = Color(value).hsv().object();
    place.set(getThumbPosition(radius, h, s, { x: middle, y: middle }));
    // The dot shows the given colour with its own brightness, whereas moveTo picks colours at full
    // brightness.
    color.set(Color(value).hex());
  }, [value, radius, middle, place, color]);

  // Moves the thumb and returns the fractions to report. A touch beyond the rim is drawn back to
  // it: with radius 130 and a distance of 260, saturation is capped at 1 and the thumb lands 130
  // from the centre in the same direction.
  const moveTo = (touch: Point) => {
    const center = { x: middle, y: middle };
    const { theta, distance } = polarPoint(touch, center);
    const { h, s } = polar2Color(theta, distance, radius);
    // polar2Color gives fractions, but this function wants degrees and per cent.
    place.set(getThumbPosition(radius, h * 360, s * 100, center));
    color.set(Color.hsv(h * 360, s * 100, 100).hex());
    return [h, s] as const;
  };
  // Gives the ref the get and set of a shared value, the form in which isReportDue also receives
  // its clock in ColorPicker.
  const clock = { get: () => lastReport.current, set: (time: number) => (lastReport.current = time) };
  const drag = usePanGesture({
    minDistance: 0,
    runOnJS: true,
    onUpdate: ({ x, y }) => {
      // The thumb moves on each update; throttling holds back the report alone.
      const picked = moveTo({ x, y });
      if (isReportDue(colorWheelReports.move, clock, eventThrottle)) onValueChange?.(...picked);
    },
  });
  const stepBy = (right: number, up: number) => {
    // A step is a distance on the wheel, not a fixed change of hue. From the centre, 8 points to
    // the right with radius 130 give hue 0 and a saturation of about 0.06. Up is subtracted
    // because y grows downwards.
    const { x, y } = place.get();
    onValueChange?.(...moveTo({ x: x + right * KEY_STEP, y: y - up * KEY_STEP }));
  };

  const hex = useRestingValue(color);
  const accessibility = useSliderAccessibility({
    label,
    value: { now: Math.round(Color(hex).hue()), min: 0, max: 360, text: hex },
    onStep: stepBy,
  });

  const thumbPlace = useAnimatedStyle(() => ({
    transform: [{ translateX: place.get().x }, { translateY: place.get().y }],
  }));
  const picked = useAnimatedStyle(() => ({ backgroundColor: color.get() }));
  return (
    <GestureDetector gesture={drag}>
      <View {...accessibility} style={{ width, height: width }}>
        <View style={wheelPlace}>
          <ColorWheel size={2 * radius} />
        </View>
        <Animated.View style={[thumb, thumbPlace]}>
          <Animated.View style={[dot, picked]} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
