import { makeAutoObservable } from 'mobx';
import { NETWORK_LIST_KEY } from '@/mesh/formats/storageKeys';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { links } from '@/platform/links';

type ImportStatus = { type: 'idle' | 'loading' | 'success' | 'error' };

/** A network as far as the frame of the app asks it. */
interface ActiveNetwork {
  isNetworkConnected: boolean;
  isDemoModus: boolean;
  isMigrationRequired: boolean;
  networkTaskScheduler: { resume(): void; pause(): void };
}

/** Answers for the store of networks until that is there. */
class NetworkStandIn {
  isLoadingAppComplete = false;
  isFirstStart = false;
  appStartUrl: string | null = null;
  importStatus: ImportStatus = { type: 'idle' };
  networkActive: ActiveNetwork | null = null;
  readonly adminStore = { isAdminUser: true };

  constructor() {
    makeAutoObservable(this);
  }

  get hasActiveNetwork(): boolean {
    return this.networkActive !== null;
  }

  async init(): Promise<void> {
    this.setAppStartUrl(await links.launchLink());
    this.readList(openKeyValueStore('kvo-mesh-db').getString(NETWORK_LIST_KEY));
  }

  private readList(list: string | undefined): void {
    this.isFirstStart = list === undefined;
    if (!list || JSON.parse(list).active === null) return;
    this.networkActive = {
      isNetworkConnected: false,
      isDemoModus: false,
      isMigrationRequired: false,
      networkTaskScheduler: { resume() {}, pause() {} },
    };
  }

  setAppStartUrl(url: string | null): void {
    this.appStartUrl = url;
  }

  setIsLoadingAppComplete(isComplete: boolean): void {
    this.isLoadingAppComplete = isComplete;
  }
}

export const networkStore = new NetworkStandIn();
