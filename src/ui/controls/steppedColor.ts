import { clamp, type PolarPoint, TURN } from '@/design-system';

const HUES = 24;
const SATURATIONS = 10;

/** To the right the hues follow one another, upwards a colour gets fuller. White has no hue, and begins with a full one. */
export const steppedColor = (
  { theta, distance }: PolarPoint,
  right: number,
  up: number,
  radius: number,
): PolarPoint => ({
  theta: theta + (right * TURN) / HUES,
  distance: right && distance === 0 ? radius : clamp(distance + (up * radius) / SATURATIONS, 0, radius),
});
