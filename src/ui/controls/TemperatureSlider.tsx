/*
 * The thumb's place on the disc is the one source of what is shown: the fraction, the colour and
 * the label are all derived from it. Touches move it through DiscPicker, a typed number sets it
 * directly, and a new value prop reaches it through useFollowing. A touch calls hold at its start
 * and release at its end, the latter with whatever onSlidingComplete returns. The callbacks carry
 * fractions; kelvins appear only in texts and in what is typed.
 */
import { type ComponentRef, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { useTranslation } from '@/core/translation/translations';
import { type PolarPoint, useRestingValue, useTheme, useValueWidth, VStack } from '@/design-system';
import { tk } from '@/i18n/tk';
import { DEFAULT_EVENT_THROTTLE, DEFAULT_PICKER_SIZE, THUMB_RADIUS } from './controlConstants';
import { DiscPicker } from './DiscPicker';
import { SliderInput } from './SliderInput';
import { getTemperatureColor, type TemperatureColors, useTemperatureColors } from './temperatureColors';
import {
  fractionOfKelvin,
  kelvinOf,
  placeOfTemperature,
  steppedTemperature,
  temperatureAt,
} from './temperatureDisc';
import { useFollowing } from './useFollowing';

export interface TemperatureSliderProps {
  size?: number;
  /** From 0, the warmest, to 1, the coldest. */
  value: number;
  /** In kelvin. */
  minValue: number;
  maxValue: number;
  withLabel?: boolean;
  disabled?: boolean;
  /** The least time in milliseconds between two reports of a drag. */
  eventThrottle?: number;
  onSlidingStart?: (value: number) => void;
  onChangeValue?: (value: number) => void;
  /** Told the last value of a touch, and one that was typed. While its promise is open, the thumb stays. */
  onSlidingComplete?: (value: number) => unknown;
  testID?: string;
  'aria-label'?: string;
}

const LABEL_WIDTH = 80;

/** Lamps keep whole kelvins. */
const TOLERANCE = 0.001;

/** A disc from warm to cold light. */
export function TemperatureSlider({
  size = DEFAULT_PICKER_SIZE,
  value,
  minValue,
  maxValue,
  withLabel = true,
  disabled = false,
  eventThrottle = DEFAULT_EVENT_THROTTLE,
  onSlidingStart,
  onChangeValue,
  onSlidingComplete,
  testID,
  'aria-label': label,
}: TemperatureSliderProps) {
  const { t } = useTranslation();
  const name = label ?? t(tk.device_settings.temperature);
  const { tokens } = useTheme();
  const colors = useTemperatureColors();
  // The thumb's middle may reach the rim, so half a thumb is left free around the disc. A size of
  // 300 with a THUMB_RADIUS of 16 gives 134.
  const radius = size / 2 - THUMB_RADIUS;
  // The argument counts at the first render only. Later values have to come through useFollowing
  // below.
  const place = useSharedValue<PolarPoint>(placeOfTemperature(value, radius));
  const shown = useDerivedValue(() => temperatureAt(place.get(), radius));
  // The favourites call getTemperatureColor while rendering, so it has to work there as well as in
  // this worklet.
  const color = useDerivedValue(() => getTemperatureColor(colors, shown.get()));
  // A plain number for the spoken texts, which need a render. The visible label reads the shared
  // value itself.
  const kelvin = kelvinOf(useRestingValue(shown), minValue, maxValue);
  const [isTyping, setTyping] = useState(false);
  const labelWidth = useValueWidth(LABEL_WIDTH);
  const field = useRef<ComponentRef<typeof TextInput>>(null);

  const { hold, release } = useFollowing(value, (target) => {
    // A thumb that is high enough may stay beside the middle, where the finger left it.
    const isThere = Math.abs(temperatureAt(place.get(), radius) - target) < TOLERANCE;
    // Temperatures are compared, not places. With the thumb at 0.4, a target of 0.4004 leaves it
    // alone, as the difference is below 0.001, while 0.41 moves it.
    if (!isThere) place.set(placeOfTemperature(target, radius));
  });

  return (
    <VStack
      spacing={8}
      alignItems="center"
      style={{ opacity: disabled ? tokens['md.custom.disabled.content.opacity'] : 1 }}
    >
      <DiscPicker
        size={size}
        place={place}
        color={color}
        disabled={disabled}
        eventThrottle={eventThrottle}
        onStart={() => {
          // Comes before anything else, so that a value arriving from the owner during the touch
          // doesn't pull the thumb from under the finger.
          hold();
          // Ends any typing, since the touch now decides the value. Without a label there is no
          // field, and nothing happens.
          field.current?.blur();
          // Passes the value from before the touch, not the one under the finger, which
          // onChangeValue and onSlidingComplete tell.
          onSlidingStart?.(value);
        }}
        onMove={(touched) => onChangeValue?.(temperatureAt(touched, radius))}
        onEnd={(touched) => void release(onSlidingComplete?.(temperatureAt(touched, radius)))}
        step={(from, right, up) => steppedTemperature(from, right - up, radius)}
        testID={testID}
        aria-label={name}
        spokenValue={{ now: kelvin, min: minValue, max: maxValue, text: `${kelvin} K` }}
      >
        <TemperatureDisc radius={radius} colors={colors} />
      </DiscPicker>
      {withLabel ? (
        <SliderInput
          ref={field}
          sharedValue={shown}
          aria-label={name}
          spoken={`${kelvin} K`}
          labelTransformer={(fraction) => {
            'worklet';
            // Runs inside SliderLabel's derived value, so kelvinOf must be a worklet too.
            return `${kelvinOf(fraction, minValue, maxValue)} K`;
          }}
          min={minValue}
          max={maxValue}
          suffix="K"
          disabled={disabled}
          isFocused={isTyping}
          onFocusChange={setTyping}
          onSubmit={(text) => {
            const typed = fractionOfKelvin(Number.parseInt(text, 10), minValue, maxValue);
            // Ends like a touch, though without a hold before it: the callback's promise goes to
            // release, so the thumb stays at the typed value while that is open.
            void release(onSlidingComplete?.(typed));
            // No finger has moved the thumb, so it is placed here, and the label and the colour
            // follow.
            place.set(placeOfTemperature(typed, radius));
          }}
          style={labelWidth}
        />
      ) : null}
    </VStack>
  );
}

/**
 * The first colour is at the top and the last is reached THUMB_RADIUS above the lower edge, below
 * which it continues unchanged. Dividing the index by 2 puts three colours at 0, 0.5 and 1, so
 * another number of colours needs another divisor. They must differ from each other, as each is
 * the key of its stop. The radius is half a unit short because the outline is centred on the edge
 * and would otherwise be cut off by the drawing's bounds.
 */
const TemperatureDisc = ({ radius, colors }: { radius: number; colors: TemperatureColors }) => (
  <Svg width={2 * radius} height={2 * radius}>
    <Defs>
      <LinearGradient
        id="temperature"
        gradientUnits="userSpaceOnUse"
        x1={0}
        y1={0}
        x2={0}
        y2={2 * radius - THUMB_RADIUS}
      >
        {colors.map((color, index) => (
          <Stop key={color} offset={index / 2} stopColor={color} />
        ))}
      </LinearGradient>
    </Defs>
    <Circle
      cx={radius}
      cy={radius}
      r={radius - 0.5}
      fill="url(#temperature)"
      // Neutral white would flow into a white page.
      stroke="black"
      strokeOpacity={0.08}
    />
  </Svg>
);
