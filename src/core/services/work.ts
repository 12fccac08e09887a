import { observable, runInAction } from 'mobx';
import { useEffect } from 'react';

const ongoing = observable.box(0);
const count = (change: 1 | -1) => runInAction(() => ongoing.set(ongoing.get() + change));

/** What needs the connection to the home, even if nobody looks at the app any more. */
export const work = {
  get isOngoing(): boolean {
    return ongoing.get() > 0;
  },
};

/** Keeps the app connected until the promise has settled. */
export function untilDone<Result>(promise: Promise<Result>): Promise<Result> {
  count(1);
  const end = () => count(-1);
  promise.then(end, end);
  return promise;
}

/** Keeps the app connected for as long as the calling page is open, and at work. */
export function useWork(isAtWork: boolean): void {
  useEffect(() => {
    if (!isAtWork) return;
    count(1);
    return () => count(-1);
  }, [isAtWork]);
}
