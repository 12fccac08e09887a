import { action, computed, makeObservable, observable, observableRef, observableShallow } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import type { Group } from '@/network/groups/Group';
import type { AutoOtaTask } from './AutoOtaTask';

const logger = new Logger('autoota:manager', { level: 'verbose' });

/** The updates of all nodes in a room, which people start one after the other. */
export class AutoOtaManager {
  tasks: AutoOtaTask[] = [];
  room: Group | null = null;
  /** One update follows the other, without a press for each. */
  isInSeries = false;

  constructor() {
    makeObservable(this, {
      tasks: observableShallow,
      room: observableRef,
      isInSeries: observable,
      activeTask: computed,
      errorTask: computed,
      isUpdateActive: computed,
      openTasks: computed,
      isAllComplete: computed,
      setInSeries: action,
      loadTasks: action,
      loadTask: action,
      replaceTask: action,
    });
  }

  /** A task whose device is back in the network has ended, too. */
  get activeTask(): AutoOtaTask | undefined {
    return this.tasks.find(
      ({ state, uiIsFinishMigrationCompleted }) =>
        state.type !== 'idle' && state.type !== 'error' && !uiIsFinishMigrationCompleted,
    );
  }

  get errorTask(): AutoOtaTask | undefined {
    return this.tasks.find(({ state }) => state.type === 'error');
  }

  get isUpdateActive(): boolean {
    return this.tasks.some(({ uiIsProcessing }) => uiIsProcessing);
  }

  /** Nobody starts the update of a node that has new firmware already. */
  get openTasks(): AutoOtaTask[] {
    return this.tasks.filter(
      ({ state, ctx, uiIsFinishMigrationCompleted }) =>
        !uiIsFinishMigrationCompleted && (state.type !== 'idle' || ctx.node.hasUpdateToCome),
    );
  }

  get isAllComplete(): boolean {
    return this.openTasks.length === 0;
  }

  setInSeries(isInSeries: boolean): void {
    this.isInSeries = isInSeries;
  }

  loadTasks(tasks: readonly AutoOtaTask[], room: Group): void {
    logger.verbose(`load tasks: ${tasks.length}`);
    logger.verbose('reset state');
    this.tasks = [...tasks];
    this.room = room;
  }

  loadTask(task: AutoOtaTask): void {
    logger.verbose('reset state');
    this.tasks = [task];
  }

  replaceTask(former: AutoOtaTask, task: AutoOtaTask): void {
    this.tasks = this.tasks.map((each) => (each === former ? task : each));
  }
}
