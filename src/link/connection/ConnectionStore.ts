import { Effect } from 'effect';
import { computed, makeObservable } from 'mobx';
import { skip } from 'rxjs';
import type { Env } from '@/core/environment/Env';
import { Logger } from '@/core/logger/Logger';
import type { BleAdapterStore } from '../phone/BleAdapterStore';
import type { Peripheral } from '../scan/Peripheral';
import type { ScanAdvertisement } from '../scan/ScanAdvertisement';
import type { ScanStore, ScanTimeoutError } from '../scan/ScanStore';
import type { ScanTarget } from '../scan/ScanTarget';
import { Connection } from './Connection';
import { type ConnectionLibrary, ConnectionManager } from './ConnectionManager';
import { type ConnectionOptions, ConnectionTask } from './ConnectionTask';
import { ProxyChoice } from './ProxyChoice';

export interface ConnectionStoreContext {
  env: Pick<Env, 'isDev'>;
  bleAdapterStore: Pick<BleAdapterStore, 'isBleAvailable'>;
  scanStore: ScanStore;
  bleMeshService: ConnectionLibrary;
}

const logger = new Logger('store:connection', { level: 'trace' });

/** Makes every connection of the app. */
export class ConnectionStore {
  readonly connectionManager: ConnectionManager;
  private readonly proxies = new ProxyChoice();

  constructor(private readonly ctx: ConnectionStoreContext) {
    this.connectionManager = new ConnectionManager(ctx.bleMeshService);
    makeObservable(this, { isBleAvailable: computed });
  }

  get isBleAvailable(): boolean {
    return this.ctx.bleAdapterStore.isBleAvailable;
  }

  /** In development the phone may still be connected from before the app was loaded anew. */
  async initStore(): Promise<void> {
    if (this.ctx.env.isDev) await this.ctx.bleMeshService.disconnect();
    logger.trace('ready');
  }

  createConnectionTaskForId(id: string, description: string): ConnectionTask {
    return this.createTaskForTarget({ type: 'id', id }, description);
  }

  createTaskForTarget(target: ScanTarget, description: string): ConnectionTask {
    const { scanStore } = this.ctx;
    const { connectionManager, proxies } = this;
    return new ConnectionTask({ scanStore, connectionManager, proxies }, target, description);
  }

  /**
   * Does something through a connection of its own, which ends with it, and after `limit` milliseconds at the latest.
   * Rejects if the target isn't reached, or is lost. The cause says why, unless somebody else needs the connection: who
   * aborts it and asks for the same one at once goes on with it.
   */
  async whileConnectedTo<Result>(
    target: ScanTarget,
    description: string,
    work: () => Promise<Result>,
    { signal, limit, ...options }: ConnectionOptions & { signal?: AbortSignal; limit?: number } = {},
  ): Promise<Result> {
    const task = this.createTaskForTarget(target, description);
    const states = task.rxState.pipe(skip(1));
    const isConnected = new Promise<void>((resolve) => {
      states.subscribe(({ type }) => type === 'connected' && resolve());
    });
    let timer: ReturnType<typeof setTimeout> | undefined;
    const end = new Promise<never>((_, reject) => {
      const give = (cause?: string) => reject(new Error('There is no connection', { cause }));
      states.subscribe((state) => state.type === 'idle' && give(task.isReplaced ? undefined : state.reason));
      signal?.addEventListener('abort', () => give());
      // Until then it has asked somebody for a connection, unless the phone makes the app wait for its search.
      if (limit !== undefined) timer = setTimeout(() => give(task.hasAsked ? 'timeout' : undefined), limit);
    });
    task.start(options);
    try {
      await Promise.race([isConnected, end]);
      return await Promise.race([work(), end]);
    } finally {
      clearTimeout(timer);
      task.cancel();
      task.dispose();
    }
  }

  /** Looks for a device that fits. The connection is still to be made. */
  connectionFor(
    fits: (advertisement: ScanAdvertisement) => boolean,
  ): Effect.Effect<Connection, ScanTimeoutError> {
    return Effect.map(this.ctx.scanStore.scanFor(fits), ({ id }) => this.createConnection(id));
  }

  /** Waits until a device offers itself to a network. */
  findNew(fits: (advertisement: ScanAdvertisement) => boolean) {
    return this.ctx.scanStore.scanFor(
      (advertisement) => advertisement.isProvisioningAdvertisement && fits(advertisement),
    );
  }

  /** Everybody whom scans have heard since the list was last begun anew. */
  get peripherals(): readonly Peripheral[] {
    return this.ctx.scanStore.scanUIController.peripherals;
  }

  createConnection(id: string): Connection {
    return new Connection(this, id);
  }

  resetScanner(): void {
    this.ctx.scanStore.scanUIController.reset();
  }

  /** Takes the id of the peripheral or of the device. */
  didResetNode(id: string): void {
    this.ctx.scanStore.scanUIController.didResetNode(id);
  }

  forceDisconnectAfterOta(): Promise<void> {
    return this.ctx.bleMeshService.disconnect();
  }
}
