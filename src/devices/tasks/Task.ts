import { action, makeObservable, observable } from 'mobx';
import { BehaviorSubject, type Observable } from 'rxjs';
import { Logger } from '@/core/logger/Logger';

const log = new Logger('task');

export enum TaskState {
  idle,
  active,
  error,
  complete,
}

/** One piece of work for a `TaskStore`: a stream that does nothing until it is subscribed. */
export class Task {
  static readonly State = TaskState;

  state = TaskState.idle;
  readonly rxState = new BehaviorSubject<TaskState>(TaskState.idle);

  constructor(readonly task: Observable<unknown>) {
    makeObservable(this, { state: observable, setState: action });
  }

  setState(state: TaskState): void {
    log.debug(`set state: ${TaskState[state]}`);
    this.state = state;
    this.rxState.next(state);
  }
}
