import type { KeyValueStore } from './keyValueStore';

export type { KeyValueStore } from './keyValueStore';

const instances = new Map<string, KeyValueStore>();
/** By phone and store. */
const memories = new Map<string, Map<string, string>>();
let phone = '';

/** From now on the stores hold what they hold on that phone: tests may have several. */
export function useMemoryOf(name: string): void {
  phone = name;
}

/** All phones are new again. */
export function clearMemories(): void {
  memories.clear();
}

/** Unit tests run without a phone or a page: there a store lives as long as the test file. */
export function openKeyValueStore(id: string): KeyValueStore {
  const opened = instances.get(id);
  if (opened) return opened;
  const values = () => {
    const key = `${phone}.${id}`;
    const memory = memories.get(key) ?? new Map<string, string>();
    memories.set(key, memory);
    return memory;
  };
  const store: KeyValueStore = {
    getString: (key) => values().get(key),
    set: (key, value) => {
      values().set(key, value);
    },
    delete: (key) => {
      values().delete(key);
    },
    clearAll: () => values().clear(),
  };
  instances.set(id, store);
  return store;
}
