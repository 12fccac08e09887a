import { Effect } from 'effect';

/** A step that fails with what the call rejects with. */
export const attempt = <Value>(
  call: (signal: AbortSignal) => Promise<Value>,
): Effect.Effect<Value, unknown> => Effect.tryPromise({ try: call, catch: (error) => error });
