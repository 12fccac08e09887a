import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { Env } from '@/core/environment/Env';
import type { ConnectionStore } from '@/link/connection/ConnectionStore';
import type { ScanStore } from '@/link/scan/ScanStore';
import type { ScanTarget } from '@/link/scan/ScanTarget';
import type { NodeBackup } from '@/mesh/formats/nodeBackup';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from '@/network/networks/Network';
import type { NetworkStore } from '@/network/networks/NetworkStore';

/** What the composition root hands to the provisioning store, and that to its tasks. */
export interface ProvisioningStoreContext {
  env: Env;
  connectionStore: ConnectionStore;
  networkStore: NetworkStore;
  scanStore: ScanStore;
  bleMeshService: BleMeshLibrary;
}

/** How a device is found that is to join. */
export type JoiningTarget = Extract<ScanTarget, { type: 'id' | 'node' }>;

export interface JoiningContext extends ProvisioningStoreContext {
  connectionTarget: JoiningTarget;
  /** What the device calls itself, if it has been seen already. */
  uuid?: string | null;
  /** The network's own, if the device was a member before. */
  node: MeshDbNode;
  network: Network;
}

/** The set-up of a node that has joined. */
export interface SetupContext
  extends Pick<JoiningContext, 'env' | 'connectionStore' | 'networkStore' | 'network' | 'node'> {
  /** What the node was before it was reset. */
  backup: NodeBackup;
}
