import { computed, makeObservable } from 'mobx';
import type { Env } from '@/core/environment/Env';
import { Logger } from '@/core/logger/Logger';
import { attempt } from '@/core/runtime/attempt';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { Process, type ProcessStep } from '@/devices/tasks/Process';
import type { ProcessItemState } from '@/devices/tasks/TaskUiState';
import type { KvoMeshScheduleData, ScheduleState } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { isAtLimit, isOpen } from './placeEntries';
import type { Schedule } from './Schedule';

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

interface Item {
  device: ScheduledDevice;
  isAtLimit: boolean;
}

const logger = new Logger('schedule:process');

/** Between two devices, in milliseconds. */
const PAUSE = 1000;

/** Writes a change of a schedule into the devices, one after another. */
export class ScheduleProcess {
  /** Called whenever a pass over the devices has ended. */
  onPassEnd?: () => void;
  private readonly batch: Process<Item>;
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
    makeObservable(this, { tasks: computed, outstandingDevices: computed, skippedDevices: computed });
  }

  get tasks(): ScheduleTask[] {
    if (this.isDemoOfFailure) return [{ deviceName: 'Device', state: 'retry' }];
    return this.batch.tasks.map(({ uiContext: { device, isAtLimit }, state, retries }) => {
      const deviceName = device.name;
      // Its old entries were cleared, and that was all.
      if (state === 'done' && isAtLimit) return { deviceName, state: 'skipped' };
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

  get outstandingDevices(): ScheduledDevice[] {
    return this.batch.tasks
      .filter(({ state }) => state === 'pending' || state === 'error')
      .map(({ uiContext }) => uiContext.device);
  }

  /** They have no room for the schedule, and won't follow it. */
  get skippedDevices(): ScheduledDevice[] {
    return this.batch.tasks.flatMap(({ uiContext }) => (uiContext.isAtLimit ? [uiContext.device] : []));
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
    this.batch.drop(({ device }) => device.id === id);
  }

  private get isDemoOfFailure(): boolean {
    return this.ctx.env.featureFlags.e2eDemoFailScheduleCreation;
  }

  private openEntriesOn(device: ScheduledDevice): KvoMeshScheduleData[] {
    const own = this.schedule.entries.filter((entry) => isOpen(device, entry));
    return [...this.ctx.strayEntriesOn(device), ...own];
  }

  private stepFor(device: ScheduledDevice): ProcessStep<Item> | undefined {
    const hasWork = this.openEntriesOn(device).length > 0;
    const uiContext = { device, isAtLimit: isAtLimit(device, this.schedule.entries) };
    if (hasWork) return { uiContext, task: attempt(() => this.tell(device)) };
    return uiContext.isAtLimit ? { uiContext } : undefined;
  }

  private async tell(device: ScheduledDevice): Promise<void> {
    if (this.maxRetries !== undefined && this.retries > this.maxRetries) this.cancel();
    try {
      await this.savePlan();
      await device.reach.call();
      for (const entry of this.ctx.strayEntriesOn(device)) device.schedules.markForScheduleDeletion(entry);
      await writeEntries(device, this.openEntriesOn(device));
      await this.ctx.setClock(device);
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

/** Brings the registers of these entries to the device, as they are to be. */
export async function writeEntries(
  device: ScheduledDevice,
  entries: readonly KvoMeshScheduleData[],
): Promise<void> {
  if (!device.schedules.scheduleModelsBound) await device.schedules.bindSchedulerModels();
  for (const entry of entries) await write(device, entry);
}

async function write(device: ScheduledDevice, entry: KvoMeshScheduleData): Promise<void> {
  const register = device.schedules.scheduleInfo(entry);
  // A device that is heard again is told of what it missed from two sides.
  if (!register) return;
  const { index, state } = register;
  const { scheduleRegister } = entry;
  const { year, month, day, hour, minute, second, dayOfWeek, transitionTime, sceneNumber } = scheduleRegister;
  await device.mesh.setSchedulerAction(
    index,
    year,
    month,
    day,
    hour,
    minute,
    second,
    dayOfWeek,
    state === 'clearing' ? SCHEDULE_ACTION.NONE : scheduleRegister.action,
    transitionTime.steps,
    transitionTime.resolution,
    sceneNumber,
  );
  // Taken anew while the device answered: what it has confirmed is no longer what is wanted.
  if (device.schedules.scheduleInfo(entry) !== register)
    throw new Error('The schedule has changed meanwhile');
  await device.schedules.scheduleRegisterUpdated(index);
}
