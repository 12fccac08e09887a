import { when } from 'mobx';
import type { appService } from '@/core/services/AppService';
import { idleService } from '@/core/services/IdleService';
import { allWorkDone } from '@/core/services/ongoingWork';
import type { NetworkStore } from './NetworkStore';

/** A lamp takes one phone at a time. Nobody is kept out of it by an app at which nobody looks. */
export function releaseLinkInBackground(
  networkStore: Pick<NetworkStore, 'networkActive'>,
  { rxAppState }: Pick<typeof appService, 'rxAppState'>,
): void {
  let latest = 'active';
  rxAppState.subscribe(async (state) => {
    latest = state;
    if (state === 'active') networkStore.networkActive?.link.resume();
    if (state !== 'background') return;
    await when(() => !idleService.isWorkUnderWay);
    await allWorkDone();
    if (latest === 'background') networkStore.networkActive?.link.release();
  });
}
