import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';

/** In milliseconds, the time between the two taps of a person in a hurry. */
const DOUBLE_TAP = 300;

/** Pages have their buttons in one place: the second tap on the last page must not press those of this one. */
export function useTouchesOfThisPage(): Pick<ViewStyle, 'pointerEvents'> {
  const navigation = useNavigation();
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      clearTimeout(timer);
      setSeen(false);
      timer = setTimeout(() => setSeen(true), DOUBLE_TAP);
    };
    wait();
    // Also when the page above it closes.
    const unsubscribe = navigation.addListener('focus', wait);
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [navigation]);
  return { pointerEvents: isSeen ? 'auto' : 'none' };
}
