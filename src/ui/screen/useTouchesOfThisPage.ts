import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';

/** In milliseconds, the time between the two taps of a person in a hurry. */
const DOUBLE_TAP = 300;

/** Pages have their buttons in one place: the second tap on the last page must not press those of this one. */
export function useTouchesOfThisPage(): Pick<ViewStyle, 'pointerEvents'> {
  const isFocused = useIsFocused();
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    if (!isFocused) return setSeen(false);
    const timer = setTimeout(() => setSeen(true), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [isFocused]);
  return { pointerEvents: isSeen ? 'auto' : 'none' };
}
