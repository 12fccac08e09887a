import sortBy from 'lodash/sortBy';
import union from 'lodash/union';
import { action, computed, makeObservable, observableRef } from 'mobx';
import type { Env } from '@/core/environment/Env';
import { Logger } from '@/core/logger/Logger';
import { attempt } from '@/core/runtime/attempt';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { Process, type ProcessStep } from '@/devices/tasks/Process';
import type { ProcessItemState } from '@/devices/tasks/TaskUiState';
import type { ScheduleState } from '@/mesh/formats/schedule';
import type { Attempt } from './readRegisters';
import type { Schedule } from './Schedule';

export type ScheduleProcessType = Exclude<ScheduleState, 'active' | 'inactive'>;

export interface ScheduleTask {
  deviceName: string;
  /**
   * "retry" is an attempt after one that failed; "skipped" has too few free registers for the schedule, or something
   * else in their place.
   */
  state: ProcessItemState | 'retry';
}

interface ScheduleProcessContext {
  env: Env;
  /** Stores what is wanted. No device is told before. */
  savePlan(): Promise<void>;
  /** Who has yet to hear of the schedule. */
  openDevices(): readonly ScheduledDevice[];
  /** There is nothing to tell the device. */
  hasNoRoom(device: ScheduledDevice): boolean;
  /** Rejects unless the device does what the schedule says by then. */
  tell(device: ScheduledDevice, attempt: Attempt): Promise<void>;
}

const logger = new Logger('schedule:process');

/** Between two devices, in milliseconds. */
const PAUSE = 1000;

/** Writes a change of a schedule into the devices, one after another. */
export class ScheduleProcess {
  /** Called whenever a pass over the devices has ended. */
  onPassEnd?: () => void;
  private batch: Process<ScheduledDevice>;
  private attempt: Attempt = 'first';
  private plan?: Promise<void>;

  constructor(
    private readonly ctx: ScheduleProcessContext,
    /** Also those that have no room for the schedule. */
    devices: readonly ScheduledDevice[],
    private readonly schedule: Pick<Schedule, 'fullDevices' | 'overwrittenDevices'>,
    readonly type: ScheduleProcessType,
    private maxRetries?: number,
  ) {
    this.batch = this.batchFor(
      devices.map((device) => (ctx.hasNoRoom(device) ? { uiContext: device } : this.stepFor(device))),
    );
    makeObservable<this, 'batch' | 'goOnWith'>(this, {
      batch: observableRef,
      tasks: computed,
      outstandingDevices: computed,
      goOnWith: action,
    });
  }

  get tasks(): ScheduleTask[] {
    if (this.isDemoOfFailure) return [{ deviceName: 'Device', state: 'retry' }];
    const { fullDevices, overwrittenDevices } = this.schedule;
    const left = new Set([...fullDevices, ...overwrittenDevices]);
    return this.batch.tasks.map(({ uiContext: device, state, retries }) => {
      const deviceName = device.name;
      if (state === 'done' && left.has(device)) return { deviceName, state: 'skipped' };
      return { deviceName, state: state === 'active' && retries > 0 ? 'retry' : state };
    });
  }

  get done(): boolean {
    return !this.isDemoOfFailure && this.batch.done && this.schedule.overwrittenDevices.length === 0;
  }

  get running(): boolean {
    return !this.done && !this.canceled;
  }

  /** Nobody works on the devices that are left. */
  get canceled(): boolean {
    return this.batch.canceled || (this.batch.done && !this.done && !this.isDemoOfFailure);
  }

  get retries(): number {
    return this.batch.retries;
  }

  /** A device that failed is being tried again. */
  get problem(): boolean {
    return this.isDemoOfFailure || this.batch.problem;
  }

  get isPhoneFull(): boolean {
    return this.batch.isPhoneFull;
  }

  /** Also the one that is being told, and those that wait for the user to ask again. */
  get outstandingDevices(): ScheduledDevice[] {
    return union(this.unfinishedDevices, this.schedule.overwrittenDevices);
  }

  async process(): Promise<void> {
    await this.batch.process();
    this.onPassEnd?.();
  }

  /** The former one is cancelled, and ends before this one starts. */
  replace(former: ScheduleProcess): void {
    this.batch.replace(former.batch);
  }

  /** The device in hand ends; no other one starts. */
  cancel(): void {
    this.batch.cancel();
  }

  /**
   * The user wants it all the same, also on those that were left when this process began by itself, and decides when it is
   * enough.
   */
  retry(): Promise<void> {
    this.setMaxRetries();
    return this.goOnWith(union(this.outstandingDevices, this.ctx.openDevices()));
  }

  /** Without those that only the user can decide about. */
  resume(): Promise<void> {
    return this.goOnWith(this.unfinishedDevices);
  }

  /** Nothing for no limit. */
  setMaxRetries(limit?: number): void {
    this.maxRetries = limit;
  }

  willDeleteDevice({ id }: { id: string }): void {
    this.batch.drop((device) => device.id === id);
  }

  private get isDemoOfFailure(): boolean {
    return this.ctx.env.featureFlags.e2eDemoFailScheduleCreation;
  }

  private get unfinishedDevices(): ScheduledDevice[] {
    return this.batch.tasks.filter(({ isFinished }) => !isFinished).map(({ uiContext }) => uiContext);
  }

  private goOnWith(devices: readonly ScheduledDevice[]): Promise<void> {
    this.attempt = 'again';
    this.batch = this.batchFor(devices.map(this.stepFor)).replace(this.batch);
    return this.process();
  }

  /** Nobody waits for silent devices. */
  private batchFor = (steps: readonly ProcessStep<ScheduledDevice>[]) =>
    new Process(
      sortBy(steps, ({ uiContext }) => uiContext.node.isSilent),
      undefined,
      PAUSE,
    );

  private stepFor = (device: ScheduledDevice): ProcessStep<ScheduledDevice> => ({
    uiContext: device,
    task: attempt(() => this.tell(device)),
  });

  private async tell(chosen: ScheduledDevice): Promise<void> {
    // A set-up has put another object in its place, which may have heard all of it by now.
    const device = chosen.isReplaced ? this.ctx.openDevices().find(({ id }) => id === chosen.id) : chosen;
    if (!device) return;
    if (this.maxRetries !== undefined && this.retries > this.maxRetries) this.cancel();
    try {
      await this.savePlan();
      await device.reach.call();
      await this.ctx.tell(device, this.attempt);
    } catch (error) {
      logger.error('Error while processing schedule', { device: device.id }, error);
      throw error;
    }
  }

  private async savePlan(): Promise<void> {
    this.plan ??= this.ctx.savePlan();
    try {
      await this.plan;
    } catch (error) {
      this.plan = undefined;
      throw error;
    }
  }
}
