/*
 * Lets people choose a hue and a saturation by dragging a thumb over a strip. Both live in shared
 * values from 0 to 1; the gesture, the accessibility steps and the value prop write them, and the
 * thumb's place follows from them. The gesture runs in worklets, so the thumb moves without
 * waiting for a render, while reports go to the JavaScript thread and are held back by
 * isReportDue.
 */
import Color from 'color';
import { useEffect } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useRestingValue } from '../accessibility/useRestingValue';
import { useSliderAccessibility } from '../accessibility/useSliderAccessibility';
import { fixedElevationStyle } from '../elevation/elevationStyle';
import { colorStripReports, isReportDue } from '../gestures/reportRules';
import { clamp } from '../utilities/clamp';
import { createViewStyle } from '../utilities/createStyle';
import { useOnLayoutSize } from '../utilities/useLayoutSize';
import { ColorPlaette } from './ColorPlaette';
import { stripColor, THUMB_WIDTH } from './stripColor';

export interface ColorPickerProps {
  /** Told the hue and the saturation, both from 0 to 1. */
  onValueChange?: (hue: number, saturation: number) => void;
  /** The least time in milliseconds between two reports during a drag. */
  eventThrottle?: number;
  /** A colour to move the thumb to. */
  value?: string;
  'aria-label'?: string;
}

/**
 * A twentieth of the range: 18 degrees of hue or 5 per cent of saturation.
 */
const KEY_STEP = 0.05;

const strip = createViewStyle({
  height: 208,
  borderRadius: 10,
  overflow: 'hidden',
  backgroundColor: 'white',
  borderWidth: 0.5,
  borderColor: 'hsl(0, 0%, 90%)',
});
const shadow = fixedElevationStyle(4);
/**
 * Both edges lie just outside the strip, whose hidden overflow cuts them off. What remains in
 * sight is the shadow they cast inwards.
 */
const edge = createViewStyle({ position: 'absolute', width: '100%', height: 10, backgroundColor: 'white' });
const upperEdge = createViewStyle({ top: -10 });
const lowerEdge = createViewStyle({ bottom: -10 });
const thumb = createViewStyle({
  position: 'absolute',
  width: THUMB_WIDTH,
  height: THUMB_WIDTH,
  borderRadius: 10,
  backgroundColor: 'white',
  borderWidth: 2,
  borderColor: 'white',
});

/** A strip of all hues, each from full to pale. */
export function ColorPicker({
  onValueChange,
  eventThrottle = 200,
  value,
  'aria-label': label,
}: ColorPickerProps) {
  const hue = useSharedValue(0);
  // Together with hue 0 this starts the thumb in the upper left corner, at full red.
  const saturation = useSharedValue(1);
  const scale = useSharedValue(1);
  const lastReport = useSharedValue(0);
  const { width, height, onLayout } = useOnLayoutSize();

  useEffect(() => {
    // Without a value the thumb stays where it is.
    if (!value) return;
    const color = Color(value).hsv();
    // The library counts hue to 360 and saturation to 100. '#00ff00' has hue 120 and becomes about
    // 0.33. Nothing is reported here, so an owner that passes a reported colour back starts no
    // loop.
    hue.set(color.hue() / 360);
    saturation.set(color.saturationv() / 100);
  }, [value, hue, saturation]);

  const tell = (newHue: number, newSaturation: number) => onValueChange?.(newHue, newSaturation);
  // Runs for each stage of a touch. The size is read at that moment, so a new layout counts at
  // once. The thumb follows even when no report is due.
  const follow = (moment: 'touch' | 'move' | 'release', x: number, y: number) => {
    'worklet';
    const color = stripColor(x, y, width.get(), height.get());
    hue.set(color.hue);
    saturation.set(color.saturation);
    scale.set(withSpring(moment === 'release' ? 1 : 2));
    if (isReportDue(colorStripReports[moment], lastReport, eventThrottle)) {
      scheduleOnRN(tell, color.hue, color.saturation);
    }
  };
  // With no least distance a plain touch is enough to pick a colour.
  const press = usePanGesture({
    minDistance: 0,
    hitSlop: 10,
    onBegin: ({ x, y }) => {
      'worklet';
      follow('touch', x, y);
    },
    onUpdate: ({ x, y }) => {
      'worklet';
      follow('move', x, y);
    },
    // Also runs when the gesture is cancelled, so the thumb does not stay enlarged.
    onFinalize: ({ x, y }) => {
      'worklet';
      follow('release', x, y);
    },
  });
  const stepBy = (right: number, up: number) => {
    // Clamping keeps a step at the border inside the range: 0.98 becomes 1, not 1.03. Steps are
    // reported without throttling.
    const newHue = clamp(hue.get() + right * KEY_STEP, 0, 1);
    const newSaturation = clamp(saturation.get() + up * KEY_STEP, 0, 1);
    hue.set(newHue);
    saturation.set(newSaturation);
    tell(newHue, newSaturation);
  };

  const degrees = Math.round(360 * useRestingValue(hue));
  const accessibility = useSliderAccessibility({
    label,
    value: {
      now: degrees,
      min: 0,
      max: 360,
      text: Color.hsv(degrees, 100 * useRestingValue(saturation), 100).hex(),
    },
    onStep: stepBy,
  });

  // The inverse of stripColor. In a strip 120 wide, hue 0.5 moves the thumb by 50, which puts its
  // middle at 60, and a touch at 60 gives 0.5 again. Saturation is turned round because y grows
  // downwards. Scaling comes last so that it does not multiply the shifts.
  const thumbPlace = useAnimatedStyle(() => ({
    transform: [
      { translateX: hue.get() * (width.get() - THUMB_WIDTH) },
      { translateY: (1 - saturation.get()) * (height.get() - THUMB_WIDTH) },
      { scale: scale.get() },
    ],
  }));
  return (
    <GestureDetector gesture={press}>
      <View {...accessibility} onLayout={onLayout} style={strip}>
        <ColorPlaette />
        <View style={[edge, upperEdge, shadow]} />
        <View style={[edge, lowerEdge, shadow]} />
        <Animated.View style={[thumb, shadow, thumbPlace]} />
      </View>
    </GestureDetector>
  );
}
ColorPicker.displayName = 'ColorPicker';
