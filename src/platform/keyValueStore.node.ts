import type { KeyValueStore } from './keyValueStore';

export type { KeyValueStore } from './keyValueStore';

const instances = new Map<string, KeyValueStore>();

/** Unit tests run without a phone or a page: there a store lives as long as the test file. */
export function openKeyValueStore(id: string): KeyValueStore {
  const opened = instances.get(id);
  if (opened) return opened;
  const values = new Map<string, string>();
  const store: KeyValueStore = {
    getString: (key) => values.get(key),
    set: (key, value) => {
      values.set(key, value);
    },
    delete: (key) => {
      values.delete(key);
    },
    clearAll: () => values.clear(),
  };
  instances.set(id, store);
  return store;
}
