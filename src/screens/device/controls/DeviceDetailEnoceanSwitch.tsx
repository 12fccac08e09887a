import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { hasButtons } from '@/devices/parts/controls/ButtonControls';
import { DeviceDetailPlain } from '../DeviceDetailPlain';
import { DeviceDetailWallSwitch } from './DeviceDetailWallSwitch';
import { EnoceanTeachInRedirect } from './EnoceanTeachInRedirect';

/** A switch without a mesh radio, once a box has learnt it. */
export const DeviceDetailEnoceanSwitch = observerFC<{ device: Device }>(
  'DeviceDetailEnoceanSwitch',
  ({ device }) => {
    if (device.enoceanTeachedInList.length === 0) return <EnoceanTeachInRedirect device={device} />;
    return hasButtons(device) ? (
      <DeviceDetailWallSwitch device={device} />
    ) : (
      <DeviceDetailPlain device={device} />
    );
  },
);
