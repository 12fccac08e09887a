import type { FileStore } from './FileStore';

const PIECES = 'pieces';
/** Leads to the pieces of a file in the order in which they were written. */
const BY_PATH = 'by path';
/** Gives sizes without reading the texts. */
const BY_SIZE = 'by size';

interface Piece {
  path: string;
  text: string;
  size: number;
}

/**
 * Files that outlive a reload of the page. Before the first one is written there is no database: a browser takes
 * long to make it, and the app looks for files while it starts.
 */
export class BrowserFileStore implements FileStore {
  private database?: Promise<IDBDatabase>;

  constructor(private readonly name: string) {}

  append(path: string, text: string): Promise<void> {
    return this.change((pieces) => answerOf(pieces.add(pieceOf(path, text))));
  }

  replace(path: string, text: string): Promise<void> {
    return this.change(async (pieces) => {
      await this.clear(pieces, path);
      await answerOf(pieces.add(pieceOf(path, text)));
    });
  }

  async read(path: string): Promise<string | undefined> {
    const pieces = await this.pieces('readonly');
    const found: Piece[] = await answerOf(pieces.index(BY_PATH).getAll(path));
    return found.length > 0 ? found.map(({ text }) => text).join('') : undefined;
  }

  remove(path: string): Promise<void> {
    return this.change((pieces) => this.clear(pieces, path));
  }

  removeAll(): Promise<void> {
    return this.change((pieces) => answerOf(pieces.clear()));
  }

  async sizes(beginning: string): Promise<Map<string, number>> {
    const sizes = new Map<string, number>();
    if (!localStorage.getItem(this.name)) return sizes;
    const pieces = await this.pieces('readonly');
    const range = IDBKeyRange.bound([beginning], [`${beginning}\uffff`]);
    const search = pieces.index(BY_SIZE).openKeyCursor(range);
    return new Promise((resolve, reject) => {
      search.onerror = () => reject(search.error);
      search.onsuccess = () => {
        const cursor = search.result;
        if (!cursor) return resolve(sizes);
        const [path, size] = cursor.key as [string, number];
        sizes.set(path, (sizes.get(path) ?? 0) + size);
        cursor.continue();
      };
    });
  }

  /** Done when the browser has kept the change: until then, a full disk may still undo it. */
  private async change(steps: (pieces: IDBObjectStore) => Promise<unknown>): Promise<void> {
    localStorage.setItem(this.name, 'has files');
    const pieces = await this.pieces('readwrite');
    const { transaction } = pieces;
    const kept = new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
    });
    await Promise.all([steps(pieces), kept]);
  }

  private async pieces(mode: IDBTransactionMode): Promise<IDBObjectStore> {
    this.database ??= this.open();
    return (await this.database).transaction(PIECES, mode).objectStore(PIECES);
  }

  private open(): Promise<IDBDatabase> {
    const opening = indexedDB.open(this.name, 1);
    opening.onupgradeneeded = () => {
      const pieces = opening.result.createObjectStore(PIECES, { autoIncrement: true });
      pieces.createIndex(BY_PATH, 'path');
      pieces.createIndex(BY_SIZE, ['path', 'size']);
    };
    return answerOf(opening);
  }

  private async clear(pieces: IDBObjectStore, path: string): Promise<void> {
    const keys = await answerOf(pieces.index(BY_PATH).getAllKeys(path));
    await Promise.all(keys.map((key) => answerOf(pieces.delete(key))));
  }
}

const pieceOf = (path: string, text: string): Piece => ({ path, text, size: new Blob([text]).size });

function answerOf<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
