import { actionBound, makeObservable, observable } from 'mobx';

/** "skipped" is set by the owner of the item and counts as finished. */
export type ProcessItemState = 'pending' | 'active' | 'done' | 'error' | 'skipped';

/** How far one item of a process is, with what its caller wants to show for it, as a rule the device. */
export class TaskUiState<Context = unknown> {
  /** Failed attempts so far. */
  retries = 0;
  state: ProcessItemState = 'pending';

  constructor(readonly uiContext: Context) {
    makeObservable(this, { state: observable, setState: actionBound });
  }

  get isFinished(): boolean {
    return this.state === 'done' || this.state === 'skipped';
  }

  setState(state: ProcessItemState): void {
    this.state = state;
  }
}
