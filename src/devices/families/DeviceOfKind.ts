import type { DeviceKind } from '@/catalogue/DeviceKind';
import type { Device } from '../model/Device';
import type { families } from './families';

type Families = typeof families;
type PartOf<Kind extends DeviceKind, Name extends 'Own' | 'Controls'> = Families[Kind] extends {
  readonly [name in Name]: new (
    device: Device,
  ) => infer Part;
}
  ? Part
  : null;

/** A device as the pages of its kind take it: `device.own` is what no other kind can do. */
export type DeviceOfKind<Kind extends DeviceKind> = Device & {
  readonly own: PartOf<Kind, 'Own'>;
  readonly controls: PartOf<Kind, 'Controls'>;
};

export const isOfKind = <Kind extends DeviceKind>(
  device: Device,
  ...kinds: readonly Kind[]
): device is DeviceOfKind<Kind> => kinds.some((kind) => kind === device.kind);
