import { observerFC } from '@/design-system';
import type { ButtonDevice } from '@/devices/model/ButtonDevice';
import { DeviceDetailWallSwitch } from './DeviceDetailWallSwitch';
import { EnoceanTeachInRedirect } from './EnoceanTeachInRedirect';

/** A switch without a mesh radio, once a box has learnt it. */
export const DeviceDetailEnoceanSwitch = observerFC<{ device: ButtonDevice }>(
  'DeviceDetailEnoceanSwitch',
  ({ device }) =>
    device.enoceanTeachedInList.length > 0 ? (
      <DeviceDetailWallSwitch device={device} />
    ) : (
      <EnoceanTeachInRedirect device={device} />
    ),
);
