import isEqual from 'lodash/isEqual';
import { vendorMap } from '@/catalogue/vendorMap';
import type { KvoDeviceWithBackupJson, KvoNodeWithBackupJson } from '../formats/nodeBackup';

const mayComeBackAs = (type: string, other: string): boolean =>
  vendorMap.get(type)?.interchangeableWith.some((known) => known === other) ?? false;

const isSameKind = (a: string, b: string): boolean => a === b || mayComeBackAs(a, b) || mayComeBackAs(b, a);

/** What a device was before: the first of its kind that sat on the same ports. */
export const findMatchingDeviceInBackup = (
  { type, ports }: { readonly type: string; readonly ports?: readonly number[] | null },
  { kvo_devices }: KvoNodeWithBackupJson,
): KvoDeviceWithBackupJson | null =>
  kvo_devices.find(
    (former) => isSameKind(former.type, type) && isEqual(former.ports ?? null, ports ? [...ports] : null),
  ) ?? null;
