import { type ComponentRef, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  measure,
  type SharedValue,
  useAnimatedRef,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { percentText } from '@/core/translation/percent';
import { useTranslation } from '@/core/translation/translations';
import {
  clamp,
  isReportDue,
  type Point,
  pointAt,
  polarPoint,
  selectAndroidOrIOS,
  useRestingValue,
  useSliderAccessibility,
  useTheme,
} from '@/design-system';
import { tk } from '@/i18n/tk';
import { angleOfValue, RING_LENGTH, RING_START, valueOfAngle } from './brightnessRing';
import { DEFAULT_EVENT_THROTTLE, STROKE_WIDTH, valueAnimationDuration } from './controlConstants';
import { OnOffButton } from './OnOffButton';
import { SliderInput } from './SliderInput';
import { TrimmedArc } from './TrimmedArc';
import { useEndOfTouch } from './useEndOfTouch';

export interface RadialSliderProps {
  /** What the slider shows and writes, 0 to 1. */
  sharedValue: SharedValue<number>;
  size?: number;
  /** Marks the thumb with a dot. */
  useThumbIndicator?: boolean;
  /** Shows the button in the middle. */
  useButton?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  /** What the button shows while no finger moves the thumb; without it, whether the value is above 0. */
  isOn?: boolean;
  /** Names the value, which can then be typed, too. */
  label?: string;
  disabled?: boolean;
  /** Only the thumb stays where it is. */
  gestureDisabled?: boolean;
  testID?: string;
  onOffTestID?: string;
  /** The least time in milliseconds between two reports of a drag. */
  eventThrottle?: number;
  onSlidingStart?: () => void;
  onValueChange?: (value: number) => void;
  /** Told the last value of a drag, and one that was typed. */
  onComplete?: (value: number) => void;
  onPress?: () => void;
}

const TOUCH_SIZE = 56;
const THUMB_SIZE = 32;
const DOT_SIZE = 8;
const KEY_STEP = 0.05;
/** A finger may come down so far from the thumb, in parts of the ring's radius. */
const REACH = 0.8;

/** A ring to dim a light with. */
export function RadialSlider({
  sharedValue,
  size = 280 + TOUCH_SIZE - STROKE_WIDTH,
  useThumbIndicator = false,
  useButton = true,
  buttonStyle,
  isOn,
  label,
  disabled = false,
  gestureDisabled = false,
  testID = 'radialSlider',
  onOffTestID,
  eventThrottle = DEFAULT_EVENT_THROTTLE,
  onSlidingStart,
  onValueChange,
  onComplete,
  onPress,
}: RadialSliderProps) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  const { fontScale } = useWindowDimensions();
  const labelDrop = LABEL_DROP + LINE_HEIGHTS * (Math.max(1, fontScale) - 1);
  const radius = (size - TOUCH_SIZE) / 2;
  const touchSize = TOUCH_SIZE + 2 * REACH * radius;
  const canDrag = !disabled && !gestureDisabled;

  const [isTyping, setTyping] = useState(false);
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const ring = useAnimatedRef<View>();
  const middle = useSharedValue<Point>({ x: 0, y: 0 });
  const lastReport = useSharedValue(0);
  const isDragged = useSharedValue(false);
  /** Where the finger is. Others may write the shared value meanwhile. */
  const picked = useSharedValue(0);

  const begin = () => {
    field.current?.blur();
    onSlidingStart?.();
  };
  const report = (value: number) => onValueChange?.(value);
  const complete = (value: number) => onComplete?.(value);
  useEndOfTouch(isDragged, () => complete(picked.get()));
  const follow = (finger: Point) => {
    'worklet';
    const value = valueOfAngle(polarPoint(finger, middle.get()).theta);
    picked.set(value);
    sharedValue.set(value);
    if (isReportDue(eventThrottle > 0 ? 'whenDue' : 'always', lastReport, eventThrottle)) {
      scheduleOnRN(report, value);
    }
  };
  const drag = usePanGesture({
    enabled: canDrag,
    minDistance: 3,
    shouldCancelWhenOutside: true,
    onActivate: ({ absoluteX: x, absoluteY: y }) => {
      'worklet';
      const place = measure(ring);
      if (place) middle.set({ x: place.pageX + size / 2, y: place.pageY + size / 2 });
      isDragged.set(true);
      scheduleOnRN(begin);
      follow({ x, y });
    },
    onUpdate: ({ absoluteX: x, absoluteY: y }) => {
      'worklet';
      follow({ x, y });
    },
    onDeactivate: () => {
      'worklet';
      isDragged.set(false);
      sharedValue.set(picked.get());
      scheduleOnRN(complete, picked.get());
    },
  });

  const setTo = (value: number) => {
    // A drag ends what is typed, and has the last word.
    if (!isDragged.get()) sharedValue.set(withTiming(value, { duration: valueAnimationDuration }));
    onComplete?.(value);
  };
  const stepBy = (right: number, up: number) => {
    // At once, since the next press counts from here.
    const next = clamp(sharedValue.get() + (right + up) * KEY_STEP, 0, 1);
    sharedValue.set(next);
    onComplete?.(next);
  };
  const percent = Math.round(100 * useRestingValue(sharedValue));
  const spoken = percentText(percent / 100, t);
  const accessibility = useSliderAccessibility({
    label: label ?? t(tk.device_settings.brightness),
    value: { now: percent, min: 0, max: 100, text: spoken },
    disabled: !canDrag,
    onStep: stepBy,
  });

  const isLit = useDerivedValue(() => (isOn === undefined || isDragged.get() ? sharedValue.get() > 0 : isOn));
  const thumbPlace = useAnimatedStyle(() => {
    const center = { x: size / 2, y: size / 2 };
    const { x, y } = pointAt({ theta: angleOfValue(sharedValue.get()), distance: radius }, center);
    return { transform: [{ translateX: x || 0 }, { translateY: y || 0 }] };
  });
  const grip = useAnimatedStyle(() => ({
    transform: [{ scale: withTiming(isDragged.get() ? 1.125 : 1, { duration: 150 }) }],
  }));
  const buttonSize = 0.46 * size;
  return (
    <View
      style={[
        label !== undefined && { marginBottom: labelDrop },
        { width: size, opacity: disabled ? tokens['md.custom.disabled.content.opacity'] : 1 },
      ]}
    >
      <View ref={ring} collapsable={false} style={{ width: size, height: size }}>
        <TrimmedArc
          size={size}
          radius={radius}
          start={RING_START}
          length={RING_LENGTH}
          trackColor={tokens['md.custom.color.surface.elevation3']}
          color={tokens['md.sys.color.primary']}
          progress={sharedValue}
        />
        <View pointerEvents="box-none" style={styles.touches}>
          <GestureDetector gesture={drag}>
            <Animated.View style={[styles.centred, discAt(touchSize), thumbPlace]}>
              {/* A browser would scroll the ring to show all of the area around the thumb, if that had the focus. */}
              <Animated.View {...accessibility} testID={testID} style={[styles.thumb, grip]}>
                {useThumbIndicator ? (
                  <View style={[styles.dot, { backgroundColor: tokens['md.sys.color.primary'] }]} />
                ) : null}
              </Animated.View>
            </Animated.View>
          </GestureDetector>
        </View>
        {useButton ? (
          <View
            style={[
              styles.button,
              { left: (size - buttonSize) / 2, top: (size - buttonSize) / 2 },
              buttonStyle,
            ]}
          >
            <OnOffButton
              sharedValue={isLit}
              size={buttonSize}
              enabled={!disabled}
              onPress={() => onPress?.()}
              aria-label={t(tk.device.wallswitch.action_toggle)}
              testID={onOffTestID}
            />
          </View>
        ) : null}
      </View>
      {label === undefined ? null : (
        <View pointerEvents="box-none" style={[styles.label, { bottom: -labelDrop }]}>
          <SliderInput
            ref={field}
            sharedValue={sharedValue}
            label={label}
            spoken={spoken}
            min={0}
            max={100}
            suffix="%"
            disabled={disabled}
            isFocused={isTyping}
            onFocusChange={setTyping}
            onSubmit={(text) => setTo(Number.parseInt(text, 10) / 100)}
            style={styles.value}
          />
        </View>
      )}
    </View>
  );
}

/** A round area whose middle is at the upper left corner until it is moved. */
const discAt = (diameter: number) => ({
  left: -diameter / 2,
  top: -diameter / 2,
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
});

const LABEL_DROP = selectAndroidOrIOS(40, 0);
/** Of the value and its title, one above the other. */
const LINE_HEIGHTS = 40;

const styles = StyleSheet.create({
  touches: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden' },
  centred: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0px 4px 4px rgba(0, 0, 0, 0.3), 0px 8px 12px rgba(0, 0, 0, 0.15)',
  },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2 },
  button: { position: 'absolute' },
  label: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  value: { minWidth: 80 },
});
