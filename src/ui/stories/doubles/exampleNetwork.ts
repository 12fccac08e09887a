import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import type { DeviceType } from '@/catalogue/vendorMap';
import { v4 } from '@/core/stdlib/uuid';
import { emptyDevice } from '@/devices/model/record/emptyDevice';
import { encodeAddress } from '@/mesh/formats/addressText';
import { KeyIndexJson } from '@/mesh/formats/configValues';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { emptyNode } from '@/mesh/nodes/emptyNode';
import { emptyNetwork } from '@/network/networks/emptyNetwork';

export interface ExampleDevice {
  type: DeviceType;
  name: string;
}

/** More than any device has. */
const ELEMENTS = 16;
const index = KeyIndexJson.make(0);

function exampleNode({ type, name }: ExampleDevice, position: number, newKey: () => string) {
  const node = emptyNode(v4(), type, '000000000000', 'ABCDEF', '10');
  const meshAddress = 1 + position * ELEMENTS;
  const icon = deviceFormatter.getIconForType(type);
  return {
    ...node,
    configComplete: true,
    unicastAddress: encodeAddress(meshAddress),
    deviceKey: newKey(),
    appKeys: [{ index, updated: false }],
    kvo_node: { ...node.kvo_node, firmwareVersion: '5.1.0', bootloaderVersion: '4.2.4' },
    kvo_devices: [{ ...emptyDevice, id: node.UUID, type, icon, name, meshAddress }],
  };
}

/** A demo network whose devices are set up but for their models, and have old firmware. */
export const exampleNetwork = (devices: readonly ExampleDevice[], newKey: () => string): NetworkDocument => ({
  ...emptyNetwork,
  meshUUID: v4(),
  meshName: 'Demo',
  netKeys: [{ index, key: newKey(), minSecurity: 'secure', name: 'Net Key', phase: 0 }],
  appKeys: [{ index, boundNetKey: index, key: newKey(), name: 'App Key' }],
  kvo_network: { ...emptyNetwork.kvo_network, presharedKey: newKey(), demoMode: true },
  nodes: devices.map((device, position) => exampleNode(device, position, newKey)),
});
