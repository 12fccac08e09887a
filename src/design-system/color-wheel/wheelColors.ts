import { type Point, pointAt, TURN } from '../geometry/circle.ts';

/** Both from 0 to 1. */
export interface WheelColor {
  h: number;
  s: number;
}

/** The colour at a place of a wheel: the angle is its hue, the distance from the centre its saturation. */
export function polar2Color(theta: number, distance: number, radius: number): WheelColor {
  'worklet';
  return { h: (((theta % TURN) + TURN) % TURN) / TURN, s: Math.min(distance / radius, 1) };
}

/** The place of a colour, with its hue in degrees and its saturation in per cent. */
export const getThumbPosition = (radius: number, hue: number, saturation: number, center: Point): Point =>
  pointAt({ theta: (hue / 360) * TURN, distance: (saturation / 100) * radius }, center);
