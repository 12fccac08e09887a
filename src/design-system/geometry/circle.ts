/** On a drawing: x runs to the right, y downwards. */
export interface Point {
  x: number;
  y: number;
}

/** An angle in radians, counter-clockwise from the right, and the distance from a centre. */
export interface PolarPoint {
  theta: number;
  distance: number;
}

export const TURN = 2 * Math.PI;

export function polarPoint({ x, y }: Point, center: Point): PolarPoint {
  'worklet';
  return {
    theta: Math.atan2(center.y - y, x - center.x),
    distance: Math.hypot(x - center.x, y - center.y),
  };
}

export function pointAt({ theta, distance }: PolarPoint, center: Point): Point {
  'worklet';
  return { x: center.x + distance * Math.cos(theta), y: center.y - distance * Math.sin(theta) };
}

/** The path of an arc, or of a whole circle, that begins at an angle and runs clockwise. */
export function clockwiseArc(center: Point, radius: number, start: number, length: number): string {
  const at = (angle: number) => {
    const { x, y } = pointAt({ theta: angle, distance: radius }, center);
    return `${x} ${y}`;
  };
  // In two halves, since one arc can't end where it begins.
  const halves = [0.5, 1].map((part) => `A ${radius} ${radius} 0 0 1 ${at(start - part * length)}`);
  return `M ${at(start)} ${halves.join(' ')}`;
}
