import { useEffect, useRef } from 'react';
import { settled } from './settled';

/** In milliseconds. The lamp's new value reaches the control with its owner's next drawing. */
const SETTLING = 100;

/**
 * Lets a control follow its owner's value, but for the time in which a person sets it: from the first touch until
 * the owner has done what the release asked for. The steps of a drag come back late, and would pull the thumb away
 * from the finger.
 */
export function useFollowing<Value extends number | string>(value: Value, show: (value: Value) => void) {
  const latest = useRef({ value, show });
  const touches = useRef(0);
  const isHeld = useRef(false);
  useEffect(() => {
    latest.current = { value, show };
  });
  useEffect(() => {
    if (!isHeld.current) latest.current.show(value);
  }, [value]);

  const hold = () => {
    touches.current += 1;
    isHeld.current = true;
  };
  /** Takes what the owner's action returned: a promise ends when the lamp has been told, or could not be. */
  const release = async (work: unknown) => {
    hold();
    const touch = touches.current;
    await settled(work);
    await new Promise((resolve) => setTimeout(resolve, SETTLING));
    if (touch !== touches.current) return;
    isHeld.current = false;
    latest.current.show(latest.current.value);
  };
  return { hold, release };
}
