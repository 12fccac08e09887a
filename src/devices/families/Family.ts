import type { Group } from '@/network/groups/Group';
import type { Device } from '../model/Device';
import type { DeviceControls } from '../parts/controls/DeviceControls';
import type { PartPlan } from '../parts/DeviceBox';
import type { DevicePart } from '../parts/DevicePart';
import type { DeviceOutput } from '../parts/output/DeviceOutput';
import type { GroupSubscription } from '../parts/place/groupSubscriptions';

type PartClass<Part> = new (device: Device) => Part;

/** How the devices of a kind differ from others. What a family doesn't say is as for every device. */
export interface Family {
  /** How many elements, one after the other, belong to the device. */
  elementCount: (device: Device) => number;
  /**
   * Has the models of the device take the application key; those that have it already only with `force`. The
   * protocol of `Controls` does that itself.
   */
  bind?: (device: Device, force: boolean) => Promise<void>;
  /** People can have the device on their dashboard. */
  canBeFavorited?: boolean;
  /** Can follow schedules, if it has the model for that. */
  hasSchedules?: boolean;
  /** Runs for a moment after it was switched on. */
  stopsByItself?: boolean;
  /** Sleeps until somebody presses a button or the app wakes it. */
  hasBattery?: boolean;
  Output?: PartClass<DeviceOutput>;
  /** The value as a scene stores it. */
  sceneValue?: (value: readonly number[]) => readonly number[];
  /** Instead of what the catalogue says of the type. */
  subscriptions?: (device: Device, group: Group) => GroupSubscription[];
  /** From the node's first element to that of the device's first part. */
  partsStartAt?: number;
  /** Finds out which devices the node consists of besides, instead of what is on its ports. */
  planParts?: (device: Device) => Promise<readonly PartPlan[]>;
  /** Leaves its node without a reset of that. Other parts go with their node alone. */
  leaveNode?: (device: Device) => Promise<void>;
  readVersion?: (device: Device) => Promise<void>;
  readBootloaderVersion?: (device: Device) => Promise<void>;
  /** The versions have been read. */
  noteVersions?: (device: Device) => void;
  /** How its buttons, channels or inputs are told what to do. */
  Controls?: PartClass<DeviceControls>;
  /** What no other kind can do. */
  Own?: PartClass<DevicePart>;
}
