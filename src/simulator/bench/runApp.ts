import { runInAction, when } from 'mobx';
import { Subject, takeUntil } from 'rxjs';
import { vi } from 'vitest';
import { type Stores, stores } from '@/app/stores';
import { appBridge } from '@/bluetooth-mesh/appBridge';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import type { DeviceType } from '@/catalogue/vendorMap';
import { computeEnv, type EnvOverrides } from '@/core/environment/computeEnv';
import { defaultEnv } from '@/core/environment/Env';
import { appService } from '@/core/services/AppService';
import type { Network } from '@/network/networks/Network';
import { clearMemories, useMemoryOf } from '@/platform/keyValueStore.node';
import type { SimulatedDevice } from '../home/SimulatedDevice';
import type { Simulator } from '../home/Simulator';
import { simulator } from '../simulator';
import { provision } from './provision';

/** The phone of these modules, with the app on it. Others at home have modules of their own. */
export type App = Awaited<ReturnType<typeof startApp>>;

let end = () => {};
const { rxAppState } = appService;
const nextApp = new Subject<void>();

/** The phone ends the app. */
export const endApp = (): void => end();

/** The last message may be on its way yet, and without its timer it would hold up those of the next app for ever. */
export async function endAppAndMessages(): Promise<void> {
  endApp();
  if (vi.isFakeTimers()) await vi.advanceTimersByTimeAsync(10_000);
  // The next app would store what this one has heard as its own.
  appBridge.leaveNetwork();
}

/** The phone is as it was bought, in the hands of somebody who lets the app do what it asks for. */
export function unpackPhone(): void {
  clearMemories();
  changePhone('');
  const { phone } = simulator;
  phone.permissions.set('BLUETOOTH_SCAN', true);
  phone.permissions.set('BLUETOOTH_CONNECT', true);
  phone.bluetooth.turn(true);
}

export function changePhone(name: string): void {
  useMemoryOf(name);
  simulator.radio.changePhone();
}

/** The app trusts a proxy by its type. Where all are of a kind that only seems to be sound, it knows none that is. */
function trustNoProxy(): void {
  let known = appBridge.surroundings;
  Object.defineProperty(appBridge, 'surroundings', {
    configurable: true,
    get: () => known && { ...known, passesOnAll: () => false },
    set: (surroundings: typeof known) => {
      known = surroundings;
    },
  });
}

/** With `isSeen`, somebody looks at it from the start, as a rule before it is connected. */
export async function startApp(env: EnvOverrides, home: Simulator = simulator, isSeen = false) {
  if (home !== simulator) simulator.visit(home);
  Reflect.deleteProperty(appBridge, 'surroundings');
  if (home.proxies === 'newer') trustNoProxy();
  const { phone } = simulator;
  if (phone.appState.isUnseen) phone.appState.set('active');
  // Those that have ended would go on taking the connection from this one whenever the phone is locked.
  nextApp.next();
  appService.rxAppState = rxAppState.pipe(takeUntil(nextApp));
  // One of the app before has ended with it.
  await phone.firmware.abort();
  const app: Stores = stores(computeEnv(defaultEnv, env));
  const searchFor = app.scanStore.scanTaskForTarget.bind(app.scanStore);
  const searches = vi.spyOn(app.scanStore, 'scanTaskForTarget');
  end = () => {
    for (const { value: search } of searches.mock.results) search.dispose();
    // What it was about to do next it still does, and would look for devices on the radio of the next app.
    searches.mockImplementation((target, description) => {
      const search = searchFor(target, description);
      search.dispose();
      return search;
    });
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
    simulator.radio.disconnectAll();
  };
  await app.didStoresLoad;
  // Tests of a first start have no use for what belongs to a network.
  const network = app.networkStore.networkActive as Network;
  const deviceStore = network?.deviceStore;
  if (isSeen) network.networkTaskScheduler.resume();
  const connected = async () => {
    await when(() => network.link.isConnected, { timeout: 60_000 });
    // The network has set the clocks by then, knows what the proxy hands on, and is quiet.
    await vi.advanceTimersByTimeAsync(home.air.delay ? 1000 : 100);
  };
  const isHere = home.devices.some(
    ({ record: { node }, isFoundByPhones, antenna }) =>
      isFoundByPhones && !antenna.hasLink && node && node.networkKey === network?.networkKey,
  );
  if (isHere) await connected();
  return {
    ...app,
    phone,
    network,
    deviceStore,
    nodes: deviceStore?.nodes,
    /** Makes a new device a member, or one that is in the home already. */
    async add(device: DeviceType | SimulatedDevice) {
      const node = await provision(network, typeof device === 'string' ? home.add(device) : device);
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
