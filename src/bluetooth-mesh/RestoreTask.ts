import { BehaviorSubject } from 'rxjs';

export type RestoreState =
  { type: 'idle' } | { type: 'restoring' } | { type: 'complete' } | { type: 'error'; cause: unknown };

interface RestoreContext<Backup> {
  node: { restoreWithBackup(backup: Backup): Promise<void> };
  nodeBackup: Backup;
}

/** Gives a node that has joined again what its devices had before. */
export class RestoreTask<Backup> {
  readonly rxState = new BehaviorSubject<RestoreState>({ type: 'idle' });

  constructor(private readonly context: RestoreContext<Backup>) {}

  async start(): Promise<void> {
    if (this.rxState.value.type === 'restoring') return;
    this.rxState.next({ type: 'restoring' });
    try {
      await this.context.node.restoreWithBackup(this.context.nodeBackup);
      this.rxState.next({ type: 'complete' });
    } catch (cause) {
      this.rxState.next({ type: 'error', cause });
    }
  }
}
