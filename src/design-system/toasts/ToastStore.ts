import { actionBound, makeObservable, observable } from 'mobx';

const SHOWN_FOR_MS = 1500;

/** The one short message near the bottom of the screen, which goes by itself. */
export class ToastStore {
  message: string | null = null;
  messageTimeout: ReturnType<typeof setTimeout> | null = null;

  constructor() {
    makeObservable(this, { message: observable, show: actionBound, hide: actionBound });
  }

  /** Replaces the message on the screen, whose time starts anew. */
  show(message: string, duration = SHOWN_FOR_MS): void {
    this.stopTimer();
    this.message = message;
    this.messageTimeout = setTimeout(this.hide, duration);
  }

  hide(): void {
    this.stopTimer();
    this.message = null;
  }

  private stopTimer(): void {
    if (this.messageTimeout !== null) clearTimeout(this.messageTimeout);
    this.messageTimeout = null;
  }
}

export const toastStore = new ToastStore();
