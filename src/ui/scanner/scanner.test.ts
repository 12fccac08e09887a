/*
 * Checks how CodeGate spaces codes out in time and which zoom recommendedZoom picks for different
 * cameras. A fake clock stands in for the real one, so no test has to wait.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CodeGate } from './CodeGate';
import { recommendedZoom } from './recommendedZoom';

beforeEach(() => {
  // CodeGate counts its first pause from time 0, so the clock has to start well past one second
  // for the first code to pass.
  vi.useFakeTimers({ now: 1_800_000_000_000 });
});
afterEach(() => {
  vi.useRealTimers();
});

test('one code passes each second; what holds no text takes no turn', () => {
  const gate = new CodeGate();
  // Each row holds the milliseconds to wait and the codes reported then. After "first" the waits
  // add up to 500, 999 and 1000, and only the last is enough; refused codes don't start the second
  // anew.
  const seen = [
    [0, []],
    [0, [{}, { text: 'second of its batch' }]],
    [0, [{ text: 'first' }, { text: 'beside it' }]],
    [500, [{ text: 'another' }]],
    [499, [{ text: 'another' }]],
    [1, [{ text: 'another' }]],
  ] as const;
  const passed = seen.map(([pause, codes]) => {
    vi.advanceTimersByTime(pause);
    return gate.accept(codes);
  });
  expect(passed).toEqual([undefined, undefined, 'first', undefined, undefined, 'another']);
});

const photo = { width: 4000, height: 3000, fieldOfViewInDegrees: 45 };

// At 45 degrees the distance is 20 / 0.75 / 1, about 26.7. A focus distance of 20 is nearer and
// keeps the neutral zoom; 80 is farther and gives 80 / 26.7 = 3. At 120 degrees the tangent is
// negative, which leads straight to the largest zoom.
test.each([
  ['tells nothing', {}, 1],
  ['tells no focus distance', { photo, neutralZoom: 2 }, 1],
  ['focuses near enough', { photo, minFocusDistance: 20, neutralZoom: 2 }, 2],
  ['focuses from afar', { photo, minFocusDistance: 80 }, 3],
  ['has no such zoom', { photo, minFocusDistance: 80, maxZoom: 2.5 }, 2.5],
  ['sees 90 degrees', { photo: { ...photo, fieldOfViewInDegrees: 90 }, minFocusDistance: 80, maxZoom: 8 }, 8],
  [
    'sees 120 degrees',
    { photo: { ...photo, fieldOfViewInDegrees: 120 }, minFocusDistance: 80, maxZoom: 8 },
    8,
  ],
])('the zoom of a camera that %s', (_, optics, zoom) => {
  expect(recommendedZoom(optics)).toBeCloseTo(zoom);
});
