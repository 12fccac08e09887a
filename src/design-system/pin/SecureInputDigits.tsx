/*
 * Draws the places of a PIN in a row and tells screen readers how many are filled. Each place
 * holds a SecureInputDigit, or an error dot while an error shows.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAnnouncement } from '../accessibility/useAnnouncement';
import { animationDurations } from '../motion/animationDurations';
import { createViewStyle } from '../utilities/createStyle';
import { DigitPlaceholder } from './DigitPlaceholder';
import { SecureInputDigit } from './SecureInputDigit';
import { shakeX } from './shakeX';

export interface SecureInputDigitsProps {
  value: string;
  length: number;
  maskDelay: number;
  isErrorShown: boolean;
}

const area = createViewStyle({
  flex: 1,
  minHeight: 72,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
});
const row = createViewStyle({ flexDirection: 'row' });
const place = createViewStyle({
  width: 18,
  height: 40,
  marginHorizontal: 16,
  alignItems: 'center',
  justifyContent: 'center',
});
const shaking = shakeX.duration(animationDurations.medium3);

/** The places of a PIN, or a shaking row of dots after a wrong one. */
export function SecureInputDigits({ value, length, maskDelay, isErrorShown }: SecureInputDigitsProps) {
  // Past the end of the value `value[index]` is undefined, which gives an empty place: '12' with a
  // length of 4 leaves the last two empty.
  const places = Array.from({ length }, (_, index) => (
    <View key={index} style={place}>
      {isErrorShown ? (
        <DigitPlaceholder variant="error" />
      ) : (
        <SecureInputDigit digit={value[index]} maskDelay={maskDelay} />
      )}
    </View>
  ));
  const progress = `${value.length} / ${length}`;
  // An empty value passes on '' instead of '0 / 4'. With '12' it is '2 / 4', which gives away no
  // digit.
  useAnnouncement(value && progress);
  // The different keys make React mount a new row when an error begins, and `entering` plays only
  // on mounting. When the error ends the digits are mounted anew too, so those that remain come
  // back masked.
  return (
    <View accessible role="status" aria-label={progress} aria-live="off" style={area}>
      {isErrorShown ? (
        <Animated.View key="error" entering={shaking} style={row}>
          {places}
        </Animated.View>
      ) : (
        <View key="digits" style={row}>
          {places}
        </View>
      )}
    </View>
  );
}
SecureInputDigits.displayName = 'SecureInputDigits';
