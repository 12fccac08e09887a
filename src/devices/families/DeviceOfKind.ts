import type { DeviceKind } from '@/catalogue/DeviceKind';
import type { Device } from '../model/Device';
import type { families } from './families';

type Families = typeof families;
type OwnPart<Kind> = Kind extends keyof Families
  ? Families[Kind] extends { Own: new (device: Device) => infer Part }
    ? Part
    : null
  : null;

/** A device as the pages of its kind take it: `device.own` is what no other kind can do. */
export type DeviceOfKind<Kind extends DeviceKind> = Device & { readonly own: OwnPart<Kind> };

export const isOfKind = <Kind extends DeviceKind>(
  device: Device,
  ...kinds: readonly Kind[]
): device is DeviceOfKind<Kind> => kinds.some((kind) => kind === device.kind);
