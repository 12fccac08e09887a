import { runInAction, when } from 'mobx';
import { onTestFinished, vi } from 'vitest';
import { headlessStores } from '@/app/headlessStores';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import type { DeviceType } from '@/catalogue/vendorMap';
import { computeEnv, type EnvOverrides } from '@/core/environment/computeEnv';
import { defaultEnv } from '@/core/environment/Env';
import { provideLinkServices, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { mmkvService } from '@/core/services/MMKVService';
import { linkServices } from '@/link/linkServices';
import type { Network } from '@/network/networks/Network';
import type { SimulatedDevice } from '../home/SimulatedDevice';
import type { Piece } from '../home/seedNode';
import { storeNetwork } from '../home/storeNetwork';
import { simulator } from '../simulator';
import { provision } from './provision';

provideLinkServices(linkServices);

interface BenchOptions {
  /** Members of the network from the start, set up as the app does it. */
  devices: readonly (DeviceType | Piece)[];
  env?: EnvOverrides;
}

/**
 * A simulated home and, above it, the app without its pages, for one test. The phone is connected to the first
 * device. Timers are fake and run as soon as nothing else is left to do, so no test waits.
 *
 *     const { deviceStore, hardware, outputs } = await openBench({ devices: ['com.orvanta.led.white'] });
 *     hardware[0].fail({ does: 'lose the answer', times: 1 });
 *     await deviceStore.realDevices[0].onEndSetLightness(0.5);
 *     expect(await outputs()).toEqual([{ isOn: true, lightness: 32768 }]);
 *
 * `hardware` are the simulated devices in the order of `nodes`. `simulator/README.md` tells what can be done to them.
 */
export async function openBench({ devices, env = {} }: BenchOptions) {
  vi.useFakeTimers().setTimerTickMode('nextTimerAsync');
  simulator.clear();
  simulator.log.clear();
  for (const permission of ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT'] as const) {
    simulator.phone.permissions.set(permission, true);
  }
  const document = simulator.seed(devices);
  storeNetwork(document, mmkvService.mmkv, simulator.phone.information.appVersion);

  onTestFinished(() => {
    stopApp();
    vi.useRealTimers();
  });
  const app = await startApp(env);
  return {
    ...app,
    simulator,
    hardware: simulator.devices,
    /** What each simulated device shows, once all messages have arrived. */
    outputs: async () => {
      await vi.advanceTimersByTimeAsync(50);
      return simulator.devices.map((device) => device.outputs[0]);
    },
    /** Stops the app wherever it is and starts it anew with what it has stored. */
    restart: () => startApp(env),
  };
}

let stopApp = () => {};

async function startApp(env: EnvOverrides) {
  stopApp();
  const stores = headlessStores(computeEnv(defaultEnv, env));
  const { networkStore, backupStore, permissionsStore, bleAdapterStore } = stores;
  for (const store of [backupStore, permissionsStore, bleAdapterStore]) await runPromiseSafe(store.init());
  await networkStore.initStore();
  const network = networkStore.networkActive;
  if (!network) throw new Error('The network could not be opened');
  stopApp = () => {
    network.dispose();
    // Its listener would still take messages for the network.
    runInAction(() => {
      networkStore.networkActive = null;
    });
  };
  const { nodes } = network.deviceStore;
  if (nodes.length > 0) await connected(network);
  return {
    stores,
    network,
    deviceStore: network.deviceStore,
    nodes,
    /** Makes a new device a member, or one that is in the home already. */
    add: async (device: DeviceType | SimulatedDevice) => {
      const node = await provision(network, typeof device === 'string' ? simulator.add(device) : device);
      network.connect();
      await connected(network);
      return node;
    },
    /** A message under the application key, to a group or an element. */
    tell: (address: MeshAddress, { opcode, payload }: AccessMessage) =>
      network.bleMeshLibrary.asyncSendAccessMessageUnacknowledged(
        address.asNumber,
        opcode.value,
        payload,
        false,
        network.applicationKey.raw,
      ),
  };
}

const connected = (network: Network): Promise<void> =>
  when(() => network.isNetworkConnected, { timeout: 60_000 });
