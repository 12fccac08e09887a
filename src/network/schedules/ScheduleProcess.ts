import { computed, makeObservable } from 'mobx';
import type { Env } from '@/core/environment/Env';
import { Logger } from '@/core/logger/Logger';
import { attempt } from '@/core/runtime/attempt';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { Process, type ProcessStep } from '@/devices/tasks/Process';
import type { ProcessItemState } from '@/devices/tasks/TaskUiState';
import type { KvoMeshScheduleData, ScheduleState } from '@/mesh/formats/schedule';
import { isAtLimit, openEntries } from './placeEntries';
import { isActive, type Schedule } from './Schedule';
import { requireKept, writeEntries } from './writeEntries';

export type ScheduleProcessType = Exclude<ScheduleState, 'active' | 'inactive'>;

export interface ScheduleTask {
  deviceName: string;
  /** "retry" is an attempt after one that failed; "skipped" has too few free registers for the schedule. */
  state: ProcessItemState | 'retry';
}

interface ScheduleProcessContext {
  env: Env;
  /** Rejects unless the device knows the time: its schedules would wait for ever. */
  setClock(device: ScheduledDevice): Promise<void>;
  strayEntriesOn(device: ScheduledDevice): KvoMeshScheduleData[];
  /** Stores what is wanted. No device is told before. */
  savePlan(type: ScheduleProcessType, devices: readonly ScheduledDevice[]): Promise<void>;
}

const logger = new Logger('schedule:process');

/** Between two devices, in milliseconds. */
const PAUSE = 1000;

/** Writes a change of a schedule into the devices, one after another. */
export class ScheduleProcess {
  /** Called whenever a pass over the devices has ended. */
  onPassEnd?: () => void;
  private readonly batch: Process<ScheduledDevice>;
  private plan?: Promise<void>;

  constructor(
    private readonly ctx: ScheduleProcessContext,
    private readonly devices: readonly ScheduledDevice[],
    private readonly schedule: Pick<Schedule, 'entries'>,
    readonly type: ScheduleProcessType,
    private maxRetries?: number,
  ) {
    this.batch = new Process(
      devices.flatMap((device) => this.stepFor(device) ?? []),
      undefined,
      PAUSE,
    );
    makeObservable(this, { tasks: computed, outstandingDevices: computed });
  }

  get tasks(): ScheduleTask[] {
    if (this.isDemoOfFailure) return [{ deviceName: 'Device', state: 'retry' }];
    return this.batch.tasks.map(({ uiContext: device, state, retries }) => {
      const deviceName = device.name;
      // Other phones have used its registers, or it was told to forget something, and that was all.
      if (state === 'done' && this.isFull(device)) return { deviceName, state: 'skipped' };
      return { deviceName, state: state === 'active' && retries > 0 ? 'retry' : state };
    });
  }

  get done(): boolean {
    return !this.isDemoOfFailure && this.batch.done;
  }

  get running(): boolean {
    return !this.done && !this.canceled;
  }

  get canceled(): boolean {
    return this.batch.canceled;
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

  /** Also the one that is being told. */
  get outstandingDevices(): ScheduledDevice[] {
    return this.batch.tasks.filter(({ isFinished }) => !isFinished).map(({ uiContext }) => uiContext);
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

  async retry(): Promise<void> {
    await this.batch.retry();
    this.onPassEnd?.();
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

  private openEntriesOn(device: ScheduledDevice): KvoMeshScheduleData[] {
    return [...this.ctx.strayEntriesOn(device), ...openEntries(device, this.schedule.entries)];
  }

  private isFull = (device: ScheduledDevice): boolean => isAtLimit(device, this.schedule.entries);

  private stepFor(device: ScheduledDevice): ProcessStep<ScheduledDevice> | undefined {
    const hasWork = this.openEntriesOn(device).length > 0;
    if (hasWork) return { uiContext: device, task: attempt(() => this.tell(device)) };
    return this.isFull(device) ? { uiContext: device } : undefined;
  }

  private async tell(device: ScheduledDevice): Promise<void> {
    if (this.maxRetries !== undefined && this.retries > this.maxRetries) this.cancel();
    try {
      await this.savePlan();
      await device.reach.call();
      for (const { id } of this.ctx.strayEntriesOn(device)) device.schedules.markForScheduleDeletion({ id });
      const added = await writeEntries(device, this.openEntriesOn(device));
      // Without a schedule the device needs no clock.
      if (this.type !== 'deleting' && this.schedule.entries.some(isActive)) await this.ctx.setClock(device);
      await requireKept(device, added);
    } catch (error) {
      logger.error('Error while processing schedule', { device: device.id }, error);
      throw error;
    }
  }

  private async savePlan(): Promise<void> {
    this.plan ??= this.ctx.savePlan(this.type, this.devices);
    try {
      await this.plan;
    } catch (error) {
      this.plan = undefined;
      throw error;
    }
  }
}
