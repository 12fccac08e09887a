import { getIsControllable } from '@/catalogue/deviceTypes';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';

/** A device of the network, as this page needs it. */
export interface HomeDevice {
  id: string;
  name: string;
  type: string;
  icon: string;
  /** Of the element that switches it. */
  address: number;
  /** By which a scan knows the node that carries it. */
  macBytes: string | null;
  canSwitch: boolean;
}

export const devicesOf = (nodes: readonly MeshDbNode[]): HomeDevice[] =>
  nodes.flatMap((node) =>
    node.devices.map(({ id, name, type, icon, deviceMeshAddress }) => ({
      id,
      name,
      type,
      icon: icon.source,
      address: deviceMeshAddress.asNumber,
      macBytes: node.macBytes,
      canSwitch: getIsControllable(type),
    })),
  );
