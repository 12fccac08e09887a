import { runInAction } from 'mobx';
import type { Device } from '../model/Device';
import type { DeviceGroup } from '../model/DeviceNetwork';

/** Notes that a device is to join the group. The group's next processing tells the device. */
export function enlist(device: Device, group: DeviceGroup): void {
  runInAction(() => {
    group.upsertDevice(device.id);
    if (!group.groupDevices.some(({ id }) => id === device.id)) group.groupDevices.push(device);
  });
}
