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
  private readonly running = observable.array<{ activity: CloudActivity }>([], { deep: false });

  isRunning(activity: CloudActivity): boolean {
    return this.running.some((run) => run.activity === activity);
  }

  /** The activity ends with the program, however that ends. */
  during<Value, Failure, Needs>(activity: CloudActivity, program: Effect.Effect<Value, Failure, Needs>) {
    return Effect.acquireUseRelease(
      Effect.sync(() => {
        const run = { activity };
        runInAction(() => this.running.push(run));
        return run;
      }),
      () => program,
      (run) => Effect.sync(() => runInAction(() => this.running.remove(run))),
    );
  }
}
