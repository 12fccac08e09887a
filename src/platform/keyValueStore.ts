import { createMMKV } from 'react-native-mmkv';

/** A named, synchronous store of texts that outlives the app's process. Every call may throw. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  delete(key: string): void;
  clearAll(): void;
}

export function openKeyValueStore(id: string): KeyValueStore {
  // By itself the library empties a store that a crash has damaged, and a home's keys would be gone.
  const store = createMMKV({ id, recoveryStrategy: 'recover-on-error' });
  return {
    getString: (key) => store.getString(key),
    set: (key, value) => store.set(key, value),
    delete: (key) => {
      store.remove(key);
    },
    clearAll: () => store.clearAll(),
  };
}
