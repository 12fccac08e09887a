/*
 * Pins down the 13 bytes that each element of a button gets, for single gestures, for the same
 * gestures after a first tap, and for a button that recalls a scene.
 */
import { expect, test } from 'vitest';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import type { HoldAction, TapAction } from '@/mesh/formats/moduleTarget';
import { getSwitchConfigBufferForBehaviour, getSwitchConfigBufferForSceneBehaviour } from './switchRecord';

/**
 * The groups are press action, value and hold action; mode; speed; hold value; lower and upper end
 * of the range. Numbers have their low byte first: speed 7281 is 0x1c71, hence `711c`.
 */
const NOTHING = '00000000 00 711c 0000 0000 ffff';

// The value 1000 is 0x03e8 and shows up as `e803`, while scene number 7 leaves the value bytes at
// zero.
test.each<[TapAction, HoldAction['type'], string]>([
  [{ type: 'on' }, 'brightnessUp', '01000001 00 711c 0000 0000 ffff'],
  [{ type: 'off' }, 'temperatureDown', '02000002 00 711c 0000 0000 ffff'],
  [{ type: 'toggle' }, 'colorRightLeft', '03000004 00 711c 0000 0000 ffff'],
  [{ type: 'presetScene', sceneNumber: 7 }, 'on', '04000005 00 711c 0000 0000 ffff'],
  [{ type: 'value', value: 1000 }, 'brightnessDown', '05e80302 00 711c 0000 0000 ffff'],
  [{ type: 'none' }, 'off', '00000006 00 711c 0000 0000 ffff'],
])('a button with %j and %s tells its device %s', (tap, type, record) => {
  const none = { type: 'none' } as const;
  const hold = { type } as HoldAction;
  const alone = getSwitchConfigBufferForBehaviour({ tap, hold, tapTap: none, tapHold: none });
  // The same gestures after a first tap belong to the second element, so both records must come
  // out unchanged but in opposite order.
  const after = getSwitchConfigBufferForBehaviour({ tap: none, hold: none, tapTap: tap, tapHold: hold });
  const bytes = [record, NOTHING].map((text) => text.replaceAll(' ', ''));
  expect(alone.map((part) => toHex(part).toLowerCase())).toEqual(bytes);
  expect(after).toEqual(alone.toReversed());
});

test('a button that recalls a scene does nothing else', () => {
  const records = getSwitchConfigBufferForSceneBehaviour().map((part) => toHex(part).toLowerCase());
  expect(records).toEqual(['04000000', '00000000'].map((start) => `${start}00711c00000000ffff`));
});
