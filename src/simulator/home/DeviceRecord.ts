import type { MeshNodeState } from '@/bluetooth-mesh/stack/MeshNode';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { ApplianceMemory } from '../devices/Appliance';

/** What outlives a reload of the page. */
export interface DeviceRecord {
  type: DeviceType;
  /** What people at home call it, whatever the app knows. */
  label?: string;
  /** 32 hexadecimal digits. */
  uuid: string;
  memory: ApplianceMemory;
  /** Nothing while the device is in no network. */
  node?: MeshNodeState;
  isProxy: boolean;
  isPowered: boolean;
  isInBootloader: boolean;
  /** When a device with a battery falls asleep. */
  wakefulness?: { end: number };
}
