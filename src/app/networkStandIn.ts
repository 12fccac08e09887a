import { makeAutoObservable } from 'mobx';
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
  }

  setAppStartUrl(url: string | null): void {
    this.appStartUrl = url;
  }

  setIsLoadingAppComplete(isComplete: boolean): void {
    this.isLoadingAppComplete = isComplete;
  }
}

export const networkStore = new NetworkStandIn();
export const appStore = makeAutoObservable({
  appMode: 'project' as 'project' | 'user',
  setAppMode(mode: 'project' | 'user') {
    this.appMode = mode;
  },
});
