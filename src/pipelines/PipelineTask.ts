import { action, createAtom, makeObservable } from 'mobx';
import { BehaviorSubject } from 'rxjs';
import type { Logger } from '@/core/logger/Logger';

interface TaskState {
  type: string;
}

/**
 * A step of setting a device up, or a chain of such steps. It never throws: a failure is a state, from which
 * `retry` goes on. Screens observe `state`, the task's parent follows `rxState`.
 */
export abstract class PipelineTask<State extends TaskState> {
  readonly rxState: BehaviorSubject<State>;
  private readonly stateAtom = createAtom('state');

  protected constructor(
    initial: State,
    protected readonly logger: Logger,
  ) {
    this.rxState = new BehaviorSubject(initial);
    makeObservable(this, { setState: action });
  }

  get state(): State {
    this.stateAtom.reportObserved();
    return this.rxState.value;
  }

  setState(state: State): void {
    this.logger.info(`set state: ${this.describe(this.state)} -> ${this.describe(state)}`);
    // First, so that those who follow the task find renewed what is computed from its state.
    this.stateAtom.reportChanged();
    this.rxState.next(state);
  }

  /** Publishes nothing more. */
  dispose(): void {
    this.logger.debug('dispose');
    this.rxState.complete();
  }

  /** How a state reads in the log. */
  protected abstract describe(state: State): string;
}

/** The type of a state, with its reason if it has one. */
export const stateDebugDescription = (state: TaskState & { reason?: string }): string =>
  state.reason === undefined ? state.type : `${state.type}/${state.reason}`;
