import { expect, test } from 'vitest';
import { deviceStateLabel } from './deviceStateLabel';

const texts: Record<string, string> = {};
const t = ((key: string) => texts[key] ?? key.split('.').at(-1)) as never;
const spot = { type: 'com.orvanta.led.white', isLightness: true, isCtl: false };
const tunable = { ...spot, isCtl: true };
const lock = { type: 'com.orvanta.pushlock', isLightness: false, isCtl: false };
const socket = { type: 'de.ledvance.socket', isLightness: false, isCtl: false };

test.each([
  [spot, { isDeviceOn: true, lightness: 327 }, 'on • 0%'],
  [spot, { isDeviceOn: true, lightness: 328 }, 'on • 1%'],
  [spot, { isDeviceOn: false, lightness: 65535 }, 'off'],
  [tunable, { isDeviceOn: true, lightness: 65535, temperature: 2750 }, 'on • 100% • 2.8 K'],
  [tunable, { isDeviceOn: true, lightness: 32768, temperature: 3000 }, 'on • 50% • 3 K'],
  [lock, { isDeviceOn: true }, 'unlocked'],
  [lock, { isDeviceOn: false }, 'locked'],
  [socket, { isDeviceOn: true }, 'on'],
])('%j with %j reads "%s"', (device, state, label) => {
  const whole = { lightness: 0, temperature: 2700, ...state };
  expect(deviceStateLabel(device, whole, true, t)).toBe(label);
});
