import isEqual from 'lodash/isEqual';
import { getInterchangeableTypes } from '@/catalogue/deviceTypes';
import type { KvoDeviceWithBackupJson, KvoNodeWithBackupJson } from '../formats/nodeBackup';

const mayComeBackAs = (type: string, other: string): boolean =>
  getInterchangeableTypes(type).some((known) => known === other);

export const isSameKind = (a: string, b: string): boolean =>
  a === b || mayComeBackAs(a, b) || mayComeBackAs(b, a);

interface PlacedDevice {
  readonly type: string;
  /** Of the box that it sits on. */
  readonly ports?: readonly number[] | null;
}

/** Whether one of the two has taken the place of the other. */
export const isSuccessor = (device: PlacedDevice, former: PlacedDevice): boolean =>
  isSameKind(former.type, device.type) && isEqual([...(former.ports ?? [])], [...(device.ports ?? [])]);

/** What a device was before: itself, or the first of its kind that sat on the same ports. */
export const findMatchingDeviceInBackup = (
  device: PlacedDevice & { readonly id?: string },
  { kvo_devices }: KvoNodeWithBackupJson,
): KvoDeviceWithBackupJson | null =>
  kvo_devices.find(({ id }) => id === device.id) ??
  kvo_devices.find((former) => isSuccessor(device, former)) ??
  null;
