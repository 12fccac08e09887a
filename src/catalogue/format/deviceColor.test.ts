import { expect, test } from 'vitest';
import { getDeviceColor } from './deviceColor';

test.each([
  ['com.orvanta.led.white', [32768], 'hsla(53, 100%, 50%, 0.50)'],
  ['com.orvanta.led.multiwhite.spot', [65535, 3850], 'hsla(44, 97%, 80.5%, 1)'],
  ['com.orvanta.led.multiwhite.spot', [65535], 'hsla(35, 99%, 64%, 1)'],
  ['de.rozize.lighting.pad.direct', [65535, 4000], 'hsla(192, 93%, 88%, 1)'],
  ['com.orvanta.led.rgb', [65535, 32768, 65535], 'hsla(180, 100%, 50%, 1.00)'],
  ['com.orvanta.led.rgb', [65535, 32768], 'hsla(0, 0%, 50%, 1.00)'],
  ['com.orvanta.led.rgb', [], 'hsla(0, 0%, 96%, 0)'],
  ['com.orvanta.motor', [1], 'hsla(0, 0%, 96%, 0)'],
])('%s with value %j is drawn in %s', (type, value, color) => {
  expect(getDeviceColor({ type, value })).toBe(color);
});
