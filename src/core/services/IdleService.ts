import { Context, Data, Effect, Layer } from 'effect';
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

export class IdleError extends Data.TaggedError('IdleError')<{ cause: unknown }> {}

/** Keeps the screen on during long work. */
export class IdleService extends Context.Service<
  IdleService,
  { setIdleTimerDisabled(isDisabled: boolean): Effect.Effect<void, IdleError> }
>()('IdleService') {
  static readonly Live = Layer.succeed(IdleService, {
    setIdleTimerDisabled: (isDisabled) =>
      Effect.tryPromise({
        try: () => setIdleTimerDisabled(isDisabled),
        catch: (cause) => new IdleError({ cause }),
      }),
  });
  static readonly Mock = Layer.succeed(IdleService, { setIdleTimerDisabled: () => Effect.void });
}

export const idleService = {
  /** Whether work is under way that needs the phone until it has ended. */
  get isWorkUnderWay(): boolean {
    return users.get() > 0;
  },

  /** Doesn't wait: browsers refuse it to a hidden page, and nothing depends on it. */
  setIdleTimerDisabled(isDisabled: boolean): void {
    logger.trace(`set keep awake: ${isDisabled}`);
    setIdleTimerDisabled(isDisabled).catch(() => {});
  },
};

/** Keeps the phone's screen on for as long as the calling screen is open. */
export function useDisableTimerForScreen(): void {
  useEffect(() => {
    idleService.setIdleTimerDisabled(true);
    return () => idleService.setIdleTimerDisabled(false);
  }, []);
}
