import { Effect } from 'effect';
import { observable, runInAction } from 'mobx';

export type CloudActivity =
  | 'login'
  | 'registration'
  | 'verification'
  | 'password'
  | 'user'
  | 'networks'
  | 'upload'
  | 'clients'
  | 'linking';

/** What the app does in the cloud at the moment. Several of a kind may run at once. */
export class CloudActivities {
  private readonly running = observable.array<{ activity: CloudActivity; id?: string }>([], { deep: false });

  /** With an id, only what is done with the thing of that id counts. */
  isRunning(activity: CloudActivity, id?: string): boolean {
    return this.running.some((run) => run.activity === activity && (id === undefined || run.id === id));
  }

  /** The activity ends with the program, however that ends. */
  during<Value, Failure, Needs>(
    activity: CloudActivity,
    program: Effect.Effect<Value, Failure, Needs>,
    id?: string,
  ) {
    return Effect.acquireUseRelease(
      Effect.sync(() => {
        const run = { activity, id };
        runInAction(() => this.running.push(run));
        return run;
      }),
      () => program,
      (run) => Effect.sync(() => runInAction(() => this.running.remove(run))),
    );
  }
}
