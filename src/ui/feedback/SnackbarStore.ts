import { action, computed, makeObservable, observable } from 'mobx';

const SHOWN_FOR_MS = 5000;

export type SnackbarType = 'error' | 'info' | 'success';

interface SnackbarParams {
  label: string;
  type: SnackbarType;
  /** Stays until it is closed. */
  sticky?: boolean;
}

/** One message, which goes by itself unless it is sticky. */
export class SnackbarItem {
  readonly label: string;
  readonly type: SnackbarType;
  readonly sticky: boolean;
  timeout: ReturnType<typeof setTimeout> | null = null;

  constructor(
    readonly snackbarStore: SnackbarStore,
    readonly id: number,
    { label, type, sticky = false }: SnackbarParams,
  ) {
    this.label = label;
    this.type = type;
    this.sticky = sticky;
    if (!sticky) this.timeout = setTimeout(this.dismiss, SHOWN_FOR_MS);
  }

  dismiss = (): void => {
    if (this.timeout !== null) clearTimeout(this.timeout);
    this.timeout = null;
    this.snackbarStore.removeItem(this.id);
  };
}

/** The messages of a page, the oldest first. */
export class SnackbarStore {
  readonly snackbarItems = observable.map<number, SnackbarItem>([], { deep: false });

  constructor() {
    makeObservable(this, { items: computed, addItem: action, removeItem: action, clear: action });
  }

  get items(): SnackbarItem[] {
    return [...this.snackbarItems.values()];
  }

  addItem = (params: SnackbarParams): void => {
    // Two messages may come in one millisecond.
    const id = Math.max(Date.now(), ...[...this.snackbarItems.keys()].map((taken) => taken + 1));
    this.snackbarItems.set(id, new SnackbarItem(this, id, params));
  };

  removeItem = (id: number): void => {
    this.snackbarItems.delete(id);
  };

  /** For whoever tries again: what was said of the last attempt may not be true any more. */
  clear = (): void => {
    for (const item of this.items) item.dismiss();
  };
}
