/*
 * Works through a list of tasks, one subscription at a time, and offers the progress as observable
 * values. `loadTasks` puts the index on the first task, `start` subscribes to it, and its end,
 * good or bad, moves the index on and starts the next, until the index is -1. The counts are
 * derived from the state that each task holds itself, so they follow a task without the store
 * noting anything.
 */
import { action, computed, makeObservable, observable, observableShallow } from 'mobx';
import { Subscription } from 'rxjs';
import { Logger } from '@/core/logger/Logger';
import { type Task, TaskState } from './Task';

const log = new Logger('store:task');

/** Runs tasks one after another. One that fails doesn't hold up the others; `retry` runs it again. */
export class TaskStore {
  tasks: Task[] = [];
  /** -1 while no task runs. */
  currentActiveIndex = -1;
  cancled = false;
  currentTaskSubscription: Subscription | null = null;

  constructor() {
    makeObservable(this, {
      tasks: observableShallow,
      currentActiveIndex: observable,
      cancled: observable,
      activeTask: computed,
      isActive: computed,
      isComplete: computed,
      completeCount: computed,
      taskCount: computed,
      progress: computed,
      loadTasks: action,
      clear: action,
      retry: action,
      setCancled: action,
      setActiveIndex: action,
    });
  }

  get activeTask(): Task | null {
    return this.tasks[this.currentActiveIndex] ?? null;
  }

  get isActive(): boolean {
    return this.activeTask !== null;
  }

  get isComplete(): boolean {
    return this.completeCount === this.taskCount;
  }

  get completeCount(): number {
    return this.tasks.filter(({ state }) => state === TaskState.complete).length;
  }

  get taskCount(): number {
    return this.tasks.length;
  }

  /**
   * A failed task doesn't count: two complete ones of three give 2 / 3. An empty list gives 1, as
   * 0 / 0 would be NaN.
   */
  get progress(): number {
    return this.taskCount === 0 ? 1 : this.completeCount / this.taskCount;
  }

  loadTasks(tasks: readonly Task[]): void {
    // From here on `isActive` is true for a list that isn't empty, even before `start`.
    this.currentActiveIndex = 0;
    this.cancled = false;
    this.tasks = [...tasks];
  }

  start(): void {
    this.nextTask();
  }

  /** The running task isn't interrupted, but its outcome no longer counts. */
  cancel(): void {
    this.setCancled(true);
    this.currentTaskSubscription?.unsubscribe();
  }

  /**
   * Doesn't unsubscribe. A task that still runs then ends on an empty list, where index 0 >= -1
   * counts as the last, and the index becomes -1.
   */
  clear(): void {
    this.tasks = [];
  }

  retry(): void {
    // Has to come first: an end of the old run would otherwise move the index of the new list.
    this.currentTaskSubscription?.unsubscribe();
    // Failed, interrupted and idle tasks stay, in their order. If all are complete the list
    // becomes empty and `nextTask` returns at once.
    this.loadTasks(this.tasks.filter(({ state }) => state !== TaskState.complete));
    this.nextTask();
  }

  setCancled(cancled: boolean): void {
    this.cancled = cancled;
  }

  setActiveIndex(index: number): void {
    this.currentActiveIndex = index;
  }

  private nextTask(): void {
    const task = this.activeTask;
    if (!task) return;
    task.setState(TaskState.active);
    const end = (state: TaskState) => {
      task.setState(state);
      const isLast = this.currentActiveIndex >= this.tasks.length - 1;
      // Of three tasks, index 0 and 1 lead to the next one and 2 leads to -1, where `nextTask`
      // stops. `cancled` matters when a listener of `rxState` cancels during `setState`:
      // unsubscribing can't stop an end that is already under way.
      this.setActiveIndex(this.cancled || isLast ? -1 : this.currentActiveIndex + 1);
      this.nextTask();
    };
    // Stored before the task is subscribed, since a stream may end at once. `end` then starts the
    // next task inside `subscribe`, and a later assignment would put the old subscription over the
    // new one. If it was unsubscribed meanwhile, `add` ends the late subscription immediately.
    const subscription = new Subscription();
    this.currentTaskSubscription = subscription;
    subscription.add(
      task.task.subscribe({
        error: (error: unknown) => {
          log.error('task failed', error);
          end(TaskState.error);
        },
        complete: () => end(TaskState.complete),
      }),
    );
  }
}
