import { Effect } from 'effect';
import { CloudNotFoundError, CloudUnknownError } from './client/errors';

/** Something of the phone as a step of a program. */
export const attempt = <Value>(call: () => Value | Promise<Value>) =>
  Effect.tryPromise({ try: async () => call(), catch: (err) => new CloudUnknownError({ err }) });

export const orNotFound = <Value>(value: Value | null | undefined) =>
  value == null ? Effect.fail(new CloudNotFoundError()) : Effect.succeed(value);

/** A code counts once, and the answer to its first use may have been lost. Then the cloud tells that it is done. */
export function unlessDone<Failure, OtherFailure, Needs>(
  failure: Failure,
  inquiry: Effect.Effect<void, OtherFailure, Needs>,
  isDone: () => boolean,
) {
  const wasDone = isDone();
  return Effect.flatMap(inquiry, () => (isDone() && !wasDone ? Effect.void : Effect.fail(failure)));
}
