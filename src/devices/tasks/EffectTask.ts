import { Cause, type Effect, Exit } from 'effect';
import { action, makeObservable, observableRef } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import { type AppServices, runPromiseExit } from '@/core/runtime/linvoRuntime';
import { untilDone } from '@/core/services/work';

type EffectTaskState =
  { readonly _tag: 'idle' | 'processing' | 'complete' } | { readonly _tag: 'error'; readonly error: unknown };

const logger = new Logger('task:effectTask');

/** Work that runs once at a time. However it has ended, it can be run again from the start. */
export class EffectTask {
  state: EffectTaskState = { _tag: 'idle' };
  private run?: AbortController;

  constructor(private readonly program: Effect.Effect<unknown, unknown, AppServices>) {
    makeObservable(this, { state: observableRef, setState: action });
  }

  get available(): boolean {
    return this.state._tag !== 'processing';
  }

  get isComplete(): boolean {
    return this.state._tag === 'complete';
  }

  get hasError(): boolean {
    return this.state._tag === 'error';
  }

  /** Settles when the work has ended, and never rejects. Does nothing while it runs. */
  async runPromise(): Promise<void> {
    if (!this.available) return;
    const run = new AbortController();
    this.run = run;
    this.setState({ _tag: 'processing' });
    const exit = await untilDone(runPromiseExit(this.program, { signal: run.signal }));
    if (run.signal.aborted) return;
    if (Exit.isSuccess(exit)) this.setState({ _tag: 'complete' });
    else this.setState({ _tag: 'error', error: Cause.squash(exit.cause) });
  }

  /** Ends the work where it is, and forgets how it went. */
  cancel(): void {
    this.run?.abort();
    this.setState({ _tag: 'idle' });
  }

  setState(state: EffectTaskState): void {
    logger.verbose('state', state._tag);
    this.state = state;
  }
}
