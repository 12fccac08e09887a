/*
 * Checks the colour conversions in both directions, and the blending of two colours.
 */
import { expect, test } from 'vitest';
import { hexToHsv, hsvToHex, interpolateColor, rgbToHexString } from './colorTexts';

// Hue is a part of a turn here: 1/12 is 30 degrees, where green is at half, 127.5, and rounds up
// to 128, or 80 in hexadecimal. Hue 1 comes round to the same red as 0.
test.each([
  [0, 1, 1, '#ff0000'],
  [1, 1, 1, '#ff0000'],
  [1 / 12, 1, 1, '#ff8000'],
  [1 / 3, 1, 1, '#00ff00'],
  [0.5, 0.5, 1, '#80ffff'],
  [2 / 3, 1, 1, '#0000ff'],
  [5 / 6, 1, 0.5, '#800080'],
  [0, 0, 0.5, '#808080'],
])('hue %f, saturation %f and value %f', (h, s, v, color) => expect(hsvToHex(h, s, v)).toBe(color));

test.each([
  ['#FF0000', 0, 100, 100],
  ['#00ff00', 120, 100, 100],
  ['#0000FF', 240, 100, 100],
  ['#ff00ff', 300, 100, 100],
  ['#FF0080', 329.88, 100, 100],
  ['#804040', 0, 50, 50.2],
  ['#000000', 0, 0, 0],
])('%s as hue, saturation and value', (color, h, s, v) => {
  // One decimal digit is compared, since bytes rarely give round percentages: 128 of 255 is 50.2.
  const hsv = hexToHsv(color);
  expect([hsv.h, hsv.s, hsv.v]).toEqual([h, s, v].map((value) => expect.closeTo(value, 1)));
});

test('a blend goes channel by channel, and dark channels keep their leading zeros', () => {
  expect(interpolateColor('#000000', '#ffffff', 0.5)).toBe('#808080');
  expect(interpolateColor('#102030', '#FF0000', 0)).toBe('#102030');
  expect(interpolateColor('#102030', '#FF0000', 1)).toBe('#ff0000');
  expect(rgbToHexString(0, 0, 10)).toBe('#00000a');
});
