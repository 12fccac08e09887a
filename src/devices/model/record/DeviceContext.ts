/*
 * Bundles the store and the node that a device belongs to.
 */
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { DeviceStore } from '../../store/DeviceStore';

/** Where a device lives. */
export interface DeviceContext {
  deviceStore: DeviceStore;
  node: MeshDbNode;
}
