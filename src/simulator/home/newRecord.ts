/*
 * Puts together the starting state of a device, which has no node entry until a caller gives it
 * one.
 */
import type { DeviceType } from '@/catalogue/vendorMap';
import type { ApplianceSettings } from '../devices/Appliance';
import { newMemory } from '../devices/newMemory';
import type { DeviceRecord } from './DeviceRecord';
import { meshUuid, newMacAddress } from './identity';

/** A device that nobody has ever unpacked. The others' MAC addresses are taken. */
export function newRecord(
  type: DeviceType,
  settings: Partial<ApplianceSettings>,
  others: ReadonlySet<string>,
): DeviceRecord {
  // The set is only read here, so a caller that makes several devices has to add each new address
  // itself before the next call.
  const macAddress = newMacAddress(others);
  return {
    type,
    uuid: meshUuid(type, macAddress),
    memory: newMemory(type, { macAddress, ...settings }),
    isProxy: true,
    isPowered: true,
    isInBootloader: false,
  };
}
