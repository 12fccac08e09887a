import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import { actuatorClasses } from '../families/actuators/actuatorClasses';
import type { DeviceClass } from '../families/DeviceClass';
import { enoceanClasses } from '../families/enocean/enoceanClasses';
import { gatewayClasses } from '../families/gateway/gatewayClasses';
import { jungClasses } from '../families/jung/jungClasses';
import { lightClasses } from '../families/lights/lightClasses';
import { remoteClasses } from '../families/remotes/remoteClasses';
import { sensorClasses } from '../families/sensors/sensorClasses';
import { switchClasses } from '../families/switches/switchClasses';
import { Device } from '../model/Device';
import type { DeviceContext } from '../model/record/DeviceContext';
import { UninitializedDevice } from '../model/UninitializedDevice';

/** The lights come last: some of them take whatever the catalogue calls a lamp. */
const deviceClasses: readonly DeviceClass[] = [
  ...actuatorClasses,
  ...switchClasses,
  ...remoteClasses,
  ...sensorClasses,
  ...jungClasses,
  ...enoceanClasses,
  ...gatewayClasses,
  ...lightClasses,
];

/** Makes the object of a device, of the class that belongs to its type. */
export function createDevice(ctx: DeviceContext, record: KvoDeviceJson): Device {
  if (ctx.node.elements.length === 0) return new UninitializedDevice(ctx, record);
  const [, Class = Device] = deviceClasses.find(([fits]) => fits(record.type)) ?? [];
  return new Class(ctx, record);
}
