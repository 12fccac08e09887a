import { vendorUtils } from '@/catalogue/vendorUtils';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';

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

export const devicesOf = ({ nodes }: Pick<NetworkDocument, 'nodes'>): HomeDevice[] =>
  nodes.flatMap(({ kvo_node, kvo_devices }) =>
    kvo_devices.map(({ id, name, type, icon, meshAddress }) => ({
      id,
      name,
      type,
      icon,
      address: meshAddress ?? 0,
      macBytes: kvo_node.macBytes,
      canSwitch: vendorUtils.getIsControllable(type),
    })),
  );
