import { useEffect } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { clamp } from '../utilities/clamp';

/** The part that a progress view shows as done: it moves to each new value. */
export function useShownFraction(value: number): SharedValue<number> {
  const fraction = clamp(value, 0, 1);
  const shown = useSharedValue(fraction);
  useEffect(() => {
    shown.set(withTiming(fraction));
  }, [shown, fraction]);
  return shown;
}
