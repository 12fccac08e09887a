import type { DeviceStore } from '@/devices/store/DeviceStore';
import { hasFirmware } from '@/mesh/nodes/firmwareNeeds';

/** What works differently with the new firmware: wall switches, full boxes, furniture sensors. */
export type MigrationWarning = 'wallSwitch' | 'configuration' | 'furnitureSensor';

type KnownDevices = Pick<
  DeviceStore,
  'hasSwitchDevices' | 'reachedLimitDevices' | 'hasFurnitureSensorDevices'
>;

/** Those that concern somebody with these devices, in the order in which they are told. */
export function migrationWarnings(devices: KnownDevices | null | undefined): MigrationWarning[] {
  if (!devices || !hasFirmware()) return [];
  const conditions: readonly (readonly [MigrationWarning, boolean])[] = [
    ['wallSwitch', devices.hasSwitchDevices],
    ['configuration', devices.reachedLimitDevices.length > 0],
    ['furnitureSensor', devices.hasFurnitureSensorDevices],
  ];
  return conditions.filter(([, applies]) => applies).map(([warning]) => warning);
}
