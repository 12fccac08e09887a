import { reaction } from 'mobx';
import type { appService } from '@/core/services/AppService';
import { timeUnseen } from '@/platform/timeUnseen';
import { work } from '@/platform/work';
import type { NetworkStore } from '../networks/NetworkStore';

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
  networkStore: Pick<NetworkStore, 'networkActive' | 'connectionStore'>,
  { rxAppState }: Pick<typeof appService, 'rxAppState'>,
): void {
  const { connectionManager } = networkStore.connectionStore;
  let comeBack = () => {};

  const leave = () => {
    comeBack();
    timeUnseen.begin();
    let stopWaiting = () => {};
    let stopReleasing = () => {};
    const release = () => {
      stopReleasing();
      // A network that is opened meanwhile waits, too.
      stopReleasing = reaction(
        () => networkStore.networkActive,
        (network) => network?.link.release(),
        { fireImmediately: true },
      );
      // Who sets up a device leaves the connection to it open, however that has ended.
      const isLeft = !work.isOngoing && !connectionManager.isDisconnecting;
      if (isLeft) void connectionManager.disconnectAsync();
    };
    const stopLimit = timeUnseen.after(LONGEST, release);
    const stopListening = timeUnseen.onExpiry(release);
    const follow = (isAtWork: boolean) => {
      stopWaiting();
      if (isAtWork) return;
      // In the dark it hears nothing and would take that for silence, or connect much later to a lamp that it does hear.
      networkStore.networkActive?.deviceStore.returning.rollCall.stop();
      stopWaiting = timeUnseen.after(GLANCE, () => {
        release();
        stopWaiting = timeUnseen.after(FAREWELL, timeUnseen.end);
      });
    };
    const stopFollowing = reaction(() => work.isOngoing, follow, { fireImmediately: true });
    comeBack = () => {
      stopFollowing();
      stopListening();
      stopReleasing();
      stopWaiting();
      stopLimit();
      timeUnseen.end();
    };
  };

  rxAppState.subscribe((state) => {
    if (state === 'background') leave();
    if (state !== 'active') return;
    comeBack();
    networkStore.networkActive?.link.resume();
  });
}
