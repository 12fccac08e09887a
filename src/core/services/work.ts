import { observable, runInAction } from 'mobx';
import { useEffect } from 'react';

const ongoing = observable({ all: 0, watched: 0 });

/** What needs the connection to the home, even if nobody looks at the app any more. */
export const work = {
  get isOngoing(): boolean {
    return ongoing.all > 0;
  },

  /** Somebody follows it on a page of its own, and must not be led away from there. */
  get isWatched(): boolean {
    return ongoing.watched > 0;
  },
};

function count(change: 1 | -1, isWatched: boolean): void {
  runInAction(() => {
    ongoing.all += change;
    if (isWatched) ongoing.watched += change;
  });
}

/** Keeps the app connected until the promise has settled. */
export function untilDone<Result>(promise: Promise<Result>): Promise<Result> {
  count(1, false);
  const end = () => count(-1, false);
  promise.then(end, end);
  return promise;
}

/** Keeps the app connected for as long as the calling page is open, and at work. */
export function useWork(isAtWork: boolean): void {
  useEffect(() => {
    if (!isAtWork) return;
    count(1, true);
    return () => count(-1, true);
  }, [isAtWork]);
}
