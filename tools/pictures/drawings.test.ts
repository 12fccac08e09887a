import { expect, test } from 'vitest';
import { nextThemeLight } from '@/design-system';
import { drawingColors } from '@/ui/pictures/drawingColors';
import { drawings } from '@/ui/pictures/drawings';
import { readDrawings } from './readDrawings.mts';

test('the app has the drawings of assets/pictures: otherwise run `npm run build:pictures`', () => {
  expect(drawings).toEqual(readDrawings());
});

test('drawings name only paints that exist', () => {
  const known = new Set([...Object.keys(drawingColors(nextThemeLight)), 'highlight', 'background']);
  const paints = JSON.stringify(drawings).matchAll(/(?:fill|stroke)=\\"(?!none)(?:var\(--)?([^)\\]*)/g);
  expect([...new Set([...paints].map(([, name]) => name!))].filter((name) => !known.has(name))).toEqual([]);
});
