import { observable, runInAction } from 'mobx';
import { useEffect } from 'react';
import { keepAwake } from '@/platform/keepAwake';
import { Logger } from '../logger/Logger';

const TAG = 'de.orvanta.app.linvo.mesh';
const logger = new Logger('srv:idle');

const users = observable.box(0);

/** The screen may go dark again when the last of those who kept it on has finished. */
async function setIdleTimerDisabled(isDisabled: boolean): Promise<void> {
  runInAction(() => users.set(Math.max(0, users.get() + (isDisabled ? 1 : -1))));
  if (isDisabled) await keepAwake.activate(TAG);
  else if (users.get() === 0) await keepAwake.deactivate(TAG);
}

export const idleService = {
  /** Somebody is on a page that follows work, or says how it has ended. */
  get isIdleTimerDisabled(): boolean {
    return users.get() > 0;
  },

  /** Doesn't wait: browsers refuse it to a hidden page, and nothing depends on it. */
  setIdleTimerDisabled(isDisabled: boolean): void {
    logger.trace(`set keep awake: ${isDisabled}`);
    setIdleTimerDisabled(isDisabled).catch(() => {});
  },
};

/** Keeps the phone's screen on for as long as the calling page is open. */
export function useDisableTimerForScreen(): void {
  useEffect(() => {
    idleService.setIdleTimerDisabled(true);
    return () => idleService.setIdleTimerDisabled(false);
  }, []);
}
