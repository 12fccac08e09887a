import { observerFC } from '@/design-system';
import type { EnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import { DeviceDetailWallSwitch } from './DeviceDetailWallSwitch';
import { EnoceanTeachInRedirect } from './EnoceanTeachInRedirect';

/** A switch without a mesh radio, once a box has learnt it. */
export const DeviceDetailEnoceanSwitch = observerFC<{ device: EnoceanSwitch }>(
  'DeviceDetailEnoceanSwitch',
  ({ device }) =>
    device.own.isTeachedIn ? (
      <DeviceDetailWallSwitch device={device} />
    ) : (
      <EnoceanTeachInRedirect device={device} />
    ),
);
