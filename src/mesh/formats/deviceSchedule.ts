import { Schema } from 'effect';
import { numberBetween } from './boundedValues';
import { KvoMeshScheduleIdSchema } from './schedule';
import { KvoScheduleRegisterSchema, scheduleRegisterCount } from './scheduleRegister';

export const KvoScheduleRegisterIndexSchema = numberBetween(0, scheduleRegisterCount - 1)
  .annotate({ description: 'Schedule register index' })
  .pipe(Schema.brand('ScheduleRegisterIndex'));
export type ScheduleRegisterIndex = typeof KvoScheduleRegisterIndexSchema.Type;

/** One occupied register of a device. */
const DeviceScheduleRegister = Schema.Struct({
  index: KvoScheduleRegisterIndexSchema,
  meshScheduleId: KvoMeshScheduleIdSchema,
  /** "set" once the device has confirmed the entry; the other two still have to be written. */
  state: Schema.Literals(['set', 'setting', 'clearing']),
  /**
   * What the device may hold there of this entry. Without a list it is what the schedule says if that is "set", and else
   * nobody knows: earlier versions kept none.
   */
  held: Schema.optional(Schema.Array(KvoScheduleRegisterSchema)),
  /** Something else was found there instead: another phone has changed the schedule, or used its register. */
  isOverwritten: Schema.optional(Schema.Boolean),
});
export type DeviceScheduleRegister = typeof DeviceScheduleRegister.Type;

export const ScheduledDevice = Schema.Struct({
  scheduleModelsBound: Schema.Boolean,
  scheduleRegisters: Schema.Array(DeviceScheduleRegister),
  conflictingSchedules: Schema.Array(KvoMeshScheduleIdSchema).annotate({
    description:
      'Schedules that belong to a group the device is part of which could not be put on the device due to full registers',
  }),
}).annotate({ description: 'Data for Devices that can be scheduled' });
export type ScheduledDevice = typeof ScheduledDevice.Type;

/** The register entries of a device by index; a free register holds none. */
export const DeviceScheduleData = Schema.Struct({
  schedules: Schema.Array(Schema.OptionFromNullOr(KvoMeshScheduleIdSchema)).check(
    Schema.isBetweenLength(scheduleRegisterCount, scheduleRegisterCount),
  ),
});
export type DeviceScheduleData = typeof DeviceScheduleData.Type;

const { hour, minute, dayOfWeek, action, transitionTime, sceneNumber } = KvoScheduleRegisterSchema.fields;
/** What a daily schedule makes of a register. */
export const ScheduleData = Schema.Struct({
  hour,
  minute,
  dayOfWeek,
  action,
  transitionTime,
  sceneNumber,
});
export type ScheduleData = typeof ScheduleData.Type;

/** The clock of a device. */
export const TimeStatus = Schema.Struct({
  taiSeconds: Schema.Finite.annotate({ description: 'The current TAI time in seconds' }),
  subseconds: numberBetween(0, 255).annotate({
    description: 'The sub-second time in units of 1/256th seconds',
  }),
  uncertainty: numberBetween(0, 255).annotate({
    description: 'The estimated uncertainty in 10 millisecond steps',
  }),
  /** 1 when the device has a reliable source of time, such as a real-time clock. */
  timeAuthority: Schema.Literals([0, 1]),
  taiUtcDelta: numberBetween(0, 0x7fff).annotate({
    description: 'Current difference between TAI and UTC in second',
  }),
  timeZoneOffset: numberBetween(0, 255).annotate({
    description: 'The local time zone offset in 15-minute increment',
  }),
});
export type TimeStatus = typeof TimeStatus.Type;
