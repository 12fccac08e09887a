import { useEffect, useRef, useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** In milliseconds. Thumbs pause no longer while they move. */
const REST = 100;

/** What an animated value came to rest at: screen readers tell that, and nothing is drawn for the way to it. */
export function useRestingValue<Value>(value: Pick<SharedValue<Value>, 'get'>): Value {
  const [resting, setResting] = useState(() => value.get());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const follow = (current: Value) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setResting(() => current), REST);
  };
  useAnimatedReaction(
    () => value.get(),
    (current, former) => {
      if (current !== former) scheduleOnRN(follow, current);
    },
  );
  useEffect(() => () => clearTimeout(timer.current), []);
  return resting;
}
