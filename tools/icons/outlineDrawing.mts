import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import PathKitInit, { type SkPath } from 'pathkit-wasm/bin/pathkit.js';
import { windContours } from './windContours.mts';

const wasm = createRequire(import.meta.url).resolve('pathkit-wasm/bin/pathkit.wasm');
const PathKit = await PathKitInit({ wasmBinary: readFileSync(wasm) });

type Attributes = Record<string, string>;

/** The elements that a drawing may consist of, as path data. */
const shapes: Record<string, (attributes: Attributes) => string> = {
  path: ({ d }) => d!,
  circle: ({ cx, cy, r }) =>
    `M${Number(cx) - Number(r)} ${cy}a${r} ${r} 0 1 0 ${2 * Number(r)} 0a${r} ${r} 0 1 0 ${-2 * Number(r)} 0z`,
  rect: ({ x, y, width, height, rx = '0' }) => {
    const [r, w, h] = [Number(rx), Number(width) - 2 * Number(rx), Number(height) - 2 * Number(rx)];
    const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
    return `M${Number(x) + r} ${y}h${w}${corner(r, r)}v${h}${corner(-r, r)}h${-w}${corner(-r, -r)}v${-h}${corner(r, -r)}z`;
  },
};

const attributesOf = (tag: string): Attributes =>
  Object.fromEntries([...tag.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]));

/** Where a drawing's grid lies in the font, which counts upwards from its baseline. */
export interface Placement {
  unitsPerStep: number;
  top: number;
}

/** Path data around all that a drawing shows. White paint erases what lies under it; strokes have round ends. */
export function outlineDrawing(svg: string, { unitsPerStep, top }: Placement): string {
  const [root, ...elements] = [...svg.matchAll(/<(\w+)([^>]*)>/g)];
  const drawn = PathKit.NewPath();
  const paint = (area: SkPath | null, color: string) => {
    const operation = color === '#fff' ? PathKit.PathOp.DIFFERENCE : PathKit.PathOp.UNION;
    if (!area || !drawn.op(area, operation)) throw new Error('A path cannot be outlined');
  };
  for (const [, name, tag] of elements) {
    const shape = shapes[name!];
    if (!shape) throw new Error(`A drawing cannot hold <${name}>`);
    const attributes = { ...attributesOf(root![2]!), ...attributesOf(tag!) };
    const { fill, stroke, 'stroke-width': width } = attributes;
    // Curves are only as exact as a unit, so they take the font's size before they are outlined.
    const path = () =>
      PathKit.FromSVGString(shape(attributes))!.transform(unitsPerStep, 0, 0, 0, -unitsPerStep, top, 0, 0, 1);
    if (fill !== 'none') paint(path(), fill!);
    if (stroke !== 'none')
      paint(
        path().stroke({
          width: Number(width) * unitsPerStep,
          cap: PathKit.StrokeCap.ROUND,
          join: PathKit.StrokeJoin.ROUND,
        }),
        stroke!,
      );
  }
  return windContours(drawn.toCmds());
}
