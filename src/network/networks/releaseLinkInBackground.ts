import { autorun } from 'mobx';
import type { appService } from '@/core/services/AppService';
import { work } from '@/core/services/work';
import { timeUnseen } from '@/platform/timeUnseen';
import type { NetworkStore } from './NetworkStore';

/**
 * Milliseconds. Whoever only glances at another app keeps the connection. Each return after that costs a search, of
 * which Android allows five in half a minute.
 */
const GLANCE = 8000;
/** Android may hold up an app that was left so long ago, together with the lamp that it is connected to. */
const LONGEST = 60_000;
/** In which the phone ends the connection. */
const FAREWELL = 1000;

/** A lamp takes one phone at a time. Nobody is kept out of it by an app at which nobody looks. */
export function releaseLinkInBackground(
  networkStore: Pick<NetworkStore, 'networkActive'>,
  { rxAppState }: Pick<typeof appService, 'rxAppState'>,
): void {
  const release = () => networkStore.networkActive?.link.release();
  let comeBack = () => {};

  const leave = () => {
    comeBack();
    timeUnseen.begin();
    let rest: ReturnType<typeof setTimeout>;
    const limit = setTimeout(release, LONGEST);
    const stopFollowing = autorun(() => {
      clearTimeout(rest);
      if (work.isOngoing) return;
      rest = setTimeout(() => {
        release();
        rest = setTimeout(timeUnseen.end, FAREWELL);
      }, GLANCE);
    });
    comeBack = () => {
      stopFollowing();
      clearTimeout(rest);
      clearTimeout(limit);
      timeUnseen.end();
    };
  };

  timeUnseen.onExpiry(release);
  rxAppState.subscribe((state) => {
    if (state === 'background') leave();
    if (state !== 'active') return;
    comeBack();
    networkStore.networkActive?.link.resume();
  });
}
