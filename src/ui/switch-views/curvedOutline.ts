import type { ButtonPlace } from './switchFaces';

/** How far the curve between two buttons sinks below its ends. */
const DEPTH = 10;
/** How far from its ends it is level with its lowest point, as a part of its width. */
const LEVEL = 0.218;

/** The outline of a button that is parted from the next one by a curve, as a path on the picture. */
export function curvedOutline(
  { left, top, width, height, isFirstRow, isLastRow }: ButtonPlace,
  radius: number,
): string {
  const right = left + width;
  const bottom = top + height;
  const middle = left + width / 2;
  const inward = width * LEVEL;
  /** From one side to the other at the height of `y`. */
  const curve = (from: number, to: number, y: number) => {
    const step = to > from ? inward : -inward;
    return `C${from} ${y} ${from + step} ${y + DEPTH} ${middle} ${y + DEPTH}S${to} ${y} ${to} ${y}`;
  };
  const corner = (x: number, y: number) => `A${radius} ${radius} 0 0 1 ${x} ${y}`;
  const upperEdge = isFirstRow
    ? `M${left} ${top + radius}${corner(left + radius, top)}H${right - radius}${corner(right, top + radius)}`
    : `M${left} ${top}${curve(left, right, top)}`;
  const lowerEdge = isLastRow
    ? `V${bottom - radius}${corner(right - radius, bottom)}H${left + radius}${corner(left, bottom - radius)}`
    : `V${bottom}${curve(right, left, bottom)}`;
  return `${upperEdge}${lowerEdge}Z`;
}
