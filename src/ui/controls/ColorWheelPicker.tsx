/*
 * Lets a hue and a saturation be picked by touch, by steps or by typing. The thumb's place is the
 * shared value from which the colour and its text are derived. A touch first calls hold; its end
 * passes the promise of onSlidingComplete to release, and only then may the thumb follow the value
 * prop again. A typed colour skips hold and goes straight to release.
 */
import { type ComponentRef, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useTranslation } from '@/core/translation/translations';
import {
  ColorWheel,
  type PolarPoint,
  polar2Color,
  TURN,
  useRestingValue,
  useTheme,
  VStack,
  type WheelColor,
} from '@/design-system';
import { tk } from '@/i18n/tk';
import { hexToHsv, hsvToHex } from '../color/colorTexts';
import { ColorPickerInput } from './ColorPickerInput';
import { DEFAULT_EVENT_THROTTLE, DEFAULT_PICKER_SIZE, THUMB_RADIUS } from './controlConstants';
import { DiscPicker } from './DiscPicker';
import { steppedColor } from './steppedColor';
import { useFollowing } from './useFollowing';

export interface ColorWheelPickerProps {
  size?: number;
  /**
   * Hue and saturation, each from 0 to 1.
   */
  value: WheelColor;
  withLabel?: boolean;
  disabled?: boolean;
  /** The least time in milliseconds between two reports of a drag. */
  eventThrottle?: number;
  onSlidingStart?: (value: WheelColor) => void;
  onChangeValue?: (value: WheelColor) => void;
  /** Told the last colour of a touch, and one that was typed. While its promise is open, the thumb stays. */
  onSlidingComplete?: (value: WheelColor) => unknown;
  testID?: string;
  'aria-label'?: string;
}

/**
 * Turns degrees and percent into fractions: hue 90 and saturation 50 become h 0.25 and s 0.5.
 */
const wheelColorOf = (hex: string): WheelColor => {
  const { h, s } = hexToHsv(hex);
  return { h: h / 360, s: s / 100 };
};

/** A wheel of all colours, white in the middle. */
export function ColorWheelPicker({
  size = DEFAULT_PICKER_SIZE,
  value,
  withLabel = true,
  disabled = false,
  eventThrottle = DEFAULT_EVENT_THROTTLE,
  onSlidingStart,
  onChangeValue,
  onSlidingComplete,
  testID,
  'aria-label': label,
}: ColorWheelPickerProps) {
  const { t } = useTranslation();
  const name = label ?? t(tk.device.control.color_button);
  const { tokens } = useTheme();
  // DiscPicker works out the same radius from size and keeps the thumb within it. If the two
  // differed, the edge of the disc would no longer mean full saturation.
  const radius = size / 2 - THUMB_RADIUS;
  // Hue is the angle and saturation the distance from the middle: h 0.5 and s 0.5 stand half a
  // turn round and half the radius out. colorAt goes the other way.
  const placeOf = ({ h, s }: WheelColor): PolarPoint => ({ theta: h * TURN, distance: s * radius });
  const place = useSharedValue(placeOf(value));
  const color = useDerivedValue(() => {
    const { theta, distance } = place.get();
    const { h, s } = polar2Color(theta, distance, radius);
    return hsvToHex(h, s, 1);
  });
  // Serves the spoken texts, while the visible label follows color itself.
  const hex = useRestingValue(color);
  const [isTyping, setTyping] = useState(false);
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  // Lamps keep a colour more finely than eight bits, and the thumb stands where its text says.
  const { hold, release } = useFollowing(hsvToHex(value.h, value.s, 1), (target) =>
    place.set(placeOf(wheelColorOf(target))),
  );

  const colorAt = ({ theta, distance }: PolarPoint) => polar2Color(theta, distance, radius);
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
          // Comes before the caller is told, so that a value changed in answer finds the thumb
          // already held.
          hold();
          field.current?.blur();
          // Reports the colour from before the touch; the touched one follows through onMove or
          // onEnd.
          onSlidingStart?.(value);
        }}
        onMove={(touched) => onChangeValue?.(colorAt(touched))}
        onEnd={(touched) => void release(onSlidingComplete?.(colorAt(touched)))}
        step={(from, right, up) => steppedColor(from, right, up, radius)}
        testID={testID}
        aria-label={name}
        spokenValue={{ now: Math.round(hexToHsv(hex).h), min: 0, max: 360, text: hex }}
      >
        <ColorWheel size={2 * radius} />
      </DiscPicker>
      {withLabel ? (
        <ColorPickerInput
          ref={field}
          color={color}
          aria-label={name}
          spoken={hex}
          disabled={disabled}
          isFocused={isTyping}
          onFocusChange={setTyping}
          onSubmit={(typed) => void release(onSlidingComplete?.(wheelColorOf(typed)))}
        />
      ) : null}
    </VStack>
  );
}
