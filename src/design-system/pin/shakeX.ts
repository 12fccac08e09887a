/*
 * Builds a keyframe animation that begins and ends at rest.
 */
import { Keyframe } from 'react-native-reanimated';

const DISTANCE = 10;

const at = (translateX: number) => ({ transform: [{ translateX }] });
/**
 * Steps 0 to 8 become 10 to 90 per cent, with -10 at 10 and 10 at 20.
 */
const swings = Array.from({ length: 9 }, (_, step) => [
  10 * (step + 1),
  at(step % 2 === 0 ? -DISTANCE : DISTANCE),
]);

/** Shakes a view from side to side. */
export const shakeX = new Keyframe({ 0: at(0), ...Object.fromEntries(swings), 100: at(0) });
