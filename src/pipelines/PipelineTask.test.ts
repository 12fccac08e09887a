/*
 * Checks with a minimal task that a computed value is already renewed when subscribers of
 * `rxState` run.
 */
import { autorun, computed, makeObservable } from 'mobx';
import { expect, test } from 'vitest';
import { Logger } from '@/core/logger/Logger';
import { PipelineTask } from './PipelineTask';

class Step extends PipelineTask<{ type: 'running' | 'over' }> {
  constructor() {
    super({ type: 'running' }, new Logger('test'));
    makeObservable(this, { isOver: computed });
  }

  get isOver(): boolean {
    return this.state.type === 'over';
  }

  protected describe = ({ type }: { type: string }): string => type;
}

test('the parent of a task that is over, and the screen that shows it, see it alike', () => {
  const task = new Step();
  const shown: boolean[] = [];
  const heard: boolean[] = [];
  // The running observer keeps `isOver` cached. If `setState` published before reporting the
  // change, the subscriber below would still read the old false.
  const stop = autorun(() => shown.push(task.isOver));
  // A `BehaviorSubject` emits its current value on subscription, which gives the first false.
  task.rxState.subscribe(() => heard.push(task.isOver));
  task.setState({ type: 'over' });
  stop();
  expect([shown, heard]).toEqual([
    [false, true],
    [false, true],
  ]);
});
