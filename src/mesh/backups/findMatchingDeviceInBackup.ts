import isEqual from 'lodash/isEqual';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { KvoDeviceWithBackupJson, KvoNodeWithBackupJson } from '../formats/nodeBackup';

/** A device may come back as the other one. */
const interchangeable: readonly (readonly [DeviceType, DeviceType])[] = [
  ['com.orvanta.led.multiwhite.2wire.mw.spot', 'com.orvanta.led.multiwhite.2wire.mw.stripe'],
  ['com.orvanta.dimmer', 'com.orvanta.switch'],
  ['com.orvanta.dimmer', 'com.orvanta.motion'],
];

const isSameKind = (a: string, b: string): boolean =>
  a === b || interchangeable.some((pair) => isEqual(pair, [a, b]) || isEqual(pair, [b, a]));

/** What a device was before: the first of its kind that sat on the same ports. */
export const findMatchingDeviceInBackup = (
  { type, ports }: { readonly type: string; readonly ports?: readonly number[] | null },
  { kvo_devices }: KvoNodeWithBackupJson,
): KvoDeviceWithBackupJson | null =>
  kvo_devices.find(
    (former) => isSameKind(former.type, type) && isEqual(former.ports ?? null, ports ? [...ports] : null),
  ) ?? null;
