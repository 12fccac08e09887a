import { createMMKV } from 'react-native-mmkv';

/** A named, synchronous store of texts that outlives the app's process. Every call may throw. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  delete(key: string): void;
  clearAll(): void;
}

export function openKeyValueStore(id: string): KeyValueStore {
  const store = createMMKV({ id });
  return {
    getString: (key) => store.getString(key),
    set: (key, value) => store.set(key, value),
    delete: (key) => {
      store.remove(key);
    },
    clearAll: () => store.clearAll(),
  };
}
