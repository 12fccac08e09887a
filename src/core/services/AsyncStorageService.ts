import { Context, Data, Effect, Layer, Option } from 'effect';
import { legacyStorage } from '@/platform/legacyStorage';

export class AsyncStorageError extends Data.TaggedError('AsyncStorageError')<{ cause: unknown }> {}

const attempt = <Result>(call: () => Promise<Result>): Effect.Effect<Result, AsyncStorageError> =>
  Effect.tryPromise({ try: call, catch: (cause) => new AsyncStorageError({ cause }) });

/** What earlier app versions stored. Their owners move it to the key-value store and delete it here. */
export class AsyncStorageService extends Context.Service<
  AsyncStorageService,
  {
    getString(key: string): Effect.Effect<Option.Option<string>, AsyncStorageError>;
    delete(key: string): Effect.Effect<void, AsyncStorageError>;
  }
>()('AsyncStorageService') {
  static readonly Live = Layer.succeed(AsyncStorageService, {
    getString: (key) =>
      Effect.map(
        attempt(() => legacyStorage.getItem(key)),
        Option.fromNullishOr,
      ),
    delete: (key) => attempt(() => legacyStorage.removeItem(key)),
  });
}
