/*
 * Joins the places of a PIN with a number pad and puts a PinEntry between them. A press goes
 * through the entry to the owner's `onPress`, and the owner's new `value` comes back in the props.
 * What the entry observes decides whether the pad is active and whether the error shows.
 */
import { useLayoutEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { observerFC } from '../utilities/observerFC';
import { NumberPad, type NumberPadProps } from './NumberPad';
import { PinEntry, type PinEntryOptions } from './PinEntry';
import { SecureInputDigits } from './SecureInputDigits';

export interface SecureInputProps
  extends Partial<Omit<PinEntryOptions, 'onPress'>>,
    Omit<NumberPadProps, 'style' | 'deleteLabel'>,
    Required<Pick<NumberPadProps, 'deleteLabel'>> {
  style?: StyleProp<ViewStyle>;
  /** A change to true shows an error for a moment. */
  error?: boolean;
}

/** The entry of a PIN. Its owner keeps the digits. */
export const SecureInput = observerFC<SecureInputProps>(
  'SecureInput',
  ({ style, error = false, value = '', length = 4, maskDelay = 200, onPress, onFill, ...padProps }) => {
    // Made once and kept, since a new entry on each render would lose the running timers.
    const [entry] = useState(() => new PinEntry());
    useLayoutEffect(() => entry.setError(error), [entry, error]);
    // Clears the timers on unmounting, so a waiting `onFill` isn't called afterwards.
    useLayoutEffect(() => () => entry.close(), [entry]);
    return (
      <View style={style}>
        <SecureInputDigits
          value={value}
          length={length}
          maskDelay={maskDelay}
          isErrorShown={entry.error.isOn}
        />
        <NumberPad
          onPress={(symbol) => entry.press(symbol, { value, length, maskDelay, onPress, onFill })}
          active={entry.isActive}
          includeZero
          {...padProps}
        />
      </View>
    );
  },
);
