/** Both from 0 to 1. */
export interface WheelColor {
  h: number;
  s: number;
}

export interface Point {
  x: number;
  y: number;
}

/** An angle in radians, counter-clockwise from the right, and the distance from the centre. */
export interface PolarPoint {
  theta: number;
  distance: number;
}

const TURN = 2 * Math.PI;

/** The place of a touch on the wheel with this centre. */
export const polarPoint = ({ x, y }: Point, center: Point): PolarPoint => ({
  theta: Math.atan2(center.y - y, x - center.x),
  distance: Math.hypot(x - center.x, y - center.y),
});

/** The colour at a place of a wheel: the angle is its hue, the distance from the centre its saturation. */
export const polar2Color = (theta: number, distance: number, radius: number): WheelColor => ({
  h: (((theta % TURN) + TURN) % TURN) / TURN,
  s: Math.min(distance / radius, 1),
});

/** The place of a colour, with its hue in degrees and its saturation in per cent. */
export function getThumbPosition(radius: number, hue: number, saturation: number, center: Point): Point {
  const theta = (hue / 360) * TURN;
  const distance = (saturation / 100) * radius;
  return { x: center.x + distance * Math.cos(theta), y: center.y - distance * Math.sin(theta) };
}
