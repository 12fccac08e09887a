import { Effect } from 'effect';
import { CloudNotFoundError, CloudUnknownError } from './client/errors';

/** Something of the phone as a step of a program. */
export const attempt = <Value>(call: () => Value | Promise<Value>) =>
  Effect.tryPromise({ try: async () => call(), catch: (err) => new CloudUnknownError({ err }) });

export const orNotFound = <Value>(value: Value | null | undefined) =>
  value == null ? Effect.fail(new CloudNotFoundError()) : Effect.succeed(value);
