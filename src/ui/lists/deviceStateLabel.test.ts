/*
 * Checks the state texts against the real translations, for lights with and without colour
 * temperature, a lock and a socket.
 */
import { expect, test } from 'vitest';
import translationsReady from '@/core/translation/translations';
import { deviceStateLabel } from './deviceStateLabel';

const t = await translationsReady;
const spot = { type: 'com.orvanta.led.white', isLightness: true, isCtl: false };
const tunable = { ...spot, isCtl: true };
const lock = { type: 'com.orvanta.pushlock', isLightness: false, isCtl: false };
const socket = { type: 'de.ledvance.socket', isLightness: false, isCtl: false };

// The first two cases lie on either side of half a percent: 327 / 65535 is 0.499 % and 328 / 65535
// is 0.5005 %.
test.each([
  [spot, { isDeviceOn: true, lightness: 327 }, 'On • 0%'],
  [spot, { isDeviceOn: true, lightness: 328 }, 'On • 1%'],
  [spot, { isDeviceOn: false, lightness: 65535 }, 'Off'],
  [tunable, { isDeviceOn: true, lightness: 65535, temperature: 2750 }, 'On • 100% • 2750 K'],
  [tunable, { isDeviceOn: true, lightness: 32768, temperature: 3000 }, 'On • 50% • 3000 K'],
  [lock, { isDeviceOn: true }, 'Unlocked'],
  [lock, { isDeviceOn: false }, 'Locked'],
  [socket, { isDeviceOn: true }, 'On'],
])('%j with %j reads "%s"', (device, state, label) => {
  // Fills in what a case leaves out; the case's own values come last and win.
  const whole = { lightness: 0, temperature: 2700, ...state };
  expect(deviceStateLabel(device, whole, true, t)).toBe(label);
});
