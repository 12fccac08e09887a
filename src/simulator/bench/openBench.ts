import { runInAction, when } from 'mobx';
import { onTestFinished, vi } from 'vitest';
import { type Stores, stores } from '@/app/stores';
import { appBridge } from '@/bluetooth-mesh/appBridge';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import type { DeviceType } from '@/catalogue/vendorMap';
import { computeEnv, type EnvOverrides } from '@/core/environment/computeEnv';
import { defaultEnv } from '@/core/environment/Env';
import { mmkvService } from '@/core/services/MMKVService';
import type { Network } from '@/network/networks/Network';
import { clearMemories, useMemoryOf } from '@/platform/keyValueStore.node';
import type { SimulatedDevice } from '../home/SimulatedDevice';
import type { Piece } from '../home/seedNode';
import { storeNetwork } from '../home/storeNetwork';
import { simulator } from '../simulator';
import { provision } from './provision';

export interface BenchOptions {
  /** Members of the app's one network, as it has set them up. Without a list, the app starts for the first time. */
  devices?: readonly (DeviceType | Piece)[];
  env?: EnvOverrides;
}

let endApp = () => {};

/** The last message may be on its way yet, and without its timer it would hold up those of the next app for ever. */
async function endAppAndMessages() {
  endApp();
  if (vi.isFakeTimers()) await vi.advanceTimersByTimeAsync(10_000);
  // The next app would store what this one has heard as its own.
  appBridge.leaveNetwork();
}

/**
 * A simulated home and, above it, the whole app but its pages, for one test: every store as the composition root
 * makes it, and the active network, connected. Timers are fake and run as soon as nothing else is left to do.
 *
 *     const { deviceStore, hardware, outputs } = await openBench({ devices: ['com.orvanta.led.white'] });
 *     hardware[0].fail({ does: 'lose the answer', times: 1 });
 *     await deviceStore.realDevices[0].onEndSetLightness(0.5);
 *     expect(await outputs()).toEqual([{ isOn: true, lightness: 32768 }]);
 *
 * `hardware` are the simulated devices in the order of `nodes`. `simulator/README.md` tells what can be done to them.
 */
export async function openBench({ devices, env = {} }: BenchOptions = {}) {
  await endAppAndMessages();
  // Dates of the home before know its clock, and would keep whatever its timers were to act on.
  vi.clearAllTimers();
  clearMemories();
  changePhone('');
  vi.useFakeTimers({ now: Date.parse('2026-03-02T12:00:00Z') }).setTimerTickMode('nextTimerAsync');
  const { phone } = simulator;
  phone.permissions.set('BLUETOOTH_SCAN', true);
  phone.permissions.set('BLUETOOTH_CONNECT', true);
  phone.bluetooth.turn(true);
  simulator.clear();
  // The test before may have moved the home ahead, and took along the alarm for what it still waits for.
  simulator.clock.advance(-simulator.clock.lead);
  simulator.log.clear();
  const document = devices && simulator.seed(devices);
  if (document) storeNetwork(document, mmkvService.mmkv, phone.information.appVersion);
  onTestFinished(async () => {
    await endAppAndMessages();
    vi.useRealTimers();
  });

  return {
    ...(await startApp(env)),
    simulator,
    document,
    hardware: simulator.devices,
    /** What each simulated device shows, once all messages have arrived. */
    async outputs() {
      await vi.advanceTimersByTimeAsync(50);
      return simulator.devices.map((device) => device.outputs[0]);
    },
    /** The phone ends the app. */
    end: () => endApp(),
    /**
     * The phone ends the app, and its user opens it again, after a pause in milliseconds. Without it, the first
     * message may by chance look like a repetition of the last one before.
     */
    async restart(pause = 6000) {
      endApp();
      simulator.clock.advance(pause);
      return startApp(env);
    },
    /**
     * Somebody opens the app on another phone in the home, which knows nothing at first. Files can be read on all
     * phones. The one before is put down.
     */
    async takePhone(name: string) {
      await endAppAndMessages();
      changePhone(name);
      return startApp(env);
    },
  };
}

function changePhone(name: string): void {
  useMemoryOf(name);
  simulator.radio.changePhone();
}

async function startApp(env: EnvOverrides) {
  // One of the app before has ended with it.
  await simulator.phone.firmware.abort();
  const app: Stores = stores(computeEnv(defaultEnv, env));
  const searches = vi.spyOn(app.scanStore, 'scanTaskForTarget');
  endApp = () => {
    for (const { value: search } of searches.mock.results) search.dispose();
    const { provisionStore } = app;
    const { autoConfigAndBindingTask, autoProvisioningAndBindingTask } = provisionStore;
    provisionStore.onStopScan();
    autoProvisioningAndBindingTask?.cancel();
    app.otaStore.autoOtaManager.setInSeries(false);
    app.otaStore.autoOtaTask?.otaPrepareTask?.dispose();
    app.otaStore.autoOtaTask?.autoProvisioningAndBindingTask?.cancel();
    autoConfigAndBindingTask?.configurationTask?.cancel();
    autoConfigAndBindingTask?.autoProvisioningAndBindingTask?.cancel();
    app.networkStore.networkActive?.dispose();
    // On a phone the app would be gone. Here its stores go on hearing the radio, and would keep their network.
    runInAction(() => {
      app.networkStore.networkActive = null;
    });
    simulator.disconnectPhones();
  };
  await app.didStoresLoad;
  // Tests of a first start have no use for what belongs to a network.
  const network = app.networkStore.networkActive as Network;
  const deviceStore = network?.deviceStore;
  const connected = async () => {
    await when(() => network.link.isConnected, { timeout: 60_000 });
    // The network has set the clocks by then, and is quiet.
    await vi.advanceTimersByTimeAsync(100);
  };
  const isHere = simulator.devices.some(
    ({ record: { node }, isFoundByPhones }) =>
      isFoundByPhones && node && node.networkKey === network?.networkKey,
  );
  if (isHere) await connected();
  return {
    ...app,
    network,
    deviceStore,
    nodes: deviceStore?.nodes,
    /** Makes a new device a member, or one that is in the home already. */
    async add(device: DeviceType | SimulatedDevice) {
      const node = await provision(network, typeof device === 'string' ? simulator.add(device) : device);
      network.link.connect();
      await connected();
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
