import { clamp, TURN } from '@/design-system';

/** The ring is open below: it begins at the lower left and runs clockwise to the lower right. */
export const RING_START = 0.625 * TURN;
export const RING_LENGTH = 0.75 * TURN;
const RING_END = RING_START - RING_LENGTH;

export function angleOfValue(value: number): number {
  'worklet';
  return RING_START - value * RING_LENGTH;
}

/** The brightness for a finger in this direction from the centre. In the opening, the nearer end counts. */
export function valueOfAngle(theta: number): number {
  'worklet';
  const unbroken = theta < -TURN / 4 ? theta + TURN : theta;
  return clamp((RING_START - clamp(unbroken, RING_END, RING_START)) / RING_LENGTH, 0, 1);
}
