import { Cause, Effect, Exit } from 'effect';
import { action, computed, makeObservable, observable, observableShallow } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import { type AppServices, runPromiseExit } from '@/core/runtime/linvoRuntime';
import { DeviceFullError } from '@/core/services/meshErrors';
import { NotStoredError } from '@/core/services/NotStoredError';
import { untilDone } from '@/core/services/work';
import { stdlib } from '@/core/stdlib/stdlib';
import { TaskUiState } from './TaskUiState';

const log = new Logger('process', { level: 'verbose' });

/** Some attempts fail before anything is sent; without a pause they would keep the app from doing anything else. */
const PAUSE_BEFORE_REPEATING = 1000;
const TIME_TO_MAKE_ROOM = 10_000;

/** So much time lost with silent devices is worth a word, whatever else is left to do. */
const PATIENCE = 20_000;

/** After so many failures, an item no longer keeps the home from other phones while nobody looks at the app. */
const HOPELESS = 4;

export interface ProcessStep<Context = unknown> {
  uiContext: Context;
  /** Without one there is nothing to do for the item: it is listed as skipped. */
  task?: Effect.Effect<unknown, unknown, AppServices>;
}

interface ProcessItem<Context> {
  task: NonNullable<ProcessStep<Context>['task']>;
  uiState: TaskUiState<Context>;
  /** After a failed attempt: settles when the next one may start. */
  pause?: Promise<void>;
}

/**
 * Long work over many devices: a step for each, one after another. A step that fails is tried again after all
 * others, until it succeeds, its retries are used up or the process is cancelled.
 */
export class Process<Context = unknown> {
  /** The items that screens list. */
  _tasks: Set<ProcessItem<Context>>;
  remainingTasks: ProcessItem<Context>[];
  _retries = 0;
  _canceled = false;
  /** The last attempt has told nobody, since the phone had no room to note it. */
  isPhoneFull = false;
  private activeItem?: ProcessItem<Context>;
  private readonly full = observable.set<ProcessItem<Context>>([], { deep: false });
  private attemptStart = 0;
  /** What attempts that failed have taken, in milliseconds. */
  private lostTime = 0;
  private pass?: Promise<void>;
  private formerEnd?: Promise<void>;

  constructor(
    steps: readonly ProcessStep<Context>[],
    private _maxRetries = Number.POSITIVE_INFINITY,
    /** Between any two items, in milliseconds: leaves the mesh free for what else is going on. */
    private readonly pause = 0,
  ) {
    const items = steps.map(({ uiContext, task = Effect.void }) => ({
      task,
      uiState: new TaskUiState(uiContext),
    }));
    this._tasks = new Set(items);
    this.remainingTasks = items.filter((item, index) => {
      if (!steps[index]!.task) item.uiState.setState('skipped');
      return !item.uiState.isFinished;
    });
    makeObservable<this, 'noteEnd'>(this, {
      _tasks: observableShallow,
      _retries: observable,
      _canceled: observable,
      isPhoneFull: observable,
      isDeviceFull: computed,
      tasks: computed,
      done: computed,
      problem: computed,
      running: computed,
      canceled: computed,
      retries: computed,
      cancel: action,
      retry: action,
      updateRetryCount: action,
      drop: action,
      noteEnd: action,
    });
    log.verbose(`${steps.length} items`);
  }

  get tasks(): TaskUiState<Context>[] {
    return [...this._tasks].map(({ uiState }) => uiState);
  }

  get done(): boolean {
    return this.tasks.every(({ isFinished }) => isFinished);
  }

  /** An item that failed is being tried again. */
  get problem(): boolean {
    return !this.done && this.retries > 0;
  }

  /** Some device has no room for what it is to keep. */
  get isDeviceFull(): boolean {
    return [...this._tasks].some((item) => this.full.has(item));
  }

  get running(): boolean {
    return !this.done && !this.canceled;
  }

  get canceled(): boolean {
    return this._canceled;
  }

  /** The most failed attempts of any item that was started again. */
  get retries(): number {
    return this._retries;
  }

