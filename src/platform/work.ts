import { observable, runInAction } from 'mobx';

const ongoing = observable.box(0);
const count = (change: 1 | -1) => runInAction(() => ongoing.set(ongoing.get() + change));

/** What needs the connection to the home, even if nobody looks at the app any more. */
export const work = {
  get isOngoing(): boolean {
    return ongoing.get() > 0;
  },
  /** Answers what ends it. */
  begin(): () => void {
    count(1);
    return () => count(-1);
  },
};
