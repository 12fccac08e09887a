import type { KeyValueStore } from '@/platform/keyValueStore';

/** Writes all records in their order. If one can't be written, the store is put back and the error thrown. */
export function writeTogether(store: KeyValueStore, records: ReadonlyMap<string, string>): void {
  const former = [...records].map(([key, text]) => {
    const before = store.getString(key);
    return { key, before, growth: (before?.length ?? 0) - text.length };
  });
  try {
    for (const [key, text] of records) store.set(key, text);
  } catch (error) {
    // What frees room comes first: the store may be full.
    for (const { key, before } of former.sort((a, b) => a.growth - b.growth)) {
      if (before === undefined) store.delete(key);
      else store.set(key, before);
    }
    throw error;
  }
}
