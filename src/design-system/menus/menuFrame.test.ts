/*
 * Checks where `menuFrame` puts a menu and how large it makes it. Each row gives a trigger's
 * rectangle, a number of items, a window and the frame expected from them.
 */
import { expect, test } from 'vitest';
import { menuFrame } from './menuFrame';

const window = { width: 400, height: 800 };

// Three items need 3 * 48 + 2 * 4 = 152 points. A trigger at 600 with height 40 ends at 640, and
// 640 + 152 + 8 is exactly 800, so the menu still fits below. At 601 it goes above, to 601 - 152 -
// 8 = 441.
test.each([
  ['below its trigger, 8 from the right edge', [340, 8, 48, 48], 3, window, [192, 56, 200, 152]],
  ['above a trigger far down', [340, 700, 48, 40], 3, window, [192, 540, 200, 152]],
  ['below with exactly 8 left', [20, 600, 48, 40], 3, window, [20, 640, 200, 152]],
  ['above with less than 8 left', [20, 601, 48, 40], 3, window, [20, 441, 200, 152]],
  ['8 from the left edge', [2, 0, 48, 4], 1, window, [8, 8, 200, 56]],
  ['inside a window that is too low', [20, 8, 48, 48], 7, { width: 400, height: 300 }, [20, 8, 200, 284]],
  ['inside a window that is too narrow', [20, 8, 48, 48], 1, { width: 150, height: 300 }, [8, 56, 200, 56]],
] as const)('a menu opens %s', (_, [x, y, w, h], items, area, [left, top, width, height]) => {
  const record = { menuTriggerLayout: { x, y, w, h }, menuContainerWidth: 200, fullWidth: false };
  expect(menuFrame(record, items, area)).toEqual({ left, top, width, height });
});

test('a full-width menu has the place and the width of its trigger', () => {
  const record = {
    menuTriggerLayout: { x: 2, y: 8, w: 390, h: 48 },
    menuContainerWidth: 390,
    fullWidth: true,
  };
  expect(menuFrame(record, 1, window)).toEqual({ left: 2, top: 56, width: 390, height: 56 });
});
