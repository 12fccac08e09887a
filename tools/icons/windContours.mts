import type { PathCommand } from 'pathkit-wasm/bin/pathkit.js';

type Point = readonly [x: number, y: number];

/** A closed line. Each segment holds the points that it adds: a straight one has one, a curve two or three. */
interface Contour {
  start: Point;
  segments: Point[][];
}

const MOVE = 0;
const CONIC = 3;
const CLOSE = 5;

const middle = ([ax, ay]: Point, [bx, by]: Point, weight = 1): Point => [
  (ax + weight * bx) / (1 + weight),
  (ay + weight * by) / (1 + weight),
];

/** Fonts have no conics. Halved, an arc of up to 90 degrees is close enough to two quadratic curves. */
function conicAsQuadratics(from: Point, control: Point, to: Point, weight: number): Point[][] {
  const [before, after] = [middle(from, control, weight), middle(to, control, weight)];
  return [
    [before, middle(before, after)],
    [after, to],
  ];
}

function contoursOf(commands: PathCommand[]): Contour[] {
  const contours: Contour[] = [];
  let at: Point = [0, 0];
  for (const [verb, ...values] of commands) {
    if (verb === CLOSE) continue;
    const points: Point[] = [];
    for (let i = 0; i + 1 < values.length; i += 2) points.push([values[i]!, values[i + 1]!]);
    if (verb === MOVE) contours.push({ start: points[0]!, segments: [] });
    else if (verb === CONIC)
      contours.at(-1)!.segments.push(...conicAsQuadratics(at, points[0]!, points[1]!, values[4]!));
    else contours.at(-1)!.segments.push(points);
    at = points.at(-1)!;
  }
  return contours.filter(({ segments }) => segments.length > 1);
}

/** The contour as a polygon, fine enough to tell what lies inside it. */
const polygonOf = ({ start, segments }: Contour): Point[] => {
  let at = start;
  return segments.flatMap((points) => {
    const to = points.at(-1)!;
    const half = points.length === 1 ? middle(at, to) : middle(middle(at, to), points[0]!);
    at = to;
    return [half, to];
  });
};

const edges = (polygon: Point[]) => polygon.map((to, i) => [polygon.at(i - 1)!, to] as const);

const signedArea = (polygon: Point[]) =>
  edges(polygon).reduce((sum, [[ax, ay], [bx, by]]) => sum + ax * by - bx * ay, 0) / 2;

/** Whether a line from the point to the right leaves the polygon once more than it enters it. */
const contains = (polygon: Point[], [x, y]: Point) => {
  const crossed = edges(polygon).filter(
    ([[ax, ay], [bx, by]]) => ay > y !== by > y && x < ax + ((y - ay) / (by - ay)) * (bx - ax),
  );
  return crossed.length % 2 === 1;
};

const reversed = ({ start, segments }: Contour): Contour => {
  const [end, ...points] = [start, ...segments.flat()].reverse();
  return { start: end!, segments: segments.toReversed().map(({ length }) => points.splice(0, length)) };
};

/** Path data of an area given by the even-odd rule, as fonts need it: holes run against the lines around them. */
export function windContours(commands: PathCommand[]): string {
  const contours = contoursOf(commands);
  const polygons = contours.map(polygonOf);
  const text = (points: Point[]) => `${' LQC'[points.length]}${points.flat().map(Math.round).join(' ')}`;
  return contours
    .map((contour, i) => {
      const depth = polygons.filter((other, j) => i !== j && contains(other, polygons[i]![0]!)).length;
      const isRight = signedArea(polygons[i]!) > 0 === (depth % 2 === 0);
      const { start, segments } = isRight ? contour : reversed(contour);
      return `M${start.map(Math.round).join(' ')}${segments.map(text).join('')}Z`;
    })
    .join('');
}
