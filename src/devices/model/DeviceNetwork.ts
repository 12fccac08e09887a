import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import type { ConnectionState } from '@/link/connection/ConnectionState';
import type { ScanTarget } from '@/link/scan/ScanTarget';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import type { GroupDeviceEntryJson } from '@/mesh/formats/groupRecord';
import type { NodeNetwork } from '@/mesh/nodes/NodeContext';
import type { MovingTask } from '../tasks/MovingTask';
import type { Device } from './Device';

/** A group or room, as devices see it. */
export interface DeviceGroup {
  id: string;
  name: string;
  uiNameLabel: string;
  multicastAddress: MeshAddress;
  multicastAddress2: MeshAddress;
  multicastAddress3: MeshAddress;
  multicastAddress4: MeshAddress;
  /** From 0 to 1. */
  lightness: number;
  deviceEntries: readonly GroupDeviceEntryJson[];
  groupNeedsOptimization: boolean;
  /** The devices that stand for the nodes in this room. */
  roomPrimaryDevices: readonly Device[];
  removeDeviceById(id: string): void;

  uiIsPublishingToDevice: boolean;
  setIsPublishingToDevice(isPublishing: boolean): void;

  /** The devices that `processDevice` and `startGroupProcessing` work on. */
  groupDevices: Device[];
  upsertDevice(id: string): void;
  upsertDeletingDevice(id: string): void;
  /** Comes before the two that follow, which rely on it. */
  setUIProcessDeviceList(): void;
  /** Adds or removes the device as its entry says. Rejects when the device doesn't confirm. */
  processDevice(device: Device): Promise<void>;
  startGroupProcessing(): Promise<void>;
  ctx: { groupStore: DeviceGroupStore; network: DeviceNetwork };
}

export interface DeviceGroupStore {
  groups: readonly DeviceGroup[];
  roomGroups: readonly DeviceGroup[];
  /** What a group screen works on. */
  groupSelected: DeviceGroup | null;
  setMovingTask(task: MovingTask | null): void;
}

/** What devices use of the network that they belong to. */
export interface DeviceNetwork extends NodeNetwork {
  bleMeshLibrary: BleMeshLibrary;
  isNetworkConnected: boolean;
  isNetworkConnecting: boolean;
  uiConnectionTask: { connectionState: ConnectionState } | null;
  connect(target?: ScanTarget, reason?: string): void;
  disconnect(): void;
  deviceStore: { devices: readonly Device[]; saveNodes(): Promise<unknown> };
  groupStore: DeviceGroupStore;
  shouldAllPublishStatusToGroups: boolean;
  /** The power-up setting of new devices. */
  powerManagementDefault: PowerManagementDefault;
  defaultNetworkTransmissionCount: number;
  defaultNetworkTransmissionInterval: number;
  defaultRelayCount: number;
  defaultRelayInterval: number;
  defaultTimeClientTTL: number;
  ctx: NodeNetwork['ctx'] & {
    networkStore: {
      networkActive: DeviceNetwork | null;
      addProvisioningLogPoint(text: string): void;
      connectionStore: { didResetNode(id: string): void };
    };
  };
  /** The transaction id of the next message. */
  nextTID(): number;
  /** Answers whether everything was written. */
  save(): Promise<boolean>;
  willDeleteDevice(device: Device): void;
}
