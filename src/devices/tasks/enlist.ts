import { runInAction } from 'mobx';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../model/Device';

/** Notes that a device is to join the group. The group's next processing tells the device. */
export function enlist(device: Device, group: Group): void {
  runInAction(() => {
    group.members.enlist(device);
    if (!group.members.groupDevices.some(({ id }) => id === device.id))
      group.members.groupDevices.push(device);
  });
}
