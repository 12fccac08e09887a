import { computed, computedStruct, makeObservable, observableRef, reaction, runInAction } from 'mobx';
import { filter, firstValueFrom } from 'rxjs';
import { Logger } from '@/core/logger/Logger';
import type { ConnectionStore } from '@/link/connection/ConnectionStore';
import type { ConnectionTask } from '@/link/connection/ConnectionTask';
import type { BleAdapterStore } from '@/link/phone/BleAdapterStore';
import type { PermissionsStore } from '@/link/phone/PermissionsStore';
import type { Peripheral } from '@/link/scan/Peripheral';
import type { ScanStore } from '@/link/scan/ScanStore';
import { haveSameDigits } from '@/link/scan/ScanTarget';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import { devicesOf, type HomeDevice } from './HomeDevice';
import { HomeRemote } from './HomeRemote';

export interface DevelopmentContext {
  bleAdapterStore: Pick<BleAdapterStore, 'isBleAvailable'>;
  permissionsStore: Pick<PermissionsStore, 'isBleMeshPermissionsGranted'>;
  scanStore: ScanStore;
  networkStore: Pick<NetworkStore, 'isLoadingAppComplete' | 'networkActive'>;
  connectionStore: ConnectionStore;
}

const logger = new Logger('store:development');

const CONNECTION = { timeout: 10_000, retryCount: 1 };

/** The devices around the phone: those of the active network, which it switches, and new ones. */
export class DevelopmentStore {
  /** The device that the phone is talking to. */
  busy: HomeDevice | null = null;
  /** The device that didn't answer. */
  outOfReach: HomeDevice | null = null;
  private task: ConnectionTask | null = null;
  private remote: HomeRemote | null = null;
  private endListening = () => {};

  constructor(private readonly ctx: DevelopmentContext) {
    makeObservable<DevelopmentStore, 'task' | 'remote'>(this, {
      busy: observableRef,
      outOfReach: observableRef,
      task: observableRef,
      remote: observableRef,
      isReady: computed,
      isConnected: computed,
      // Most of what changes in a device is none of the list's business.
      devices: computedStruct,
    });
  }

  /** Whether the phone lets the app look for devices. */
  get isReady(): boolean {
    const { bleAdapterStore, permissionsStore } = this.ctx;
    return bleAdapterStore.isBleAvailable && permissionsStore.isBleMeshPermissionsGranted;
  }

  get isSearching(): boolean {
    return this.ctx.scanStore.scanStateType === 'scanning';
  }

  get isConnected(): boolean {
    return this.task?.connectionState.type === 'connected';
  }

  /** The device through which the phone reaches the others. */
  isConnectedTo({ macBytes }: HomeDevice): boolean {
    const state = this.task?.connectionState;
    return state?.type === 'connected' && state.peripheral.macBytes === macBytes;
  }

  get devices(): HomeDevice[] {
    return devicesOf(this.ctx.networkStore.networkActive?.deviceStore.nodes ?? []);
  }

  get newDevices(): Peripheral[] {
    return this.ctx.scanStore.scanUIController.dataList;
  }

  /** How the latest scan saw the device; nothing when it didn't, or when the device has gone since. */
  signalOf(device: HomeDevice): Peripheral | undefined {
    if (!this.isReady || (this.outOfReach && haveSameDigits(device, this.outOfReach))) return undefined;
    const { peripherals } = this.ctx.scanStore.scanUIController;
    return peripherals.find((peripheral) => haveSameDigits(peripheral, device));
  }

  /** Nothing until the device has reported it. */
  isOn({ address }: HomeDevice): boolean | undefined {
    return this.remote?.reported.get(address);
  }

  /** Searches whenever the phone allows it. Answers the function that ends that. */
  start(): () => void {
    const { networkStore } = this.ctx;
    const endSearches = reaction(
      () => this.isReady && networkStore.isLoadingAppComplete,
      (isReady) => {
        if (!isReady) return;
        // The phone has one connection, and here it goes where the user says.
        networkStore.networkActive?.link.disconnect();
        this.search();
      },
      { fireImmediately: true },
    );
    return () => {
      endSearches();
      this.ctx.scanStore.stopScan();
      this.task?.cancel();
      this.task?.dispose();
      this.endListening();
    };
  }

  search = (): void => this.ctx.scanStore.startScan();

  /** Makes the device the phone's way into the network. */
  connect = (device: HomeDevice): Promise<void> => this.attempt(device, () => this.reach(device));

  switch = (device: HomeDevice, isOn: boolean): Promise<void> =>
    this.attempt(device, async () => {
      if (!this.isConnected) await this.reach(device);
      await this.remote?.switch(device.address, isOn);
    });

  private async attempt(device: HomeDevice, action: () => Promise<void>): Promise<void> {
    if (this.busy) return;
    this.show({ busy: device, outOfReach: null });
    try {
      await action();
      this.show({ busy: null });
    } catch (error) {
      logger.warn('a device is out of reach', error);
      this.show({ busy: null, outOfReach: device });
    }
  }

  private show(state: Partial<Pick<this, 'busy' | 'outOfReach'>>): void {
    runInAction(() => Object.assign(this, state));
  }

  private async reach(device: HomeDevice): Promise<void> {
    const signal = this.signalOf(device);
    if (!signal) throw new Error('No scan has found the device');
    const remote = this.takePart();
    this.task?.dispose();
    const task = this.ctx.connectionStore.createConnectionTaskForId(signal.id, 'development page');
    runInAction(() => {
      this.task = task;
    });
    const isSettled = () => this.isConnected || task.problem !== undefined;
    const settled = firstValueFrom(task.rxState.pipe(filter(isSettled)));
    task.start(CONNECTION);
    await settled;
    if (task.problem) throw new Error(`The connection failed: ${task.problem}`);
    await remote.ask();
  }

  private takePart(): HomeRemote {
    const network = this.ctx.networkStore.networkActive?.asKvoJson;
    if (!network) throw new Error('There is no network');
    if (this.remote) return this.remote;
    const remote = new HomeRemote(network);
    this.endListening = remote.listen();
    runInAction(() => {
      this.remote = remote;
    });
    return remote;
  }
}
