import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from '@/network/networks/Network';
import { macBytesOf, withHyphens } from '../home/identity';
import { joinNetwork } from '../home/joinNetwork';
import type { SimulatedDevice } from '../home/SimulatedDevice';

/** Makes a new device a member and gives it its first set-up, with the app's own objects. */
export async function provision(network: Network, device: SimulatedDevice): Promise<MeshDbNode> {
  const { deviceStore, bleMeshLibrary } = network;
  const { id, type, record } = device;
  const node = deviceStore.admission.nodeFromPeripheral({
    id,
    type,
    meshUUID: withHyphens(record.uuid),
    macBytes: macBytesOf(type, record.memory.settings.macAddress),
    hardwareVersion: null,
  });
  // There is one connection, and the device needs it.
  network.link.disconnect();
  const { source, deviceKey } = await joinNetwork(bleMeshLibrary, device, network.networkKey);
  node.setMeshAddress(source);
  node.setDeviceKey(deviceKey);
  await deviceStore.admission.updateOrCreateNode(node);
  bleMeshLibrary.settlePerhapsJoined(source, true);
  await runPromiseSafe(node.initializeNode());
  await node.bindDeviceNordic();
  await bleMeshLibrary.disconnect();
  return node;
}
