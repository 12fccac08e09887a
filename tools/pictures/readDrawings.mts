import { globSync, readFileSync } from 'node:fs';
import { relative, sep } from 'node:path';

const FOLDER = 'assets/pictures';

const parts = new Map(
  [...readFileSync(`${FOLDER}/parts.svg`, 'utf8').matchAll(/<symbol id="(\w+)">(.*?)<\/symbol>/gs)].map(
    ([, id, shapes]) => [id!, shapes!],
  ),
);

/** Puts the shapes of parts in. Their lines keep the drawing's width, however much a part is scaled. */
const withParts = (shapes: string, lineWidth: number): string =>
  shapes.replace(/<use href="(?:[^"]*)#(\w+)"([^>]*?)\s*\/>/g, (_, id: string, attributes: string) => {
    const part = parts.get(id);
    if (part === undefined) throw new Error(`There is no part "${id}"`);
    const scale = Number(/scale\(([\d.]+)/.exec(attributes)?.[1] ?? 1);
    const width = scale === 1 ? '' : ` stroke-width="${Number((lineWidth / scale).toFixed(2))}"`;
    return `<g${attributes}${width}>${withParts(part, lineWidth / scale)}</g>`;
  });

/** Comments stay: they name the layers of what moves. */
const compact = (svg: string) =>
  withParts(svg, Number(/stroke-width="([\d.]+)"/.exec(svg)?.[1]))
    .replace(/ xmlns="[^"]*"/, '')
    .replace(/<!-- *(\w+) *-->/g, '<!--$1-->')
    .replace(/\s+/g, ' ')
    .replace(/> </g, '><')
    .replace(/ ?\/>/g, '/>')
    .trim();

/**
 * The drawings of assets/pictures by their names. `<use href="parts.svg#lamp" />` in one stands for that
 * symbol of parts.svg, in whose place its shapes are put.
 */
export const readDrawings = (): Record<string, string> =>
  Object.fromEntries(
    globSync(`${FOLDER}/drawings/**/*.svg`)
      .sort()
      .map((file) => [
        relative(`${FOLDER}/drawings`, file)
          .replaceAll(sep, '/')
          .replace(/\.svg$/, ''),
        compact(readFileSync(file, 'utf8')),
      ]),
  );
