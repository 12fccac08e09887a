import { Context, Data, Effect, Layer, Option } from 'effect';
import { openKeyValueStore } from '@/platform/keyValueStore';

export class MKKVError extends Data.TaggedError('MKKVError')<{ cause: unknown }> {}

const attempt = <Result>(call: () => Result): Effect.Effect<Result, MKKVError> =>
  Effect.try({ try: call, catch: (cause) => new MKKVError({ cause }) });

/** The app's settings. */
export class MMKVService extends Context.Service<
  MMKVService,
  {
    set(key: string, value: string): Effect.Effect<void, MKKVError>;
    delete(key: string): Effect.Effect<void, MKKVError>;
    getString(key: string): Effect.Effect<Option.Option<string>, MKKVError>;
  }
>()('MMKVService') {
  static readonly Live = Layer.sync(MMKVService, () => {
    const store = openKeyValueStore('kvo-app-db');
    return {
      set: (key, value) => attempt(() => store.set(key, value)),
      delete: (key) => attempt(() => store.delete(key)),
      getString: (key) => attempt(() => Option.fromNullishOr(store.getString(key))),
    };
  });
}

/** Networks, their nodes and backups, used directly: a failure of the store is thrown. */
export const mmkvService = { mmkv: openKeyValueStore('kvo-mesh-db') };
