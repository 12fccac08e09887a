import { action, makeObservable, observable } from 'mobx';
import type { KeyValueStore } from '@/platform/keyValueStore';

/**
 * The store as one network and its nodes see it. Once the network is closed they write nothing more: work that is
 * still under way must not bring back a network that was deleted, or overwrite what a newer object has stored.
 */
export class NetworkStorage implements KeyValueStore {
  isClosed = false;

  constructor(private readonly store: KeyValueStore) {
    makeObservable(this, { isClosed: observable, close: action });
  }

  close(): void {
    this.isClosed = true;
  }

  getString = (key: string): string | undefined => this.store.getString(key);

  set = (key: string, value: string): void => {
    if (!this.isClosed) this.store.set(key, value);
  };

  delete = (key: string): void => {
    if (!this.isClosed) this.store.delete(key);
  };

  clearAll = (): void => {
    if (!this.isClosed) this.store.clearAll();
  };
}
