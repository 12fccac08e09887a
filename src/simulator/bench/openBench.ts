import { onTestFinished, vi } from 'vitest';
import { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { DeviceType } from '@/catalogue/vendorMap';
import { provideLinkServices, runSyncSafe } from '@/core/runtime/linvoRuntime';
import { MeshService } from '@/core/services/MeshService';
import { mmkvService } from '@/core/services/MMKVService';
import { linkServices } from '@/link/linkServices';
import type { Piece } from '../home/seedNode';
import { storeNetwork } from '../home/storeNetwork';
import { simulator } from '../simulator';
import { type CreateDevice, StandInNetwork } from './StandInNetwork';

provideLinkServices(linkServices);

interface BenchOptions {
  /** Members of the network from the start, set up as the app does it. The phone is connected to the first. */
  devices: readonly (DeviceType | Piece)[];
  /** Else devices only keep their records. */
  createDevice?: CreateDevice;
}

/**
 * A simulated home with the app's own objects above it, for one test. Each waits on fake timers, which run as soon
 * as nothing else is left to do.
 *
 *     const { nodes, hardware: [lamp] } = await openBench({ devices: ['com.orvanta.led.white'] });
 *     lamp.fail({ does: 'lose the answer', times: 1 });
 *     await nodes[0].elements[0].getModel(id).meshBindModelAsync();
 *
 * `simulator/README.md` tells what can be done to the devices.
 */
export async function openBench({ devices, createDevice }: BenchOptions) {
  vi.useFakeTimers().setTimerTickMode('nextTimerAsync');
  simulator.clear();
  simulator.log.clear();
  const document = simulator.seed(devices);
  storeNetwork(document, mmkvService.mmkv, simulator.phone.information.appVersion);

  const library = new BleMeshLibrary();
  const unicastAddress = document.kvo_network.provisionerMeshAddress;
  await library.asyncImportJson(JSON.stringify({ ...document, unicastAddress }));
  const network = new StandInNetwork(document, library, createDevice);
  const transport = runSyncSafe(MeshService);
  transport.addMessageListener(network.handleMeshMessage);
  const [first] = simulator.devices;
  if (first) await library.connectDevice(first.id);

  onTestFinished(async () => {
    transport.removeMessageListener(network.handleMeshMessage);
    await library.disconnect();
    vi.useRealTimers();
  });
  return { simulator, document, library, network, nodes: network.nodes, hardware: simulator.devices };
}
