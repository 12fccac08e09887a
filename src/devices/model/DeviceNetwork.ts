import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import type { NodeNetwork } from '@/mesh/nodes/NodeContext';
import type { DeviceBase } from './DeviceBase';

/** A group or room, as devices see it. */
export interface DeviceGroup {
  id: string;
  name: string;
  uiNameLabel: string;
  multicastAddress: MeshAddress;
  multicastAddress2: MeshAddress;
  multicastAddress3: MeshAddress;
  multicastAddress4: MeshAddress;
  deviceEntries: readonly { deviceId: string }[];
  groupNeedsOptimization: boolean;
  removeDeviceById(id: string): void;
}

/** What devices use of the network that they belong to. */
export interface DeviceNetwork extends NodeNetwork {
  bleMeshLibrary: BleMeshLibrary;
  isNetworkConnected: boolean;
  groupStore: { groups: readonly DeviceGroup[]; roomGroups: readonly DeviceGroup[] };
  /** The power-up setting of new devices. */
  powerManagementDefault: PowerManagementDefault;
  defaultNetworkTransmissionCount: number;
  defaultNetworkTransmissionInterval: number;
  defaultRelayCount: number;
  defaultRelayInterval: number;
  defaultTimeClientTTL: number;
  ctx: NodeNetwork['ctx'] & {
    networkStore: {
      addProvisioningLogPoint(text: string): void;
      connectionStore: { didResetNode(id: string): void };
    };
  };
  /** The transaction id of the next message. */
  nextTID(): number;
  /** Answers whether everything was written. */
  save(): Promise<boolean>;
  willDeleteDevice(device: DeviceBase): void;
}
