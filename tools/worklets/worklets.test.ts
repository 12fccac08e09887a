/*
 * Scans the sources that touch the UI thread, expecting both analyses to find nothing, then loads
 * the motion tables and inspects their curves. The file list is built once, on import, and shared
 * by the two scans.
 */
import { globSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import * as reanimated from 'react-native-reanimated';
import { expect, test } from 'vitest';
import { staleReads } from './staleReads';
import { loadTransformed } from './transformedModule';
import { unmarkedCalls } from './unmarkedCalls';

const usesUIThread = /react-native-(reanimated|worklets|gesture-handler)|'worklet'/;

const files = globSync('src/**/*.{ts,tsx}')
  .filter((file) => !/\.(test|web|node)\./.test(file) && usesUIThread.test(readFileSync(file, 'utf8')))
  .map((file) => resolve(file));

test('functions that run on the UI thread are marked for it', () => {
  // With an empty list the scan below would pass without having looked at anything.
  expect(files.length).toBeGreaterThan(0);
  expect(files.flatMap(unmarkedCalls)).toEqual([]);
});

test('no shared value is read where it has just been set: phones give the former one', () => {
  expect(files.flatMap(staleReads)).toEqual([]);
});

test('easing curves are marked for the UI thread', () => {
  // The marker sits on the returned curve, so an entry that wraps it in an unmarked function
  // fails.
  const bezierFn = (...points: Parameters<typeof reanimated.Easing.bezierFn>) =>
    Object.assign(reanimated.Easing.bezierFn(...points), { __workletHash: 1 });
  const packages = { 'react-native-reanimated': { Easing: { bezierFn } } };
  for (const table of ['animationCurves', 'animationMotionCurves', 'animationMotionTokens']) {
    const module = loadTransformed(resolve(`src/design-system/motion/${table}.ts`), packages);
    for (const [name, entry] of Object.entries(module[table] as Record<string, () => unknown>)) {
      // Entries whose names start with `elastic` are called to get their curve; the others are
      // curves already.
      const curve = name.startsWith('elastic') ? entry() : entry;
      // Pairing the name with itself makes a failure show which entry lacks the marker.
      expect([name, curve]).toEqual([name, expect.objectContaining({ __workletHash: expect.any(Number) })]);
    }
  }
});
