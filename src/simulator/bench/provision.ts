import { filter, firstValueFrom, merge } from 'rxjs';
import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from '@/network/networks/Network';
import type { SimulatedDevice } from '../home/SimulatedDevice';

/** Makes a new device a member and gives it its first set-up, with the app's own objects. */
export async function provision(network: Network, device: SimulatedDevice): Promise<MeshDbNode> {
  const { deviceStore, bleMeshLibrary } = network;
  const { id, type, record } = device;
  const node = deviceStore.nodeFromPeripheral({
    id,
    type,
    meshUUID: withHyphens(record.uuid),
    macBytes: record.memory.settings.macAddress,
    hardwareVersion: null,
  });
  device.wake();
  network.disconnect();
  await bleMeshLibrary.connectDevice(id);
  const identified = eventOf(bleMeshLibrary, 'PROVISIONING_CAPABILITIES');
  bleMeshLibrary.identifyNode(network.networkKey, 5, record.uuid);
  await identified;
  const joined = eventOf(bleMeshLibrary, 'PROVISIONING_COMPLETE');
  bleMeshLibrary.startProvisioningWithNoOOB();
  const { data } = (await joined) as { data: { source: number; deviceKey: string } };
  await bleMeshLibrary.disconnect();

  node.setIsProvisioned(true);
  node.setMeshAddress(data.source);
  node.setDeviceKey(data.deviceKey);
  await deviceStore.updateOrCreateNode(node);
  await bleMeshLibrary.connectDevice(id);
  await runPromiseSafe(node.initializeNode());
  await node.bindDeviceNordic();
  return node;
}

/** Rejects with the event that ends the attempt. */
async function eventOf(library: BleMeshLibrary, type: string) {
  const ends = ['PROVISIONING_FAILED', 'onDeviceDisconnected'];
  const events = merge(library.rxProvisioningEventsShared, library.rxConnectionEventsShared);
  const event = await firstValueFrom(events.pipe(filter((each) => [type, ...ends].includes(each.type))));
  if (event.type !== type) throw event;
  return event;
}

const withHyphens = (uuid: string): string => uuid.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
