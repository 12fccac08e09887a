/*
 * Keeps one schedule entry with its register and its target, and names those parts of a time that
 * are special values. Register and target are replaced together as whole objects, and the getters
 * work from whatever is current. Devices are not stored here but looked up in the schedule store
 * at each read, either by the target or by what they hold. The two lists can differ, which matters
 * when the entry is to be deleted.
 */
import { Time } from '@internationalized/date';
import { action, computed, makeObservable, observableRef } from 'mobx';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { KvoMeshScheduleData, MeshScheduleId } from '@/mesh/formats/schedule';
import {
  EveryFifteenMinutes,
  EveryFifteenSeconds,
  EveryHour,
  EveryMinute,
  EverySecond,
  EveryTwentyMinutes,
  EveryTwentySeconds,
  isScheduleActionNone,
  type KvoScheduleRegister,
  RandomHour,
  RandomMinute,
  RandomSecond,
} from '@/mesh/formats/scheduleRegister';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import type { ScheduleStore } from './ScheduleStore';
import type { AdvancedScheduleTime } from './scheduleRegisters';
import type { ScheduleTargetType } from './scheduleTarget';

const HOURS = { [EveryHour]: 'every', [RandomHour]: 'random' } as const;
const MINUTES = {
  [EveryMinute]: 'every',
  [EveryFifteenMinutes]: 'fifteen',
  [EveryTwentyMinutes]: 'twenty',
  [RandomMinute]: 'random',
} as const;
const SECONDS = {
  [EverySecond]: 'every',
  [EveryFifteenSeconds]: 'fifteen',
  [EveryTwentySeconds]: 'twenty',
  [RandomSecond]: 'random',
} as const;

/**
 * A plain number such as 30 has no key in the table. The record type alone would hide that the
 * result can be undefined.
 */
const labelOf = <Label>(labels: Record<number, Label>, value: number): Label | undefined => labels[value];

/** The parts of a time that are no fixed numbers. */
export interface AdvancedTimeLabels {
  hour?: 'every' | 'random';
  minute?: 'every' | 'fifteen' | 'twenty' | 'random';
  second?: 'every' | 'fifteen' | 'twenty' | 'random';
}

export function advancedTimeLabels(time: AdvancedScheduleTime): AdvancedTimeLabels | undefined {
  const labels = {
    hour: labelOf(HOURS, time.hour),
    minute: labelOf(MINUTES, time.minute),
    second: labelOf(SECONDS, time.second),
  };
  // 7:30:00 gives undefined. With every fifteen minutes in place of the 30, only minute is filled,
  // with 'fifteen'.
  return labels.hour || labels.minute || labels.second ? labels : undefined;
}

/** One entry in the schedulers of all devices that a schedule acts on: its start or its end. */
export class MeshSchedule {
  readonly id: MeshScheduleId;
  /**
   * Observed by reference: a new object is noticed, a change inside the old one is not.
   */
  scheduleRegister: KvoScheduleRegister;

  constructor(
    private readonly ctx: { scheduleStore: ScheduleStore },
    { id, scheduleRegister }: KvoMeshScheduleData,
    public target: ScheduleTargetType,
  ) {
    this.id = id;
    this.scheduleRegister = scheduleRegister;
    makeObservable(this, {
      scheduleRegister: observableRef,
      target: observableRef,
      active: computed,
      update: action,
      markForDeletion: action,
    });
  }

  /** An entry without an action stays on the devices, and does nothing there. */
  get active(): boolean {
    return !isScheduleActionNone(this.scheduleRegister.action);
  }

  /**
   * Leaves out the second, and means something only where hour and minute are plain numbers.
   */
  get timeOfDay(): NetworkTime {
    const { hour, minute } = this.scheduleRegister;
    return NetworkTime(new Time(hour, minute));
  }

  get advancedTime(): AdvancedTimeLabels | undefined {
    return advancedTimeLabels(this.scheduleRegister);
  }

  /** Those that should hold the entry. */
  get devices(): ScheduledDevice[] {
    return this.ctx.scheduleStore.getDevicesForScheduleTarget(this.target);
  }

  /** Those that do hold it, or may: also devices that have left the group since, or whose group is gone. */
  get holders(): ScheduledDevice[] {
    return this.ctx.scheduleStore.scheduledDevices.filter((device) => device.schedules.scheduleInfo(this));
  }

  get asJson(): KvoMeshScheduleData {
    return { id: this.id, scheduleRegister: this.scheduleRegister };
  }

  /**
   * One action for both, so that observers don't see the new target with the old register. The id
   * stays the same.
   */
  update(target: ScheduleTargetType, scheduleRegister: KvoScheduleRegister): void {
    this.target = target;
    this.scheduleRegister = scheduleRegister;
  }

  /**
   * Goes through all scheduled devices, not just those of the target: one that has left it may
   * still hold the entry.
   */
  markForDeletion(): void {
    for (const device of this.ctx.scheduleStore.scheduledDevices)
      device.schedules.markForScheduleDeletion(this);
  }
}
