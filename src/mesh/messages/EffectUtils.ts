import { Effect, Schedule } from 'effect';

const RETRIES = 2;
const FIRST_PAUSE = 500;

export const EffectUtils = {
  ignoreErrors: <Value, Failure, Services>(
    program: Effect.Effect<Value, Failure, Services>,
  ): Effect.Effect<void, never, Services> => Effect.ignore(program),

  /** Runs the action whatever becomes of the program, whose outcome stays. */
  tapAll:
    <ActionFailure, ActionServices>(action: Effect.Effect<unknown, ActionFailure, ActionServices>) =>
    <Value, Failure, Services>(
      program: Effect.Effect<Value, Failure, Services>,
    ): Effect.Effect<Value, Failure | ActionFailure, Services | ActionServices> =>
      Effect.onExit(program, () => action),

  /** How every exchange with a device is tried again: after 500 ms, then after another second. */
  retryMessage: <Value, Failure, Services>(
    program: Effect.Effect<Value, Failure, Services>,
  ): Effect.Effect<Value, Failure, Services> =>
    Effect.retry(program, { schedule: Schedule.exponential(FIRST_PAUSE), times: RETRIES }),
};