  /** Settles when nothing is left to do or the process was cancelled; never rejects for a failed item. */
  process(): Promise<void> {
    this.pass ??= this.workThroughQueue();
    return this.pass;
  }

  /** The running item ends; no other one starts. */
  cancel(): void {
    this._retries = 0;
    this._canceled = true;
  }

  /** Takes over from another process, which is cancelled: nothing starts here as long as an item runs there. */
  replace(former: Process<Context>): this {
    this.formerEnd = former.end();
    return this;
  }

  private async end(): Promise<void> {
    this.cancel();
    await this.formerEnd;
    await this.pass;
  }

  /** Goes on with the items that are left. One that still runs after `cancel` is among them. */
  retry(): Promise<void> {
    const left = [...(this.activeItem ? [this.activeItem] : []), ...this.remainingTasks];
    for (const { uiState } of left) uiState.retries = 0;
    this._tasks = new Set(left);
    this._retries = 0;
    this._canceled = false;
    return this.process();
  }

  /** The items need no more work, because what they stand for is gone. */
  drop(isGone: (uiContext: Context) => boolean): void {
    const isLeft = ({ uiState }: ProcessItem<Context>) => !isGone(uiState.uiContext);
    this.remainingTasks = this.remainingTasks.filter(isLeft);
    this._tasks = new Set([...this._tasks].filter(isLeft));
  }

  setMaxRetries(limit: number): void {
    this._maxRetries = limit;
  }

  updateRetryCount(retries: number): void {
    this._retries = retries;
  }

  /**
   * For a step that tries again by itself, which can take a minute. When nothing else is left to do meanwhile, or only
   * what is hopeless, too, that is a problem already.
   */
  reportFailedAttempt(isHopeless: (uiContext: Context) => boolean): void {
    if (this.remainingTasks.every(({ uiState }) => isHopeless(uiState.uiContext))) this.tellOfProblem();
  }

  private tellOfProblem(): void {
    if (this.running && this.retries === 0) this.updateRetryCount(1);
  }

  private noteEnd(item: ProcessItem<Context>, error: unknown): void {
    this.isPhoneFull = error instanceof NotStoredError;
    if (error instanceof DeviceFullError) this.full.add(item);
    else this.full.delete(item);
  }

  private async workThroughQueue(): Promise<void> {
    await this.formerEnd;
    while (this.remainingTasks.length > 0 && !this.canceled) {
      const isHopeless = this.remainingTasks[0]!.uiState.retries >= HOPELESS;
      const step = this.workOnNext();
      await (isHopeless ? step : untilDone(step));
    }
    this.pass = undefined;
  }

  private async workOnNext(): Promise<void> {
    await this.remainingTasks[0]?.pause;
    this.activeItem = this.canceled ? undefined : this.remainingTasks.shift();
    if (!this.activeItem) return;
    await this.attempt(this.activeItem);
    this.activeItem = undefined;
    if (this.pause > 0 && this.remainingTasks.length > 0) await stdlib.promise.timeout(this.pause);
  }

  private async attempt(item: ProcessItem<Context>): Promise<void> {
    const { task, uiState } = item;
    uiState.setState('active');
    if (uiState.retries > this.retries) this.updateRetryCount(uiState.retries);
    this.attemptStart = Date.now();
    const exit = await runPromiseExit(task);
    const error = Exit.isFailure(exit) ? Cause.squash(exit.cause) : undefined;
    this.noteEnd(item, error);
    if (Exit.isSuccess(exit)) return uiState.setState('done');
    log.debug('an item failed', exit.cause);
    if (this._tasks.has(item) && uiState.retries < this._maxRetries) {
      uiState.retries += 1;
      item.pause = stdlib.promise.timeout(this.full.has(item) ? TIME_TO_MAKE_ROOM : PAUSE_BEFORE_REPEATING);
      this.remainingTasks.push(item);
      this.lostTime += Date.now() - this.attemptStart;
      if (this.lostTime >= PATIENCE) this.tellOfProblem();
    }
    uiState.setState('error');
  }
}
