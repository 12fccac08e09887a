import { useEffect, useState } from 'react';
import { type GestureResponderEvent, View, type ViewStyle } from 'react-native';

/** In milliseconds, the time between the two taps of a person in a hurry. */
const DOUBLE_TAP = 300;
/** Until what a press leads to is there. */
const ANSWER = 1000;
const SIZE = 80;

let lastTouch = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY };

/** The outermost view tells of each touch. */
export function noteTouch({ nativeEvent: { changedTouches } }: GestureResponderEvent): void {
  const [touch] = changedTouches;
  if (touch) lastTouch = { x: touch.pageX, y: touch.pageY, time: Date.now() };
}

function placeOfLastTouch(): ViewStyle | null {
  const { x, y, time } = lastTouch;
  if (Date.now() - time > ANSWER) return null;
  return {
    position: 'absolute',
    left: x - SIZE / 2,
    top: y - SIZE / 2,
    width: SIZE,
    height: SIZE,
    // Android's touches fall through views that draw nothing.
    backgroundColor: '#00000001',
  };
}

/** Takes the second tap on a button whose press has brought something else to its place. */
export function SecondTapShield() {
  const [place, setPlace] = useState(placeOfLastTouch);
  useEffect(() => {
    const timer = setTimeout(() => setPlace(null), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return place && <View style={place} />;
}
