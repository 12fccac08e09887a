import type { KeyValueStore } from '@/platform/keyValueStore';

/**
 * After so many writes the store forgets the others, as if the phone had ended the app. Answers how to lift that.
 * `onEnd` has to silence what the app would do otherwise, such as sending messages.
 */
export function killAfter(store: KeyValueStore, writes: number, onEnd = () => {}): () => void {
  const { set, delete: remove, clearAll } = store;
  let left = writes;
  const counted =
    <Arguments extends unknown[]>(write: (...input: Arguments) => void) =>
    (...input: Arguments) => {
      left -= 1;
      if (left >= 0) write(...input);
      else onEnd();
    };
  Object.assign(store, { set: counted(set), delete: counted(remove), clearAll: counted(clearAll) });
  return () => void Object.assign(store, { set, delete: remove, clearAll });
}

/** The phone has room for so many more characters: what doesn't fit fails. Answers how to lift that. */
export function limitRoom(store: KeyValueStore, characters: number): () => void {
  const { set, delete: remove } = store;
  let room = characters;
  const sizeOf = (key: string) => store.getString(key)?.length ?? 0;
  store.set = (key, text) => {
    const growth = text.length - sizeOf(key);
    if (growth > room) throw new Error('The store is full');
    room -= growth;
    set(key, text);
  };
  store.delete = (key) => {
    room += sizeOf(key);
    remove(key);
  };
  return () => void Object.assign(store, { set, delete: remove });
}
