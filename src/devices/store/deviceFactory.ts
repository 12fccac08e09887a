import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { DeviceClass } from '../families/DeviceClass';
import { jungClasses } from '../families/jung/jungClasses';
import { remoteClasses } from '../families/remotes/remoteClasses';
import { sensorClasses } from '../families/sensors/sensorClasses';
import { switchClasses } from '../families/switches/switchClasses';
import { Device } from '../model/Device';
import type { DeviceContext } from '../model/record/DeviceContext';
import { UninitializedDevice } from '../model/UninitializedDevice';

/** The kinds that have no row yet. */
const deviceClasses: readonly DeviceClass[] = [
  ...switchClasses,
  ...remoteClasses,
  ...sensorClasses,
  ...jungClasses,
];

/** Makes the object of a device, of the class that belongs to its type. */
export function createDevice(ctx: DeviceContext, record: KvoDeviceJson): Device {
  if (ctx.node.elements.length === 0) return new UninitializedDevice(ctx, record);
  const [, Class = Device] = deviceClasses.find(([fits]) => fits(record.type)) ?? [];
  return new Class(ctx, record);
}
