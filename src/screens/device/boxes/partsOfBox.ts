import { isEnoceanSwitchType, mayBeActuator } from '@/catalogue/deviceTypes';
import type { Device } from '@/devices/model/Device';

type Part = Pick<Device, 'type' | 'isSensor'> & { deviceMeshAddress: { asNumber: number } };

/** What the page of a box lists: its sensor, what is plugged in, in the order of the ports, and the switches it hears. */
export function partsOfBox<P extends Part>(
  parts: readonly P[],
): { sensor?: P; actuators: P[]; switches: P[] } {
  return {
    switches: parts.filter(({ type }) => isEnoceanSwitchType(type)),
    sensor: parts.find((part) => part.isSensor && !isEnoceanSwitchType(part.type)),
    actuators: parts
      .filter((part) => mayBeActuator(part.type))
      .sort((one, other) => one.deviceMeshAddress.asNumber - other.deviceMeshAddress.asNumber),
  };
}
