/*
 * Checks the room left for each enlarged variant on both platforms. The heights are worked out
 * when the modules load, so each pass first clears the module cache, then sets the mocks, and only
 * then imports the function.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { AppBarVariant } from './AppBarConstants';

afterEach(() => {
  vi.doUnmock('@/platform/os');
  vi.doUnmock('./contentInset');
});

// Each number is the bar's height less that of the small row: 152 - 64 = 88 and 116 - 44 = 72 for
// "extraLarge".
test.each<[AppBarVariant, android: number, ios: number]>([
  ['extraLarge', 88, 72],
  ['large', 88, 52],
  ['medium', 48, 68],
])('a scroll view leaves room for the "%s" bar', async (variant, android, ios) => {
  for (const [name, room] of Object.entries({ android, ios })) {
    vi.resetModules();
    vi.doMock('@/platform/os', () => ({ os: { name, version: 34 } }));
    vi.doMock('./contentInset', () => ({ usesContentInset: name === 'ios' }));
    const { scrollViewAppBarLayout } = await import('./scrollViewAppBarLayout');
    expect(scrollViewAppBarLayout(variant)).toEqual({
      contentInset: { top: room },
      contentContainerStyle:
        name === 'ios' ? { paddingTop: 0, marginBottom: room } : { paddingTop: room, marginBottom: 0 },
      contentOffset: { x: 0, y: -room },
    });
    expect(scrollViewAppBarLayout('center-aligned')).toEqual({});
  }
});
